namespace Game;

/// <summary>
/// Loads board and wheel with a level, and counts what the player does until the last answer is placed. Each level has a scene, and so a controller, of
/// its own.
/// </summary>
public partial class GameController : SceneInstance<GameController>
{
    string currentLanguage = "";

    /// <summary>The level being played.</summary>
    public GameLevel? gameLevel { get; private set; }

    /// <summary>The level is beyond those that were made by hand.</summary>
    public static bool CompletedAllKnownLevels => App.Meta.PlayerLevel > LevelLibrary.Instance.MaxPredefinedLevels;

    public static bool CheckIfLevelIsHard(int level) => App.getGameEcon.HardLevels.Contains(level);

    public string GetLevelWord() => gameLevel == null ? "" : BoardMode.Current.WordOf(gameLevel);

    protected override void OnCreated()
    {
        base.OnCreated();
        SecretPreferences.useCipher(true);
        currentLanguage = App.Meta.GetCurrentLanguage();
        NotificationCenter.DefaultCenter.AddObserver(this, nameof(OnLocalize));
        if (!LevelLibrary.HasInitialized)
            LevelLibrary.Instance.Initialize();
    }

    protected override void OnStarted()
    {
        PreferenceSaver.SavePlayerPrefs();
        if (AudioController.Instance?.music is { CurrentType: MusicType.Menu } music)
            music.PlayRandomMusicTrack(MusicType.Gameplay);
        OnStartLogic();
    }

    protected override void OnPause(bool paused) => PreferenceSaver.SavePlayerPrefs();

    protected virtual void OnStartLogic()
    {
        // The player's level or language may have changed elsewhere: the counts of the old level aren't those of the new one.
        if (PlayMode.IsNormal && PlayingLevel.GetUnfinishedLevel() == null)
            ClearLevelTrackingProgress();
        gameLevel = BoardMode.Current.ChooseLevel();
        TopBar.Instance?.ShowLevel();
        RestoreCounters();

        var board = AnswerBoard.instance!;
        board.addOnLevelLoadCompleteAction(LetterWheel.instance!.EnablePan);
        board.addOnLevelLoadCompleteAction(() => Features.Tell(feature => feature.OnBoardLoaded(gameLevel)));
        board.Load(gameLevel, OnAnswerBoardLoaded);
    }

    /// <summary>The board stands and the wheel may be used.</summary>
    public virtual void OnAnswerBoardLoaded()
    {
        LetterWheel.instance!.Load(gameLevel!);
        if (TutorialManager.Instance is { } tutorial)
        {
            (tutorial.SkipToLevelCallback, tutorial.SkipTutorialCallback) = (SkipToLevel, SkipTutorial);
            tutorial.OnMainControllerLoaded();
        }

        ChapterManager.Instance.TrackLevelSkipLevelStart(GetLevelWord());
        LevelFlow.Begin(gameLevel!);
    }

    /// <summary>A level chosen in the old language makes way for one in the new.</summary>
    void OnLocalize()
    {
        var language = App.Meta.GetCurrentLanguage();
        if (language == currentLanguage)
            return;
        currentLanguage = language;
        LeaveLevel();
        PlayingLevel.GetLevelForPlayerLevel(-1, checkLevelSkip: false);
        App.Meta.LoadScene(SceneType.Game, immediate: false);
    }

    public void SkipToLevel(int level)
    {
        LeaveLevel();
        App.Meta.PlayerLevel = level;
        App.Player.SaveState();
        App.Meta.LoadScene(SceneType.Game, immediate: false);
    }

    /// <summary>Another level takes its place: its counts go with it.</summary>
    void LeaveLevel()
    {
        LevelFlow.Leave();
        ClearLevelTrackingProgress();
    }

    public void SkipTutorial() { }

    /// <summary>For the debug panel: the next completion ends the chapter.</summary>
    public void Hack_SetLevelToLastLevelOfChapter()
    {
        App.Meta.PlayerLevel = ChapterManager.GetCurrentChapterLastLevel();
    }
}
