using System.Collections;
using Game;

namespace Cadrelles;

public enum GameState { Preparation, Active, Pause, LevelCompleted }

/// <summary>What a swiped word is.</summary>
public enum WordVerdict { Wrong, Known, Extra, Required }

/// <summary>
/// Leads a level: goes on with the stored one or begins a new one, judges what is swiped, and keeps every change. The balloons follow what it says.
/// </summary>
public sealed class CadrellesManager : Singleton<CadrellesManager>
{
    const int MINIMUM_LENGTH_PER_WORD = 3;

    /// <summary>From the last word to the level's end: its balloons burst, the letters reach the list, the wheel lights up.</summary>
    const float JoySeconds = 2.1f;

    public GameState gameState { get; private set; }
    public CadrellesLevel Level { get; private set; } = new();
    public BalloonField Field { get; private set; } = new(new());

    /// <summary>The balloons hang, for the first time or anew.</summary>
    public event Action? Hung;

    public event Action? Completed;
    public event Action<string>? WordFound;
    public event Action<IReadOnlyList<CadrellesLetterSlot>>? ExtraWordFound;

    /// <summary>A hint has revealed this balloon.</summary>
    public event Action<CadrellesLetterSlot>? Revealed;

    /// <summary>Hints have revealed a whole word: it counts as swiped.</summary>
    public event Action<IReadOnlyList<CadrellesLetterSlot>>? Spelt;

    /// <summary>The player is shown a helper, whose next use is free.</summary>
    public HelperLesson? Lesson { get; set; }

    public static bool IsTutorial => App.Meta.PlayerLevel <= CadrellesLevels.Lessons;

    static CadrellesGameEcon Econ => CadrellesGameEcon.Instance;

    public decimal HintPrice => Lesson == HelperLesson.Hint ? 0 : Econ.PowerupCostWordHint;
    public decimal ShufflePrice => Lesson == HelperLesson.Shuffle ? 0 : Econ.PowerupCostShuffle;

    /// <summary>The word to find next.</summary>
    public IReadOnlyList<CadrellesLetterSlot>? Next => Field.Next(Level.RemainingWords) is { } next ? Field.Find(next.slotSequence) : null;

    protected override void OnStarted() => StartRoutine(BeginGame());

    IEnumerator BeginGame()
    {
        // Until then the screen is laid out.
        yield return null;
        var playerLevel = App.Meta.PlayerLevel;
        var saved = CadrellesLevel.Restore(playerLevel);
        if (saved != null && !IsTutorial)
            Level = saved;
        else
        {
            var grid = CadrellesLevels.Get(playerLevel);
            yield return Awaited.For(grid);
            Level = CadrellesLevel.Begin(playerLevel, grid.Result);
            // A lesson begins anew, but what has paid doesn't pay again.
            Level.FundExtraWord.AddRange(saved?.FundExtraWord ?? []);
            CadrellesLevels.Forget();
            Level.Save();
        }
        Field = new(Level.CurrentLevelData);
        if (Level.Replay(Field))
            Hang();
        else
            yield return Rehang(seen: null, then: null);
        LevelFlow.Begin(new PlayedLevel { playerLevel = playerLevel, levelName = Level.CurrentLevelData.category });
    }

    void Hang()
    {
        gameState = GameState.Active;
        Hung?.Invoke();
    }

    /// <summary>Judges the balloons in the order in which they were swiped, and does at once what follows.</summary>
    public WordVerdict Submit(IReadOnlyList<CadrellesLetterSlot> slots)
    {
        var word = string.Concat(slots.Select(slot => slot.Letter));
        if (gameState != GameState.Active || word.Length < MINIMUM_LENGTH_PER_WORD)
            return WordVerdict.Wrong;
        if (Level.RemainingWords.Contains(word))
        {
            Find(word, slots);
            return WordVerdict.Required;
        }
        if (Level.FundExtraWord.Contains(word))
            return WordVerdict.Known;
        if (Level.CurrentLevelData.requiredWords.Contains(word) || !CadrellesDataManager.ExistWord(word))
            return WordVerdict.Wrong;
        CollectExtraWord(word, slots);
        return WordVerdict.Extra;
    }

    void Find(string word, IReadOnlyList<CadrellesLetterSlot> slots)
    {
        List<int> uids = [.. slots.Select(slot => slot.Uid)];
        var isPlanned = Field.IsNext(uids, Level.RemainingWords);
        Level.MarkWordAsFound(word, uids);
        WordFound?.Invoke(word);
        if (Level.RemainingWords.Count == 0)
        {
            Complete();
            return;
        }
        Level.Save();
        if (isPlanned)
            Field.Remove(slots);
        if (!isPlanned || Next == null)
            StartRoutine(Rehang(seen: null, then: null));
    }

    void Complete()
    {
        gameState = GameState.LevelCompleted;
        CadrellesLevel.Forget();
        Completed?.Invoke();
        LevelFlow.Complete(JoySeconds);
        CadrellesLevels.Prepare(App.Meta.PlayerLevel);
    }

    void CollectExtraWord(string word, IReadOnlyList<CadrellesLetterSlot> slots)
    {
        Level.FundExtraWord.Add(word);
        Prefs.extraProgress = Math.Min(Prefs.extraProgress + 1, Math.Max(Prefs.extraProgress, Econ.InitialExtraWordsReq));
        Prefs.totalExtraAdded++;
        Level.Save();
        ExtraWordFound?.Invoke(slots);
    }

    /// <summary>Reveals a letter of the next word. With its last one the word is found.</summary>
    public void Hint()
    {
        if (gameState != GameState.Active || Next is not { } word)
            return;
        if (word.FirstOrDefault(slot => !Level.currentHintIndex.Contains(slot.Uid)) is { } hidden && !Reveal(hidden))
            return;
        if (word.All(slot => Level.currentHintIndex.Contains(slot.Uid)))
            Spelt?.Invoke(word);
    }

    /// <summary>For tests: the level begins anew with this grid.</summary>
    internal void Restart(CadrelleLevelData grid)
    {
        Level = CadrellesLevel.Begin(Level.level, grid);
        Field = new(grid);
        Hang();
    }

    /// <summary>For testers: the next word is found by itself.</summary>
    internal void SpellNext() => Spelt?.Invoke(Next!);

    /// <summary>For testers: all words count as found.</summary>
    internal void FinishLevel()
    {
        Level.RemainingWords.Clear();
        Complete();
    }

    bool Reveal(CadrellesLetterSlot slot)
    {
        var price = HintPrice;
        if (!TryCharge(price, "Hint"))
            return false;
        var player = App.Player.Properties;
        player.LifetimeHints++;
        player.Save(writePrefs: false);
        Level.currentHintIndex.Add(slot.Uid);
        Level.hintsUsed++;
        Level.Save();
        Lesson = null;
        Revealed?.Invoke(slot);
        if (price > 0)
        {
            App.Tracker.track(Events.HINT_USED);
            App.Tracker.track($"{Events.HINT_USED}_{player.LifetimeHints}");
        }
        return true;
    }

    /// <summary>Hangs the remaining words anew, another one of them open. Of a last word that can be swiped there is nothing to mix.</summary>
    public void Shuffle()
    {
        if (gameState != GameState.Active || Level.RemainingWords.Count == 1 && Next != null)
            return;
        if (Currency.Coins.Balance < ShufflePrice)
        {
            TryCharge(ShufflePrice, "");
            return;
        }
        StartRoutine(Rehang(seen: Field.Next(Level.RemainingWords)?.word, then: () =>
        {
            TryCharge(ShufflePrice, "Shuffle");
            Level.shufflesUsed++;
            if (CadrellesPlayer.Instance is { } player)
                player.LifetimeShuffleHints++;
            App.Player.Save();
            Lesson = null;
        }));
    }

    /// <summary>Without enough coins the player is offered some.</summary>
    static bool TryCharge(decimal price, string source)
    {
        if (Currency.Coins.TryCharge(price, source))
            return true;
        Features.Any(feature => feature.OfferCoins(TrackerPurchasePoints.Game_Store));
        return false;
    }

    /// <param name="seen">The word that lay open, which mustn't come first again.</param>
    /// <param name="then">Is stored together with the new grid.</param>
    IEnumerator Rehang(string? seen, Action? then)
    {
        gameState = GameState.Pause;
        var (words, backwards) = (Level.RemainingWords.ToArray(), CadrellesLevels.Backwards(Level.level));
        var grid = Task.Run(() => BalloonGrids.Create(words, backwards, new(), seen));
        yield return Awaited.For(grid);
        Level.Rehang(grid.Result);
        Field = new(Level.CurrentLevelData);
        then?.Invoke();
        Level.Save();
        Hang();
    }
}

/// <summary>The helper that the player is being shown.</summary>
public enum HelperLesson { Hint, Shuffle }
