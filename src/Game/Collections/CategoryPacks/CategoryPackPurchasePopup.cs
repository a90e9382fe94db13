/*
 * Shows a pack's title, size and price, and buys it on Unlock. A successful purchase goes straight
 * into playing the pack; a refused one asks the features to offer coins.
 */
using static Game.Look;

namespace Game;

/// <summary>Asks before a pack is bought, and begins it then.</summary>
public sealed class CategoryPackPurchasePopup : Popup
{
    public required CategoryPackInfo Pack;

    public static CategoryPackPurchasePopup Example() => new() { Pack = CategoryPackData.packList[4] };

    protected override SceneObject View()
    {
        var price = Pack.cost == 0 ? Localization.Localize("free_upper", "FREE") : LocalNumbers.Show(Pack.cost);
        return Card(840,
            Icon(Pack.icon, 220),
            Heading(Pack.FullTitle, 74, Pack.color),
            Paragraph(string.Format(Localization.Localize("x_levels", "{0} levels"), CategoryPacksManager.Instance?.SizeOf(Pack.packId))),
            Push("Unlock", $"{Localization.Localize("unlock_upper", "UNLOCK")}  {price}", Tone.Action, Unlock, icon: "coin"),
            Closer(Close));
    }

    /// <summary>
    /// PurchasePack also returns true for a pack the player already owns, without charging, so
    /// unlocking it again simply starts it.
    /// </summary>
    void Unlock()
    {
        var packs = CategoryPacksManager.Instance!;
        Close();
        if (packs.PurchasePack(Pack))
            packs.OpenAndPlayPack(Pack);
        else
            Features.Any(feature => feature.OfferCoins(TrackerPurchasePoints.Category_Unlock_OOC));
    }
}
