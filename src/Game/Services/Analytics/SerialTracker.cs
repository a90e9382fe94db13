namespace Game;

/// <summary>
/// Tells once of what players come to within their first days: whether they return, buy, watch and play on. By that attribution judges the advertisement
/// that brought them.
/// </summary>
public sealed class SerialTracker : Feature
{
    const int LongDay = 30;

    static readonly int[] days = [1, 2, 3, 6, 7];

    static readonly Milestone[] purchases =
    [
        new(7, "pur_ret_1007", Events.PUR_RET_1007, () => Player.NumPurchase >= 10),
        new(3, "d3_pur_sub", Events.D3_SUB_PURCHASE, () => HasSubscribed),
        new(1, "pur_ret_0101", Events.PUR_RET_0101, () => Player.NumPurchase > 0),
        new(1, "d1_pur_sub", Events.D1_SUB_PURCHASE, () => HasSubscribed),
    ];

    static readonly Milestone[] plays =
    [
        new(1, "d1_lvl_100", Events.D1_LEVEL_100, () => App.Meta.PlayerLevel >= 100),
        new(3, "d3_lvl_100", Events.D3_LEVEL_100, () => App.Meta.PlayerLevel >= 100),
        new(1, "d1_ad_10", Events.D1_AD_CLICKED_10, () => Player.NumAdClicks >= 10),
        new(1, "d1_vid_5", Events.D1_REW_VID_05, () => Player.Properties.incentivisedVideosWatched >= 5),
        new(3, "d3_ad_10", Events.D3_AD_CLICKED_10, () => Player.NumAdClicks >= 10),
        new(3, "d3_vid_5", Events.D3_REW_VID_05, () => Player.Properties.incentivisedVideosWatched >= 5),
    ];

    /// <summary>The first day of the present run of daily returns, and from when on the next one counts.</summary>
    [SoftSaved("ChallengeTrackerLoginStart")] DateTime loginStreakStart;
    [SoftSaved("ChallengeTrackerLoginNext")] DateTime loginStreakNext;

    /// <param name="Day">Counts only on this day after the first.</param>
    /// <param name="Marker">The preference that remembers it.</param>
    sealed record Milestone(int Day, string Marker, string Event, Func<bool> IsReached);

    static Player Player => App.Player;
    static bool HasSubscribed => Player.Properties is { numSubscriptionsPurchased: > 0 } or { numSubscriptionsPurchased_Silver: > 0 };
    static int DaysSinceInstall => DaysSince(Player.created_at);

    public override void OnReady()
    {
        FollowStreak();
        TrackReturn(DaysSinceInstall, DaysSince(loginStreakStart));
        Track(purchases);
        Track(plays);
    }

    public override void OnPurchased(PurchaseModel purchase) => Track(purchases);

    void FollowStreak()
    {
        var now = DateTimeCheat.UtcNow;
        var late = now - KeptTime.Until(loginStreakNext, 1);
        if (late <= TimeSpan.Zero)
            return;
        (loginStreakStart, loginStreakNext) = late.TotalDays > 1 ? (now, now.AddDays(1)) : (loginStreakStart, loginStreakNext.AddDays(1));
        Save();
    }

    static void TrackReturn(int day, int streak)
    {
        if (!days.Contains(day) && day != LongDay || !Mark($"ret_d{day}"))
            return;
        var retention = $"retention_d{day}";
        if (day is not 1 and not LongDay && streak == day)
            App.Tracker.track(retention + "_consecutive");
        if (day != 1 || streak == 1)
            App.Tracker.track(retention);
    }

    static void Track(Milestone[] milestones)
    {
        foreach (var milestone in milestones)
            if (milestone.Day == DaysSinceInstall && milestone.IsReached() && Mark(milestone.Marker))
                App.Tracker.track(milestone.Event);
    }

    /// <summary>False when it was done before.</summary>
    static bool Mark(string marker)
    {
        if (Preferences.GetInt(marker) == 1)
            return false;
        Preferences.SetInt(marker, 1);
        PreferenceSaver.SavePlayerPrefs();
        return true;
    }

    static int DaysSince(DateTime date) => (int)Math.Round((DateTimeCheat.UtcNow - date).TotalDays, MidpointRounding.ToEven);
}
