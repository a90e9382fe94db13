namespace Game;

/// <summary>Asks every feature, in a fixed order, for what is due when the player arrives somewhere. What isn't urgent comes one at a time, with calm play between.</summary>
sealed class StartChain
{
    const string LastNews = "last_start_news", LastRequest = "last_start_request";
    const int LevelsBetweenNews = 3;

    static readonly TimeSpan sitting = TimeSpan.FromMinutes(30);

    readonly Dictionary<(Feature, StartStep, StartKind), Popup> opened = [];

    static IReadOnlyList<Popup> Waiting => WindowFamilies.InFront?.Windows ?? [];

    static int Level => App.Meta.PlayerLevel;

    public void Run(StartVisit visit)
    {
        var (isBusy, isTaken) = (Waiting.Count > 0, false);
        foreach (var (feature, popup) in Features.Collect(feature => feature.StartPopups.Select(popup => (feature, popup))).OrderBy(due => due.popup.Step))
        {
            if (visit.IsOver)
                return;
            if (popup.Kind != StartKind.Due && (isTaken || IsResting(popup.Kind, isBusy)))
                continue;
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
            Remember(popup.Kind);
        }
        NotificationCenter.DefaultCenter.PostNotification(null, "DoneQueuingAvailablePopups");
    }

    /// <summary>Neither a level nor a clock that was put back keeps anything away for long.</summary>
    /// <param name="isBusy">Other popups were open when the player arrived.</param>
    static bool IsResting(StartKind kind, bool isBusy) => kind switch
    {
        StartKind.News => isBusy || Math.Abs(Level - Preferences.GetInt(LastNews, -LevelsBetweenNews)) < LevelsBetweenNews,
        StartKind.Request => isBusy || (DateTimeCheat.UtcNow - SecretPreferences.GetTime(LastRequest)).Duration() < sitting,
        _ => false,
    };

    /// <summary>For trying it out: as if nothing had been shown for long.</summary>
    internal static void Forget()
    {
        Preferences.Delete(LastNews);
        SecretPreferences.DeleteKey(LastRequest);
    }

    static void Remember(StartKind kind)
    {
        if (kind == StartKind.News)
            Preferences.SetInt(LastNews, Level);
        else if (kind == StartKind.Request)
            SecretPreferences.SetTime(LastRequest, DateTimeCheat.UtcNow);
    }
}
