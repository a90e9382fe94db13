namespace Game;

/// <summary>
/// The ad service as far as a computer has one: clips of the family's other games. Like any, it loads an ad ahead, may have none, and tells later, on the
/// main thread, how it went.
/// </summary>
public static class HouseAds
{
    const float LoadSeconds = 0.1f;

    static int shown;

    /// <summary>So many of the next loads bring nothing, for tests.</summary>
    public static int FailingLoads { get; set; }

    /// <summary>The game that the next ad is for: each has its turn.</summary>
    public static FamilyTitle? Next => FamilyTitle.Others is { Count: > 0 } others ? others[shown++ % others.Count] : null;

    /// <param name="done">Told whether there is an ad to show.</param>
    public static void Load(Action<bool> done) => AsyncExecution.Instance?.Async(() =>
    {
        var isThere = FailingLoads == 0 && FamilyTitle.Others.Count > 0;
        FailingLoads = Math.Max(0, FailingLoads - 1);
        done(isThere);
    }, LoadSeconds);

    public static void ShowInterstitial(Action tapped, Action closed) =>
        Popups.Open(new HouseClip { Advertised = Next!, Seconds = 9, SecondsToClose = 4, Tapped = tapped, Closed = closed });

    /// <param name="watched">At the clip's end, once. Who closes it before gets nothing.</param>
    public static void ShowVideo(Action watched, Action tapped, Action closed) =>
        Popups.Open(new HouseClip { Advertised = Next!, Seconds = 14, Watched = watched, Tapped = tapped, Closed = closed });
}
