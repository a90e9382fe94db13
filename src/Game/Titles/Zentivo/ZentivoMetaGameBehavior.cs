/*
 * Tells the shared game what this title supports and leads the player through the forest, which
 * goes by SceneType.Special. Two methods translate between scene types and scene names, and
 * LoadScene turns a request for the forest into one for the game while the forest is locked. One
 * test, IsForestBehindLevel, decides where a level leads back to, which icon the pause button has
 * and what that button does, so the three always agree.
 */
using Game;

namespace Zentivo;

/// <summary>The forest lies between the lobby and the levels: the way back from a level leads there.</summary>
public sealed class ZentivoMetaGameBehavior : CrosswordMetaGameBehavior
{
    /// <summary>
    /// Both directions of the translation below use these names, which keeps them in step.
    /// </summary>
    const string Forest = "ForestScene", Raids = "RaidAttack";

    public override bool StoryModeSupported() => false;
    public override bool GemsUnlocked() => false;
    public override bool supportsPets => false;
    public override bool supportsDifficultySetting => false;
    public override bool supportsRestoreProgression => false;
    public override bool supportsSpanish => true;
    public override bool supportsWordIQ => false;
    public override bool supportsLibrary => false;
    public override bool supportExtraRequiredWords => false;

    public override string GetGoldenCurrencyName() => Localization.Localize("acorns", "Acorns", false);
    public override string GetGoldenCurrencyNameUpper() => Localization.Localize("acorns_upper", "ACORNS", false);
    public override int PlayerInitialGoldenCurrency => ZentivoGameEcon.Instance.InitialPlayerGoldenCurrency;

    /// <summary>
    /// Only the two scenes of this title are named here; the base knows the rest.
    /// </summary>
    public override string GetSceneNameFromSceneType(SceneType type) => type switch
    {
        SceneType.Special => Forest,
        SceneType.RaidAttack => Raids,
        _ => base.GetSceneNameFromSceneType(type),
    };

    /// <summary>
    /// A part of the name is enough, in exact case: "Scenes/ForestScene" gives Special,
    /// "forestscene" goes on to the base.
    /// </summary>
    public override SceneType GetSceneTypeFromSceneName(string name) =>
        name.Contains(Forest, StringComparison.Ordinal) ? SceneType.Special
        : name.Contains(Raids, StringComparison.Ordinal) ? SceneType.RaidAttack
        : base.GetSceneTypeFromSceneName(name);

    /// <summary>
    /// Adds the forest to the scenes where the base allows popups. The raid scene gets whatever the
    /// base says.
    /// </summary>
    public override bool ArePopupsAllowedForSceneType(SceneType type) => type == SceneType.Special || base.ArePopupsAllowedForSceneType(type);

    /// <summary>Who has no forest yet plays on.</summary>
    public override void LoadScene(SceneType sceneToLoad, bool immediate) =>
        base.LoadScene(sceneToLoad == SceneType.Special && !ZentivoForestManager.IsFeatureUnlocked ? SceneType.Game : sceneToLoad, immediate);

    /// <summary>
    /// Worked out at each call, since the answer changes when the forest is unlocked or another
    /// mode begins. A mode that stands apart, such as a challenge, leads back to the lobby even
    /// when there is a forest.
    /// </summary>
    static bool IsForestBehindLevel => ZentivoForestManager.IsFeatureUnlocked && !PlayMode.Current.IsApart;

    /// <summary>
    /// The back key also loads this scene when it is pressed in a level, so it goes the same way as
    /// the pause button.
    /// </summary>
    public override SceneType BehindLevel => IsForestBehindLevel ? SceneType.Special : SceneType.Lobby;
    public override string PauseIcon => IsForestBehindLevel ? "tree" : base.PauseIcon;

    /// <summary>Over a level, the forest takes the menu's place. It has the menu.</summary>
    public override void OpenPauseMenu()
    {
        // The scene has to be checked too, because IsForestBehindLevel says nothing of where the
        // player is. Without that check the menu button in the forest would load the forest again
        // and the menu could not be reached from there.
        if (getActiveSceneType() == SceneType.Game && IsForestBehindLevel)
            LoadScene(SceneType.Special, immediate: false);
        else
            base.OpenPauseMenu();
    }

    /// <summary>Challenges have an end of their own; the level's acorns are shown before it.</summary>
    public override Popup LevelEnd(PlayMode mode) => mode.IsApart ? new ZentivoLevelCompletePopup() : base.LevelEnd(mode);

    /// <summary>
    /// Adds to the dictionary it is given and replaces an entry of the same name. Level 3 with a
    /// growth of 5 is written as "3-5"; without a forest manager nothing is added.
    /// </summary>
    public override void AppendUserProperties(ref Dictionary<string, object> properties)
    {
        if (ZentivoForestManager.Instance is { } forest)
            properties["Current Forest Lvl"] = $"{forest.CurrentForestLevel}-{forest.CurrentForestGrowth}";
    }

    /// <summary>
    /// Gives keys with their English texts and translates nothing, so whoever shows a hint has to
    /// look it up.
    /// </summary>
    public override IReadOnlyList<(string Key, string Default)> LeagueHints() =>
    [
        ("ZNVleague_loading_hint_1", "Earn Acorns by making word streaks"),
        ("ZNVleague_loading_hint_2", "The top 2 clubs in a group move up in the League!"),
        ("ZNVleague_loading_hint_3", "The bottom 4 clubs in a group move down in the League"),
        ("ZNVleague_loading_hint_4", "Increase club level to increase maximum members"),
        ("ZNVleague_loading_hint_5", "Join a club to earn rewards each week!"),
        ("ZNVleague_loading_hint_6", "Each season lasts for one week"),
    ];
}
