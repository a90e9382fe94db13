/*
 * Offers the player videos and time without ads in the lobby, when the game starts, after the
 * store closes and at the end of a level. Each way in checks the level knobs of GameEcon and what
 * Preferences remembers, then opens FreeHintPopup or AdsControlPopup with a tag for where the
 * player came from. At a level's end, AddTo gathers LevelOffers from the features, this one among
 * them, and draws one by weight. The level of that offer is stored, and the next one is spaced
 * from it.
 */
namespace Game;

/// <summary>When the player is offered something for a video.</summary>
public partial class AdsUIController
{
    /// <summary>
    /// For the first two only the key's presence counts, whatever its value. The third holds the
    /// player level of the last offer at a level's end.
    /// </summary>
    const string SeenAdsControl = "seen_adscontrol", SeenFreeHint = "seen_freehint", SeenPostLevel = "seen_postlevel";

    static GameEcon Econ => App.getGameEcon;
    static int Level => App.Meta.PlayerLevel;

    static bool HasNeverPaid => App.Player.TotalPurchase <= 0;

    public override IEnumerable<LobbyButton> LobbyButtons =>
    [
        new("FreeCoins", "video", "free_coins_upper", "FREE COINS", () => OfferFreeCoins(AdPlacementTag.rewarded_popup_button, Events.AD_SEEN_REW_VID_BUTTON))
        {
            // The note appears once the day's videos are used up and counts down to 07:00 UTC: at
            // 05:30 it has an hour and a half left, at 08:00 it has 23 hours.
            Place = LobbyPlace.Right,
            IsHidden = () => !VideoAdsAllowed,
            Note = () => VideoIsOpen ? null : Countdown.Short(AdsManager.NextVideoDay - DateTimeCheat.ServerNow),
        },
        new("AdsControl", "no-ads", "ads_control_upper", "Ad Control", OpenAdsControlFromMenu)
        {
            Place = LobbyPlace.None,
            Row = MenuRow.AdsControl,
            IsHidden = () => !AdsManager.ShowAdsControlMenuItem(),
            NeedsInternet = true,
        },
    ];

    public override IEnumerable<StartPopup> StartPopups => !PlayMode.IsNormal ? [] :
    [
        new(StartStep.FreeHint, StartKind.Request, visit =>
        {
            // The second case is also reached inside a level when the first one fails. It doesn't
            // look at SeenFreeHint, so having seen the hint before doesn't stop it.
            if (visit.IsInLevel && CanShowFreeHintPopup())
                OfferFreeCoins(AdPlacementTag.rewarded_popup_auto, Events.AD_SEEN_REW_VID_FTUX);
            else if (DailyBonusManager.IsComing && HasNeverPaid && GameEcon.IsEnabledAndLevelMet(Level, Econ.freeHintPostDailyBonus) && HasVideo)
                Popups.Open(new FreeHintPopup { Tag = AdPlacementTag.rewarded_popup_db, Source = Events.AD_SEEN_REW_VID_DB, HasBonusAmount = true });
        }) { WaitsForLevel = CanShowFreeHintPopup },
        new(StartStep.AdsControl, StartKind.Request, visit =>
        {
            if (!CanShowAdsControlPopup())
                return;
            // Stored before the popup opens, so that it comes by itself only once. The way through
            // the menu neither reads nor sets this.
            Preferences.SetInt(SeenAdsControl, 1);
            OpenAdsControl(AdPlacementTag.rewarded_ads_control_auto);
        }),
    ];

    /// <summary>
    /// Asked twice, as WaitsForLevel and again when the request runs, because the video may be gone
    /// or the popup open by then. Opening the popup here doesn't mark it as seen; that is left to
    /// SawFreeHint.
    /// </summary>
    bool CanShowFreeHintPopup() =>
        GameEcon.IsEnabledAndLevelMet(Level, Econ.freeHintPopupLevel) && HasNeverPaid && !Preferences.Has(SeenFreeHint) && HasVideo && !Popups.IsOpen<FreeHintPopup>();

    /// <summary>
    /// Being rid of ads is offered only to someone who would get them now: a break or a strip is
    /// enabled at this level, and no time without ads is running.
    /// </summary>
    bool CanShowAdsControlPopup() =>
        App.Meta.supportAdsControl && GameEcon.IsEnabledAndLevelMet(Level, Econ.adsControlPopupLevel) && !Preferences.Has(SeenAdsControl)
        && Ads is { } ads && (ads.InterstitialEnabled() || ads.BannerEnabled()) && AdsManager.AdsCanShow
        && App.getBehavior.gameplayBehavior.ShowAdsControlPopupAutomatically();

    internal static void SawFreeHint() => Preferences.SetInt(SeenFreeHint, 1);

    static void OfferFreeCoins(AdPlacementTag tag, string source) => Popups.Open(new FreeHintPopup { Tag = tag, Source = source });

    /// <summary>Who leaves the store without coins can earn some, unless a clock runs on.</summary>
    public override void OnStoreClosed(bool hasBought, bool lackedCoins)
    {
        if (!hasBought && HasVideo && !Features.Any(feature => feature.HasClock))
            OfferFreeCoins(GetTagForPurchasePoint(PurchaseProxy.CurrentPurchasePoint), GetFreeCoinsEventForPurchasePoint(PurchaseProxy.CurrentPurchasePoint));
    }

    static void OpenAdsControlFromMenu()
    {
        AmplitudePluginHelper.LastFeatureAccessPoint = FeatureAccessPoints.adscontrol_featuremenu_adscontrol_button;
        OpenAdsControl(SceneDictator.IsInGameScene() ? AdPlacementTag.rewarded_ads_control_pause : AdPlacementTag.rewarded_ads_control_settings);
    }

    static void OpenAdsControl(AdPlacementTag tag) => Popups.Open(new AdsControlPopup { Tag = tag });

    /// <summary>After some levels, one of what features offer for a video stands on the level's end.</summary>
    public override void AddTo(LevelCompletePopup popup)
    {
        // The draw of IsTimeForLevelOffer comes last, so it is made only when an offer is possible
        // at all.
        if (PlayMode.Current.IsChapterComplete || !HasVideo || !IsTimeForLevelOffer())
            return;
        var offers = Features.Collect(feature => feature.LevelOffers);
        if (offers.Count == 0)
            return;
        var drawing = new RandomSet();
        // Weights become whole hundredths: 0.5 goes in as 50 and 0.1 as 10. The cast cuts off the
        // rest, so a weight below 0.01 goes in as 0.
        for (var i = 0; i < offers.Count; i++)
            drawing.add(i, (int)(100 * offers[i].Weight));
        var place = popup.levelClearPopup.offers;
        place.Active = true;
        place.Add(offers[drawing.roll()].View());
        // Stored only after an offer was placed: a level that ends without one doesn't start the
        // wait again.
        Preferences.SetInt(SeenPostLevel, App.Player.level);
    }

    static bool IsTimeForLevelOffer()
    {
        var (least, most) = (Econ.postLevelRewardedVideo_minLevels, Econ.postLevelRewardedVideo_maxLevels);
        // The distance is drawn anew at each call. With 2 and 4, and the last offer at level 30,
        // level 32 passes in one of three draws, 33 in two of three, and 34 for certain. The +1
        // makes the upper bound inclusive, and Math.Max keeps Next from throwing when the knobs
        // are the wrong way round.
        return Preferences.GetInt(SeenPostLevel) + Random.Shared.Next(least, Math.Max(least, most) + 1) <= App.Player.level;
    }

    public override IEnumerable<LevelOffer> LevelOffers
    {
        get
        {
            var isOpen = HasNeverPaid && !App.Player.networkPurchaserExcludedFromAds && NetworkConnectivityPinger.Connected;
            // Compares the level before the current one, unlike the offer below, which compares
            // Level itself.
            if (isOpen && GameEcon.IsEnabledAndLevelMet(Level - 1, Econ.postLevelRewardedVideo_Level))
                yield return new(Econ.postLevelRewardedVideo_freq, () => RewardedVideoUI.View(AdPlacementTag.rewarded_level_complete, Events.AD_SEEN_REW_VID_PL));
            // A start level of 0 or more means that free levels were taken. AdsManager sets it
            // back to −1 when it finds them used up, and only then can this offer return.
            if (isOpen && Level >= Econ.postLevelAdsControl_minLvl && AdsManager.AdsAllowed() && AdsManager.noAdsStartLevel < 0)
                yield return new(Econ.postLevelAdsControl_freq, FreeLevelsOffer.View);
        }
    }

    /// <summary>
    /// The first match wins. The span of continue points goes by the numeric order of the enum, so
    /// a value inserted between its ends gets this tag too.
    /// </summary>
    static AdPlacementTag GetTagForPurchasePoint(TrackerPurchasePoints point) => point switch
    {
        TrackerPurchasePoints.Club_Contribute_OOC => AdPlacementTag.rewarded_ads_club_contribute_ooc,
        TrackerPurchasePoints.Club_Create_OOC => AdPlacementTag.rewarded_ads_create_club_ooc,
        _ when IsMinigameHint(point) => AdPlacementTag.rewarded_mg_hint_OOC,
        >= TrackerPurchasePoints.MG_Imagequiz_Continue_OOC and <= TrackerPurchasePoints.MG_EmojiPair_Continue_OOC => AdPlacementTag.rewarded_mg_continue_OOC,
        _ => AdPlacementTag.rewarded_popup_ooc,
    };

    /// <summary>
    /// Minigame continues have no event of their own here and take the last one, while the two
    /// daily challenge retries have an event but share the general tag.
    /// </summary>
    static string GetFreeCoinsEventForPurchasePoint(TrackerPurchasePoints point) => point switch
    {
        TrackerPurchasePoints.Club_Contribute_OOC => Events.AD_SEEN_REW_LEAGUES_CONTRIBUTE,
        TrackerPurchasePoints.Club_Create_OOC => Events.AD_SEEN_REW_LEAGUES_CREATE,
        _ when IsMinigameHint(point) => Events.AD_SEEN_REW_VID_MG_OOC,
        TrackerPurchasePoints.Game_DailyChallengeRetry_OOC => "ad_seen_rewarded_dc_game_retry_ooc",
        TrackerPurchasePoints.Menu_DailyChallengeRetry_OOC => "ad_seen_rewarded_dc_menu_retry_ooc",
        _ => Events.AD_SEEN_REW_VID_OOC,
    };

    /// <summary>
    /// Two spans of the enum, both ends included; they hold only while the enum keeps its order.
    /// </summary>
    static bool IsMinigameHint(TrackerPurchasePoints point) => point is >= TrackerPurchasePoints.MG_Wordquiz_Hint_OOC and <= TrackerPurchasePoints.MG_EmojiPair_Hint_OOC
        or >= TrackerPurchasePoints.MG_WordChain_Hint_OOC and <= TrackerPurchasePoints.MG_Cadrelles_Hint_OOC;
}
