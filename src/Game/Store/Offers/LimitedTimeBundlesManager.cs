using System.Collections;

namespace Game;

/// <summary>Bundles of coins and more that are sold in scheduled periods, each a few times in every period.</summary>
public sealed class LimitedTimeBundlesManager : Feature
{
    const string CountsKey = "ltb_purchases";

    /// <summary>Levels completed since the popup was last seen.</summary>
    [SoftSaved("ltb_popup_lvl")] public int LevelsSincePopupShown;

    int interval = App.getGameEcon.ltb_interval;
    List<LimitedTimeframe> schedule = [];

    /// <summary>For the debug panel: also what nobody delivers yet.</summary>
    internal bool sellsAll;

    /// <summary>For the debug panel: a period of its own, or none.</summary>
    internal bool IsSelling { get => Current != null; set => schedule = value ? [new(Now.AddHours(-1), 3)] : []; }

    public static LimitedTimeBundlesManager? Instance => Features.Get<LimitedTimeBundlesManager>();

    /// <summary>The present period, if any.</summary>
    public LimitedTimeframe? Current => schedule.Find(frame => frame.Contains(Now));

    /// <summary>Of the present period, in UTC by the app's clock.</summary>
    public DateTime End => DateTimeCheat.UtcNow + (Current?.End - Now ?? TimeSpan.Zero);

    public IReadOnlyList<Package> Available
    {
        get
        {
            if (Current == null)
                return [];
            var bought = Bought;
            return [.. PackagesManager.Catalogue.Bundles.Where(bundle => bought.GetValueOrDefault(bundle.Id) < bundle.PurchaseCap && IsComplete(bundle))];
        }
    }

    public override IEnumerable<StoreOffer> StoreOffers => Available.Select(bundle => new StoreOffer(StoreCategory.Bundles, store => BundleView.InStore(bundle, End, store)));

    public override IEnumerable<StartPopup> StartPopups => [new(StartStep.TimedBundles, StartKind.Request, visit =>
    {
        if (Available.Count > 0 && App.Meta.ShouldShowLTBPopup(LevelsSincePopupShown, interval))
            Popups.Open(new LimitedTimeBundlesPopup { Bundle = Available[0], End = End });
    })];

    public override void DescribePlayer(Dictionary<string, object> tracked) => tracked["EA Limited Time Bundle Sale"] = Available.Count > 0;

    public override void ReadKnobs(JsonDictionary knobs)
    {
        if (knobs.getData()["lt_sb"] is not IDictionary own)
            return;
        interval = LooseValue.Read(own["lvls"], interval);
        App.getGameEcon.ltb_unlockLevel = LooseValue.Read(own["ul"], App.getGameEcon.ltb_unlockLevel);
        if (PackagesManager.Catalogue.Bundles.FirstOrDefault() is { } first)
            first.PurchaseCap = LooseValue.Read(own["m_bc"], first.PurchaseCap);
        if (own["sch"] is IList periods)
            schedule = [.. periods.Cast<object?>().Select(LimitedTimeframe.Read).OfType<LimitedTimeframe>()];
    }

    public override void OnLevelCompleted(PlayedLevel level) => Count(LevelsSincePopupShown + 1);

    internal void PopupSeen() => Count(0);

    public override void OnPurchased(PurchaseModel purchase)
    {
        if (Current is not { } frame || PackagesManager.Catalogue.Bundles.All(bundle => bundle.Id != purchase.InternalId))
            return;
        var counts = Counts;
        var bought = counts.GetValueOrDefault(frame.Key) ?? [];
        bought[purchase.InternalId] = bought.GetValueOrDefault(purchase.InternalId) + 1;
        counts[frame.Key] = bought;
        Preferences.SetText(CountsKey, Json.Write(counts));
    }

    /// <summary>In the present period.</summary>
    public int BoughtOf(Package bundle) => Bought.GetValueOrDefault(bundle.Id);

    Dictionary<string, int> Bought => Current is { } frame && Counts.GetValueOrDefault(frame.Key) is { } bought ? bought : [];

    /// <summary>The time where the player lives, by the server's clock.</summary>
    static DateTime Now => DateTimeCheat.Now + (DateTimeCheat.ServerNow - DateTimeCheat.UtcNow);

    static Dictionary<string, Dictionary<string, int>> Counts => Json.Read<Dictionary<string, Dictionary<string, int>>>(Preferences.GetText(CountsKey, "{}")) ?? [];

    /// <summary>The player can use all that it brings.</summary>
    bool IsComplete(Package bundle) => sellsAll
        || bundle.Contents.Keys.All(name => Currency.Named(name)?.IsKnown() == true) && (bundle.Letters.Count == 0 || Features.Any(feature => feature.DeliversLetters));

    void Count(int levels)
    {
        LevelsSincePopupShown = levels;
        Save();
    }
}
