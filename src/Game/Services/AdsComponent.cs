/*
 * An AppComponent that adds only the demand for the main thread.
 */
namespace Game;

public sealed class AdsComponent(string gameName, string gameObjectName) : AppComponent(gameName, gameObjectName)
{
    public override bool RunInMainThread => true;
}
