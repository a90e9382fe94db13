/*
 * Offers ways out of having no lives and closes itself as soon as there is one. A purchase and a
 * video both end in CreditLife, while UpdateLogic watches for a life that comes back with time.
 * Either way Show counts the heart up and then closes the popup.
 */
using Game;
using static Game.Look;

namespace Ferrix;

/// <summary>No life is left: one comes for a video, all for coins, or the next with time. What led here comes back when it closes.</summary>
public sealed class FerrixOutOfLivesPopup : Popup
{
    const int LIVES_CREDITED_PER_ADVIEW = 1, LIVES_CREDITED_PER_PURCHASE = 5;
    const float Step = 0.15f, Swell = 1.1f, Stay = 1;

    readonly Label lifeCountLabel = Caption("0", 120, "Lives"), lifeTimerValueLabel = Paragraph("", 54, name: "Timer");
    PushButton purchase = null!, watch = null!;
    SceneObject lifeCountDisplay = null!;
    /// <summary>
    /// Set once lives have been credited. From then on UpdateLogic leaves the heart alone, so that
    /// a second count can't run against the first.
    /// </summary>
    bool isPaid;

    static FerrixPlayer Player => FerrixPlayer.Instance!;
    static FerrixGameEcon Econ => FerrixGameEcon.Instance;

    protected override SceneObject View()
    {
        lifeCountDisplay = new SceneObject("Heart") { Width = 260, Height = 240, Content = { Icon("heart", 260), lifeCountLabel } };
        (lifeCountLabel.Text, lifeCountLabel.Color) = ($"{Player.livesBalance}", SkiaSharp.SKColors.White);
        purchase = Push("BuyLives", $"+{LIVES_CREDITED_PER_PURCHASE}   {LocalNumbers.Show(Econ.MaxLivesCost)}", Tone.Action, OnPurchaseClicked, icon: "coin");
        watch = Push("WatchVideo", $"+{LIVES_CREDITED_PER_ADVIEW}   {Localization.Localize("free_upper", "FREE")}", Tone.Forward, OnWatchAdClicked, icon: "video");
        return Card(860,
            Heading(Localization.Localize("out_of_lives_upper", "OUT OF LIVES"), 88),
            lifeCountDisplay,
            Paragraph(Localization.Localize("next_life_in", "The next one comes by itself in"), 46),
            lifeTimerValueLabel,
            watch,
            purchase,
            Closer(Close));
    }

    /// <summary>
    /// The timer and the check for a new life run from this updater, as the popup itself is not
    /// one.
    /// </summary>
    protected override void OnCreated() => Object.Add(new FixedIntervalUpdater { updateLogic = UpdateLogic });

    /// <summary>A life that has come back meanwhile is enough to go on.</summary>
    void UpdateLogic()
    {
        lifeTimerValueLabel.Text = FerrixLivesDisplayUI.Timer;
        // Counts from 0, whatever number the heart showed before.
        if (!isPaid && Player.RefreshPlayerLives())
            Show(0, Player.livesBalance);
    }

    void OnPurchaseClicked()
    {
        // Lives are credited only when the charge has gone through, and the price is the one on
        // the button.
        if (FerrixGameMode.CanPay(Econ.MaxLivesCost) && Currency.Coins.TryCharge(Econ.MaxLivesCost, "Max Lives"))
            CreditLife(LIVES_CREDITED_PER_PURCHASE, "");
    }

    void OnWatchAdClicked()
    {
        // With no video to show, a message takes this popup's place and a new one is made
        // afterwards.
        if (Features.Any(feature => feature.HasVideo))
            Features.Tell(feature => feature.ShowVideo(nameof(AdPlacementTag.rewarded_ads_out_of_lives), () => CreditLife(LIVES_CREDITED_PER_ADVIEW, "Out of Lives Ads")));
        else
            LeadTo(new Message
            {
                Title = Localization.Localize("unavailable_upper", "UNAVAILABLE"),
                Text = Localization.Localize("no_videos_explanation", "Sorry, no videos available at this time."),
                Answers = { new(Localization.Localize("try_again_later_upper", "TRY AGAIN LATER")) },
            }, () => new FerrixOutOfLivesPopup());
    }

    void CreditLife(int amount, string source)
    {
        isPaid = true;
        purchase.Interactable = watch.Interactable = false;
        // Read before crediting, which changes the balance, so that Show knows where to start.
        var before = Player.livesBalance;
        Show(before, Player.CreditLife(amount, source));
    }

    /// <summary>Counts up, a heartbeat for each, and goes.</summary>
    void Show(int from, int to)
    {
        // From 0 to 5 there are five beats of 0.01 + 0.15 seconds, then a second's rest: about 1.8
        // seconds until it closes. If nothing was gained there are no beats, but it still closes.
        var beats = new Sequence();
        for (var lives = from + 1; lives <= to; lives++)
        {
            // Each beat needs its own copy. The loop has ended by the time the calls run, and they
            // would otherwise all show the last value of lives.
            var shown = lives;
            beats.Call(() => lifeCountLabel.Text = $"{shown}").Append(lifeCountDisplay.ScaleTo(Swell, 0.01f)).Append(lifeCountDisplay.ScaleTo(1, Step));
        }
        beats.Wait(Stay).Call(Close).On(this);
    }
}
