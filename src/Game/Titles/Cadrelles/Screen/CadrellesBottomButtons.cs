using Game;
using static Game.Look;

namespace Cadrelles;

/// <summary>The two helpers, with what each costs now: a letter of the next word, and hanging the balloons anew.</summary>
public sealed class CadrellesBottomButtons : Singleton<CadrellesBottomButtons>
{
    const float Width = 420, Height = 132, Gap = 26, TextSize = 46;

    /// <summary>Of the row, with the jar in its middle.</summary>
    public const float AllWidth = 2 * Width + Height + 2 * Gap;

    readonly PushButton hint = Push("Hint", Localization.Localize("hint_upper", "HINT"), Tone.Calm, Width, Height, "bulb");
    readonly PushButton shuffle = Push("Shuffle", Localization.Localize("mix_upper", "MIX"), Tone.Calm, Width, Height, "shuffle");
    readonly Tag hintCost, shuffleCost;

    CadrellesManager manager = null!;

    public CadrellesBottomButtons()
    {
        // Inside the button, after its text.
        (hintCost, shuffleCost) = (Tag.On(hint.Object.Find("content")!), Tag.On(shuffle.Object.Find("content")!));
        LabelOf(hint).MaxSize = LabelOf(shuffle).MaxSize = TextSize;
        hint.Clicked = () => manager.Hint();
        shuffle.Clicked = () => manager.Shuffle();
    }

    public SceneObject HintButton => hint.Object;
    public SceneObject ShuffleButton => shuffle.Object;

    /// <summary>With what stands between them.</summary>
    public static SceneObject View(SceneObject between)
    {
        var buttons = new CadrellesBottomButtons();
        return new SceneObject("Helpers") { buttons, new Row { Spacing = Gap }, buttons.hint, between, buttons.shuffle };
    }

    /// <summary>Nobody needs them to learn how to swipe.</summary>
    public override void InitMonoSingleton()
    {
        manager = CadrellesManager.Instance!;
        hint.Object.Active = !CadrellesManager.IsTutorial;
        shuffle.Object.Active = GameEcon.IsEnabledAndLevelMet(App.Meta.PlayerLevel, CadrellesGameEcon.Instance.shuffleHintUnlockLevel);
    }

    protected override void OnFrame()
    {
        if (Keys.WasReleased(Key.Enter) && hint.Object.Active && !Popups.AreShown)
            manager.Hint();
        Show(hintCost, manager.HintPrice);
        Show(shuffleCost, manager.ShufflePrice);
    }

    static void Show(Tag tag, decimal price)
    {
        if (price == 0)
            tag.Show(Localization.Localize("free_upper", "FREE"));
        else
            tag.ShowPrice(price);
    }
}
