/*
 * Maps a goal's type to its icon and its localized name, for the rows of the goals window and for
 * the reminder that the goals button says.
 */
namespace Game;

/// <summary>How a goal is shown.</summary>
sealed record GoalInfo(string Icon, string Name)
{
    /// <summary>
    /// Twitter posts have no arm of their own: the last one takes them, and would take a type added
    /// later too.
    /// </summary>
    public static GoalInfo Of(ChallengeType type) => type switch
    {
        ChallengeType.ExtraWords => new("honey-pot", Localization.Localize("find_extra_words", "Find Extra Words")),
        ChallengeType.CollectSecondaryCurrency => new(Currency.Golden.Icon, string.Format(Localization.Localize("collect_#", "Collect {0}"), GoldenName)),
        ChallengeType.UseAnyHint => new("bulb", Localization.Localize("use_hints", "Use Hints")),
        ChallengeType.DailyChallenge => new("sun", Localization.Localize("complete_daily_challenges", "Complete Daily Challenges")),
        ChallengeType.FriendInvite => new("envelope", Localization.Localize("invite_a_friend", "Invite a Friend")),
        _ => new("megaphone", Localization.Localize("post_to_twitter", "Post to Twitter")),
    };

    static string GoldenName => App.Meta.GetGoldenCurrencyName();
}
