using System.Collections;

namespace Game;

/// <summary>Goals that fill during play. A full one pays coins when it is collected, and then asks for more. They live in the player's record.</summary>
public sealed partial class ChallengeController : Feature
{
    readonly List<ChallengeTask> tasks = [];
    GoalEconomy? economy;

    /// <summary>The record that the goals were read from, or last written to. Another one, such as a restored player's, is read anew.</summary>
    string? known;

    /// <summary>A goal has moved on; true when that has just filled it.</summary>
    public Action<ChallengeType, bool>? Progressed;

    public static ChallengeController? Instance => Features.Get<ChallengeController>();

    public override bool IsOn => App.Meta.supportsChallenges && Economy.UnlockLevel >= 0;

    public GoalEconomy Economy => economy is { } read && read.Settings == App.getGameEcon.goalsHashes ? read : economy = new(App.getGameEcon);

    public bool IsUnlocked => IsOn && App.Player.level >= Economy.UnlockLevel;

    /// <summary>Those that the player can work on or collect now.</summary>
    public IEnumerable<ChallengeTask> Offered => Tasks.Where(task => task.IsComplete || IsAvailable(task));

    public bool HasReward => IsUnlocked && Tasks.Exists(task => task.IsComplete);

    List<ChallengeTask> Tasks
    {
        get
        {
            if (known != App.Player.challengeData)
                Read();
            return tasks;
        }
    }

    public ChallengeTask this[ChallengeType type] => Tasks.Find(task => task.Subject == type)!;

    public override void OnWord(string word, bool isExtra, bool byHints)
    {
        if (isExtra)
            Gain(ChallengeType.ExtraWords, 1);
    }

    public override void OnGoldenEarned(int amount) => Gain(ChallengeType.CollectSecondaryCurrency, amount);

    public override void OnHint(HintUse hint)
    {
        if (!hint.IsFree)
            Gain(ChallengeType.UseAnyHint, 1);
    }

    public void Gain(ChallengeType type, decimal amount)
    {
        if (!IsUnlocked || amount <= 0 || !IsAvailable(this[type]))
            return;
        var task = this[type];
        task.Progress += amount;
        if (task.IsComplete && IsPassing(type))
            task.OfferedFrom = DateTimeCheat.UtcNow.AddDays(Economy[type].RestDays ?? 0);
        Store();
        var isFull = task.Progress == task.Target;
        Progressed?.Invoke(type, isFull);
        if (isFull)
            ChallengeButton.Instance?.Say(RewardNews);
    }

    /// <summary>Coins for it, with what pets and the like add.</summary>
    public int RewardOf(ChallengeType type) => Economy.Reward + (int)Features.Collect(feature => new[] { feature.GoalBonus(type) }).Sum(share => decimal.Floor(share * Economy.Reward));

    /// <summary>Pays a full goal, once however far it was passed, and sets the next target. 0 when it isn't full.</summary>
    public int Collect(ChallengeType type)
    {
        var task = this[type];
        if (!IsOn || !task.IsComplete)
            return 0;
        task.Renew(Economy[type]);
        Count(type);
        Store();
        var reward = RewardOf(type);
        Currency.Coins.Pay(reward, Source(type), details: type == ChallengeType.ExtraWords ? new() { ["Base Reward"] = Economy.Reward, ["Pet Ability: Simon Bonus"] = reward - Economy.Reward } : null);
        return reward;
    }

    /// <summary>Goals that come and go are offered for some days, and then rest for some. One whose feature isn't there is never offered.</summary>
    bool IsAvailable(ChallengeTask task)
    {
        if (task.Subject is ChallengeType.DailyChallenge or ChallengeType.FriendInvite && PathTo(task) == null)
            return false;
        if (!IsPassing(task.Subject))
            return true;
        var now = DateTimeCheat.UtcNow;
        if (Economy[task.Subject] is not { OfferedDays: { } offered, RestDays: { } rest } || KeptTime.Until(task.OfferedFrom, rest) is var start && now < start)
            return false;
        if (now <= start.AddDays(offered))
            return true;
        if (now <= start.AddDays(offered + rest))
            return false;
        task.OfferedFrom = now;
        Store();
        return true;
    }

    static bool IsPassing(ChallengeType type) => type is ChallengeType.FriendInvite or ChallengeType.TwitterPost;

    internal static GoalPath? PathTo(ChallengeTask task) => Features.Collect(feature => feature.PathTo(task.Subject) is { } path ? [path] : Array.Empty<GoalPath>()).FirstOrDefault();

    /// <summary>Goals that aren't on record yet, or can't be read, begin anew.</summary>
    void Read()
    {
        known = App.Player.challengeData;
        tasks.Clear();
        foreach (var stored in Json.Read(known) as IList ?? Array.Empty<object>())
            if (ChallengeTask.Deserialize(stored as IDictionary) is { } task && !tasks.Exists(other => other.Subject == task.Subject))
                tasks.Add(task);
        foreach (var type in Enum.GetValues<ChallengeType>())
            if (!tasks.Exists(task => task.Subject == type))
                tasks.Add(new(type, Economy[type].First) { OfferedFrom = Economy[type].RestDays != null ? DateTimeCheat.UtcNow : default });
    }

    void Store()
    {
        App.Player.challengeData = known = Json.Write(tasks.ConvertAll(task => task.Serialize()));
        App.Player.SaveState();
    }

    static void Count(ChallengeType type)
    {
        var counts = App.Player.Properties;
        _ = type switch
        {
            ChallengeType.ExtraWords => counts.GoalExtraWords++,
            ChallengeType.CollectSecondaryCurrency => counts.GoalGoldenCurrency++,
            ChallengeType.UseAnyHint => counts.GoalUseHints++,
            ChallengeType.DailyChallenge => counts.GoalDailyChallenge++,
            ChallengeType.FriendInvite => counts.GoalFriendInvites++,
            _ => counts.GoalTwitterPosts++,
        };
    }

    static string Source(ChallengeType type) => type switch
    {
        ChallengeType.ExtraWords => "Extra Words",
        ChallengeType.CollectSecondaryCurrency => "Golden Currency Goal",
        ChallengeType.UseAnyHint => "Use Hints Goal",
        ChallengeType.DailyChallenge => "Daily Challenge Goal",
        ChallengeType.FriendInvite => "Friend Inviter",
        _ => "Twitter Post",
    };
}
