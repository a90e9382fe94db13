/*
 * Holds the conditions and settings for the tutorial and for the offer to skip levels. When the
 * board stands, OnMainControllerLoaded either starts the tutorial, a frame's end later, or records
 * that the settings blocked it. AdvancedPlayerOffer asks CheckAvailable and then
 * ShowAdvancedPlayerPopup, whose popup comes back through SkipToLevel. Levels and switches come
 * from a cached set of knobs, which a server sync renews. The actual jump is left to the
 * callbacks, and without a subscriber no jump happens.
 */
using System.Collections;

namespace Game;

/// <summary>Decides when a new player is taken by the hand, and lets experienced ones skip ahead.</summary>
public sealed class TutorialManager : Singleton<TutorialManager>
{
    const string FTUX_SKIP_PROMPTED = "Ftux_Skip_Prompted";

    /// <summary>
    /// Set and cleared by the TutorialDemoWindow itself as it is enabled and disabled. A closing
    /// window clears it only if it is still the one named here, so a successor isn't lost.
    /// </summary>
    public TutorialDemoWindow? currDemoWindow;
    public Action<int>? SkipToLevelCallback;
    public Action? SkipTutorialCallback;

    /// <summary>
    /// Stays null until a set with at least one entry has been loaded; read it through Knobs, which
    /// tries to load it.
    /// </summary>
    JsonDictionary? gameplayKnobs;

    /// <summary>The last level with a tutorial.</summary>
    public static int FTUX_LEVEL_LIMIT => App.Meta.TutorialLevel;

    /// <summary>The level to come is one that takes the player by the hand.</summary>
    public static bool IsDue => isEnabled && IsForLevel;

    /// <summary>
    /// Leaves out isEnabled on purpose of its callers: OnMainControllerLoaded must tell a level
    /// without a tutorial from one whose tutorial is switched off. CanShow joins both.
    /// </summary>
    public static bool timeToShow => IsForLevel && SceneDictator.IsInGameScene() && !Features.Any(feature => feature.PlaysOwnGame);

    /// <summary>Considered once for each install, whether it is shown then or not.</summary>
    internal static bool HasOffered { get => Preferences.GetInt(FTUX_SKIP_PROMPTED) >= 1; set => Preferences.SetInt(FTUX_SKIP_PROMPTED, value ? 1 : 0); }

    /// <summary>
    /// Goes by the highest level reached, so replaying an early level later brings no tutorial. The
    /// limit counts as inside: with a limit of 5, level 5 qualifies and 6 doesn't.
    /// </summary>
    static bool IsForLevel => App.Meta.PlayerLevelHighest <= FTUX_LEVEL_LIMIT && !PlayMode.Current.IsApart;

    public static bool isEnabled => App.getGameEcon.tutorialTutorialEnabled;
    public static bool CanShow => timeToShow && isEnabled;
    public static bool IsShowing => Instance?.currDemoWindow.Exists() == true;

    public bool DisplaySkipTutorial => Setting("skip_tutorial", true, true);
    public bool DisplayAdvancedPlayerPopup => Setting("adv_e", true, Defaults.AdvancedPlayerEnabled);
    /// <summary>
    /// The first number holds when knobs are loaded but lack the key, the second when there are no
    /// knobs. So this is 50 in the one case and the configured default in the other.
    /// </summary>
    public int AdvancedPlayerLevelSkip => Setting("adv_r_l", 50, Defaults.AdvancedPlayerLevelToSkip);
    public int SkipTutorialLevel => Setting("tutorial_level", 3, 3);
    public int DisplayAdvancedPlayerLevel => Setting("adv_d_l", 3, Defaults.AdvancedPlayerPopupDisplay);
    public int DisplayTutorialSkipLevel => Setting("tutorial_display", 1, 1);

    static EconConfig Defaults => App.Configuration.econConfig;

    public override void InitMonoSingleton() => NotificationCenter.DefaultCenter.AddObserver(this, nameof(OnServerSync));

    /// <summary>Called when the board and the wheel stand.</summary>
    public void OnMainControllerLoaded()
    {
        if (!timeToShow)
            return;
        if (isEnabled)
            ShowTutorial();
        else
            App.Player.Properties.TutorialWasBlockedByKnob = true;
    }

    public void ShowTutorial() => StartRoutine(wait_ShowFTUX());

    public void SkipToLevel(int level) => SkipToLevelCallback?.Invoke(level);

    public void SkipTutorial()
    {
        // The jump comes before the save, and SkipTutorialCallback last, so its listeners find
        // SkippedTutorial already set.
        SkipToLevel(SkipTutorialLevel);
        App.Player.Properties.SkippedTutorial = true;
        App.Player.Properties.Save(writePrefs: true);
        SkipTutorialCallback?.Invoke();
    }

    /// <summary>This is the level on which experienced players may skip ahead.</summary>
    public bool CheckAvailable() =>
        SceneDictator.IsInGameScene() && !Features.Any(feature => feature.PlaysOwnGame)
        && App.Meta.PlayerLevel == DisplayAdvancedPlayerLevel && DisplayAdvancedPlayerPopup;

    public void ShowAdvancedPlayerPopup()
    {
        if (!App.getBehavior.gameplayBehavior.SupportAdvancedPlayerPopup() || HasOffered)
            return;
        // Marked and saved before the popup opens, so that leaving the game while it is up doesn't
        // bring the offer again.
        HasOffered = true;
        PreferenceSaver.SavePlayerPrefs();
        Popups.Open(new AdvancedPlayerPopup());
    }

    /// <summary>
    /// Reached through the notification centre by name, not by a direct call.
    /// </summary>
    void OnServerSync() => LoadKnobs(forceRefresh: true);

    /// <summary>Only a level on which nothing was found yet is explained.</summary>
    IEnumerator wait_ShowFTUX()
    {
        yield return Wait.EndOfFrame;
        // Without a board the comparison with null is false, so the tutorial goes on; only a found
        // word stops it.
        if (AnswerBoard.instance?.GetCompletedWords().Count > 0)
            yield break;
        WindowManager.Instance?.CloseCurrentWindow();
        if (CrosswordTitle.Current.CreateTutorial() is { } tutorial)
            Popups.Open(tutorial);
    }

    void LoadKnobs(bool forceRefresh)
    {
        // An empty or missing answer leaves the old knobs in place, even on a forced refresh.
        if ((gameplayKnobs == null || forceRefresh) && App.getGameEcon.GetGameplayKnobs() is IDictionary { Count: > 0 } knobs)
            gameplayKnobs = new(knobs);
    }

    /// <summary>
    /// Three cases: no knobs, knobs with the key, knobs without it. The order of the two fallbacks
    /// is easily swapped, as both are of one type.
    /// </summary>
    bool Setting(string key, bool missing, bool withoutKnobs) => Knobs is not { } knobs ? withoutKnobs : knobs.Contains(key) ? knobs.getBool(key) : missing;
    int Setting(string key, int missing, int withoutKnobs) => Knobs?.getInt(key, missing) ?? withoutKnobs;

    JsonDictionary? Knobs
    {
        get
        {
            LoadKnobs(forceRefresh: false);
            return gameplayKnobs;
        }
    }
}
