namespace Engine;

/// <summary>A notice on the desktop, for a player who is elsewhere.</summary>
public static class DesktopNotice
{
    /// <summary>Shows a title and a text, and tells of a tap on them, which also brings the window to the front. Null where the system has no such notices.</summary>
    public static Action<string, string, Action>? Show { get; set; }
}
