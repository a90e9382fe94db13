/*
 * Adds nothing to AppComponent but the demand to run in the main thread.
 */
namespace Game;

public sealed class ViralComponent(string gameName, string gameObjectName) : AppComponent(gameName, gameObjectName)
{
    public override bool RunInMainThread => true;
}
