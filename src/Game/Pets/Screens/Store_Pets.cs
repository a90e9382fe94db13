/*
 * Sells the packages of one currency, each with its own button. A tap passes the connection check
 * and then Buy, which hands the pack to PurchaseProxy. Success collects the reward; failure shows
 * a message that leads to a new store for the same currency. While isBuying is set, neither a
 * second purchase nor leaving is possible.
 */
using static Game.Look;

namespace Game;

/// <summary>Sells what the player has just run out of: food or potions.</summary>
public sealed class Store_Pets : Popup
{
    public required Currency Currency;

    bool isBuying;

    public static Store_Pets Example() => new() { Currency = Currency.PetFood };

    protected override SceneObject View()
    {
        var packs = PackagesManager.GetPackages(Currency).Select(package => new PurchaseModel(package)).ToList();
        var title = Caption(Currency == Currency.PetFood ? Localization.Localize("buy_food_upper", "BUY FOOD") : Localization.Localize("buy_potions_upper", "BUY POTIONS"), 100);
        title.Lip = new(7, Palette.Night);
        return InColumn(34, [title, CounterView.Of(Currency), .. packs.Select(Item), Closer(Leave)]);
    }

    protected internal override void OnBackKey() => Leave();

    SceneObject Item(PurchaseModel pack, int index)
    {
        // Pictures grow with their place in the list: the first has 0.7 of the full size, the
        // third 0.9.
        var picture = Icon(Currency.Icon, StoreItem.PictureSize * (0.7f + 0.1f * index));
        var button = Push<NetworkedButton>(pack.InternalId, pack.LocalPrice, Tone.Forward, StoreItem.PriceWidth, 124);
        button.OnConnectionClick = isConnected =>
        {
            if (isConnected)
                Buy(pack, picture.Object);
            else
                Fail(Message.InternetRequired());
        };
        return StoreItem.Of(picture, LocalNumbers.Show(pack.Reward(Currency)), "", "", button);
    }

    void Buy(PurchaseModel pack, SceneObject from)
    {
        if (isBuying)
            return;
        // Set before the call, so that a callback that comes at once can clear it. Set afterwards,
        // it would stay true and Leave would no longer close the popup. On success it is cleared
        // only when Collect calls back.
        isBuying = true;
        PurchaseProxy.Purchase(pack, bought => bought.Collect(this, from, () => isBuying = false), message =>
        {
            isBuying = false;
            Fail(message);
        });
    }

    /// <summary>After the message the store is there for another try.</summary>
    void Fail(Message message) => LeadTo(message, () => new Store_Pets { Currency = Currency });

    void Leave()
    {
        if (!isBuying)
            Close();
    }
}
