namespace Engine;

/// <summary>The system's browser. Where there is no window, none opens.</summary>
public static class Browser
{
    public static Action<Uri> Open { get; set; } = address => Log.Info($"Would open {address}");
}
