namespace Engine;

/// <summary>A failure in one component is logged and must not stop the others.</summary>
public static class Guard
{
    public static void Run<T>(T subject, Action<T> action)
    {
        try
        {
            action(subject);
        }
        catch (Exception exception)
        {
            Log.Exception(exception, subject);
        }
    }

    /// <summary>Tells each listener of an event.</summary>
    public static void Tell<T>(T? listeners, Action<T> call) where T : Delegate
    {
        foreach (var listener in listeners?.GetInvocationList() ?? [])
            Run((T)listener, call);
    }
}
