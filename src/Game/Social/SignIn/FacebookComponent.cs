/*
 * Starts FacebookPlugin on the main thread, with this component's object name as the receiver of
 * its answers.
 */
namespace Game;

public sealed class FacebookComponent(string gameName, string gameObjectName) : AppComponent(gameName, gameObjectName)
{
    public override bool RunInMainThread => true;

    public override void initializeOnMainThread() => FacebookPlugin.init(GAME_OBJECT_NAME);
}
