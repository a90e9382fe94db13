namespace Game;

/// <summary>Asks players for a rating, the less often the happier they were. Who is happy is led to the store, all others are asked what could be better.</summary>
public sealed class ReviewManager : Feature
{
    public const int FreeNoAdsDays = 3;

    const int Declined = -1, MostStars = 5, FirstDelayDays = 7, LongestDelayDays = 21;
    const string NextKey = "prefs_review_time";

    [SoftSaved("review_times_shown")] public int TimesShown;

    int selectedRating = Declined;

    public static ReviewManager? Instance => Features.Get<ReviewManager>();

    /// <summary>From this level on players are asked for a review.</summary>
    public static int ReviewPopupLevel { get; set; } = 15;

    /// <summary>Days until a player who gave five stars is asked again.</summary>
    public static int ReviewFiveStarDelay = 16;

    static DateTime Now => DateTimeCheat.ServerNow;

    /// <summary>It is time to ask again.</summary>
    public bool CheckAvailable => NetworkConnectivityPinger.Connected && IsAvailable && Now > NextReviewTime && !IsDelayedUntilLaterLevel;

    bool IsAvailable => GameEcon.IsEnabledAndLevelMet(App.Meta.PlayerLevel, ReviewPopupLevel);

    /// <summary>Players who have skipped ahead are to see some of the game first.</summary>
    static bool IsDelayedUntilLaterLevel => App.Player.Properties.AdvancedSkipLevel is var skipped and >= 1 && App.Meta.PlayerLevel < skipped + ReviewPopupLevel;

    /// <summary>Who is far already when the game first asks itself is left in peace for a week.</summary>
    internal DateTime NextReviewTime
    {
        get => SecretPreferences.HasKey(NextKey) ? KeptTime.Until(SecretPreferences.GetTime(NextKey, Now), Math.Max(LongestDelayDays, ReviewFiveStarDelay)) : IsAvailable ? Now.AddDays(FirstDelayDays) : DateTime.MinValue;
        set
        {
            SecretPreferences.SetTime(NextKey, value);
            PreferenceSaver.SavePlayerPrefs();
        }
    }

    public override void OnReady() => NextReviewTime = NextReviewTime;

    public override IEnumerable<StartPopup> StartPopups => [new(StartStep.Review, StartKind.Request, _ =>
    {
        if (CheckAvailable)
            Popups.Open(App.Meta.CreateReviewPopup());
    }) { Rest = TimeSpan.FromDays(FirstDelayDays * Math.Min(TimesShown, 2)) }];

    /// <param name="stars">Null for a player who gives none.</param>
    public void HandleReviewSelected(int? stars, bool forceTracking = false)
    {
        selectedRating = stars ?? Declined;
        NextReviewTime = Now.AddDays(stars switch { 1 => LongestDelayDays, 2 => 18, 3 => 15, 4 => 12, MostStars => ReviewFiveStarDelay, _ => 1 });
        TimesShown++;
        Save();
        if (stars is null or MostStars || forceTracking)
            Track();
    }

    /// <param name="reason">Why it wasn't five stars.</param>
    public void Track(string reason = "None")
    {
        var tracked = new Dictionary<string, object>
        {
            ["Did Review"] = selectedRating >= 0,
            ["Rating"] = selectedRating,
            ["Num Times Shown"] = TimesShown,
            ["Current Lvl"] = App.Player.GetLevelForTracking(),
            ["Current Lvl Name"] = App.Player.GetLevelNameForTracking(),
        };
        if (App.Meta.DailyChallengeSupported())
            tracked["Daily Challenge"] = PlayMode.IsDailyChallenge;
        if (selectedRating != MostStars)
            tracked["Feedback"] = reason;
        App.Tracker.track(Events.REVIEW_PROMPT, tracked);
    }

    /// <summary>The store's own sheet where it has one, else the game's page there.</summary>
    public static void ShowInAppReview(int stars)
    {
        const string sheet = "InAppReviewPlugin";
        if (NativePlugins.Has(sheet))
            NativePlugins.Tell(sheet, "launchReviewFlow", stars);
        else
        {
            TrackingComponent.CurrentIntent = AppPauseIntent.Ratings;
            SharePlugin.OpenURL(App.Configuration.appConfig.Key("marketUrl") ?? "");
        }
    }
}
