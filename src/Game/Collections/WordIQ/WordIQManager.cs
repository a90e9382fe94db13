namespace Game;

/// <summary>
/// The word IQ: a score of the player's vocabulary that grows with every finished level, by how well it was played and by the words that were new.
/// </summary>
public sealed partial class WordIQManager : Feature
{
    const string Introduced = "word_iq_is_ftux_seen";

    WordHistory? history;
    LevelInput input = new();

    /// <summary>Rolled as the level is reported and paid when it counts.</summary>
    IQGains? pending;

    public static WordIQManager? Instance => Features.Get<WordIQManager>();

    public override bool IsOn => App.Meta.supportsWordIQ;

    public static float PlayerIQ { get => App.Player.Properties.PlayerIQ; private set => App.Player.Properties.PlayerIQ = value; }

    public static float BaseIQ => App.getGameEcon.WIQ_BaseIQ;

    /// <summary>The player has read what the word IQ is.</summary>
    public static bool IsTutorialSeen
    {
        get => Preferences.GetInt(Introduced) == 1;
        set
        {
            Preferences.SetInt(Introduced, value ? 1 : 0);
            PreferenceSaver.SavePlayerPrefs();
        }
    }

    public override void SetExplained(bool isExplained) => IsTutorialSeen = isExplained;

    /// <summary>The last finished level, and the score before it.</summary>
    public IQGains? IQPointsGainedLastLevel { get; private set; }
    public float IQPointsAtStartOfLevel { get; private set; }

    public WordHistory History => history ??= WordHistory.Load();
    public LevelInput Input => input;

    public bool IsNewWord(string word) => !History.Has(word);

    /// <summary>The last milestone that the score has reached, from 0; −1 for none.</summary>
    public static int GetMilestone(float iqPoints)
    {
        var milestones = App.getGameEcon.WIQ_Milestones;
        var next = milestones.FindIndex(milestone => milestone > iqPoints);
        return (next < 0 ? milestones.Count : next) - 1;
    }

    /// <summary>How many words of this length there are; more than ten are told in tens. The player may know rarer ones as well.</summary>
    public int GetPossibleWordsCount(int letters)
    {
        var count = LevelLibrary.Instance.GetPossibleWordsCount(letters);
        return Math.Max(count > 10 ? count / 10 * 10 : count, History.OfLength(letters).Count);
    }

    public override void OnAppStarted()
    {
        LevelLibrary.OnTKDataParseInit += ManagePlayerData;
        if (LevelLibrary.HasInitialized)
            ManagePlayerData();
    }

    protected override void OnDestroyed() => LevelLibrary.OnTKDataParseInit -= ManagePlayerData;

    public override void OnNewPlayer()
    {
        (history = new()).Save();
        input.Reset();
        IQPointsGainedLastLevel = null;
        PlayerIQ = BaseIQ;
    }

    /// <summary>A beginner starts at the base score; who has come further without a score is given a fair one, and the words of the levels behind.</summary>
    internal void ManagePlayerData()
    {
        if (!IsOn)
            return;
        var level = App.Player.level;
        if (level <= 1)
            PlayerIQ = BaseIQ;
        else if (PlayerIQ <= BaseIQ && History.IsEmpty || !(PlayerIQ >= BaseIQ))
        {
            if (History.IsEmpty)
            {
                History.Add(WordsBefore(level));
                rebuilt = $"Bucket {App.Player.playerBucket} Level {level} {History}";
            }
            PlayerIQ = CompensatedIQ.At(level);
            DebugLog(() => $"Determined compensated IQ score from level {level}: {PlayerIQ}");
            History.Save();
            App.Player.SaveState();
        }
    }

    static IEnumerable<string> WordsBefore(int level)
    {
        var library = LevelLibrary.Instance;
        return (library.GetLevelCurve("en", "A")?.Levels ?? []).Take(Math.Min(level, library.MaxPredefinedLevels) - 1).SelectMany(known => GameLevel.WordsOf(known.answers));
    }
}
