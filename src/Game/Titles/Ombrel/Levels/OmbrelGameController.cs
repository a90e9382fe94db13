using System.Collections;
using Game;

namespace Ombrel;

/// <summary>What a formed word is.</summary>
public enum WordVerdict { Wrong, Known, Extra, Target }

/// <summary>Leads a level: judges each word, clears what isn't needed any more, gives letters of other words for it, and keeps every change.</summary>
public sealed class OmbrelGameController : Singleton<OmbrelGameController>
{
    /// <summary>From the last word to the level's end: the street comes out.</summary>
    const float JoySeconds = 2.4f;

    /// <summary>The free letters come one after the other, when the word has been seen.</summary>
    const float FirstLetterDelay = 0.6f, BetweenLetters = 0.5f;

    readonly HashSet<string> foundWords = [];
    readonly List<string> availableWords = [];
    OmbrelLevelProgress progress = new();

    public OmbrelLevel CurrentLevel { get; private set; } = null!;
    public OmbrelAnswerBoard Rows { get; init; } = null!;

    public bool IsPlaying => CurrentLevel != null && LevelFlow.IsBusy;

    /// <summary>Target words that are still to be found, shortest first.</summary>
    public IReadOnlyList<string> AvailableWords => availableWords;

    /// <summary>The board stands.</summary>
    public event Action<OmbrelLevel>? Loaded;

    public event Action? OnLevelCompleted, OnHintedUsed;

    /// <summary>An accepted word may have cleared tiles: told how many.</summary>
    public event Action<int>? OnWordSubmitted;

    /// <summary>A word that isn't asked for has revealed this letter.</summary>
    public event Action<Cell>? OnExtraWordPaid;

    static int PlayerLevel => App.Meta.PlayerLevel;

    public static bool IsHintFree => GameEcon.IsEnabledAndLevelNotExceeded(PlayerLevel + 1, App.getGameEcon.freeHintFinalLevel);

    protected override void OnStarted() => StartRoutine(StartLevel());

    IEnumerator StartLevel()
    {
        do
            yield return null;
        while (!OmbrelLevels.AreRead);
        if (OmbrelLevels.Get(PlayerLevel) is not { } level)
        {
            ShowMoreLevelsMessage();
            yield break;
        }
        progress = OmbrelLevelProgress.Load(PlayerLevel, level);
        progress.Restore(level);
        CurrentLevel = level;
        // For the level's end.
        Resources.Preload([$"game/Ombrel/things/{level.Picture}"]);
        Rows.Load(level, progress.wordRegionLetters);
        foreach (var row in Rows.getLines)
            if (row.isShown)
                foundWords.Add(row.answer);
            else
                availableWords.Add(row.answer);
        foundWords.UnionWith(progress.extraWords);
        Loaded?.Invoke(level);
        LevelFlow.Begin(new PlayedLevel { playerLevel = PlayerLevel, levelName = level.Picture });
    }

    static void ShowMoreLevelsMessage() => Popups.Open(new Message
    {
        Title = Localization.Localize("new_levels_upper", "NEW LEVELS"),
        Text = Localization.Localize("coming_soon_upper", "COMING SOON!!"),
        Closed = () => App.Meta.LoadScene(SceneType.Lobby, immediate: false),
    });

    /// <param name="path">The tiles as the player went; none when hints have spelled the word.</param>
    public WordVerdict CheckAnswer(string word, IReadOnlyList<Tile> path)
    {
        if (!IsPlaying)
            return WordVerdict.Wrong;
        if (foundWords.Contains(word))
            return WordVerdict.Known;
        var isTarget = availableWords.Remove(word);
        if (!isTarget && !OmbrelWordLists.Has(word))
            return WordVerdict.Wrong;

        foundWords.Add(word);
        var before = CurrentLevel.RemovedTiles;
        if (isTarget)
        {
            CurrentLevel.Clear(word, path);
            Rows.ShowAnswer(word);
        }
        else
        {
            progress.tracking.extraWordsFound++;
            progress.extraWords.Add(word);
        }
        GrantLetters(OmbrelGameEcon.GetRewardByWordLength(word.Length), isTarget);
        OnWordSubmitted?.Invoke(CurrentLevel.RemovedTiles - before);
        if (availableWords.Count == 0)
            Complete();
        else
            SaveLevel();
        return isTarget ? WordVerdict.Target : WordVerdict.Extra;
    }

    void Complete()
    {
        OmbrelLevelProgress.Delete();
        OnLevelCompleted?.Invoke();
        LevelFlow.Complete(JoySeconds);
    }

    void SaveLevel() => progress.Save(CurrentLevel, Rows.Save());

    /// <summary>Random ones, of words with more than one hidden letter: none is completed by it. They count at once, and are seen a little later.</summary>
    void GrantLetters(int count, bool isForTarget)
    {
        for (var i = 0; i < count; i++)
        {
            var rows = Rows.getLines.FindAll(row => !row.isShown && row.HiddenCellsCount() > 1);
            if (rows.Count == 0)
                return;
            var hidden = rows[Random.Shared.Next(rows.Count)].HiddenCells();
            var cell = hidden[Random.Shared.Next(hidden.Count)];
            cell.isShown = true;
            After(FirstLetterDelay + i * BetweenLetters, () =>
            {
                cell.ShowHint();
                AudioController.Sounds?.PlayGameSpecificSound("LetterSelect", 5);
                if (!isForTarget)
                    OnExtraWordPaid?.Invoke(cell);
            });
        }
    }

    /// <summary>Reveals the next letter of the shortest word. With its last one the word is found.</summary>
    public void HintClick()
    {
        if (!IsPlaying || Rows.getLines.Where(line => !line.isShown).MinBy(line => line.numLetters) is not { } row)
            return;
        var isFree = IsHintFree;
        if (!isFree && !Currency.Coins.TryCharge(App.getGameEcon.HintCost, "Hint"))
        {
            Features.Any(feature => feature.OfferCoins(TrackerPurchasePoints.Game_Hint_OOC));
            return;
        }
        if (isFree)
            progress.tracking.trialHintsUsed++;
        else
            progress.tracking.hintsUsed++;
        Prefs.UsedHint(isFree);
        App.Player.Properties.Save(writePrefs: false);
        row.ShowHintGetCell(null);
        AudioController.Sounds?.PlayGeneralSound(AudioDefinition.GeneralClip.UseHint);
        if (row.isShown)
            CheckAnswer(row.answer, []);
        else
            SaveLevel();
        OnHintedUsed?.Invoke();
    }

    internal OmbrelTrackingLevelComplete Tracking => progress.tracking;

    /// <summary>For testers: all words count as found.</summary>
    internal void FinishLevel()
    {
        availableWords.Clear();
        Complete();
    }
}
