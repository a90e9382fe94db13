using System.Reflection;

namespace Game;

/// <summary>What the player owns and how far they are.</summary>
public sealed class Tweakpages_Player : BrightmoorTweakpagesParent<Tweakpages_Player>
{
    [Option("Support ID", Group = "Player")]
    public string SupportId => App.Player.support;

    public string Bucket
    {
        get => App.Player.playerBucket;
        set
        {
            App.Player.playerBucket = value is "A" or "B" ? value : throw new FormatException("the bucket is A or B");
            LevelLibrary.Instance.Initialize();
            RenewScene();
        }
    }

    [Option(Group = "Level")]
    public int Level
    {
        get => App.Meta.PlayerLevel;
        set
        {
            App.Meta.PlayerLevel = Math.Max(value, 1);
            App.Player.SaveState();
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

    /// <summary>Every currency by its own name, also those that come with features.</summary>
    protected override IEnumerable<DebugOption> MoreOptions =>
        from row in typeof(Currency).GetFields(BindingFlags.Static | BindingFlags.Public)
        let currency = row.GetValue(null) as Currency
        where currency != null
        select DebugOption.Value(row.Name, () => currency.Balance, currency.Set, "Currencies");
}
