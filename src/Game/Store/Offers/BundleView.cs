/*
 * Builds the card of a bundle from the same pieces for the store and for LimitedTimeBundlesPopup.
 * The caller makes Contents first, then passes that one object both to Parts, which places it
 * between the countdown and the price line, and to the buying code, as the picture that the goods
 * come from. Each caller adds its own button and says what happens when the time ends.
 */
using static Game.Look;

namespace Game;

/// <summary>What is in a bundle, what it is worth and how long it is there.</summary>
static class BundleView
{
    const float ItemWidth = 210;

    public static SceneObject InStore(Package bundle, DateTime end, GameStoreUI store)
    {
        var contents = Contents(bundle);
        var card = Card(StoreItem.Width, [.. Parts(bundle, contents, end, store.Refresh), StoreItem.BuyButton(store, new(bundle), contents, 520).Object]);
        // Takes off the Landing that Card brings; the popup's card keeps its own. A Card without
        // one would fail here.
        card.Get<Landing>()!.Destroy();
        return card;
    }

    /// <summary>All but the button.</summary>
    public static SceneObject[] Parts(Package bundle, SceneObject contents, DateTime end, Action ended) =>
    [
        Heading(Localization.Localize("medium_collector_bundle_upper", "Collector's Bundle").ToUpperInvariant(), 66, name: "title"),
        InRow(28,
            Heading(string.Format(Localization.Localize("get_x_pct_more_free_upper", "GET {0}% MORE FREE!"), bundle.Extra), 44, Palette.DeepAccent, "more"),
            Countdown.View(() => end, ended, 38, Countdown.Clock)),
        contents,
        Paragraph(string.Format(Localization.Localize("instead_of_x", "instead of {0}"), PackagesManager.GetPackageById(bundle.CreditPackage)?.LocalPrice) + "  ·  "
            + Localization.Localize("limited_purchase", "Limited Purchase") + $" {LimitedTimeBundlesManager.Instance?.BoughtOf(bundle)}/{bundle.PurchaseCap}", 38),
    ];

    /// <summary>
    /// Currencies come in the bundle's order, letters in reverse. An unknown currency name or a key
    /// that is no Rarity throws here; IsComplete keeps bundles with unknown currencies out of
    /// Available, unless sellsAll is set.
    /// </summary>
    public static SceneObject Contents(Package bundle) => InRow(20,
    [
        .. bundle.Contents.Select(content => Item(content.Key, Icon(Currency.Named(content.Key)!.Icon, 120).Object, content.Value)),
        .. bundle.Letters.Reverse().Select(letters => Letters(Enum.Parse<Alphabet2Manager.Rarity>(letters.Key), letters.Value)),
    ]);

    static SceneObject Letters(Alphabet2Manager.Rarity rarity, int count)
    {
        var item = Item($"{rarity}", LetterGem.View(rarity, 108), count);
        // Moves the amount from -66 to -54, away from the name that is added at -92. It is found
        // by the name that Item gives it.
        item.Find("amount")!.Y += 12;
        var name = Paragraph(LetterGem.NameOf(rarity));
        name.FitLine(32, 20);
        name.Object.Size = new(ItemWidth + 8, 40);
        item.Add(name.Object.At(0, -92));
        return item;
    }

    static SceneObject Item(string name, SceneObject picture, decimal amount)
    {
        var item = new SceneObject(name) { Field(), picture.At(0, 34), Heading(LocalNumbers.Show(amount), 54, name: "amount").Object.At(0, -66) };
        item.Size = new(ItemWidth, 236);
        return item;
    }
}
