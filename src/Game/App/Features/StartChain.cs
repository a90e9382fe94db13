namespace Game;

/// <summary>Asks every feature, in a fixed order, for what is due when the player arrives somewhere.</summary>
sealed class StartChain
{
    readonly Dictionary<(Feature, StartStep), Popup> opened = [];

    public void Run(StartVisit visit)
    {
        foreach (var (feature, popup) in Features.Collect(feature => feature.StartPopups.Select(popup => (feature, popup))).OrderBy(due => due.popup.Step))
        {
            if (visit.IsOver)
                return;
            // What an earlier run has opened is still to be seen: asked again, its feature would open it twice.
            if (opened.TryGetValue((feature, popup.Step), out var waiting) && !waiting.IsClosing)
                continue;
            var last = Last;
            try
            {
                popup.Show(visit);
            }
            catch (Exception exception)
            {
                Log.Exception(exception);
            }
            if (Last is { } added && added != last)
                opened[(feature, popup.Step)] = added;
        }
        NotificationCenter.DefaultCenter.PostNotification(null, "DoneQueuingAvailablePopups");
    }

    static Popup? Last => WindowFamilies.InFront?.Windows.LastOrDefault();
}
