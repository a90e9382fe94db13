/*
 * Decides whether the end of a level carries an offer, and handles what pressing it does. UpdateUI
 * hides all three buttons, checks that an offer is allowed, draws a kind unless one is set
 * already, and lets Offered find the button for it. WireOffers connects the buttons with their
 * handlers. The ads control is the only offer whose reward comes by a notification: its button
 * starts a video, and OnVideoResponse grants the levels without ads.
 */
namespace Game;

/// <summary>Now and then something is offered after a level: a free hint for a video, a letter for the collection, or levels without ads.</summary>
public partial class LevelClearPopup
{
    public enum OfferButton { None = 0, RewardedVideo = 1, CollectionTile = 2, AdsControl = 3 }

    const string OnVideoResponseName = "OnVideoResponse";

    public NetworkedButton? postLevelRewardedButton, postLevelAlphabetButton, postLevelAdControlButton;
    public Label? postLevelAdControlButtonText;
    public SceneObject? postLevelAlphabetRewardGroup;
    public OpacityGroup postLevelButtonsCanvasGroup = null!;

    /// <summary>Chosen once for the panel.</summary>
    OfferButton offerButton;

    static AdsUIController? Ads => AdsUIController.Instance;
    /// <summary>
    /// PlayerLevel has moved on to the next level by now: at 13, the level just played is 12.
    /// </summary>
    static int LevelPlayed => App.Meta.PlayerLevel - 1;

    /// <summary>
    /// Works only if called before UpdateUI, which draws a kind only while this is None. The forced
    /// kind must still pass the conditions in Offered.
    /// </summary>
    public void ForceShowOfferButton(OfferButton offer) => offerButton = offer;

    public void HideOfferButtons()
    {
        postLevelButtonsCanvasGroup.Object.Active = false;
        // A layout may lack some of these buttons, so each may be null. The group around them may
        // not.
        foreach (var button in new[] { postLevelRewardedButton, postLevelAlphabetButton, postLevelAdControlButton })
            button?.Object.Active = false;
    }

    /// <summary>Drawn by the weights of the economy, of which the ads control has one more than its share.</summary>
    public virtual OfferButton GetOfferButtonToShow()
    {
        var econ = App.getGameEcon;
        var (ads, video, tile) = (Weight(econ.postLevelAdsControl_freq), Weight(econ.postLevelRewardedVideo_freq), Weight(econ.postLevelCollectionTile_freq));
        // With weights 3, 3 and 4 this draws 0 to 9: 0 to 3 give the ads control, 4 to 6 the
        // video, 7 to 9 the tile. If all weights are zero it draws 0, which is the ads control.
        var drawn = Random.Shared.Next(Math.Max(1, ads + video + tile));
        return drawn <= ads ? OfferButton.AdsControl : drawn <= ads + video ? OfferButton.RewardedVideo : OfferButton.CollectionTile;

        // Cuts off instead of rounding: 0.25 becomes 2, and anything below 0.1 becomes 0.
        static int Weight(float frequency) => (int)(frequency * 10);
    }

    protected virtual void UpdateUI()
    {
        // Comes before the checks, so that each early return leaves no button of an earlier call
        // on screen.
        HideOfferButtons();
        // Without an ads controller there is no offer. Without an AdsManager the cap simply
        // doesn't count.
        if (Ads?.CanShowPostLevelOffer() != true || AdsManager.Instance is { rewardVideoCapReached: true })
            return;
        // The kind is kept even if its button can't be shown, so a later call tries the same one
        // again and doesn't draw another.
        if (offerButton == OfferButton.None)
            offerButton = GetOfferButtonToShow();
        if (Offered() is not { } offered)
            return;
        postLevelButtonsCanvasGroup.Object.Active = offered.Object.Active = true;
        // Reported only once a button is really shown, not when an offer was merely drawn.
        Ads.SawPostLevelOffer();
    }

    void WireOffers()
    {
        postLevelRewardedButton?.OnConnectionClick = _ => ShowFreeHint();
        postLevelAlphabetButton?.OnConnectionClick = _ => ShowAlphabetReward();
        postLevelAdControlButton?.OnConnectionClick = ShowVideoForLevelsWithoutAds;
    }

    /// <summary>
    /// Returns null when the chosen kind doesn't meet its conditions or its button is missing. It
    /// relies on UpdateUI having found Ads, hence the null-forgiving operators.
    /// </summary>
    NetworkedButton? Offered()
    {
        switch (offerButton)
        {
            case OfferButton.AdsControl when Ads!.CanShowPostLevelAdsControlOffer(LevelPlayed) && NetworkConnectivityPinger.Connected:
                // Registered before the button appears, so the answer to a video started from it
                // finds a listener.
                NotificationCenter.DefaultCenter.AddObserver(this, OnVideoResponseName);
                postLevelAdControlButtonText?.Text = string.Format(Localization.Localize("x_levels_no_ads_upper", "{0} LEVELS NO ADS"), App.getGameEcon.postLevelAdsControl_duration);
                return postLevelAdControlButton;
            // The tile depends on the same check as the rewarded video, and on the alphabet
            // collection wanting an ad as well.
            case OfferButton.CollectionTile when Ads!.CanShowPostLevelRewardedVideo(LevelPlayed) && Alphabet2Manager.IsAvailable && Alphabet2Manager.Instance?.ShouldShowPostLevelAd() == true:
                return postLevelAlphabetButton;
            case OfferButton.RewardedVideo when Ads!.CanShowPostLevelRewardedVideo(LevelPlayed):
                return postLevelRewardedButton;
            default:
                return null;
        }
    }

    static void ShowFreeHint()
    {
        PurchaseProxy.CurrentPurchasePoint = TrackerPurchasePoints.Post_Level_Rewarded_Offer;
        AmplitudePluginHelper.LastFeatureAccessPoint = FeatureAccessPoints.os_levelclear_free_button;
        App.Meta.ShowFlyout<FreeHintPopup>()?.InitWithTag(AdPlacementTag.rewarded_level_complete, "ad_seen_rewarded_level_complete", CurrencyRewardType.Coins);
    }

    void ShowAlphabetReward()
    {
        PurchaseProxy.CurrentPurchasePoint = TrackerPurchasePoints.Post_Level_Rewarded_Offer;
        postLevelAlphabetRewardGroup?.Active = true;
    }

    void ShowVideoForLevelsWithoutAds(bool isConnected)
    {
        // The offer stays on screen here, so the player can press again once connected.
        if (!isConnected)
        {
            App.Meta.ShowFlyout<MessagePopup>()?.SetupInternetRequired([() => true, null]);
            return;
        }
        HideOfferButtons();
        // The purchase point changes only if the video could be started. Otherwise a message says
        // that there is none.
        if (Ads?.ShowIncentivizedVideo(AdPlacementTag.rewarded_ads_control_level_complete, adCapExempt: false) == true)
            PurchaseProxy.CurrentPurchasePoint = TrackerPurchasePoints.Game_Ads_Control_No_Ads;
        else
            App.Meta.ShowFlyout<MessagePopup>()?.SetupMessage(
                Localization.Localize("unavailable_upper", "UNAVAILABLE"), Localization.Localize("no_videos_explanation", "Sorry, no videos available at this time."),
                [true, false], [Localization.Localize("try_again_later_upper", "TRY AGAIN LATER"), "NULL"], false, [() => true, null], -1, "credits");
    }

    void OnVideoResponse(Notification notification)
    {
        if (!LooseValue.Read(notification.data?["success"], false))
            return;
        // Counts from the level to be played next, not from the one just finished.
        AdsManager.noAdsStartLevel = App.Meta.PlayerLevel;
        App.Meta.ShowFlyout<FreeAdsControlPopup>();
        App.Player.AddCredits(0, "Ads Control Level Complete");
    }
}
