namespace Game;

/// <summary>Asks every feature, in a fixed order, for what is due when the player arrives somewhere. What isn't urgent comes one at a time, with calm play between.</summary>
sealed class StartChain
{
    const string LastNews = "last_start_news", LastRequest = "last_start_request", LastLevel = "last_start_level", LastTime = "last_start_time";
    const int LevelsBetweenNews = 3;

    /// <summary>Between two requests, and until the last one may be repeated when nothing else was asked.</summary>
    static readonly TimeSpan pause = TimeSpan.FromMinutes(15), repetition = TimeSpan.FromDays(30);

    /// <summary>So long the lobby leaves the next turn to the level.</summary>
    static readonly TimeSpan patience = TimeSpan.FromDays(3);

    readonly Dictionary<(Feature, StartStep, StartKind), Popup> opened = [];

    static IReadOnlyList<Popup> Waiting => WindowFamilies.InFront?.Windows ?? [];

    static int Level => App.Meta.PlayerLevel;

    public void Run(StartVisit visit)
    {
        var (isBusy, isTaken, isReserved) = (Waiting.Any(popup => !popup.IsClosing), false, false);
        // Requests take turns: of those that are due, the one that was longest away.
        foreach (var (feature, popup) in Features.Collect(feature => feature.StartPopups.Select(popup => (feature, popup)))
            .OrderBy(due => due.popup.Kind == StartKind.Request ? LastSeen(due.popup.Step) : DateTime.MinValue).ThenBy(due => due.popup.Step))
        {
            if (visit.IsOver)
                return;
            if (popup.Kind != StartKind.Due && (isTaken || IsResting(popup, isBusy)) || popup.Kind == StartKind.Request && isReserved)
                continue;
            if (!visit.IsInLevel && Since(SecretPreferences.GetTime(LastRequest)) < patience && popup.WaitsForLevel?.Invoke() == true)
            {
                isReserved = true;
                continue;
            }
            // What an earlier run has opened is still to be seen: asked again, its feature would open it twice.
            if (opened.TryGetValue((feature, popup.Step, popup.Kind), out var waiting) && !waiting.IsClosing)
                continue;
            var before = Waiting.ToArray();
            try
            {
                popup.Show(visit);
            }
            catch (Exception exception)
            {
                Log.Exception(exception);
            }
            if (Waiting.Except(before).FirstOrDefault() is not { } added)
                continue;
            opened[(feature, popup.Step, popup.Kind)] = added;
            isTaken |= popup.Kind != StartKind.Due;
            Remember(popup);
        }
        NotificationCenter.DefaultCenter.PostNotification(null, "DoneQueuingAvailablePopups");
    }

    /// <summary>Neither a level nor a clock that was put back keeps anything away for long.</summary>
    /// <param name="isBusy">Other popups were open when the player arrived.</param>
    static bool IsResting(StartPopup popup, bool isBusy) => popup.Kind switch
    {
        StartKind.News => isBusy || !HasPlayed || Math.Abs(Level - Preferences.GetInt(LastNews, -LevelsBetweenNews)) < LevelsBetweenNews,
        StartKind.Request => isBusy || !HasPlayed || !popup.IsOfMoment && Since(SecretPreferences.GetTime(LastRequest)) < pause || Since(LastSeen(popup.Step)) < popup.Rest
            || LastSeen(popup.Step) == SecretPreferences.GetTime(LastRequest) && Since(LastSeen(popup.Step)) < repetition,
        _ => false,
    };

    /// <summary>Since the last time that anything came that wasn't due.</summary>
    static bool HasPlayed => Level != Preferences.GetInt(LastLevel, -1) || Since(SecretPreferences.GetTime(LastTime)) >= pause;

    /// <summary>What this title may ask of the player, and when it did so last.</summary>
    internal static IEnumerable<(StartStep Step, DateTime Asked)> Requests =>
        Features.Collect(feature => feature.StartPopups).Where(popup => popup.Kind == StartKind.Request).Select(popup => popup.Step).Distinct().Select(step => (step, LastSeen(step)));

    /// <summary>The player has said no in another way: it rests as if it had been asked.</summary>
    internal static void Rest(StartStep step) => SecretPreferences.SetTime(KeyOf(step), DateTimeCheat.UtcNow);

    /// <summary>For trying it out: as if nothing had been shown for long.</summary>
    internal static void Forget()
    {
        foreach (var key in new[] { LastNews, LastLevel })
            Preferences.Delete(key);
        SecretPreferences.DeleteKey(LastRequest);
        foreach (var step in Enum.GetValues<StartStep>())
            SecretPreferences.DeleteKey(KeyOf(step));
    }

    static void Remember(StartPopup popup)
    {
        if (popup.Kind != StartKind.Due)
        {
            Preferences.SetInt(LastLevel, Level);
            SecretPreferences.SetTime(LastTime, DateTimeCheat.UtcNow);
        }
        if (popup.Kind == StartKind.News)
            Preferences.SetInt(LastNews, Level);
        else if (popup.Kind == StartKind.Request)
            foreach (var key in new[] { LastRequest, KeyOf(popup.Step) })
                SecretPreferences.SetTime(key, DateTimeCheat.UtcNow);
    }

    static string KeyOf(StartStep step) => $"{LastRequest}_{step}";
    static DateTime LastSeen(StartStep step) => SecretPreferences.GetTime(KeyOf(step));
    static TimeSpan Since(DateTime time) => (DateTimeCheat.UtcNow - time).Duration();
}
