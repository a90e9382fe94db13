/*
 * Lets the player choose a kind of card and starts or resumes play. View builds the table and the
 * buttons; OnStarted then subscribes to the prize service, asks for the balances and picks the
 * kind to show first. Choose, Refresh and ShowCard may change chosen, and Show redraws what
 * depends on it and on the card in play. Play waits for the service, checks the purse and hands
 * over to the controller, which reports trouble back through Fail. While isWaiting is set, neither
 * a new choice nor a second start is taken.
 */
using System.Collections;
using Game;
using static Game.Look;

namespace Rubblon;

/// <summary>The lobby: the player picks a card and pays for it, gets free scratch cash, or empties the bank.</summary>
public sealed class UIScreenMain_ScratchCard : Component
{
    const float CoinSize = 104, ArrowX = 470, WaysWidth = 980, WaysHeight = 620;

    /// <summary>
    /// In the order of RubblonGameType; Show compares each index with (int)chosen, so the kinds'
    /// values must run from 0 without a gap.
    /// </summary>
    readonly List<SceneObject> coins = [];
    CardFan fan = null!;
    NetworkedButton play = null!;
    Label price = null!;
    SceneObject pricePlate = null!, left = null!, right = null!;
    RubblonGameType chosen;
    /// <summary>
    /// hasChosen keeps Refresh from moving the player's own choice; isWaiting is changed only in
    /// Wait, together with the button's look.
    /// </summary>
    bool hasChosen, isWaiting;

    static RubblonGameController Controller => RubblonGameController.Instance;
    static SweepstakesController Service => SweepstakesController.Instance;
    static RubblonGameType Last => Enum.GetValues<RubblonGameType>()[^1];

    /// <summary>
    /// Compares cents with cents. A cost of 0 counts as not affordable.
    /// </summary>
    bool CanAfford => RubblonGameController.RubblonCardCost(chosen) is > 0 and var cost && cost <= Service.Glintmotes;

    [Scene("game/Rubblon/LaunchScene")]
    static void View(Scene scene)
    {
        scene.Add(new LaunchSceneManager());
        scene.Add(new SceneObject("Back") { new BackButtonSceneController() });
        scene.Add(new SceneObject("Ground") { new SceneObject("Background") { new Background() }.Fill() }.Fill());
        scene.Add(new UIScreenMain_ScratchCard().View());
        scene.Add(WindowManager.View());
        scene.Add(FlyoutManager.View());
    }

    SceneObject View()
    {
        fan = CardFan.View(Turn);
        var table = new SceneObject("Table") { fan.Object, (left = Arrow("Previous", -1)), (right = Arrow("Next", 1)), Odds() };
        table.Size = fan.Object.Size;
        var (cards, logo, ways) = (new SceneObject("Cards") { Fitting.View(table, largest: 1.2f) }, Skin.Current.Logo(App.Game), new SceneObject("Ways") { Fitting.View(Ways()) });
        var sign = new SceneObject("Sign") { Fitting.View(logo) };
        var stage = Stage.View("Lobby", cards, sign, MenuButton.View("rubblon-gear").At(106, -TopLine, Anchors.TopLeft), RubblonCurrencyDisplay.Both(OfferCash, OpenCashOut), ways);
        stage.Add(this);
        return stage.Arrange(isWide =>
        {
            table.Width = isWide ? 920 : fan.Object.Width;
            (left.X, right.X) = isWide ? (-400, 400) : (-ArrowX, ArrowX);
            if (isWide)
            {
                Stage.PutLeft(cards, top: 180, bottom: 30);
                Stage.PutRight(sign, top: 180, bottom: 620);
                Stage.PutRight(ways, top: 480, bottom: 20);
                return;
            }
            sign.Fill(10, 180, 10);
            sign.Anchors = Anchors.StretchTop;
            (sign.Pivot, sign.SizeDelta, sign.Position) = (new(0.5f, 1), new(-20, 340), new(0, -180));
            cards.Fill(0, 520, 0, 640);
            ways.Anchors = Anchors.StretchBottom;
            (ways.Pivot, ways.SizeDelta, ways.Position) = (new(0.5f, 0), new(0, WaysHeight), new(0, 20));
        });
    }

    SceneObject Arrow(string name, int step)
    {
        var arrow = Disc(name, step < 0 ? "rubblon-back" : "rubblon-on", 62);
        arrow.Clicked = () => Turn(step);
        return arrow.Object.At(step * ArrowX, -20);
    }

    SceneObject Odds()
    {
        var odds = Disc("Odds", "rubblon-odds", 44);
        odds.Clicked = () => Popups.Open(new RubblonOddsPopup { Type = chosen });
        return odds.Object.At(292, 322);
    }

    /// <summary>The kinds by their coins, the way into the chosen one, and the ways to and from money.</summary>
    SceneObject Ways()
    {
        var row = new SceneObject("kinds") { new Row { Spacing = 26 } };
        foreach (var type in Enum.GetValues<RubblonGameType>())
        {
            var coin = new SceneObject($"Card{(int)type + 1}") { new Image(CardPrint.Picture(type, "-coin")), new PushButton { Clicked = () => Choose(type) }, new ButtonSound() };
            coin.Size = new(CoinSize, CoinSize * 1.05f);
            coins.Add(coin);
            row.Add(coin);
        }
        play = Push<NetworkedButton>("Play", "", Tone.Action, 820, 176);
        LabelOf(play.Object).Font = Skin.Current.NameFont;
        price = Heading("", 72, name: "amount");
        price.FitLine(72, 36);
        pricePlate = new SceneObject("price") { Skin.Current.Field(30), price.Object.Fill(14, 0, 14) };
        pricePlate.Size = new(240, 100);
        play.Object.Find("content")!.Add(pricePlate);
        play.Object.Find("content")!.Get<Row>()!.Spacing = 50;
        play.OnConnectionClick = HandleConnectionClick_Play;
        var (free, cashOut) = (Push("FreeCash", Localization.Localize("rvk_free_cash", "FREE CASH"), Tone.Calm, OfferCash, 398, 124), Push("CashOut", Localization.Localize("rvk_cash_out", "CASH OUT"), Tone.Calm, OpenCashOut, 398, 124));
        foreach (var (push, icon) in new[] { (free, "film"), (cashOut, "out") })
            Icon("rubblon-" + icon, 78).Object.MoveTo(push.Object.Find("content"), index: 0);
        var ways = new SceneObject("parts") { row.At(0, 246), play.Object.At(0, 84), free.Object.At(-211, -98), cashOut.Object.At(211, -98), PlayMoney.Note().At(0, -216) };
        ways.Size = new(WaysWidth, WaysHeight);
        return ways;
    }

    protected override void OnStarted()
    {
        App.Meta.PlayerLevel = RubblonProgression.Level;
        // Subscribed before Init, so that its answer can't be missed.
        Service.Refreshed += Refresh;
        Service.onRedeemResponse += ShowCard;
        Service.Init();
        // A card that is begun comes first, then the kind last played, then the dearest one.
        // Glintmotes starts at 0 until the balances are known, so that last case is decided again
        // in Refresh.
        chosen = Controller.HasCard ? Controller.Type : Controller.LastPlayed ?? Dearest();
        Show(instant: true);
        AskForReview();
    }

    /// <summary>After a card that has won more than it cost.</summary>
    static void AskForReview()
    {
        if (Controller.HasGained && ReviewManager.Instance?.CheckAvailable == true)
            Popups.OpenNext(App.Meta.CreateReviewPopup());
        // Cleared whether or not the popup came, so that one gain asks at most once.
        Controller.HasGained = false;
    }

    protected override void OnDestroyed()
    {
        // The service keeps its object beyond this scene, so its events would go on calling a
        // lobby that is gone. If the service itself no longer exists, there is nothing to
        // unsubscribe from.
        if (!SweepstakesController.InstanceExists)
            return;
        Service.Refreshed -= Refresh;
        Service.onRedeemResponse -= ShowCard;
    }

    /// <summary>The dearest card that the player can pay for.</summary>
    RubblonGameType Dearest() => Enum.GetValues<RubblonGameType>().LastOrDefault(type => RubblonGameController.RubblonCardCost(type) <= Service.Glintmotes);

    /// <summary>Nothing changes under the player's hand.</summary>
    void Refresh()
    {
        // Chooses for the player only while no card, no earlier play, no tap and no running start
        // has settled the kind. When none can be paid for, Dearest gives the one with value 0.
        if (Controller is { HasCard: false, LastPlayed: null } && !hasChosen && !isWaiting)
            chosen = Dearest();
        Show(instant: false);
    }

    void ShowCard(decimal _)
    {
        if (Controller.HasCard)
            chosen = Controller.Type;
        Show(instant: false);
    }

    /// <summary>
    /// Held at both ends: a step of -1 from the first kind stays at 0, and Choose then ends without
    /// a sound.
    /// </summary>
    void Turn(int step) => Choose((RubblonGameType)Math.Clamp((int)chosen + step, 0, (int)Last));

    void Choose(RubblonGameType type)
    {
        // One thing after another: the card that is begun comes first.
        if (isWaiting || Controller.HasCard)
            return;
        // Set before the comparison: tapping the kind already shown is a choice too, and Refresh
        // then leaves it alone.
        hasChosen = true;
        if (type == chosen)
            return;
        chosen = type;
        AudioController.Sounds?.PlayGameSpecificSound("Switch", 0);
        Show(instant: false);
    }

    void Show(bool instant)
    {
        fan.Show(chosen, instant);
        // Goes by CurrentMode, while Choose goes by HasCard: with HasCard true and CurrentMode
        // null the button still says Play and shows the price, but the kind is fixed.
        var isBegun = Controller.CurrentMode != null;
        LabelOf(play.Object).Text = isBegun ? Localization.Localize("rvk_go_on", "Go on") : Localization.Localize("rvk_play", "Play");
        pricePlate.Active = !isBegun;
        price.Text = RubblonCurrencyDisplay.Dollars(RubblonGameController.RubblonCardCost(chosen) / 100m);
        // Who taps before the purse is known waits for it.
        play.Object.Paint(isBegun || !Service.IsReady || CanAfford ? Tone.Action : Tone.Dim);
        (left.Active, right.Active) = (!isBegun && chosen > 0, !isBegun && chosen < Last);
        foreach (var (index, coin) in coins.Index())
        {
            // The other coins grow faint only while a card is begun, when they can't be chosen;
            // otherwise size and height alone mark the chosen one.
            coin.GetOrAdd<OpacityGroup>().Alpha = isBegun && index != (int)chosen ? 0.45f : 1;
            coin.Y = index == (int)chosen ? 12 : 0;
            coin.Scale = new(index == (int)chosen ? 1.12f : 0.9f);
        }
    }

    void HandleConnectionClick_Play(bool connected)
    {
        if (isWaiting)
            return;
        // While the requester still awaits the server, Play goes ahead and does the waiting
        // itself, instead of telling the player that there is no internet.
        if (connected || App.ApiRequester is { IsAwaitingServer: true })
            StartRoutine(Play());
        else
            Popups.OpenNext(Message.InternetRequired());
    }

    IEnumerator Play()
    {
        const double patience = 8;
        Wait(true);
        // Right after the start the service may still be on its way.
        for (var end = Clock.RealNow + patience; !Service.IsReady && Clock.RealNow < end;)
        {
            // May be called each frame: Init returns while a connection is under way, and so asks
            // again only after the last try has ended.
            Service.Init();
            yield return null;
        }
        if (!Service.IsReady)
            Fail(null);
        else if (!Controller.HasCard && !CanAfford)
        {
            // Reached only without a card: one already held is not checked against the purse.
            Wait(false);
            DynamicToolTip.Show(play.Object, Localization.Localize("rvk_too_dear", "That is more than you have to scratch. Your bank and free cash bring some, and each new day begins with at least $1.00."));
        }
        else
        {
            // Noted before the card is there, so the lobby stays on this kind: Refresh no longer
            // picks the dearest.
            Controller.LastPlayed = chosen;
            // The result decides whether the button goes on waiting; a later Fail ends that wait.
            Wait(Controller.EnterGameplay(chosen, Fail));
        }
    }

    void Wait(bool isOn)
    {
        isWaiting = isOn;
        play.WaitingStatus(isOn);
    }

    /// <summary>There is no card, or not yet.</summary>
    void Fail(string? reason)
    {
        // The answer may come after the lobby was left, when there is nothing to draw on.
        if (IsDestroyed)
            return;
        Wait(false);
        // A given reason is shown as it stands. Without one, the text depends on whether a card is
        // held: it will still come, or nothing has changed.
        Popups.Open(new Message
        {
            Title = Localization.Localize("rvk_no_card", "NO CARD"),
            Text = reason ?? (Controller.HasCard
                ? Localization.Localize("rvk_card_later", "The prize service doesn't answer. Your card comes as soon as it does, and is paid for once.")
                : Localization.Localize("rvk_not_reached", "The prize service can't be reached now. Nothing has changed.")),
        });
        Show(instant: false);
    }

    static void OfferCash() => Popups.Open(new RubblonVideoAdsPopup());

    static void OpenCashOut() => Popups.Open(new RubblonCashOutPopup());
}
