namespace Game;

/// <summary>The order in which features are asked for what is due.</summary>
public enum StartStep
{
    Consent, Update, PushPermission, StoryVote, DailyBonus, TicketReward, Alphabet, Review, Invites, RestoreProgress, LiveEvents, StarterPack, WaterfallSale,
    AdvancedPlayer, GameOfTheDay, EmailCollection, HintTutorial, Recommend, MysteryGift, FreeHint, AdsControl, TimedBundles, FriendChallenge, Pets,
    QuestionOfTheDay, ForestNews,
}

/// <summary>What a feature may have to show when the lobby or a level stands. It opens its popup when that is due; the popups then come one after another.</summary>
public sealed record StartPopup(StartStep Step, Action<StartVisit> Show);

/// <summary>One arrival of the player at the lobby or a level.</summary>
public sealed class StartVisit
{
    /// <summary>The app was in the background.</summary>
    public bool IsReturn { get; init; }

    public bool IsInLevel { get; init; }

    /// <summary>An offer was shown: one is enough.</summary>
    public bool HasOffer { get; set; }

    /// <summary>Nothing further is shown now.</summary>
    public bool IsOver { get; set; }
}
