using Game;
using static Game.Look;

namespace Rubblon;

/// <summary>Under the card: scratches all that is still covered, then collects. For scripts it is called by what it does.</summary>
public sealed class ScratchButton : Component
{
    public const float Width = 780, Height = 180;

    PushButton push = null!;

    public bool CanPush => push.CanClick;

    public static ScratchButton View(Action clicked)
    {
        var push = Push("Scratch", "", Tone.Action, clicked, Width, Height);
        var button = new ScratchButton { push = push };
        push.Object.Add(button);
        LabelOf(push.Object).Font = Skin.Current.NameFont;
        return button;
    }

    public void SetUpForScratching() => Show("Scratch", Localization.Localize("rvk_scratch", "Scratch!"));

    /// <param name="isBlank">There is nothing to collect, only to go on.</param>
    public void SetUpForCollect(bool isBlank) => Show("Collect", isBlank ? Localization.Localize("rvk_next_card", "Next card") : Localization.Localize("rvk_collect", "Collect"));

    public void Disable() => push.Interactable = false;

    void Show(string name, string text)
    {
        (push.Object.Name, LabelOf(push.Object).Text, push.Interactable) = (name, text, true);
        push.Object.PunchScale(0.06f, 0.4f);
    }
}
