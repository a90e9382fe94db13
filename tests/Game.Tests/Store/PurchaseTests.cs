/*
 * Checks that paid goods arrive once and whole, however the game is killed and however late the
 * store answers. A CountedStore lives outside the runs and keeps what was paid but not consumed,
 * as the platform would. Each Run starts the app on a folder of preferences and connects it to
 * that store; a second Run on a copy of the folder is the game after a kill. The tests then
 * compare the store's payments with the coins the player has.
 */
using Engine;

namespace Game.Tests;

public sealed class PurchaseTests : IDisposable
{
    /// <summary>One run of the app, on what the last one has left.</summary>
    sealed class Run : TitleWorld
    {
        /// <summary>
        /// The title already exists when this body runs, since the base constructor made it. The
        /// preferences, the products and the store are in place before Init, which starts the
        /// billing.
        /// </summary>
        public Run(string folder, CountedStore store)
        {
            Preferences.Open(folder);
            foreach (var pack in (string[])["id_credits1", "id_credits4", "id_bundles4"])
                Configs.storeConfig.products[pack] = new("sku " + pack);
            Configs.storeConfig.products["id_removeAds1"] = new("sku ads", ProductType.NonConsumable);
            NativePlugins.Add("billing.BillingPlugin", store);
            Frame(2);
            App.Purchases.Init("key");
        }

        /// <summary>
        /// Frame is protected, so the tests reach it through here. The store answers after 3 frames
        /// at most, so 20 leave room for several questions and answers in a row.
        /// </summary>
        public static void Wait(int frames = 20) => Frame(frames);
    }

    readonly TemporaryFolder folder = new();

    static PurchaseModel Pack(string id) => new(PackagesManager.GetPackageById(id)!);

    /// <summary>What would be left of the preferences if the game were killed now.</summary>
    string Copy(int number)
    {
        var copy = Path.Combine(folder.Path, $"run {number}");
        Directory.CreateDirectory(copy);
        // File.Copy throws if the target exists, so each number serves for one copy only.
        foreach (var file in Directory.GetFiles(Preferences.Folder!))
            File.Copy(file, Path.Combine(copy, Path.GetFileName(file)));
        return copy;
    }

    /// <summary>TRIES=1000 makes it thorough.</summary>
    [Fact]
    public void Goods_come_once_wherever_the_game_is_killed()
    {
        // Belongs to this purchase and not to the pack, so the sum shows whether the extra reward
        // outlived the kills.
        const int bonus = 19;
        var tries = int.Parse(Environment.GetEnvironmentVariable("TRIES") ?? "40");
        // The one seeded generator sets both the kills and the store's delays, so a failing run
        // can be repeated.
        var random = new Random(5);
        for (var i = 0; i < tries; i++)
        {
            var store = new CountedStore(random);
            string left;
            decimal before;
            using (new Run(Path.Combine(folder.Path, $"first {i}"), store))
            {
                Run.Wait(10);
                before = Currency.Coins.Balance;
                var pack = Pack("id_credits4");
                pack.AddReward("credits", bonus);
                PurchaseProxy.Purchase(pack, _ => { }, _ => { });
                // From 0 to 23 frames, so the kill can come before the store's answer, between two
                // answers or after the last.
                Run.Wait(random.Next(24));
                // Copied before the run is disposed, so that nothing written while it ends gets
                // into the copy.
                left = Copy(i);
            }
            using (new Run(left, store))
            {
                // The second run may be killed too, while it is still making up for the first.
                Run.Wait(random.Next(16));
                left = Copy(tries + i);
            }
            using (new Run(left, store))
            {
                Run.Wait();
                Assert.Equal((1, before + 2900 + bonus), (store.Payments, Currency.Coins.Balance));
            }
        }
    }

    [Fact]
    public void A_purchase_found_later_brings_its_own_goods_and_not_those_being_bought()
    {
        var store = new CountedStore(new(1));
        // Paid before the game starts, so only the store's history can tell of it.
        store.Pay("sku id_bundles4");
        using var run = new Run(folder.Path, store);
        var (coins, food) = (Currency.Coins.Balance, Currency.PetFood.Count);
        Run.Wait(1);
        // The store now refuses new purchases but still answers questions about its history.
        store.Error = "-1005";
        var failed = 0;
        Run.Wait();
        App.Purchases.Purchase(new(PackagesManager.GetPackageById("id_credits1")!) { Sku = "sku id_credits1" }, _ => Assert.Fail("Nothing was bought"), () => failed++);
        Run.Wait();
        Assert.Equal((coins + 1500, food + 25, 1), (Currency.Coins.Balance, Currency.PetFood.Count, failed));
        // The refused purchase leaves no trace: one purchase counts, at the price of the bundle.
        Assert.Equal((1, PackagesManager.GetPackageById("id_bundles4")!.SalePrice), (App.Player.NumPurchase, App.Player.TotalPurchase));
    }

    [Fact]
    public void What_came_late_is_whole_also_when_another_purchase_was_begun_since()
    {
        var store = new CountedStore(new(2));
        using var run = new Run(folder.Path, store);
        Run.Wait();
        var before = Currency.Coins.Balance;
        var offer = Pack("id_credits4");
        offer.AddReward("credits", 290);
        store.Error = "-1001";
        PurchaseProxy.Purchase(offer, _ => { }, _ => { });
        Run.Wait();
        // The store refused this offer above, but now holds a payment for it after all. Its 290
        // extra credits must still come, though the game has begun another purchase by then.
        store.Pay("sku id_credits4");
        store.Error = null;
        PurchaseProxy.Purchase(Pack("id_credits1"), _ => { }, _ => { });
        App.Purchases.QueryHistory();
        Run.Wait();
        // 3190 is 2900 and the offer's 290; 240 come from the small pack.
        Assert.Equal((2, before + 3190 + 240), (store.Payments, Currency.Coins.Balance));
    }

    [Fact]
    public void An_old_list_of_purchases_makes_the_store_forget_none_that_came_since()
    {
        var store = new CountedStore(new(3));
        using var run = new Run(folder.Path, store);
        Run.Wait();
        var before = Currency.Coins.Balance;
        for (var i = 0; i < 8; i++)
        {
            PurchaseProxy.Purchase(Pack("id_credits1"), _ => { }, _ => Assert.Fail("It was paid"));
            for (var frame = 0; frame < 12; frame++)
            {
                // The store writes its list when asked but delivers it up to 3 frames later. With
                // a question in each frame, a list can still name a purchase that was consumed
                // meanwhile, or miss the newest.
                App.Purchases.QueryHistory();
                Run.Wait(1);
            }
        }
        // The store ignores a payment for a pack that it still holds, so 8 payments also show that
        // each purchase was consumed before the next. A second consumption would count as a
        // mistake.
        Assert.Equal((8, 0, before + 8 * 240), (store.Payments, store.Mistakes, Currency.Coins.Balance));
    }

    [Fact]
    public void The_player_is_known_by_what_they_bought()
    {
        using var run = new Run(folder.Path, new(new(1)));
        Run.Wait();
        var bought = new List<string>();
        foreach (var id in (string[])["id_credits1", "id_credits4", "id_removeAds1"])
        {
            PurchaseProxy.Purchase(Pack(id), purchase => bought.Add(purchase.InternalId), _ => { });
            Run.Wait();
        }
        var player = App.Player;
        Assert.Equal(["id_credits1", "id_credits4", "id_removeAds1"], bought);
        // The dearest item isn't the last one here, so the two can't be confused.
        Assert.Equal((3, "id_credits4", "id_removeAds1", 9.99f, true, false),
            (player.NumPurchase, player.MaxItemPurchased, player.LastItemPurchased, player.MaxPurchasePrice, player.RemovedAds, player.SamePurchases));
        Assert.Equal((0.99f + 9.99f + 2.99f) / 3, player.TransactionsAverageAmount, 0.001f);
    }

    /// <summary>
    /// The second pack gives 2900 coins for 9.99, about 290 for each unit of money, against 240 for
    /// 0.99, about 242: a fifth more. An attribute can't hold a decimal, so xUnit converts these
    /// numbers.
    /// </summary>
    [Theory]
    [InlineData("id_credits1", 0)]
    [InlineData("id_credits4", 0.2)]
    [InlineData("id_credits10", 0.65)]
    public void Larger_packs_bring_more_for_the_money(string id, decimal more)
    {
        using var run = new Run(folder.Path, new(new(1)));
        Assert.Equal(more, StorePacks.Bonus(Pack(id)));
    }

    public void Dispose() => folder.Dispose();
}
