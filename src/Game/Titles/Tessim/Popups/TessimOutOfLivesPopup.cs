using Game;
using static Game.Look;

namespace Tessim;

/// <summary>Wait for the next life, buy all of them, or watch a video for one.</summary>
public sealed class TessimOutOfLivesPopup : Popup
{
    const int LIVES_CREDITED_PER_ADVIEW = 1;
    const float CountSeconds = 0.15f, SwellSeconds = 0.2f, CloseAfter = 1;

    readonly Label lifeCountLabel = Caption(size: 110, name: "lives"), lifeTimerValueLabel = Heading(size: 76, name: "timer");
    readonly Label nextLifeLabel = Paragraph(Localization.Localize("tessim_next_life", "Next life in"));
    readonly PushButton buttonPurchaseLives, buttonWatchAd;
    int shown = -1;

    static MorvanePlayer Player => MorvanePlayer.Instance;

    /// <summary>A purchase fills them up.</summary>
    static int Missing => MorvaneGameEcon.Instance.maxPlayerLives - Player.livesBalance;

    static decimal Price => MorvaneGameEcon.Instance.maxLivesCost;

    public TessimOutOfLivesPopup()
    {
        buttonPurchaseLives = Push("BuyLives", $"+{Missing}   {LocalNumbers.Show(Price)}", Tone.Action, OnPurchaseClicked, icon: "heart");
        buttonWatchAd = Push("WatchForLife", $"+{LIVES_CREDITED_PER_ADVIEW}   {Localization.Localize("watch_video_upper", "WATCH VIDEO")}", Tone.Calm, OnWatchAdClicked, icon: "video");
        buttonPurchaseLives.Object.Active = buttonWatchAd.Object.Active = !Player.IsLivesMaxed();
    }

    protected override SceneObject View()
    {
        var heart = Icon("heart", 260).Object;
        heart.Add(lifeCountLabel);
        LabelOf(buttonPurchaseLives.Object).Object.Parent!.Add(Icon("coin", 88));
        return Card(800,
            Heading(Player.livesBalance == 0 ? Localization.Localize("out_of_lives_upper", "OUT OF LIVES") : Localization.Localize("lives_upper", "LIVES")),
            heart,
            InColumn(0, nextLifeLabel, lifeTimerValueLabel),
            buttonPurchaseLives,
            buttonWatchAd,
            Closer(Close));
    }

    protected override void OnFrame()
    {
        if (IsClosing)
            return;
        Player.RefreshPlayerLives();
        if (shown != Player.livesBalance && buttonPurchaseLives.Interactable)
            lifeCountLabel.Text = $"{shown = Player.livesBalance}";
        lifeTimerValueLabel.Text = LivesDisplayUI.TimeText;
        nextLifeLabel.Object.Active = !Player.IsLivesMaxed();
    }

    void OnPurchaseClicked()
    {
        // One may have grown meanwhile.
        if (Player.IsLivesMaxed())
            Close();
        else if (!Currency.Coins.TryCharge(Price, "Max Lives"))
        {
            if (Features.Any(feature => feature.OfferCoins(TrackerPurchasePoints.Extra_Life_OOC)))
                return;
        }
        else
            CreditLife(Missing, "");
    }

    void OnWatchAdClicked()
    {
        if (AdsUIController.Instance?.ShowIncentivizedVideo(AdPlacementTag.unknown, adCapExempt: false, watched: () => CreditLife(LIVES_CREDITED_PER_ADVIEW, "Free Life From Ads")) == true)
            return;
        LeadTo(new Message
        {
            Title = Localization.Localize("unavailable_upper", "UNAVAILABLE"),
            Text = Localization.Localize("no_videos_explanation", "Sorry, no videos available at this time."),
            Answers = { new(Localization.Localize("try_again_later_upper", "TRY AGAIN LATER")) },
        }, () => new TessimOutOfLivesPopup());
    }

    void CreditLife(int amount, string source)
    {
        buttonPurchaseLives.Interactable = buttonWatchAd.Interactable = false;
        var before = Player.livesBalance;
        Player.CreditLife(amount, source);
        GameProgressManager.SaveGame();
        var count = new Sequence().On(this);
        for (var lives = before + 1; lives <= Player.livesBalance; lives++)
        {
            var now = lives;
            count.Call(() => lifeCountLabel.Text = $"{now}").Append(lifeCountLabel.Object.PunchScale(0.3f, SwellSeconds)).Wait(CountSeconds);
        }
        count.Wait(CloseAfter).Then(Close);
    }
}
