/*
 * Gives the default answers to what menus, store, ads, leagues and notifications ask of a title.
 * GameBehavior creates one instance through the title at first use and keeps it, so overrides take
 * effect through that shared object. Several defaults feed others in this class: the scene type
 * decides on ads, supportsSpanish decides the language, and PlayerLevel supplies the tracked
 * level. Player level and starting balances are not stored here but read from App at each call.
 */
namespace Game;

/// <summary>
/// What everything outside the puzzle asks of the running title. These bodies are the defaults that titles inherit:
/// feature switches and values here, scenes, popups and spending in the other files of this class.
/// </summary>
public partial class MetaGameBehavior
{
    /// <summary>
    /// The type comes from the active scene's name, where the first matching part wins:
    /// "GameStoreScene" matches Store before Game and so gets no ads, and a name that matches
    /// nothing counts as a minigame.
    /// </summary>
    public virtual bool AdsAllowedByScene() => getActiveSceneType() == SceneType.Game;
    public virtual bool BannerAdsSkipPlayerLevelCheck() => false;
    public virtual bool levelClearShown() => false;
    public virtual bool UsesSingleScene() => false;
    /// <summary>
    /// Also decides whether TrackCoinsSpent adds the "Daily Challenge" property, so turning it on
    /// changes the tracked event.
    /// </summary>
    public virtual bool DailyChallengeSupported() => false;
    public virtual bool StoryModeSupported() => false;
    public virtual bool supportsAdaptiveRewardedVideoReward => true;
    public virtual bool supportsMiniSettingsPopupSoundButtons => true;
    public virtual bool supportsSales => true;
    public virtual bool supportsSeparatePlayerLevels => false;
    public virtual bool supportsEvents => false;
    public virtual bool supportsGOTDPopup => true;
    public virtual bool supportsDailyLoginRewardPopup => true;
    public virtual bool supportsEmailCollectPopup => true;
    public virtual bool supportsRecommendPopup => true;
    public virtual bool supportsFriendInviter => false;
    public virtual bool supportsFBConnect => true;
    public virtual bool supportsExtraWordsList => false;
    public virtual bool supportsChallenges => true;
    public virtual bool supportsChallengeFLyout => false;
    public virtual bool supportsSubscriptions => true;
    public virtual bool supportsCategoryLevelPacks => false;
    public virtual bool supportsRecaptureNotifications => true;
    /// <summary>
    /// Read by OpenPauseMenu: true opens the FeatureMenu, false the InGameMenuPopup.
    /// </summary>
    public virtual bool supportsFeatureMenu => false;
    public virtual bool supportsNotificationLifecycle => false;
    public virtual bool supportsPets => false;
    public virtual bool supportsDifficultySetting => false;
    /// <summary>
    /// While this is false, GetCurrentLanguage answers "en" whatever language the localisation has
    /// set.
    /// </summary>
    public virtual bool supportsSpanish => false;
    public virtual bool supportsAlphabet => false;
    public virtual bool supportsWordIQ => true;
    public virtual bool supportsLibrary => true;
    public virtual bool supportsFBShare => true;
    public virtual bool supportsRestoreProgression => false;
    public virtual bool purchasesAlwaysRemoveAds => true;
    public virtual bool leaguesRewardsCoins => true;
    public virtual bool playMusicInLeagues => true;
    public virtual bool supportExtraRequiredWords => true;
    public virtual bool supportAdsControl => true;
    public virtual bool supportsLeaguesUnlockingAnimation => false;
    public virtual bool supportsLeaguesLowPointJoinLock => false;
    public virtual bool supportsSilverTicketDisplay => true;
    public virtual bool canShowGoldenTicketStoreItem => true;
    public virtual bool offersTicketInLobby => false;
    /// <summary>
    /// The default ignores its argument; an override may answer differently by it.
    /// </summary>
    public virtual bool AlwaysShowOOCVideoPostStore(bool OOCloop) => true;
    public virtual bool subscriptionGrantsGems => false;
    public virtual bool isWordGame => false;
    public virtual bool SupportsGoldenMultiplierManager() => false;
    public virtual bool PiggyBankUsesGems => false;

    /// <summary>The store's lists name coins in units.</summary>
    public virtual decimal CoinsPerPackUnit => 10;

    /// <summary>Balances are shown with two decimals.</summary>
    public virtual bool CoinsHaveCents => false;

    /// <summary>Who gives many stars isn't sent on to the store's page.</summary>
    public virtual bool AsksOnlyTheUnhappy => false;

    /// <summary>
    /// Makes a new popup at each call, so a caller that needs the same one again must hold on to
    /// it.
    /// </summary>
    public virtual ReviewPopup CreateReviewPopup() => new();

    /// <summary>What a shared link says of the level in play, after its prefix.</summary>
    public virtual string DescribeSharedLevel() => "";

    /// <summary>The type that holds the title's store packages.</summary>
    public virtual Type getDefinitions<T>() => typeof(T);

    /// <summary>
    /// Returned with {0} still in it; the caller has to format it.
    /// </summary>
    public virtual string GetShareTextScreenShot() => "I found a new word game! {0}";
    /// <summary>
    /// Empty both when no level is in play and when the level has no name, so trackers never get
    /// null from it.
    /// </summary>
    public virtual string GetLevelNameForTracking() => LevelFlow.Current?.levelName ?? "";
    /// <summary>
    /// Goes through the virtual PlayerLevel, so a title that overrides the level changes the
    /// tracked value with it.
    /// </summary>
    public virtual string GetLevelForTracking() => $"{PlayerLevel}";
    public virtual string GetTitleFormat() => "{0}";
    public virtual string GetGoldenCurrencyName() => "League Points";
    public virtual string GetGoldenCurrencyNameUpper() => "LEAGUE POINTS";

    /// <summary>What a shared link begins with; {0} is the server's name.</summary>
    public virtual string GetUrlSharePrefix() => "https://{0}/";

    /// <summary>Pictures of notifications.</summary>
    public virtual string NotifImgUrlDailyBonus => NotificationPicture("DailyReward.png");
    public virtual string NotifImgUrlPostAd => NotificationPicture("PostAdClick.png");

    /// <summary>
    /// Adds the slash itself, so the folder is configured without one at its end: "pictures" gives
    /// "pictures/PostAdClick.png". A null or empty folder gives an empty string rather than a
    /// broken path.
    /// </summary>
    static string NotificationPicture(string file) => App.Configuration.appConfig.notificationPicturesUrl is { Length: > 0 } folder ? $"{folder}/{file}" : "";

    /// <summary>
    /// Passes straight through to App.Player in both directions. A title that keeps its levels
    /// elsewhere must override getter and setter together, or writes and reads would go to
    /// different places.
    /// </summary>
    public virtual int PlayerLevel
    {
        get => App.Player.level;
        set => App.Player.level = value;
    }

    /// <summary>
    /// Reads App.Player directly and not PlayerLevel, so overriding PlayerLevel alone leaves this
    /// value as it was.
    /// </summary>
    public virtual int PlayerLevelHighest => App.Player.level;
    public virtual int TutorialLevel => 2;

    /// <summary>
    /// The three starting balances are looked up in the economy record at each read, so they follow
    /// that record if it is replaced.
    /// </summary>
    public virtual decimal PlayerInitialCoins => App.getGameEcon.InitialPlayerCoins;
    public virtual int PlayerInitialGems => App.getGameEcon.InitialPlayerGems;
    public virtual int PlayerInitialGoldenCurrency => App.getGameEcon.InitialPlayerGoldenCurrency;

    public virtual bool GemsUnlocked() => true;
    /// <summary>
    /// The interval itself counts: with an interval of 5, four levels since the last popup give
    /// false and five give true. An interval of zero lets it show at once.
    /// </summary>
    public virtual bool ShouldShowLTBPopup(int levelSincePopup, int Interval) => levelSincePopup >= Interval;

    /// <summary>In the level in play.</summary>
    public virtual int GetHintsUsed() => 0;

    /// <summary>
    /// Not virtual, so a title steers it through supportsSpanish. It falls back to "en" when the
    /// switch is off, when there is no localisation instance, and when the language is null or
    /// empty.
    /// </summary>
    public string GetCurrentLanguage() =>
        supportsSpanish && Localization.instance?.currentLanguage is { Length: > 0 } language ? language : "en";

    public virtual void LoadBalloons() { }
    public virtual void WildWeekendOnContinue() => Log.Error("Continue wild weekend but no behavior has been declared");

    /// <summary>
    /// Saves nothing by default and only warns, whereas SaveAllLevelsForCurrentGame logs an error;
    /// a title that receives levels from chapters must override it.
    /// </summary>
    public virtual void SaveLevelsFromChaptersCurrentGame(IReadOnlyList<object?> chapters, string language) =>
        Log.Warning("Trying to save levels from chapter for current game but not behavior has been specified for this game");

    public virtual void SaveAllLevelsForCurrentGame(IReadOnlyList<object?> response) =>
        Log.Error("No behavior set for SaveAllLevelsForCurrentGame in " + App.Game);

    /// <summary>Localisation key and default text of each tip on the clubs' loading screen.</summary>
    public virtual IReadOnlyList<(string Key, string Default)> LeagueHints() =>
    [
        ("league_loading_hint_1", "Earn Golden Apples by making word streaks"),
        ("league_loading_hint_2", "The top 2 clubs in a group move up in the League!"),
        ("league_loading_hint_3", "The bottom 4 clubs in a group move down in the League"),
        ("league_loading_hint_4", "Increase club level to increase maximum members"),
        ("league_loading_hint_5", "Join a club to earn rewards each week!"),
        ("league_loading_hint_6", "Each season lasts for one week"),
    ];
}
