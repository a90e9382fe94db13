using Game;

namespace Quizmoor;

/// <summary>How a quiz went, and what it brings. A won one is kept until its card is picked, so that nothing is lost when the game is closed before.</summary>
public sealed record QuizResult(string Category, bool IsWon, int Points, ChestType Chest)
{
    /// <summary>The card that was picked; 0 as long as the trunk is closed.</summary>
    public int Multiplier { get; private set; }

    public int Stars { get; private set; }
    public int Coins { get; private set; }

    /// <summary>Stars on top, from the bonus category.</summary>
    public int BonusStars { get; private set; }

    static QuizmoorPlayerPersistenceManager Kept => QuizmoorDataParser.Instance.playerPersistence;

    public static QuizResult Of(QuizmoorQuizProgress quiz) => new(quiz.quizCategory, quiz.IsWon, quiz.totalPointsGained, quiz.myChest);

    /// <summary>Null for what isn't one.</summary>
    public static QuizResult? Read(JsonDictionary? stored) => stored == null ? null
        : new(stored.getString("category", ""), stored.getBool("won"), Math.Max(0, stored.getInt("points", 0)), (ChestType)Math.Clamp(stored.getInt("chest", 0), 0, (int)ChestType.Golden));

    public Dictionary<string, object> Write() => new() { ["category"] = Category, ["won"] = IsWon, ["points"] = Points, ["chest"] = (int)Chest };

    /// <summary>Once. A lost quiz brings its stars alone.</summary>
    public void Pay(int multiplier = 1)
    {
        if (Multiplier > 0)
            return;
        Multiplier = multiplier;
        (Stars, Coins) = IsWon ? (Points * multiplier, QuizmoorEcon.Current.GetQuizBaseReward() * multiplier) : (Points, 0);
        Kept.Keep(null);
        if (Coins > 0)
            Currency.Coins.Pay(Coins, "QuizmoorQuizComplete");
        GoldenApplesManager.AwardApple(Stars, "QZT Quiz Complete", details: new() { ["total points gained "] = Points });
        BonusStars = QuizEvent.All.Sum(one => one.BonusStars(this));
        if (BonusStars > 0)
            GoldenApplesManager.AwardApple(BonusStars, "Crazy Category Bonus Stars");
    }
}
