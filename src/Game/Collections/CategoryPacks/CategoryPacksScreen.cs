/*
 * Shows the category packs as a list under a meter that counts completed packs towards the next
 * reward. Content builds both empty; OnStarted then fills them from the packs manager and the
 * player's properties. If a pack has just been completed, CountCompleted follows 0.6 seconds
 * later, grows the meter and opens the reward if there is one. A tap on a row goes through Choose,
 * which plays an owned pack or opens the purchase popup for one that can be bought.
 */
using static Game.Look;

namespace Game;

/// <summary>All packs: those begun, those to buy, and how many completed ones earn the next reward.</summary>
public sealed class CategoryPacksScreen : FeatureScreen<CategoriesWindowManager>
{
    const float RowHeight = 210, MeterWidth = 620, Side = 40, MeterHeight = 120;

    LongList<CategoryPackInfo> list = null!;
    Meter meter = null!;

    public override SceneType Kind => SceneType.CategoryPacks;
    protected override string Heading => Localization.Localize("categories_upper", "CATEGORIES");

    public static CategoryPacksScreen Example() => CategoryPacksManager.Instance != null ? new() : throw new NotNow("this title has no category packs");

    /// <summary>
    /// Has no null check of its own, so the screen may be made only where the manager exists;
    /// Example tests that first.
    /// </summary>
    static CategoryPacksManager Packs => CategoryPacksManager.Instance!;
    static PlayerProperties Properties => App.Player.Properties;

    protected override SceneObject Content()
    {
        list = LongList<CategoryPackInfo>.View(RowHeight, () => new CategoryPackRow(Choose));
        meter = Meter.View("PacksCompleted", MeterWidth);
        meter.Object.Add(Icon("gift", 120).Object.At(20, 6, Anchors.Right));
        return new SceneObject("Packs")
        {
            meter.Object.At(-20, -30, Anchors.Top),
            list.Object.Fill(Side, MeterHeight, Side).Arrange(isWide => list.Columns = isWide ? 2 : 1),
        }.Fill();
    }

    protected override void OnStarted()
    {
        var completed = Packs.PackNewlyCompleted;
        list.Items = Sorted();
        ShowMeter();
        if (completed != null)
            After(0.6f, CountCompleted);
    }

    /// <summary>Begun ones first, the furthest at the top; then those to buy, new and seasonal ones before the others, the cheapest first.</summary>
    internal static List<CategoryPackInfo> Sorted()
    {
        // Packs of size zero are left out, and so are completed ones, except the one just
        // completed: it stays in view while the meter counts it.
        var open = CategoryPackData.packList.Where(pack => Packs.SizeOf(pack.packId) > 0 && (!Packs.IsPackCompleted(pack.packId) || pack == Packs.PackNewlyCompleted)).ToList();
        return
        [
            .. open.Where(pack => Packs.IsPackOwned(pack.packId)).OrderByDescending(pack => Packs.GetPackProgress(pack.packId)).ThenBy(pack => pack.FullTitle, StringComparer.InvariantCulture),
            .. open.Where(pack => !Packs.IsPackOwned(pack.packId) && pack.IsAvailable)
                .OrderByDescending(Packs.IsPackNewlyDiscovered).ThenByDescending(pack => pack.IsTimeLimited).ThenBy(pack => pack.cost).ThenBy(pack => pack.FullTitle, StringComparer.InvariantCulture),
        ];
    }

    void Choose(CategoryPackInfo pack)
    {
        // The pack just completed can still be in the list; a tap on it does nothing.
        if (Packs.IsPackCompleted(pack.packId))
            return;
        if (Packs.IsPackOwned(pack.packId))
            Packs.OpenAndPlayPack(pack);
        else if (pack.IsAvailable)
            Popups.Open(new CategoryPackPurchasePopup { Pack = pack, Closed = list.Refresh });
    }

    /// <summary>The meter grows by the pack just completed; when it is full, the reward comes.</summary>
    void CountCompleted()
    {
        // Read before the pack is resolved, so that the animation runs on the old count and target
        // whatever resolving does to the properties. With 1 of 3 before, the share grows to 2/3
        // and Show then gets 2 and 3.
        var (before, target) = (Properties.CategoryRewardCurrentPacks, Properties.CategoryRewardTargetPacks);
        var reward = Packs.ResolveNewlyCompletedPack();
        Tweens.To(() => meter.Share, value => meter.Share = value, (before + 1f) / target, 0.8f).Ease(Ease.OutCubic).On(this).Then(() =>
        {
            meter.Show(before + 1, target);
            // Without a reward the meter stays at the new count. With one, closing the popup calls
            // ShowMeter, which reads the properties again as they are by then.
            if (reward == null)
                return;
            meter.Object.PunchScale(0.1f, 0.4f);
            Popups.Open(new CategoryPackCompletionRewardPopup
            {
                Reward = reward,
                Packs = target,
                Closed = ShowMeter,
            });
        });
    }

    void ShowMeter() => meter.Show(Properties.CategoryRewardCurrentPacks, Properties.CategoryRewardTargetPacks);
}
