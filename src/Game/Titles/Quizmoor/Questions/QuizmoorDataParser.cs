using Game;

namespace Quizmoor;

/// <summary>The bank of questions: what it holds, what the player may be offered, and which question comes next.</summary>
public sealed class QuizmoorDataParser : Feature
{
    public const string QuestionOfTheDay = "QOTD_AllQuestions";
    const string Levels = "Levels/android/", QotdFolder = "QOTD";
    public const int Offered = 3;

    readonly Dictionary<QuizmoorCategoryID, List<string>> subCategories = [];
    QuizmoorSubCategoryData? latest;

    public static QuizmoorDataParser Instance => Features.Get<QuizmoorDataParser>()!;

    public QuizmoorPlayerPersistenceManager playerPersistence { get; private set; } = null!;

    /// <summary>For trying it out: what is offered in place of the draw.</summary>
    public string[] HackCategories { get; } = ["", "", ""];

    public override bool HasClock => QuizmoorGameController.instance is { IsAsking: true };

    public override void OnAppStarted()
    {
        foreach (var category in Enum.GetValues<QuizmoorCategoryID>())
            subCategories[category] = Names($"{category}");
        playerPersistence = new([.. subCategories.Values.SelectMany(names => names), .. Names(QotdFolder)]);
    }

    /// <summary>A lost quiz was left before its end was shown.</summary>
    public override void OnSceneLoaded(SceneType scene)
    {
        if (playerPersistence.Unpaid is { IsWon: false } lost)
            lost.Pay();
    }

    /// <summary>A won quiz was left with its trunk closed.</summary>
    public override IEnumerable<StartPopup> StartPopups => [new(StartStep.DailyBonus, StartKind.Due, visit =>
    {
        if (!visit.IsInLevel && playerPersistence.Unpaid is { IsWon: true } won)
            Popups.Open(new QuizmoorLevelComplete { Result = won });
    })];

    public override IEnumerable<LobbyButton> LobbyButtons => [new("CategoryRanks", "chart", "ranks_upper", "RANKS", () => Popups.Open(new QuizmoorPlayerProgressWindow())) { Place = LobbyPlace.Right }];

    /// <summary>Of the next free extra life.</summary>
    public override void PlanReminders()
    {
        if (playerPersistence.freeLifeAvailable)
            LocalNotificationsPlugin.KillNotification(NotificationType.QZT_EXTRA_LIFE);
        else
            LocalNotificationsPlugin.PostNotification(NotificationType.QZT_EXTRA_LIFE, DateTimeCheat.FromServer(playerPersistence.freeLifeAvailableAt),
                Localization.Localize("reminder_extra_life", "EXTRA LIFE AVAILABLE!"), extraData: new() { ["notification_type"] = "QZT_EXTRA_LIFE" });
    }

    static List<string> Names(string folder) =>
        [.. Resources.List($"{GameResources.gameResourcesPath}{Levels}{folder}").Select(path => path[(path.LastIndexOf('/') + 1)..])];

    /// <summary>Those that are open to the player and have questions left.</summary>
    public Dictionary<QuizmoorCategoryID, List<string>> getAvailableSubCategories() => subCategories.ToDictionary(category => category.Key,
        category => category.Value.FindAll(name => SubCategory.Named(name) is { IsUnlocked: true } && playerPersistence.GetSubCatProgress(name) is { isFinished: false }));

    /// <summary>Null for one that isn't there.</summary>
    public QuizmoorSubCategoryData? LoadSubCategoryData(string subCategory)
    {
        if (latest?.subCategory == subCategory)
            return latest;
        // Names also come from links: only what the bank has listed itself is opened.
        var folder = subCategory == QuestionOfTheDay ? QotdFolder : subCategories.Where(category => category.Value.Contains(subCategory)).Select(category => $"{category.Key}").FirstOrDefault();
        if (folder != null && Resources.Text($"{GameResources.gameResourcesPath}{Levels}{folder}/{subCategory}") is { } text && QuizmoorSubCategoryData.Parse(subCategory, text) is { Count: > 0 } data)
            return latest = data;
        Log.Error($"couldn't find data for {folder} {subCategory}");
        return null;
    }

    public QuestionData? GetQuestionFromID(string subCategory, string questionID) =>
        LoadSubCategoryData(subCategory)?.questionData.Values.SelectMany(questions => questions).FirstOrDefault(question => question.questionID == questionID);

    /// <summary>Draws what the player chooses from, and keeps it until the choice is made.</summary>
    /// <param name="isReroll">Nothing comes that was turned down at this level, as long as there are others.</param>
    public List<string> GetNewCategories(bool isReroll)
    {
        var pool = getAvailableSubCategories();
        if (pool.Values.Sum(names => names.Count) < Offered)
        {
            playerPersistence.ReopenFinished();
            pool = getAvailableSubCategories();
        }
        if (isReroll)
        {
            var others = pool.ToDictionary(category => category.Key, category => category.Value.Except(playerPersistence.omittedCategories).ToList());
            if (others.Values.Count(names => names.Count == 0) < 2 && others.Values.Sum(names => names.Count) >= Offered)
                pool = others;
            else
                playerPersistence.ForgetOmitted();
        }
        else
            playerPersistence.ForgetOmitted();
        var offer = Draw(pool, Offered);
        playerPersistence.Offer(offer);
        return offer;
    }

    /// <summary>Different ones, by the odds of their primary categories.</summary>
    public static List<string> Draw(Dictionary<QuizmoorCategoryID, List<string>> pool, int count)
    {
        var names = new List<string>();
        while (names.Count < count && pool.Keys.Where(category => pool[category].Count > 0).ToList() is { Count: > 0 } left)
        {
            var set = new RandomSet();
            left.ForEach(category => set.add((int)category, Math.Max(0, QuizmoorEcon.Current.primaryCategoryOdds[(int)category])));
            var rolled = (QuizmoorCategoryID)set.roll();
            // One whose odds are 0 comes only when the others are used up.
            var from = left.Contains(rolled) ? rolled : left[0];
            var name = pool[from][Random.Shared.Next(pool[from].Count)];
            pool[from].Remove(name);
            names.Add(name);
        }
        return names;
    }
}
