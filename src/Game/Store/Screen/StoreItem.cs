/*
 * Builds the card of one pack through three overloads of Of, each handing on to the next. The
 * first works out picture, amount, note and badge from the pack and its currency, the second makes
 * the picture and the price button, and the third lays them out. A tap on the button leads to
 * GameStoreUI.Buy, with the picture as the place from which the goods fly to their counters.
 */
using static Game.Look;

namespace Game;

/// <summary>A pack on its shelf: what it brings, what is special about it, and the price to tap. Scripts know that by the pack's id.</summary>
public static class StoreItem
{
    public const float Width = 984, Height = 216;

    internal const float PictureSize = 176, PriceWidth = 270;

    /// <summary>
    /// Free space between the card's edges and its picture and button.
    /// </summary>
    const float Side = 34;

    /// <summary>For rising amounts.</summary>
    static readonly string[] coinPictures = ["coins", "coins", "coins-pile", "coins-pile", "coins-hoard", "chest-wood-open", "chest-silver-open", "chest-gold-open"];

    /// <summary>
    /// Takes index and count from the whole list of packs, including those not offered, so that a
    /// pack keeps its picture when others are hidden. Of 5 coin packs the first gets coinPictures[8
    /// + 0 - 5], "coins-pile", and the last gets entry 7, "chest-gold-open".
    /// </summary>
    public static SceneObject Of(GameStoreUI store, PurchaseModel pack, Currency currency, int index, int count)
    {
        var isNoAds = PackagesManager.IsNonConsumable(pack.InternalId);
        // Stays 0 for other currencies and for the pack without ads, whose own note takes the
        // place of a bonus.
        var bonus = currency == Currency.Coins && !isNoAds ? StorePacks.Bonus(pack) : 0;
        // Most popular goes before best value when a pack is both. BestValuePrice must be set
        // before the cards are made, as GameStoreUI.Fill does; it is taken from the same packs, so
        // the exact comparison of floats finds its pack.
        return Of(store, pack, isNoAds ? "no-ads" : Picture(currency, index, count), LocalNumbers.Show(pack.Reward(currency)),
            isNoAds ? Localization.Localize("no_ads_forever_upper", "NO ADS FOREVER!") : bonus > 0 ? App.getBehavior.gameplayBehavior.StoreBonusAmountText(bonus) : "",
            pack.SalePrice == App.Configuration.storeConfig.MostPopularPackPrice ? Localization.Localize("most_popular_upper", "MOST POPULAR")
            : currency == Currency.Coins && pack.SalePrice == store.BestValuePrice ? Localization.Localize("best_value_upper", "BEST VALUE")
            : "");
    }

    /// <param name="icon">Of the icons folder.</param>
    /// <param name="note">Below the amount.</param>
    /// <param name="badge">Over the upper edge; empty for none.</param>
    public static SceneObject Of(GameStoreUI store, PurchaseModel pack, string icon, string amount, string note, string badge)
    {
        var picture = Icon(icon, PictureSize);
        return Of(picture, amount, note, badge, BuyButton(store, pack, picture.Object));
    }

    /// <param name="button">With the price.</param>
    public static SceneObject Of(Image picture, string amount, string note, string badge, Button button)
    {
        var number = Heading(amount, 84, name: "amount");
        (number.Wraps, number.Align) = (false, Align.Left);
        var text = Heading(note, 42, Palette.DeepAccent, "note");
        (text.Wraps, text.Align) = (false, Align.Left);
        var hasNote = note.Length > 0;
        // Keeps the texts clear of picture and button: 34 + 176 + 26 = 236 on the left and 34 +
        // 270 + 20 = 324 on the right leave 424 of the width of 984.
        var (left, right) = (Side + PictureSize + 26, Side + PriceWidth + 20);
        var item = new SceneObject("pack")
        {
            CardFace(48),
            picture.Object.At(Side + PictureSize / 2, 4, Anchors.Left),
            number.Object.Fill(left, hasNote ? 36 : 50, right, hasNote ? 84 : 50),
            hasNote ? text.Object.Fill(left, 126, right, 34) : null,
            button.Object.At(-Side - PriceWidth / 2, 4, Anchors.Right),
            badge.Length > 0 ? Badge(badge) : null,
        };
        item.Size = new(Width, Height);
        return item;
    }

    /// <summary>
    /// Carries the pack's id as its name, and as its price the store's text or, without one, the
    /// dollar price.
    /// </summary>
    public static NetworkedButton BuyButton(GameStoreUI store, PurchaseModel pack, SceneObject from, float width = PriceWidth)
    {
        var button = Push<NetworkedButton>(pack.InternalId, pack.LocalPrice, Tone.Forward, width, 124);
        // Without a connection Buy isn't reached, so the store doesn't count a purchase as begun
        // and can still be left.
        button.OnConnectionClick = isConnected =>
        {
            if (isConnected)
                store.Buy(pack, from);
            else
                Popups.Open(Message.InternetRequired());
        };
        return button;
    }

    /// <summary>
    /// Uses the same horizontal offset as the price button, -34 - 135 = -169 from the right, so
    /// that the two line up.
    /// </summary>
    static SceneObject Badge(string text)
    {
        var caption = Caption(text, 34);
        caption.Wraps = false;
        return new SceneObject("badge")
        {
            new Shape { Fill = Tone.Danger.Face, Radius = Shape.Round, Lip = new(5, Tone.Danger.Edge), Shadow = Shade(8) },
            new Row { Padding = new(26, 8, 26, 10) },
            caption,
        }.At(-Side - PriceWidth / 2, -4, Anchors.TopRight);
    }

    /// <summary>The last pack has the richest picture, also where there are fewer.</summary>
    static string Picture(Currency currency, int index, int count) =>
        currency == Currency.Coins ? coinPictures[Math.Clamp(coinPictures.Length + index - count, 0, coinPictures.Length - 1)]
        : currency == Currency.Gems ? index < count / 2 ? "gems" : "gems-pile"
        : currency.Icon;
}
