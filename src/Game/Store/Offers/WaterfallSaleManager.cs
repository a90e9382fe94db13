using System.Collections;

namespace Game;

/// <summary>A sale whose price falls every few days. It begins higher for players who have spent more.</summary>
public sealed class WaterfallSaleManager : Feature
{
    const string StartedKey = "waterfall_started", SeenKey = "waterfall_last_seen";

    /// <summary>The numbers of the catalogue's packs, from the dearest step down.</summary>
    static readonly int[] steps = [7, 6, 5, 0, 1, 2, 3, 4];

    /// <summary>Who has paid as much at once begins so many steps down.</summary>
    static readonly (float Price, int Step)[] tiers = [(49.99f, 0), (19.99f, 1), (9.99f, 2)];

    bool isEnabled = App.Configuration.econConfig.Waterfall;
    int daysForStep = App.Configuration.econConfig.WaterfallIntervalDays, minutesShown = App.Configuration.econConfig.WaterfallDisplayMinutes, unlockLevel = 10;
    bool hintUsed, wasSeen;
    DateTime began;

    public override bool IsOn => App.Meta.supportsSales;

    public override IEnumerable<StartPopup> StartPopups => [new(StartStep.WaterfallSale, StartKind.Request, visit =>
    {
        if (CanDisplayWaterfallSale())
            ShowPopup();
    }) { IsOfMoment = true, Rest = TimeSpan.FromDays(daysForStep) }];

    public override void OnAppStarted()
    {
        began = DateTimeCheat.UtcNow;
        OnServerSync();
    }

    public override void OnServerSync()
    {
        if (App.Storage.getKnobs().getSalesLogic() is not IDictionary knobs)
            return;
        isEnabled = LooseValue.Read(knobs["wgwaterfall"], isEnabled);
        daysForStep = LooseValue.Read(knobs["wgwaterfall_interval"], daysForStep);
        minutesShown = LooseValue.Read(knobs["wgwaterfall_display"], minutesShown);
        unlockLevel = LooseValue.Read(knobs["wgwaterfall_level"], unlockLevel);
    }

    public override void OnHint(HintUse hint) => hintUsed = true;

    /// <summary>A purchase of any kind lets it begin anew at the next showing.</summary>
    public override void OnPurchased(PurchaseModel purchase) => Preferences.Delete(StartedKey);

    /// <summary>In this run. Where levels have no hints, whatever was paid for counts.</summary>
    bool HasUsedHelp => hintUsed || PlayMode.Progression is not BoardMode && (App.Player.Properties.LastCoinSpent >= began || App.Player.Properties.LastGemSpent >= began);

    /// <summary>Once in a run, when the player has used a hint and hasn't bought anything lately.</summary>
    internal bool CanDisplayWaterfallSale() =>
        isEnabled && App.Meta.PlayerLevel >= unlockLevel && NetworkConnectivityPinger.Connected && HasUsedHelp && !wasSeen && !StarterPackController.IsInStarterPackDelay
        && (App.Player.TotalPurchase == 0 || DateTimeCheat.ServerNow - KeptTime.Last(App.Player.last_purchase) >= TimeSpan.FromDays(daysForStep));

    internal void ShowPopup()
    {
        wasSeen = true;
        Keep(SeenKey, DateTimeCheat.ServerNow);
        Keep(StartedKey, Started);
        PreferenceSaver.SavePlayerPrefs();
        Popups.Open(new WaterfallSalePopup { Step = GetSaleInterval(), Time = TimeSpan.FromMinutes(minutesShown) });
    }

    /// <summary>With the first showing; now, as long as there was none.</summary>
    internal static DateTime Started { get => Preferences.Has(StartedKey) ? ReadTime(StartedKey) : DateTimeCheat.ServerNow; set => Keep(StartedKey, value); }

    /// <summary>The number of the pack that is on sale now.</summary>
    internal int GetSaleInterval()
    {
        var passed = Math.Max(0, (int)(DateTimeCheat.ServerNow - Started).TotalDays) / Math.Max(1, daysForStep);
        var first = tiers.Where(tier => App.Player.MaxPurchasePrice >= tier.Price).Select(tier => tier.Step)
            .FirstOrDefault(App.Player.NumPurchase == 0 && StarterPackController.HasSeenExpiredStarterPack ? 4 : 3);
        return steps[Math.Min(first + passed, steps.Length - 1)];
    }

    static void Keep(string key, DateTime time) => Preferences.SetText(key, time.ToBinary().ToString());

    /// <summary>A damaged or wrong one counts as now.</summary>
    static DateTime ReadTime(string key)
    {
        try
        {
            return KeptTime.Last(DateTime.FromBinary(long.Parse(Preferences.GetText(key))), otherwise: DateTimeCheat.ServerNow);
        }
        catch (Exception exception) when (exception is FormatException or OverflowException or ArgumentException)
        {
            return DateTimeCheat.ServerNow;
        }
    }
}
