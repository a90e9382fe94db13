namespace Game;

/// <summary>When ads of one kind may show.</summary>
public sealed class AdConfig
{
    public int UnlockLevel = 26;

    /// <summary>Least time between two ads that come after levels.</summary>
    public int InterstitialSeconds = 60;

    public bool Enabled = true;

    /// <summary>When the last ad after a level was allowed.</summary>
    public DateTime LastInterstitial;

    public List<InterstitialContext> AllowedContext = [InterstitialContext.OnMinimize, InterstitialContext.OnLevelComplete, InterstitialContext.OnAppQuit];

    public override string ToString() =>
        $"[AdConfig] Enabled: {Enabled}, UnlockLevel: {UnlockLevel}, Seconds: {InterstitialSeconds}, AllowedContext: {Json.Write(AllowedContext.Select(context => $"{context}"))}";
}
