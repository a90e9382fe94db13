using System.Collections;

namespace Game;

/// <summary>
/// Base of the handlers that any code reaches at any time. One is found in the loaded scenes, or makes itself on first use and stays for good.
/// It also pays goods into the player's balances.
/// </summary>
public abstract class DefaultHandler<T> : Component where T : DefaultHandler<T>, new()
{
    static T? _Instance;

    /// <summary>Absent only while quitting.</summary>
    public static T? Instance
    {
        get
        {
            if (!_Instance.Exists() && !App.IsQuitting)
                _Instance = Singletons.FindLast<T>() ?? Create();
            return _Instance.OrNone();
        }
    }

    static T? Create()
    {
        if (!Loop.IsPlaying)
            return null;
        var instance = new T();
        Scenes.Kept.Add(new SceneObject($"[HANDLER] {typeof(T).Name} (self-generated)") { instance });
        instance.AwakeLogic();
        return instance;
    }

    /// <summary>Runs once on a handler that made itself.</summary>
    protected virtual void AwakeLogic() { }

    protected static Player Player => App.Player;

    /// <param name="theType">Another one pays nothing.</param>
    public void RewardPlayer(string? theType, decimal amount, string sourceOfReward)
    {
        var whole = int.CreateSaturating(amount);
        switch (theType)
        {
            case "credits":
                Player.AddCredits(amount, sourceOfReward);
                break;
            case "golden_currency":
                Player.stars = int.CreateSaturating((long)Player.stars + whole);
                break;
            case "gems":
                Player.AddGems(whole, sourceOfReward);
                break;
            case "pets_food":
                Player.AddPetsFood(whole, sourceOfReward);
                break;
            case "pets_potions":
                Player.AddPetsPotions(whole, sourceOfReward);
                break;
        }
    }

    public void RewardPlayerPurchase(PurchaseModel purchase)
    {
        Pay("credits", purchase.Credits, "PurchasesHandler");
        Pay("golden_currency", purchase.GoldenCurrency);
        Pay("gems", purchase.Gems);
        Pay("pets_food", purchase.PetsFood);
        Pay("pets_potions", purchase.PetsPotions);
        if (!purchase.InternalId.Contains("remove"))
            return;
        Player.RemovedAds = true;
        Player.SaveState();
    }

    public decimal GetTotalAmountByPackage(IDictionary packageDictionary, string packageType) => PackagesManager.GetTotalAmountByPackage(packageDictionary, packageType);

    public IDictionary? GetPackage(string id) => PackagesManager.GetPackageById(id);

    void Pay(string type, decimal amount, string source = "")
    {
        if (amount > 0)
            RewardPlayer(type, amount, source);
    }
}
