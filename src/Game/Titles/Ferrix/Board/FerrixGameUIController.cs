using System.Collections;
using Game;

namespace Ferrix;

/// <summary>Why a level stopped.</summary>
public enum LoseCondition { None = 0, PetEscaped = 1, NoMoreWords = 2, VoluntaryFail = 3 }

/// <summary>
/// The board: builds a level's columns, takes the player's letters and shows what their words do. It has one lock for everything: while something moves
/// that changes the board, nothing else is taken. The other files of this class have the word, the turn, the helpers and the columns.
/// </summary>
public sealed partial class FerrixGameUIController : Singleton<FerrixGameUIController>, IPlayable
{
    public const int MIN_LETTERS = FerrixWordList.ShortestWord, MAX_LETTERS = FerrixWordList.LongestWord, MAX_COLUMNS = 7;

    /// <summary>The tracks of a level and of the evening after it.</summary>
    public const int DayMusic = 0, EveningMusic = 1;

    const float SettleSeconds = 0.4f;

    /// <summary>A pet that escapes ends the level at once.</summary>
    public static bool HACK_InstantFailEscape { get; set; } = true;

    public required FerrixBoardView View { get; init; }

    readonly List<FerrixGameColumn> columns = [];

    /// <summary>Neither shown nor played before the first level is there.</summary>
    public FerrixLevelData? currentData { get; private set; }

    FerrixGameMode gamemode = null!;

    /// <summary>Something moves that changes the board.</summary>
    bool processingPetAnimation;

    /// <summary>Something is about to be said to the player.</summary>
    bool isExplaining;

    /// <summary>The scripted letters of the first level have come.</summary>
    bool doneItBefore;

    /// <summary>From the moment a level stands until it ends.</summary>
    public bool isPlaying { get; private set; }

    public bool initilizing { get; private set; }
    public bool inTutorial { get; private set; }

    /// <summary>More pets are on their way.</summary>
    public bool isTileRefillActive { get; private set; }

    public IReadOnlyList<FerrixGameColumn> currentColumns => columns;
    public FerrixLevelData? backupData => gamemode?.BackupLevelData;

    public event Action? OnLevelCreated, OnPlayerTurnComplete;
    public event Action<bool>? OnTileRefillStateChanged;

    static FerrixPlayer Player => FerrixPlayer.Instance!;
    static FerrixGameEcon Econ => FerrixGameEcon.Instance;

    /// <summary>New players get letters with which words are easy to find, and so does who can't get past a level.</summary>
    public static bool UseEasyLetters => App.Player.level <= App.getGameEcon.maxLevelEasyLetters || FerrixController.Instance?.currentGame.IsStubborn == true;

    public static int HintsUsed => Player.powerupUsageHintCurrentLevel;
    public static int NewColumnsUsed => Player.powerupUsageNewColumnCurrentLevel;
    public static int ShufflesUsed => Player.powerupUsageShuffleCurrentLevel;

    public bool AllowUserInput() => !processingPetAnimation && !initilizing;

    bool IsStuck => AllowUserInput() && !FerrixRules.HasWord(currentData!);

    /// <summary>Builds the level, whatever was there before.</summary>
    public void Init(FerrixLevelData level)
    {
        StopAllRoutines();
        currentData = level;
        gamemode = FerrixController.Instance!.currentGame;
        isTileRefillActive = gamemode.PetsSpawnList.Count > 0;
        (initilizing, isPlaying, processingPetAnimation, isExplaining, doneItBefore) = (true, false, false, false, false);
        AudioController.Instance?.music?.Play(MusicType.Gameplay, DayMusic);
        selection.Clear();
        View.Word.DeselectAllTiles();
        View.ShowPrices(this);
        View.SecondLevel.Active = level.level == 2;
        StartRoutine(CoolInit());
    }

    IEnumerator CoolInit()
    {
        View.Main.Interactable = false;
        ToggleAllUI(true);
        UpdateProgressUI(skipAnimation: true);
        foreach (var column in columns)
            column.Object.Destroy();
        columns.Clear();
        yield return GenerateNewGrid();
        yield return Wait.Seconds(SettleSeconds);
        View.Main.Interactable = true;
        isPlaying = !PellixLevelEditor.isInEditMode;
        DoPlayerTurnComplete();
        Guard.Tell(OnLevelCreated, static listener => listener());
        inTutorial = !PellixLevelEditor.levelEditEnabled && TutorialManager.CanShow && !Player.IsExplained(TutorialId.GameplayLevel1);
        if (inTutorial)
        {
            ToggleAllUI(false);
            Popups.Open(new FerrixTutorialDemoWindow());
        }
        initilizing = false;
        if (PellixLevelEditor.isInEditMode)
            yield break;
        gamemode.SaveGame();
        LevelFlow.Begin(new PlayedLevel { playerLevel = currentData!.level, levelName = $"{currentData.level}" });
        if (!inTutorial && !PellixLevelEditor.levelEditEnabled)
            OpenIntro();
    }

    IEnumerator GenerateNewGrid()
    {
        foreach (var record in currentData!.colData.ToArray())
            AddNewCol(record);
        yield return Wait.EndOfFrame;
        View.Resizer.Recalculate();
        foreach (var record in columns.Select(column => column.myData))
            if (record.initialPet && !PellixTypes.IsKind(record.petType) && gamemode.GetNextPet() is { } next)
                (record.petType, record.petTimerCount) = ((int)next.Type, FerrixShelterController.GetMovesBeforeEscape(next.Rarity));
        // All at the same time: nobody waits longer for a wide board.
        var filling = columns.ConvertAll(column => StartRoutine(Fill(column)));
        yield return Wait.For(() => filling.TrueForAll(column => column.IsOver));
        UpdateTileRefillStatus();
    }

    IEnumerator Fill(FerrixGameColumn column)
    {
        yield return AddLettersToColumn(column, column.myData.letterData ?? "", initialPopulation: true);
        if (column.myData.initialPet)
            yield return AddPetToColumn(column, column.myData.petType, column.myData.petTimerCount);
    }

    /// <summary>What was just done is over, and the player's turn again.</summary>
    void DoPlayerTurnComplete()
    {
        var free = GetTilesWithSelectableLetters().Count();
        View.Shuffle.Interactable = View.Hint.Interactable = free >= MIN_LETTERS;
        View.NewColumn.Interactable = CanAddColumn;
        Guard.Tell(OnPlayerTurnComplete, static listener => listener());
        RenewAnswerReminder();
    }

    void OnGameEnded(LoseCondition condition)
    {
        isPlaying = false;
        if (condition == LoseCondition.NoMoreWords)
            ForPets(pet => pet.BeSad());
        Popups.Open(new FerrixGameOverPopup { Condition = condition });
    }

    /// <summary>All pets are home: the level is off the record, and they are on that of the shelter, in one step.</summary>
    void Win()
    {
        isPlaying = false;
        App.Tracker.track("Level Complete", new()
        {
            ["Level Success"] = true, ["Total Hints Used"] = HintsUsed, ["Total New Columns Used"] = NewColumnsUsed, ["Total Shuffles Used"] = ShufflesUsed,
        });
        if (PlayMode.Progression is FerrixProgression progression)
            progression.Rescued = FerrixHomecoming.Welcome(gamemode.PetsCapturedList);
        gamemode.EndLevel();
        View.Celebrate();
    }

    /// <summary>Who knows the game brings all of them home at once.</summary>
    public void SkipTutorial()
    {
        StopAllRoutines();
        processingPetAnimation = true;
        ForPets(pet => gamemode.AddPetCaptured(pet.myPet.Type));
        while (gamemode.GetNextPet() is { } waiting)
            gamemode.AddPetCaptured(waiting.Type);
        inTutorial = false;
        UpdateProgressUI();
        Win();
    }

    /// <summary>The first words are found: the player goes on alone.</summary>
    public void EndTutorial()
    {
        inTutorial = false;
        ToggleAllUI(true);
        if (isPlaying)
            gamemode.SaveGame();
    }

    public void OnVoluntaryRetryClicked()
    {
        if (AllowUserInput() && !inTutorial && isPlaying)
            OnGameEnded(LoseCondition.VoluntaryFail);
    }

    /// <summary>There is a way on.</summary>
    public void ResumePlay()
    {
        isPlaying = true;
        ForPets(pet => pet.BeCalm());
    }

    void ForPets(Action<FerrixPetTile> action)
    {
        foreach (var column in columns)
            if (column.GetPetTile() is { } pet)
                action(pet);
    }

    /// <summary>The level waits behind its intro.</summary>
    public static void OpenIntro() => Popups.Open(new FerrixLevelIntroPopup());

    public void ToggleAllUI(bool isShown)
    {
        ToggleTopUI(isShown);
        ToggleHints(isShown);
        ToggleProgress(isShown);
    }

    public void ToggleTopUI(bool isShown) => Toggle(View.Top, isShown);
    public void ToggleHints(bool isShown) => Toggle(View.Helpers, isShown);
    public void ToggleProgress(bool isShown) => Toggle(View.Progress.Object, isShown);

    static void Toggle(SceneObject group, bool isShown)
    {
        var look = group.GetOrAdd<OpacityGroup>();
        (look.Interactable, look.BlocksTouches) = (isShown, isShown);
        group.FadeTo(isShown ? 1 : 0, 0.25f);
    }

    void UpdateProgressUI(bool skipAnimation = false) => View.ShowHome(gamemode.PetsCapturedList, currentData!.petsRequired, isTileRefillActive, skipAnimation);

    public void OnLevelProgressClicked() => View.Banner.ShowMessage(string.Format(Localization.Localize("pets_rescued_#_of_#", "You've rescued {0} out of {1} {2}!"),
        gamemode.PetsCaptured, currentData!.petsRequired, PetsWord(currentData.petsRequired)));

    public static string PetsWord(int count) => count == 1 ? Localization.Localize("pet", "Pet") : Localization.Localize("pets", "Pets");

    protected override void OnStarted()
    {
        if (WindowManager.Instance is { } windows)
            windows.onWindowClosed += OnWindowClosed;
    }

    protected override void OnDestroyed()
    {
        if (WindowManager.Instance is { } windows)
            windows.onWindowClosed -= OnWindowClosed;
    }

    /// <summary>After a popup, when nothing else comes: something on the board may be new to the player, or a kept level has no word.</summary>
    void OnWindowClosed()
    {
        const float moment = 0.1f;
        isExplaining = isPlaying && !inTutorial && WindowManager.Instance?.GetActiveAndQueuedWindowCount() == 0 && (FerrixTutorialDemoWindow.CanShow || IsStuck);
        if (isExplaining)
            After(moment, () =>
            {
                isExplaining = false;
                if (!isPlaying || !SceneDictator.IsInGameScene() || Popups.AreShown)
                    return;
                if (FerrixTutorialDemoWindow.CanShow)
                    Popups.Open(new FerrixTutorialDemoWindow());
                else if (IsStuck)
                    OnGameEnded(LoseCondition.NoMoreWords);
            });
    }

    public void QAHACK_GiveRandomPet()
    {
        gamemode.AddPetCaptured(FerrixShelterController.GetRandomPet().Type);
        UpdateProgressUI();
        CheckVictory();
    }

    public void QAHACK_ClearLevel()
    {
        while (gamemode.PetsCaptured < currentData!.petsRequired)
            gamemode.AddPetCaptured(FerrixShelterController.GetRandomPet().Type);
        UpdateProgressUI();
        CheckVictory();
    }

    public void QAHACK_FailLevel() => OnGameEnded(LoseCondition.NoMoreWords);
}
