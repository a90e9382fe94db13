namespace Game;

/// <summary>Developer-filtered logging: only client errors are always written.</summary>
public static partial class D
{
    public static void LogClientError(string developer, string filter, params object?[] strings) =>
        Log.Error($"{filter} : {developer} : {string.Concat(strings)}");
}
