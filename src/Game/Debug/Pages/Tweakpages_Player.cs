/*
 * Changes what the player owns and their progress, for testing. The level and coin buttons read
 * the present value and write it back through the Level and Coins properties, so a new button gets
 * the setter's follow-up work for free. Gems and apples are instead paid as differences, and the
 * balances at the end set any currency outright.
 */
namespace Game;

/// <summary>What the player owns and how far they are.</summary>
public sealed class Tweakpages_Player : BrightmoorTweakpagesParent<Tweakpages_Player>
{
    /// <summary>
    /// Goes with the apple payments as their source; the gem payments pass Events.DO_NOT_TRACK in
    /// that place.
    /// </summary>
    const string Source = "HACKS";

    static decimal Coins { get => Currency.Coins.Balance; set => Currency.Coins.Set(value); }

    [Option("Support ID", Group = "Player")]
    public string SupportId => App.Player.support;

    public string Bucket
    {
        get => App.Player.playerBucket;
        set
        {
            // The check comes before the assignment: "C", or a small "a", throws and leaves the
            // old bucket, the levels and the scene as they were.
            App.Player.playerBucket = value is "A" or "B" ? value : throw new FormatException("the bucket is A or B");
            LevelLibrary.Instance.Initialize();
            RenewScene();
        }
    }

    /// <summary>
    /// Wipes the stored progress, resets the player in memory, asks for a flush to the server and
    /// only then starts the exit, so that the next start begins afresh.
    /// </summary>
    public void ResetPlayer()
    {
        App.getBehavior.hackBehavior.ResetPlayer();
        // Who the player is to the server stays: they go on there under their own id.
        Preferences.DeleteAll(keep: ServerAddress.IsKey);
        // Without a preferences folder there is nothing to delete. The check for existence is
        // needed because Directory.Delete throws on a missing folder, as on a device that never
        // had scrapbooks.
        foreach (var folder in new[] { "config_files", "scrapbooks" })
            if (Preferences.Folder is { } all && Path.Combine(all, folder) is var path && Directory.Exists(path))
                Directory.Delete(path, recursive: true);
        App.Player.HardReset();
        ServerHandler.Instance?.RequestDataFlush(immediate: false, reset: true);
        Tweakdeck_Instantiator.Instance?.StartExitApp();
    }

    [Option(Group = "Level")]
    public int Level
    {
        get => App.Meta.PlayerLevel;
        set
        {
            // Levels start at 1: "-10" at level 5 asks for -5 and gives 1.
            App.Meta.PlayerLevel = Math.Max(value, 1);
            App.Player.SaveState();
            // Otherwise the server gives back a higher one, as to a device that lost its progress.
            ServerHandler.Instance?.RequestDataFlush(immediate: true, reset: true);
            // Posted after the level is set and saved, so that listeners who read it find the new
            // one.
            NotificationCenter.DefaultCenter.PostNotification(null, "OnLevelUp");
            NotificationCenter.DefaultCenter.PostNotification(null, "OnDeferredReady");
            RenewScene();
        }
    }

    [Option("+1")] public void NextLevel() => Level++;
    [Option("+10")] public void Add10Levels() => Level += 10;
    [Option("+100")] public void Add100Levels() => Level += 100;
    [Option("-1")] public void PreviousLevel() => Level--;
    [Option("-10")] public void Take10Levels() => Level -= 10;
    [Option("-100")] public void Take100Levels() => Level -= 100;
    public string Chapter => App.getBehavior.hackBehavior.TP_ChapterName();

    [Option("-1 hint", Group = "Credits")] public void TakeOneHint() => Coins -= App.getGameEcon.HintCost;
    /// <summary>
    /// Cuts off fractions to keep coins whole: 25 becomes 12 here, and 37 with "+50%". A single
    /// coin stays 1 with "+50%" and becomes 0 here.
    /// </summary>
    [Option("-50%")] public void HalveCoins() => Coins = decimal.Truncate(Coins / 2);
    [Option("initial")] public void InitialCoins() => Coins = App.getGameEcon.InitialPlayerCoins;
    [Option("+50%")] public void AddHalfTheCoins() => Coins = decimal.Truncate(Coins * 1.5m);
    [Option("+1 hint")] public void AddOneHint() => Coins += App.getGameEcon.HintCost;
    [Option("+10 hint")] public void AddTenHints() => Coins += 10 * App.getGameEcon.HintCost;

    [Option("+10 gems", Group = "Gems")] public void Add10Gems() => Currency.Gems.Pay(10, Events.DO_NOT_TRACK);
    [Option("+100 gems")] public void Add100Gems() => Currency.Gems.Pay(100, Events.DO_NOT_TRACK);
    [Option("+10000 gems")] public void Add10000Gems() => Currency.Gems.Pay(10_000, Events.DO_NOT_TRACK);

    [Option("+10 Apples", Group = "Stars/Apples")] public void Add10Apples() => Currency.Golden.Pay(10, Source);
    [Option("+100 Apples")] public void Add100Apples() => Currency.Golden.Pay(100, Source);
    [Option("+100% Apples")] public void DoubleApples() => Currency.Golden.Pay(Currency.Golden.Count, Source);
    /// <summary>
    /// A negative payment takes apples away: with 40 it pays -20, which leaves 20.
    /// </summary>
    [Option("-50% Apples")] public void HalveApples() => Currency.Golden.Pay(-(Currency.Golden.Count / 2), Source);

    /// <summary>Every currency by its own name, also those that come with features.</summary>
    protected override IEnumerable<DebugOption> MoreOptions =>
        Currency.All.Select(currency => DebugOption.Value(currency.Row, () => currency.Balance, currency.Set, "Balances"));
}
