/*
 * Puts plain logging behind one switch: Log and Warn hand their message to Write, which does
 * nothing while Enabled is false. The feature switches are only held here, and the code that logs
 * for a feature checks its own.
 */
namespace Game;

/// <summary>Switches of the feature logs, and plain logging that never fails its caller.</summary>
public static class Logger
{
    public static bool Enabled = true;
    public static bool Leagues, GameEvents, Machines, Profile, Store, EncodableModel;

    /// <summary>Called when the app starts.</summary>
    public static void Init() { }

    public static void Setup(bool val) => Enabled = val;

    public static void Log(object? message) => Write(message, text => Engine.Log.Info(text));
    public static void Warn(object? message) => Write(message, text => Engine.Log.Warning(text));

    public static void Exception(Exception ex)
    {
        if (Enabled)
            Engine.Log.Exception(ex);
    }

    static void Write(object? message, Action<string> write)
    {
        if (!Enabled)
            return;
        // ToString of the message runs inside the try, so one that throws is logged instead of
        // reaching the caller.
        try
        {
            write(message?.ToString() ?? "");
        }
        catch (Exception failure)
        {
            Engine.Log.Exception(failure);
        }
    }
}
