using static Game.Look;

namespace Game;

/// <summary>The store over the lobby or a level: shelves with packs and with what features offer. One purchase runs at a time.</summary>
public sealed class GameStoreUI : FeatureScreen<GameStoreWindowManager>
{
    const string Lack = "LackOfCoins";

    readonly SceneObject shelves = new("shelves") { new Column { Spacing = 34, Padding = new(0, 24, 0, 80) } };
    readonly ScrollView scroll = new();
    bool isBuying;

    /// <summary>What it opens at.</summary>
    public StoreCategory? Focus;

    /// <summary>The player came for want of coins, and is told so until a purchase is begun.</summary>
    public bool LackedCoins { get; init; }

    /// <summary>A purchase was begun in this visit.</summary>
    public bool HasBought { get; private set; }

    /// <summary>The price of the largest coin pack.</summary>
    public float BestValuePrice { get; private set; }

    public override SceneType Kind => SceneType.Store;
    protected override string Heading => Localization.Localize("store_upper", "STORE");
    protected override IReadOnlyList<Currency> Counters => App.Meta.GemsUnlocked() ? [Currency.Gems, Currency.Coins] : [Currency.Coins];

    protected override SceneObject Content() => new SceneObject("Shelves") { scroll, shelves }.Arrange(_ => Refresh());

    protected override void OnStarted() => After(0, () => ScrollTo(Focus));

    public void ScrollTo(StoreCategory? category)
    {
        if (shelves.Children.FirstOrDefault(shelf => shelf.Name == category?.Text || shelf.Name == Lack && category == StoreCategory.Coins) is { } title)
            scroll.ScrollTo(title, below: -18);
    }

    /// <summary>Not from the middle of a purchase.</summary>
    public override void Leave()
    {
        if (!isBuying)
            base.Leave();
    }

    /// <summary>Offers may have come or gone, and prices changed. What is being bought stays until it has arrived.</summary>
    public void Refresh()
    {
        if (isBuying)
            return;
        shelves.DestroyChildren();
        var offers = Features.Collect(feature => feature.StoreOffers).ToLookup(offer => offer.Category);
        foreach (var category in StoreCategory.All)
            Fill(category, offers[category]);
    }

    /// <param name="from">Where the goods set out for their counters.</param>
    public void Buy(PurchaseModel pack, SceneObject from)
    {
        if (isBuying)
            return;
        isBuying = HasBought = true;
        pack.AddInstruction(PurchaseCommands.Store_Purchase);
        PurchaseProxy.Purchase(pack, bought => bought.Collect(this, from, () => GoOn(bought)), message =>
        {
            Reopen();
            Popups.Open(message);
        });
    }

    void Fill(StoreCategory category, IEnumerable<StoreOffer> offers)
    {
        var currency = Currency.All.FirstOrDefault(currency => currency.Shelf == category);
        var packs = currency != null && currency.IsKnown() ? StorePacks.Of(currency) : [];
        if (currency == Currency.Coins)
            BestValuePrice = packs.Max(pack => pack.SalePrice);
        var items = packs.Select((pack, i) => (pack, i)).Where(item => StorePacks.IsOffered(item.pack)).Select(item => StoreItem.Of(this, item.pack, currency!, item.i, packs.Count)).ToList();
        foreach (var offer in offers.Reverse().OrderByDescending(offer => offer.Below))
            items.Insert(Math.Min(offer.Below, items.Count), offer.View(this));
        if (items.Count == 0)
            return;
        if (category == StoreCategory.Coins && LackedCoins && !HasBought)
            shelves.Add(LackOfCoins().Named(Lack));
        var title = Caption(string.Format(App.getGameEcon.titleFormat, category.Title), 58, category.Text);
        title.Lip = new(4, Palette.Night.Fade(0.6f));
        shelves.Add(title.Object);
        foreach (var few in items.Chunk(Screen.IsWide ? 2 : 1))
            shelves.Add(few is [var alone] ? alone : InRow(80, few));
    }

    internal static string LackText => Localization.Localize("lack_of_coins", "You need more coins for that!");

    /// <summary>Why the player is here.</summary>
    static SceneObject LackOfCoins()
    {
        var text = Heading(LackText, 46, name: "text");
        text.Object.Size = new(600, 60);
        return new SceneObject { CardFace(46), new Row { Spacing = 22, Padding = new(40, 22) }, Icon("coin", 76), text };
    }

    /// <summary>Letters are opened outside the store.</summary>
    void GoOn(PurchaseModel bought)
    {
        Reopen();
        if (PackagesManager.GetPackageById(bought.InternalId) is { Letters.Count: > 0 })
            Leave();
    }

    void Reopen()
    {
        isBuying = false;
        Refresh();
    }
}
