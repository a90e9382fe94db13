/*
 * Ends the tracked session on a pause and restarts its clock on return, through TrackSession.
 */
namespace Game;

public sealed class WordTrackingComponent(string gameName, string gameObjectName) : TrackingComponent(gameName, gameObjectName)
{
    public override bool RunInMainThread => true;

    public override void onApplicationPause(bool pauseStatus) => TrackSession(sessionEnded: pauseStatus, quitButton: false);
}
