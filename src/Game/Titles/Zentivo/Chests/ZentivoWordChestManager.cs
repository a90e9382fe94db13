/*
 * Counts found words towards the player's chest, whose state lies in ZentivoPlayer and not here.
 * OnBoardLoaded begins a chest where there is none, and OnWord adds to it. Both end in OpenChest,
 * which replaces a full chest and hands its rewards to ChestFlow.
 */
using Game;

namespace Zentivo;

/// <summary>A chest that fills with words, the extra ones too. When it is full it opens in the middle of the level, and another one takes its place.</summary>
public sealed class ZentivoWordChestManager : Feature
{
    const float WordSeconds = 0.9f;

    public static ZentivoWordChestManager? Instance => Features.Get<ZentivoWordChestManager>();

    static ZentivoPlayer player => ZentivoPlayer.Instance;
    static ZentivoGameEcon econ => ZentivoGameEcon.Instance;

    public static bool IsFeatureUnlocked => player.currentForestID >= econ.RewardWordChestUnlockLevel;

    public ZentivoWordChestType CurrentWordChestType => player.CurrentWordChestType;
    public int CurrentWordsRequired => player.currentWordChestWordRequired;
    public int CurrentWordsCompleted { get => player.currentWordChestWordCompleted; set => player.currentWordChestWordCompleted = value; }
    public int WordsLeft => Math.Max(0, CurrentWordsRequired - CurrentWordsCompleted);

    /// <summary>
    /// The first test matters before any chest has begun: 0 of 0 words would otherwise count as
    /// full.
    /// </summary>
    public bool IsChestReady => CurrentWordsRequired > 0 && CurrentWordsCompleted >= CurrentWordsRequired;

    public override void AddTo(BoardScreen screen)
    {
        if (IsFeatureUnlocked)
            screen.AddTool(ZentivoWordChestDisplay.View(), WheelCorner.AboveLeft);
    }

    /// <summary>Who has just come to the forest of the first chest begins with the smallest.</summary>
    public override void OnBoardLoaded(GameLevel level)
    {
        if (!IsFeatureUnlocked)
            return;
        // With the unlock at forest 2, a player in forest 2 gets Bronze, and one already in forest
        // 5 a drawn type.
        if (CurrentWordChestType == ZentivoWordChestType.None)
            Begin(player.currentForestID > econ.RewardWordChestUnlockLevel ? ChestRewards.DrawType() : ZentivoWordChestType.Bronze);
        if (ChestRewards.VisitsDue is { Count: > 0 } visits)
            ChestFlow.Show(ZentivoWordChestType.Bronze, visits, WordSeconds);
        // Opens a chest that was already full when the level loaded.
        OpenChest();
    }

    public override IEnumerable<StartPopup> StartPopups => [new(StartStep.ForestNews, StartKind.Lesson, Explain)];

    static void Explain(StartVisit visit)
    {
        if (!visit.IsInLevel || !IsFeatureUnlocked || player.Knows(TutorialId.WordChest))
            return;
        // Learned and saved before the popup opens, so that the lesson isn't given twice.
        player.Learn(TutorialId.WordChest);
        player.SaveState();
        Popups.Open(new ZentivoWordChestProgressPopup());
    }

    public override void OnWord(string word, bool isExtra, bool byHints)
    {
        if (!IsFeatureUnlocked)
            return;
        CurrentWordsCompleted++;
        OpenChest();
    }

    /// <summary>Does nothing while words are missing.</summary>
    public void OpenChest()
    {
        if (!IsFeatureUnlocked || !IsChestReady)
            return;
        // Kept first, because Begin overwrites it. A full Bronze chest may so become Silver with 0
        // of 20 words while the Bronze one is shown.
        var type = CurrentWordChestType;
        Begin(ChestRewards.DrawType());
        ChestFlow.Show(type, ChestRewards.GetRandomRewardForChest(type), WordSeconds);
    }

    static void Begin(ZentivoWordChestType type)
    {
        // The type must be Bronze, Silver or Gold: the table of required words has no entry for
        // None, and the lookup would throw.
        player.CurrentWordChestType = type;
        (player.currentWordChestWordRequired, player.currentWordChestWordCompleted) = (econ.WordChestRequiredWords[type], 0);
    }
}
