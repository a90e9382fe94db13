/*
 * Opens windows with the inner state of the game as text: queued windows, knobs, tracking,
 * currency traces and logs. The buttons hand over the method that makes the text and not a
 * finished text, so the window can ask for it again while the game goes on. Only the clearing of
 * queued operations changes anything in the game.
 */
namespace Game;

/// <summary>What goes on inside, as text that follows the game.</summary>
public sealed class Tweakpages_UIs : BrightmoorTweakpagesParent<Tweakpages_UIs>
{
    protected internal override string Title => "UIs";

    [Option(Group = "UI")]
    public void QueuedWindows() => ShowText("Queued Windows", Tweakdeck_Instantiator.getQueuedWindowsString);

    /// <summary>
    /// Empties the WindowManager's operations; without a WindowManager it does nothing.
    /// </summary>
    [Option("Clear Queued Ops")]
    public void ClearQueuedOps() => WindowManager.Instance?.ClearOps();

    [Option("Knobs Info")]
    public void Knobs() => ShowText("Knobs Info HUD", Tweakdeck_Instantiator.GetKnobsInfo);

    public void PlayerTrackingStats() => ShowText("Player Tracking Stats HUD", Tweakdeck_Instantiator.GetTrackingInfo);
    public void PlayerAddedCoinsTrace() => ShowText("Player Coins Trace", Tweakdeck_Instantiator.GetAddedCoinsTrace);
    public void PlayerNonCoinTrace() => HUDWindow.SetupHUD("Player Non Coin Trace", Tweakdeck_Instantiator.GetAddedNonCoinsTrace);

    [Option(Group = "Debug HUDs")]
    public void PlayerAllData() => ShowText("Player All Data HUD", Tweakdeck_Instantiator.getPlayerAllInfoString);

    public void DebugStashedTrackingEvents() => ShowText("Debug Events", Tweakdeck_Instantiator.getDataInDBEvents);

    public void Miscellaneous() => ShowText("Miscellaneous Logs", DebugConsole.GetLogs);
}
