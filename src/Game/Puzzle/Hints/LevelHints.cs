namespace Game;

/// <summary>The hints beside the wheel: for the next letter, for a chosen one, and for several at once where the title has that. Shows each once how it is used.</summary>
public sealed class LevelHints : Feature
{
    static GameplayBehavior Rules => App.getBehavior.gameplayBehavior;

    static int Level => App.Meta.PlayerLevel;

    public override void AddTo(LevelScreen screen)
    {
        screen.Wheel.AddTool(HintButton.View(screen.Overlay), WheelCorner.UpperLeft);
        if (Rules.SupportsPickerHint())
        {
            screen.Wheel.AddTool(HintPickerButton.View(), WheelCorner.LowerLeft);
            screen.Overlay.Add(HintPickerController.View());
        }
        if (Rules.SupportsMegaHint())
            screen.Wheel.AddTool(MegaHintButton.View(), WheelCorner.AboveLeft);
    }

    public override void OnBoardLoaded(GameLevel level) => HintButton.instance?.Refresh();

    public override IEnumerable<StartPopup> StartPopups => [new(StartStep.HintTutorial, Teach)];

    public override IEnumerable<Prospect> Prospects =>
        Rules.SupportsPickerHint() ? [new(Localization.Localize("picker_hint_upper", "PICKER HINT"), App.getGameEcon.hintPickerUnlockLevel)] : [];

    static void Teach(StartVisit visit)
    {
        if (visit.IsReturn || !visit.IsInLevel || !Rules.SupportsHintTutorials() || PlayMode.Current.IsApart || Due() is not { } demo)
            return;
        Popups.Open(demo);
        visit.IsOver = true;
    }

    /// <summary>The first hint that the player has come far enough for and never used.</summary>
    static HintDemoPopup? Due()
    {
        var (econ, isPicking) = (App.getGameEcon, Rules.IsPickerHintActivated());
        return Rules.SupportsHintPopup() && Reached(econ.hintTutorialLevel) && !Prefs.HasUsedHint() ? new HintButtonDemoPopup()
            : isPicking ? null
            : Rules.SupportsMegaHint() && Reached(econ.hintMEGATutorialLevel) && !Prefs.HasUsedHintMega ? new HintMegaDemoPopup()
            : Rules.SupportsPickerHint() && Reached(econ.hintPickerTutorialLevel) && Reached(econ.hintPickerUnlockLevel) && !Prefs.HasUsedHintPicker ? new HintPickerDemoPopup()
            : null;
    }

    static bool Reached(int level) => GameEcon.IsEnabledAndLevelMet(Level, level);
}
