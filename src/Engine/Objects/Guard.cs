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
}
