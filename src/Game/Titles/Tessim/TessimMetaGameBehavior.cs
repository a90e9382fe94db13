/*
 * Answers the shared game's questions for this title: which features are on, how scenes and their
 * types map to each other, and what goes into tracking. Values of the player are read at each
 * call, so the answers follow the current level, scores and lives.
 */
using Game;

namespace Tessim;

/// <summary>No words, no live events: the title's own scenes, and lives beside coins.</summary>
public sealed class TessimMetaGameBehavior : MetaGameBehavior
{
    const string ZenScene = "ZenScene";

    public override bool AsksOnlyTheUnhappy => true;
    public override decimal CoinsPerPackUnit => 5;
    public override bool supportsEvents => false;
    public override bool supportsGOTDPopup => false;
    public override bool supportsDailyLoginRewardPopup => App.Player.level >= MorvaneGameEcon.Instance.dailyBonusUnlockLevel;
    public override bool supportsFriendInviter => true;
    public override bool supportsChallenges => false;
    public override bool supportsSubscriptions => false;
    public override bool supportsRecaptureNotifications => false;
    /// <summary>
    /// Skips the level check only in the quiet game; with no GamePlay the comparison with null
    /// gives false.
    /// </summary>
    public override bool BannerAdsSkipPlayerLevelCheck() => GamePlay.Instance?.CurrentGameMode == GameMode.Zen;
    public override bool GemsUnlocked() => false;
    public override bool AdsAllowedByScene() => getActiveSceneType() == SceneType.Game;
    public override string GetUrlSharePrefix() => "https://{0}/";
    public override string GetShareTextScreenShot() => "I found a new puzzle game! {0}";

    /// <summary>
    /// Chapter and level: level 41 in chapter 3 reads 3-41.
    /// </summary>
    public override string GetLevelForTracking() => $"{LevelManager.GetChapterIdFromPlayerLevel(PlayerLevel)}-{PlayerLevel}";
    public override string GetLevelNameForTracking() => $"{PlayerLevel}";

    /// <summary>
    /// The two mappings are not inverses: GameMode02 gives ZenScene, but ZenScene gives Game, so a
    /// check of that result against SceneType.Game takes in the quiet game.
    /// </summary>
    public override string GetSceneNameFromSceneType(SceneType type) => type == SceneType.GameMode02 ? ZenScene : base.GetSceneNameFromSceneType(type);

    /// <summary>The quiet game is a game too.</summary>
    public override SceneType GetSceneTypeFromSceneName(string name) =>
        TitleScenes.WithoutTheme(name) == ZenScene ? SceneType.Game : base.GetSceneTypeFromSceneName(name);

    public override void AppendUserProperties(ref Dictionary<string, object> properties)
    {
        // The indexer replaces a value already under the same key, where Add would throw.
        var player = MorvanePlayer.Instance;
        properties["custom platform"] = DeviceProperties.Platform;
        properties["Lifetime ZM Score"] = player.zenModeScoreLifetime;
        properties["Best ZM Score"] = player.zenModeScoreBest;
        properties["Lifetime Rotations Used"] = player.lifetimeRotationsUsed;
    }

    public override void AppendCommonEventProperties(ref Dictionary<string, object> properties) => properties["Lives"] = MorvanePlayer.Instance.livesBalance;
}
