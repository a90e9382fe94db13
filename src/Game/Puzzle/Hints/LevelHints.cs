namespace Game;

/// <summary>The hints beside the wheel: for the next letter, for a chosen one, and for several at once where the title has that. Shows each once how it is used.</summary>
public sealed class LevelHints : Feature
{
    static GameplayBehavior Rules => App.getBehavior.gameplayBehavior;

    static int Level => App.Meta.PlayerLevel;

    /// <summary>The demonstrations that were shown, used or not.</summary>
    [SoftSaved("hint_demos")] public List<string> Shown = [];

    public override void AddTo(BoardScreen screen)
    {
        screen.AddTool(HintButton.View(screen.Overlay), WheelCorner.UpperLeft);
        if (Rules.SupportsPickerHint())
        {
            screen.AddTool(HintPickerButton.View(), WheelCorner.LowerLeft);
            screen.Overlay.Add(HintPickerController.View());
        }
        if (Rules.SupportsMegaHint())
            screen.AddTool(MegaHintButton.View(), WheelCorner.AboveLeft);
    }

    public override void OnBoardLoaded(GameLevel level) => HintButton.instance?.Refresh();

    public override bool HoldsEye => HintPickerController.IsPickingHint || TutorialManager.IsShowing;

    public override bool IsTelling => Scenes.Find<TutorialTooltip>() != null || GameplayMessage.instance is { isMessageShowing: true } || AnswerBoard.instance?.compliment.OrNone() is { IsUp: true };

    public override IEnumerable<StartPopup> StartPopups => [new(StartStep.HintTutorial, StartKind.Lesson, Teach)];

    public override IEnumerable<Prospect> Prospects =>
        Rules.SupportsPickerHint() ? [new(Localization.Localize("picker_hint_upper", "PICKER HINT"), App.getGameEcon.hintPickerUnlockLevel)] : [];

    void Teach(StartVisit visit)
    {
        if (visit.IsReturn || !visit.IsInLevel || !Rules.SupportsHintTutorials() || PlayMode.Current.IsApart || Due() is not { } demo)
            return;
        Shown.Add(demo.GetType().Name);
        Save();
        Popups.Open(demo);
        visit.IsOver = true;
    }

    /// <summary>The first hint that the player has come far enough for, never used and never been shown.</summary>
    HintDemoPopup? Due()
    {
        var (econ, isPicking) = (App.getGameEcon, Rules.IsPickerHintActivated());
        return Rules.SupportsHintPopup() && Reached(econ.hintTutorialLevel) && !Prefs.HasUsedHint() && IsNew<HintButtonDemoPopup>() ? new HintButtonDemoPopup()
            : isPicking ? null
            : Rules.SupportsMegaHint() && Reached(econ.hintMEGATutorialLevel) && !Prefs.HasUsedHintMega && IsNew<HintMegaDemoPopup>() ? new HintMegaDemoPopup()
            : Rules.SupportsPickerHint() && Reached(econ.hintPickerTutorialLevel) && Reached(econ.hintPickerUnlockLevel) && !Prefs.HasUsedHintPicker
                && IsNew<HintPickerDemoPopup>() ? new HintPickerDemoPopup()
            : null;
    }

    bool IsNew<T>() where T : HintDemoPopup => !Shown.Contains(typeof(T).Name);

    static bool Reached(int level) => GameEcon.IsEnabledAndLevelMet(Level, level);
}
