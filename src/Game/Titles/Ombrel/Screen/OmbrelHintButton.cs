/*
 * Passes clicks to the game controller and shows on a tag whether the next hint is free or what it
 * costs.
 */
using Game;
using static Game.Look;

namespace Ombrel;

/// <summary>Shows a letter of the shortest open word, and what that costs now.</summary>
public sealed class OmbrelHintButton : MyButton
{
    Tag tag = null!;

    public static OmbrelHintButton View()
    {
        var hint = Disc<OmbrelHintButton>("Hint", "bulb", 74);
        // Refresh writes to this tag, so the button has to be made here.
        hint.tag = Tag.On(hint.Object);
        return hint;
    }

    protected override void OnStarted()
    {
        base.OnStarted();
        Refresh();
        // Raised only after a hint was given, not when the coins didn't suffice. The controller
        // must exist by now.
        OmbrelGameController.Instance!.OnHintedUsed += Refresh;
    }

    void Refresh()
    {
        if (OmbrelGameController.IsHintFree)
            tag.Show(Localization.Localize("free_upper", "FREE"));
        else
            tag.ShowPrice(App.getGameEcon.HintCost);
    }

    public override void OnButtonClick()
    {
        base.OnButtonClick();
        OmbrelGameController.Instance?.HintClick();
    }
}
