/*
 * Has the plugin set up local notifications when the app initializes on its main thread.
 */
namespace Game;

public sealed class LocalNotificationsComponent(string gameName, string gameObjectName) : AppComponent(gameName, gameObjectName)
{
    public override bool RunInMainThread => true;

    public override void initializeOnMainThread() => LocalNotificationsPlugin.Initialize();
}
