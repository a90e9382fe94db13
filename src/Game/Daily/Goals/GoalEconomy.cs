using System.Collections;

namespace Game;

/// <summary>The numbers behind the goals, as the title or its server sets them.</summary>
public sealed class GoalEconomy
{
    static readonly (ChallengeType Type, string Key)[] keys =
    [
        (ChallengeType.UseAnyHint, "hnts"), (ChallengeType.CollectSecondaryCurrency, "apls"), (ChallengeType.DailyChallenge, "dc"),
        (ChallengeType.FriendInvite, "fi"), (ChallengeType.TwitterPost, "tw"),
    ];

    readonly Dictionary<ChallengeType, GoalRule> rules = new()
    {
        [ChallengeType.CollectSecondaryCurrency] = new(100, 50, 2500),
        [ChallengeType.UseAnyHint] = new(3, 1, 15),
        [ChallengeType.DailyChallenge] = new(1, 1, 5),
        [ChallengeType.FriendInvite] = new(1, 1, 5),
        [ChallengeType.TwitterPost] = new(1, 1, 5),
    };

    /// <summary>What they were read from: another one where the server has sent new ones.</summary>
    public readonly IDictionary? Settings;

    /// <summary>Negative: there are no goals.</summary>
    public readonly int UnlockLevel;

    /// <summary>Coins for each goal, whatever its kind.</summary>
    public readonly int Reward;

    /// <summary>Levels between two reminders.</summary>
    public readonly int FlyoutFrequency;

    public GoalEconomy(GameEcon econ)
    {
        Settings = econ.goalsHashes;
        rules[ChallengeType.ExtraWords] = new(Math.Max(1, econ.InitialExtraWordsReq), Math.Max(0, econ.ExtraWordsIncrement), Math.Max(1, econ.ExtraWordsMaxReq));
        foreach (var (type, key) in keys)
            if ((Settings?["goals"] as IDictionary)?[key] is { } sent)
            {
                if (GoalRule.Read(sent as IDictionary) is { } rule)
                    rules[type] = rule;
                else
                    Log.Warning($"Challenge Knobs not set properly for challenge {type}");
            }
        (UnlockLevel, Reward, FlyoutFrequency) = (Whole("lvl", 25), Math.Max(0, Whole("rew", 25)), Whole("fly_frq", 7));

        int Whole(string key, int usual) => Settings?[key] is { } value ? LooseValue.Read(value, 0) : usual;
    }

    public GoalRule this[ChallengeType type] => rules[type];
}
