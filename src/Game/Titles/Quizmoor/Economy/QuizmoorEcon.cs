using System.Collections;
using Game;
using static Game.KnobRule;

namespace Quizmoor;

/// <summary>The quiz's prices, rewards and rules.</summary>
public sealed class QuizmoorEcon : GameEcon
{
    static readonly KnobTable<QuizmoorEcon> quizKnobs = new()
    {
        { "elrt", econ => ref econ.extraLifeCoolDown },
        { "2x_ccr", econ => ref econ.doubleChapterRewardEnabled },
        { "qcpc", econ => ref econ.quizRewardConstant },
        { "qotd.lvl", econ => ref econ.qotdUnlockLevel },
        { "qotd.rew", (econ, reward) => econ.qotdReward = QuizmoorReward.Read(reward, Currency.Coins, econ.qotdReward) },
        { "qotd.b_rew", (econ, reward) => econ.qotdBonusReward = QuizmoorReward.Read(reward, Currency.Coins, econ.qotdBonusReward) },
        { "tcw.gk", econ => ref econ.primaryCategoryOdds[(int)QuizmoorCategoryID.General], KeepUnlessValid },
        { "tcw.s", econ => ref econ.primaryCategoryOdds[(int)QuizmoorCategoryID.Sports], KeepUnlessValid },
        { "tcw.e", econ => ref econ.primaryCategoryOdds[(int)QuizmoorCategoryID.Entertainment], KeepUnlessValid },
    };

    /// <summary>The difficulty of each question in a quiz of this length.</summary>
    static readonly Dictionary<int, int[]> quizDifficultyOrders = new()
    {
        [3] = [0, 0, 0], [4] = [0, 0, 0, 0], [5] = [0, 0, 0, 0, 1], [6] = [0, 0, 0, 0, 1, 1], [7] = [0, 0, 0, 0, 0, 1, 1],
    };

    /// <summary>From which player level on a quiz has so many questions.</summary>
    static readonly (int Level, int Length)[] quizLengths = [(0, 3), (21, 4), (51, 5), (201, 6), (501, 7)];

    /// <summary>Of which cards a chest holds one each.</summary>
    static readonly Dictionary<ChestType, int[]> chestRewardMultis = new()
    {
        [ChestType.Wooden] = [2, 2, 4], [ChestType.Silver] = [2, 2, 3, 3, 4, 5], [ChestType.Golden] = [2, 2, 3, 3, 4, 4, 5, 6, 7],
    };

    static readonly (ChestType Type, int Weight)[] chestWeights = [(ChestType.Wooden, 60), (ChestType.Silver, 30), (ChestType.Golden, 10)];

    /// <summary>Right answers since the last rank, and the coins for it.</summary>
    public static readonly (int Goal, int Reward)[] Ranks = [(7, 10), (15, 15), (20, 20), (25, 25), (30, 30), (40, 40), (50, 50), (75, 75), (100, 100)];

    public static readonly PowerupEcon RemoveWrongAnswers = new(3, 3, 5, 12, 30), RerollQuestion = new(5, 7, 10, 19, 30);

    public const int levelsPerChapter = 10, chapterReward = 100;

    /// <summary>In seconds.</summary>
    public float quizDuration = 30;

    public int extraLifeCost = 50, categoryRerollCost = 20, quizEntryCost = 100, rewardedVideoGemReward = 15;

    /// <summary>In minutes.</summary>
    public int extraLifeCoolDown = 15;

    /// <summary>The share of the entry that a won quiz brings, before the card.</summary>
    public float quizRewardConstant = 0.5f;

    public bool doubleChapterRewardEnabled = true;
    public int qotdUnlockLevel = 6;
    public QuizmoorReward qotdReward = new(Currency.Coins, 40), qotdBonusReward = new(Currency.Gems, 20);
    public decimal startingCoins = 2500;
    public int startingGems = 500;

    /// <summary>How often a primary category comes, by its number.</summary>
    public readonly int[] primaryCategoryOdds = [40, 40, 20];

    public static QuizmoorEcon Current => App.GetGameSpecificEcon<QuizmoorEcon>();

    public override int ltb_interval => 4;

    static int Level => App.Meta.PlayerLevel;

    public static int GetQuizLength() => quizLengths.Last(step => step.Level <= Math.Max(0, Level)).Length;

    /// <summary>Questions beyond the quiz's length are as hard as its last one.</summary>
    public static int DifficultyOf(int question, int length)
    {
        var order = quizDifficultyOrders[Math.Clamp(length, quizDifficultyOrders.Keys.Min(), quizDifficultyOrders.Keys.Max())];
        return order[Math.Clamp(question, 0, order.Length - 1)];
    }

    /// <summary>New players see one of each.</summary>
    public static ChestType GetChestType()
    {
        if (Level is >= 1 and <= 3)
            return (ChestType)(Level - 1);
        var set = new RandomSet();
        foreach (var (type, weight) in chestWeights)
            set.add((int)type, weight);
        return (ChestType)set.roll();
    }

    /// <summary>In a new order each time.</summary>
    public static int[] CardsOf(ChestType chest)
    {
        int[] cards = [.. chestRewardMultis[chest]];
        Random.Shared.Shuffle(cards);
        return cards;
    }

    public int GetQuizBaseReward() => (int)MathF.Floor(quizRewardConstant * quizEntryCost);

    public override void ReadFromKnobs()
    {
        base.ReadFromKnobs();
        if (GetGameplayKnobs() is IDictionary { Count: > 1 } knobs)
            quizKnobs.Read(this, knobs);
    }
}
