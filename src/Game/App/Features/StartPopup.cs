namespace Game;

/// <summary>The order in which features are asked for what is due.</summary>
public enum StartStep
{
    Consent, Update, PushPermission, StoryVote, DailyBonus, TicketReward, Alphabet, Review, Invites, RestoreProgress, LiveEvents, StarterPack, WaterfallSale,
    AdvancedPlayer, GameOfTheDay, EmailCollection, HintTutorial, Recommend, MysteryGift, FreeHint, AdsControl, TimedBundles, FriendChallenge, Pets,
    QuestionOfTheDay, ForestNews, TicketOffer, MoreGames,
}

/// <summary>How many popups of a kind a player meets at once.</summary>
public enum StartKind
{
    /// <summary>Comes in any case: the player must know it, or is given something.</summary>
    Due,

    /// <summary>Shows how something works that is new here. Of all that isn't due, only one comes on an arrival.</summary>
    Lesson,

    /// <summary>Can wait: the next comes some levels later.</summary>
    News,

    /// <summary>Wants something of the player, such as an address, a friend or a purchase: the next comes in another sitting.</summary>
    Request,
}

/// <summary>What a feature may have to show when the lobby or a level stands. It opens its popup when that is due; the popups then come one after another.</summary>
public sealed record StartPopup(StartStep Step, StartKind Kind, Action<StartVisit> Show)
{
    /// <summary>A request isn't made again before, whatever else was asked since.</summary>
    public TimeSpan Rest { get; init; } = TimeSpan.FromDays(7);

    /// <summary>Its occasion passes, such as a hint that was just used: it needn't wait for long after another request.</summary>
    public bool IsOfMoment { get; init; }

    /// <summary>For a request that is only made in a level: it would be made there now. In the lobby nothing that was asked later takes its turn.</summary>
    public Func<bool>? WaitsForLevel { get; init; }
}

/// <summary>One arrival of the player at the lobby or a level.</summary>
public sealed class StartVisit
{
    /// <summary>The app was in the background.</summary>
    public bool IsReturn { get; init; }

    public bool IsInLevel { get; init; }

    /// <summary>Nothing further is shown now.</summary>
    public bool IsOver { get; set; }
}
