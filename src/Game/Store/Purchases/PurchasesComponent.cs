namespace Game;

/// <summary>Opens the platform's store while the app starts.</summary>
public sealed class PurchasesComponent(string gameName, string gameObjectName) : AppComponent(gameName, gameObjectName)
{
    const float SecondsToPrices = 1;

    public override bool RunInMainThread => true;

    public override void initializeOnMainThread()
    {
        App.Purchases.Init(App.Configuration.appConfig.Key("googlePlayKey") ?? "");
        AsyncExecution.Instance?.Async(App.Purchases.QueryInventory, SecondsToPrices);
    }

    /// <summary>There is a connection: what got lost without one is found now.</summary>
    public override void onServerUpdate() => App.Purchases.QueryHistory();
}
