namespace Game;

/// <summary>Asks every feature, in a fixed order, for what is due when the player arrives somewhere.</summary>
public static class StartChain
{
    public static void Run(StartVisit visit)
    {
        foreach (var popup in Features.Collect(feature => feature.StartPopups).OrderBy(popup => popup.Step))
        {
            if (visit.IsOver)
                return;
            try
            {
                popup.Show(visit);
            }
            catch (Exception exception)
            {
                Log.Exception(exception);
            }
        }
        NotificationCenter.DefaultCenter.PostNotification(null, "DoneQueuingAvailablePopups");
    }
}
