/*
 * An app component that only asks to run in the main thread.
 */
namespace Game;

public sealed class PurchasesComponent(string gameName, string gameObjectName) : AppComponent(gameName, gameObjectName)
{
    public override bool RunInMainThread => true;
}
