/*
 * Runs one piggy bank at a time, with its state kept in Progress. A start popup calls Begin, which
 * stores the terms of an offer. Golden currency earned then waits as pending until a level or
 * bonus game ends, when Fill moves it in through AddGoldGained and shows it. Reaching the goal
 * starts the sale in PutOnSale, which also sets the rest before the next bank. A purchase clears
 * the target, and a target of 0 means that there is no bank.
 */
using SkiaSharp;

namespace Game;

/// <summary>
/// For players who haven't bought anything for a while: golden currency that they earn also drops into a piggy bank. A full one is sold for a few hours,
/// with more in it than its price brings elsewhere. Then there is none for some days.
/// </summary>
public sealed class PiggyBankHandler : LiveEvent
{
    /// <summary>
    /// Keys into Progress. Gained is what the player has seen drop in, pending what was earned
    /// since. The package key holds two texts: first the catalogue id, then the name for analytics.
    /// </summary>
    const string Target = "target", Gained = "gained", Pending = "pending", Amount = "amount", Golden = "golden", SaleEnd = "until", Names = "package";

    static readonly TimeSpan reminderBefore = TimeSpan.FromHours(1), lastSpending = TimeSpan.FromDays(1);

    /// <summary>Before that no other one comes.</summary>
    [SoftSaved("pbNextReceive")] public DateTime NextReceiveTime;

    DateTime nextPrompt;

    /// <summary>For the debug panel.</summary>
    internal static bool ignoresLastPurchase;

    public override string Type => "PiggyBank";
    public override string Icon => "piggy-bank";
    public override SKColor Color => Palette.Hex("#EE7FA6");
    public override string Title => BundleReady ? Localization.Localize("piggy_bank_ready_upper", "PIGGY BANK READY!") : DisplayName;
    public static string DisplayName => Localization.Localize("piggy_bank_upper", "PIGGY BANK");
    public override string Explanation => string.Format(Localization.Localize("piggy_bank_popup_info", "Collect {0} {1} and buy the Piggy Bank to open it"), LocalNumbers.Show(Goal), App.Meta.GetGoldenCurrencyName());

    public override int Done => Progress[Gained];
    /// <summary>
    /// At least 1, so that without a bank nothing divides by 0 and a gain of 0 doesn't count as
    /// full. Whether there is a bank is asked of the stored target instead.
    /// </summary>
    public override int Goal => Math.Max(1, Progress[Target]);

    /// <summary>Also when the event is over: a payment may still be under way.</summary>
    public override bool IsOn => App.Meta.supportsEvents;

    public override bool IsAnnounced => false;
    /// <summary>
    /// A bank already given needs only the master switch, while a new one also needs an open run,
    /// as IsDue demands.
    /// </summary>
    public override bool IsShown => Run is { masterEnable: true } && IsTriggered;
    public override bool HasNews => BundleReady;
    public override DateTime? TimeEnd => BundleReady ? BundleExpireTime : null;

    /// <summary>The player has one, and its sale isn't over.</summary>
    bool IsTriggered => Progress[Target] > 0 && (Done < Goal || DateTimeCheat.UtcNow <= BundleExpireTime);

    /// <summary>It is full and can be bought.</summary>
    public bool BundleReady => IsShown && Done >= Goal;

    public DateTime BundleExpireTime => DateTime.UnixEpoch.AddSeconds(Progress[SaleEnd]);

    static Currency Sold => App.Meta.PiggyBankUsesGems ? Currency.Gems : Currency.Coins;

    static Player Player => App.Player;

    /// <summary>A new one, as it will be sold.</summary>
    public PurchaseModel Purchase
    {
        get
        {
            // Built anew at each call from the amounts that Begin stored, so later changes to the
            // settings leave a given bank as it was.
            var purchase = new PurchaseModel(Package);
            purchase.AddReward(Sold.Name, Progress[Amount]);
            purchase.AddReward(Currency.Golden.Name, Progress[Golden]);
            return purchase;
        }
    }

    Package Package => PackagesManager.GetPackageById(Progress.Texts(Names).FirstOrDefault()) ?? PackagesManager.GetPackageById(PiggyBankOffer.Packages + "nonbuyer")!;

    /// <summary>The pack that it is compared with.</summary>
    public Package Usual => PackagesManager.GetPackageById(Package.CreditPackage)!;

    /// <summary>In percent.</summary>
    public int Discount => (int)MathF.Round((Usual.SalePrice - Package.SalePrice) / Usual.SalePrice * 100);

    /// <summary>
    /// IsRunning is tested before Run is used without a null check.
    /// </summary>
    bool IsDue => !IsTriggered && IsRunning && Run!.IsOpen && DateTimeCheat.UtcNow >= KeptTime.Until(NextReceiveTime, RestDays + 1) && HasLapsedPurchase && HasPassedCoinCriteria;

    /// <summary>
    /// Passes players who never bought, and others once their last purchase lies 14 days back,
    /// unless the settings name another span.
    /// </summary>
    bool HasLapsedPurchase => Player.NumPurchase < 1 || ignoresLastPurchase || KeptTime.Last(Player.last_purchase).AddDays(Economy.getInt("lapse_purchase_days", 14)) <= DateTimeCheat.UtcNow;

    /// <summary>Who has bought before must be about to run out.</summary>
    bool HasPassedCoinCriteria => Player.NumPurchase < 1
        || Sold.Balance < (Economy.getJsonDictionary("criteria")?.getInt("coins_balance", 3500) ?? 3500)
        && (App.Meta.PiggyBankUsesGems ? Player.Properties.LastGemSpent : Player.Properties.LastCoinSpent) + lastSpending >= DateTimeCheat.UtcNow;

    public override IEnumerable<StartPopup> StartPopups => [new(StartStep.LiveEvents, StartKind.Request, visit =>
    {
        // Begin comes last because it overwrites the stored bank: every other condition must hold
        // by then. It returns false when there is no offer, and no popup opens.
        if (visit.IsInLevel && PlayMode.IsNormal && !Popups.AreShown && IsDue && Begin(PiggyBankOffer.For(Player, Economy)))
            Show(PiggyBankPopup.Face.Preview, TrackerPurchasePoints.Unknown);
    }) { WaitsForLevel = () => IsDue }];

    internal bool Begin(PiggyBankOffer? offer)
    {
        if (offer == null)
            return false;
        // Everything of the previous bank is replaced here, its gains and sale end included, or
        // the new one would start partly filled.
        Progress.SetTexts(Names, [offer.Package, offer.TrackedAs]);
        (Progress[Amount], Progress[Golden]) = (offer.Amount, offer.Golden);
        (Progress[Gained], Progress[Pending], Progress[SaleEnd], Progress[Target]) = (0, 0, 0, offer.Target);
        Progress.IsSeen = true;
        return true;
    }

    public override void OnGoldenEarned(int amount)
    {
        // Added up as long, so that a huge amount can't overflow before the cap. With a goal of
        // 230 and 200 pending, another 50 gives 230. Nothing is shown yet; that is left to Fill.
        if (IsShown && !BundleReady && amount > 0)
            Progress[Pending] = (int)Math.Min((long)Progress[Pending] + amount, Goal);
    }

    public override void OnLevelCompleted(PlayedLevel level)
    {
        // If Fill has just opened a popup, no second one follows. A bank that was full before is
        // offered again, but only when the pause since the last popup is over.
        if (!Fill() && BundleReady && DateTimeCheat.UtcNow >= nextPrompt)
            Show(PiggyBankPopup.Face.Ready, TrackerPurchasePoints.PiggyBank_LevelComplete);
    }

    public override void OnBonusGamePlayed() => Fill();

    /// <summary>What was earned since the last time drops in, and the player sees it.</summary>
    bool Fill()
    {
        // A full bank must stop here, since AddGoldGained would put it on sale anew and move its
        // end.
        if (!IsShown || BundleReady || Progress[Pending] == 0)
            return false;
        // Read before the currency drops in, because the popup counts up from this number.
        var before = Done;
        AddGoldGained();
        Show(PiggyBankPopup.Face.Filling, TrackerPurchasePoints.PiggyBank_LevelComplete, before);
        return true;
    }

    internal void AddGoldGained()
    {
        // Capped once more, as gained and pending can exceed the goal together: 70 and 40 with a
        // goal of 100 give 100, which starts the sale. The sale end is set before the gain is
        // stored, so the bank is never full without one.
        var sum = Math.Min(Goal, Done + Progress[Pending]);
        if (sum == Goal)
            PutOnSale(TimeSpan.FromMinutes(Math.Max(1, Economy.getInt("bundle_expire_minutes", 240))));
        (Progress[Gained], Progress[Pending]) = (sum, 0);
        Succeed();
    }

    internal void PutOnSale(TimeSpan time)
    {
        var end = DateTimeCheat.UtcNow + time;
        Progress[SaleEnd] = (int)JsonDictionary.TotalSeconds(end);
        // Counts the rest from the end of the sale, for a bank that isn't bought. A purchase
        // replaces this with a rest from that moment.
        Rest(from: end);
        LocalNotificationsPlugin.KillNotification(NotificationType.PB_REMINDER);
        // The reminder comes an hour before the end, so a sale of 240 minutes gets it after three
        // hours and one of 60 minutes gets none.
        if (time > reminderBefore)
            LocalNotificationsPlugin.PostNotification(NotificationType.PB_REMINDER, end - reminderBefore,
                Localization.Localize("reminder_piggy_bank", "Your Piggy Bank is bursting with Coins! Collect Now!"), extraData: new() { ["opens"] = Type });
    }

    int RestDays => Economy.getInt("feature_cool_days", 7);

    void Rest(DateTime from)
    {
        NextReceiveTime = from.AddDays(RestDays);
        Save();
    }

    /// <summary>A payment whose record was lost: the catalogue doesn't know what was in the bank.</summary>
    public override void OnPurchasing(PurchaseModel purchase)
    {
        // Only a purchase without any reward is filled in, so that one with known contents isn't
        // credited twice.
        if (!IsPiggyBank(purchase) || purchase.rewards.Values.Any(amount => amount > 0) || PiggyBankOffer.Of(purchase.InternalId) is not { } offer)
            return;
        purchase.AddReward(Sold.Name, offer.Amount);
        purchase.AddReward(Currency.Golden.Name, offer.Golden);
    }

    public override void OnPurchased(PurchaseModel purchase)
    {
        // Doesn't ask whether the bank is still shown, since a payment can arrive after the sale
        // has ended.
        if (!IsPiggyBank(purchase))
            return;
        Features.Get<LeaguesManager>()?.OnGoldenEarned((int)purchase.GoldenCurrency);
        App.Tracker.track(purchase.InternalId.Replace(PiggyBankOffer.Packages, "purchase_piggy_"));
        Rest(from: DateTimeCheat.UtcNow);
        LocalNotificationsPlugin.KillNotification(NotificationType.PB_REMINDER);
        Progress[Target] = 0;
        Succeed();
    }

    static bool IsPiggyBank(PurchaseModel purchase) => purchase.InternalId.StartsWith(PiggyBankOffer.Packages, StringComparison.Ordinal);

    public override void DescribePlayer(Dictionary<string, object> tracked) => tracked["Has Piggy Bank"] = IsShown;

    public override void Describe(PlayedLevel level, bool isComplete, Dictionary<string, object> tracked)
    {
        if (!isComplete || !IsShown)
            return;
        // The last of the two texts, which is the name for analytics.
        tracked["PiggyBank"] = Progress.Texts(Names)[^1];
        tracked["PiggyBank Full"] = BundleReady;
    }

    protected override Popup MakePopup() => Make(BundleReady ? PiggyBankPopup.Face.Ready : PiggyBankPopup.Face.NotReady,
        SceneDictator.IsInGameScene() ? TrackerPurchasePoints.PiggyBank_GameScene_Event_Button : TrackerPurchasePoints.PiggyBank_Lobby);

    void Show(PiggyBankPopup.Face face, TrackerPurchasePoints from, int before = 0)
    {
        // Set for every popup opened here, so the one that shows the filling also delays the next
        // offer.
        nextPrompt = DateTimeCheat.UtcNow.AddSeconds(Economy.getInt("prompt_cool_seconds", 120));
        Popups.Open(Make(face, from, before));
    }

    PiggyBankPopup Make(PiggyBankPopup.Face face, TrackerPurchasePoints from, int before = 0) => new() { Bank = this, Shown = face, From = from, Before = before };

    public override void Win()
    {
        // Raises pending to the whole goal, and moving it in then fills the bank and starts its
        // sale.
        OnGoldenEarned(Goal);
        AddGoldGained();
    }
}
