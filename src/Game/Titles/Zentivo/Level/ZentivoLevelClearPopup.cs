/*
 * Builds and plays the panel at a level's end: the acorn total, the reasons for it, and the
 * buttons to the next level or the forest. View lays everything out from the figures that
 * ZentivoManagerGameplay stored in OnLevelCompleted, so that must have run first. Init then hides
 * reasons and buttons, and PlayStartAnims brings them in while CountUp runs the number up. Both
 * buttons end in HandleWindowClose of the popup that owns the panel, which decides whether a
 * chapter's reward comes first.
 */
using Game;
using static Game.Look;

namespace Zentivo;

/// <summary>How many acorns the level has brought and why, over the forest in which they make the next tree grow.</summary>
public sealed class ZentivoLevelClearPopup : LevelClearPopup
{
    const float CountSeconds = 0.9f, ButtonsFromBottom = 170, BesideCounters = -180;

    readonly Label total = Caption("0", 190, "Total");
    SceneObject reasons = null!, buttons = null!, acorn = null!;

    static ZentivoManagerGameplay Level => ZentivoManagerGameplay.Instance!;

    /// <summary>
    /// Hides the base's property to give it the narrower type. It has no setter, which is why View
    /// assigns through a cast to LevelClearPopup.
    /// </summary>
    new ZentivoLevelCompletePopup levelCompletePopup => (ZentivoLevelCompletePopup)base.levelCompletePopup;

    internal static LevelClearPopup View(ZentivoLevelCompletePopup popup)
    {
        var panel = new ZentivoLevelClearPopup();
        ((LevelClearPopup)panel).levelCompletePopup = popup;
        panel.acorn = Icon("acorn", 190).Object;
        panel.total.Outline = new(18, Palette.Hex("#1F6244"));
        panel.total.Wraps = false;
        panel.reasons = InRow(24, panel.Reasons());
        var isApart = PlayMode.Current.IsApart;
        // PlayerLevel has already moved on when this is built: at 13 the button says LEVEL 13,
        // while the title below takes one off and says LEVEL 12 CLEAR. A mode that is apart has no
        // such number, and gets no forest button either.
        panel.buttonContinue = Push("Continue", isApart ? Localization.Localize("continue_upper", "CONTINUE") : LevelText(App.Meta.PlayerLevel), Tone.Forward, 560, 170);
        panel.buttons = InRow(36, panel.buttonContinue, isApart ? null : panel.ForestButton());
        panel.offers = new SceneObject("offers") { Active = false, Pivot = new(0.5f, 0), Content = { CardFace(48), new Column { Spacing = 14, Padding = new(36, 30) } } };
        var (title, count) = (Pill(isApart ? Localization.Localize("level_clear_upper", "LEVEL CLEAR!") : string.Format(Localization.Localize("level_#_clear_upper", "LEVEL {0} CLEAR"), App.Meta.PlayerLevel - 1), 48).Object, InRow(16, panel.acorn, panel.total));
        var view = Stage.View(nameof(ZentivoLevelClearPopup),
            InRow(56, CounterView.Of(Currency.Golden), CounterView.Of(Currency.Coins)).At(-326, -TopLine, Anchors.TopRight),
            title.Arrange(isWide => title.At(isWide ? BesideCounters : 0, isWide ? -80 : -266, Anchors.Top)),
            count.Arrange(isWide => count.At(isWide ? BesideCounters : 0, isWide ? -210 : -402, Anchors.Top)),
            panel.reasons.Arrange(isWide => panel.reasons.At(isWide ? BesideCounters : 0, isWide ? -340 : -532, Anchors.Top)),
            panel.offers.Arrange(isWide => panel.offers.At(0, isWide ? 250 : ButtonsFromBottom + 110, Anchors.Bottom)),
            panel.buttons.Arrange(isWide => panel.buttons.At(0, isWide ? 140 : ButtonsFromBottom, Anchors.Bottom)));
        view.Add(panel);
        return panel;
    }

    static string LevelText(int level) => string.Format(Localization.Localize("level_upper_#", "LEVEL {0}"), level);

    SceneObject[] Reasons()
    {
        // The pills spell out the sum made in OnLevelCompleted: base × (streak, at least 1, +
        // ticket). With 20 found, a streak of 3 and a ticket that adds 1, that is 20 × 4 = 80. A
        // streak of 0 or 1 changes nothing and gets no pill.
        var pills = new List<SceneObject> { Pill(string.Format(Localization.Localize("znv_#_found", "{0} found"), Level.lastCompletedAcornsBase), 42) };
        if (Level.lastCompletedWordStreak > 1)
            pills.Add(Reason("WordStreak", string.Format(Localization.Localize("znv_streak_x#", "x{0} word streak"), Level.lastCompletedWordStreak), () => Popups.Open(new ZentivoWordStreakInfoPopup { IsInFront = true })));
        if (Level.lastCompletedOtherMultipliers > 0)
            pills.Add(Pill($"+ x{Level.lastCompletedOtherMultipliers} {Localization.Localize("golden_ticket_upper", "GOLDEN TICKET")}", 42));
        return [.. pills];
    }

    static SceneObject Reason(string name, string text, Action tapped)
    {
        var pill = Pill(text, 42, name: name).Object;
        pill.Add(new TouchArea());
        pill.Add(new PushButton { Clicked = tapped });
        return pill;
    }

    /// <summary>Says how many trees can grow now, or when the forest opens. A hand shows the way to who was never there.</summary>
    SceneObject ForestButton()
    {
        var (forest, isOpen) = (ZentivoForestManager.Instance!, ZentivoForestManager.IsFeatureUnlocked);
        var button = Push("Forest", isOpen ? Localization.Localize("forest_upper", "FOREST") : LevelText(ZentivoGameEcon.Instance.ZentivoUnlockLevel), forest.IsForestWaiting && isOpen ? Tone.Action : Tone.Quiet, () => levelCompletePopup.HandleWindowClose(SceneType.Special), 360, 170, isOpen ? "tree" : "lock");
        button.Interactable = isOpen && forest.IsForestWaiting;
        // The forest also waits for a chest or for the move to the next one, with no tree
        // affordable; the button then works but bears no number.
        if (button.Interactable && forest.AffordableGrowthStages > 0)
            button.Object.Add(NewsMark(72, forest.AffordableGrowthStages.ToString()));
        if (button.Interactable && !ZentivoPlayer.Instance.Knows(TutorialId.InitialAcorn))
            button.Object.Add(TappingHand.View().At(60, -30));
        return button;
    }

    protected override void Init()
    {
        // The acorns are already the player's by now. Holding them back keeps them out of the
        // shown balance until they fly there from the panel.
        Currency.Golden.HoldBack(Level.lastCompletedAcornsTotal, until: this);
        reasons.Scale = buttons.Scale = Vector2.Zero;
        AudioController.Sounds?.PlayGeneralSound(AudioDefinition.GeneralClip.LevelComplete);
    }

    public override void PlayStartAnims()
    {
        if (!IsActive)
            return;
        var since = Clock.Now;
        // The flight leaves after about 0.3 + 0.35 + 0.9 = 1.55 seconds, when the count, which
        // starts at once and takes 0.9, has reached its end.
        new Sequence().Wait(0.3f).Append(reasons.ScaleTo(1, 0.35f).Ease(Ease.OutBack)).Join(buttons.ScaleTo(1, 0.35f).Ease(Ease.OutBack)).Wait(CountSeconds)
            .Call(() => Currency.Golden.Fly(acorn, Level.lastCompletedAcornsTotal, departure: Departure.Direct)).On(this);
        StartRoutine(CountUp());
    }

    System.Collections.IEnumerator CountUp()
    {
        var start = Clock.Now;
        for (var part = 0f; part < 1; part = (float)(Clock.Now - start) / CountSeconds)
        {
            total.Text = $"+{(int)float.Lerp(Level.lastCompletedAcornsBase, Level.lastCompletedAcornsTotal, part)}";
            yield return null;
        }
        // The loop ends as soon as part reaches 1, without showing that value, and the cast cuts
        // fractions off; only this line makes the exact total certain.
        total.Text = $"+{Level.lastCompletedAcornsTotal}";
    }

    public override void OnClick_TapToContinue() => levelCompletePopup.HandleWindowClose(SceneType.Game);
}
