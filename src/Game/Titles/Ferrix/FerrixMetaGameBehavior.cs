/*
 * Answers the shared game's questions about this title: which features it offers, how its scenes
 * are named, which coin packs it sells and what is reported with tracking events. The shelter is
 * the one scene it maps itself, in both directions; other scenes go to the base.
 */
using Game;

namespace Ferrix;

public sealed class FerrixMetaGameBehavior : MetaGameBehavior
{
    /// <summary>
    /// Compared exactly with a pack's sale price, so a pack priced at anything else is left out of
    /// the store.
    /// </summary>
    static readonly float[] packs = [0.99f, 2.99f, 4.99f, 9.99f, 19.99f, 49.99f];

    public override string GetUrlSharePrefix() => "https://{0}/word/invite?";
    public override int TutorialLevel => 1;
    public override bool GemsUnlocked() => false;

    public override bool supportsEvents => false;
    public override bool supportsGOTDPopup => false;
    public override bool supportsEmailCollectPopup => false;
    public override bool supportsFriendInviter => false;
    public override bool supportsExtraWordsList => false;
    public override bool supportsChallenges => false;
    public override bool supportsSubscriptions => false;

    public override string GetLevelNameForTracking() => $"{PlayerLevel}";
    public override string GetLevelForTracking() => $"{PlayerLevel}";

    /// <summary>
    /// With no active scene the empty name goes through the same mapping.
    /// </summary>
    public override SceneType getActiveSceneType() => GetSceneTypeFromSceneName(Scenes.Active?.Name ?? "");

    public override SceneType GetSceneTypeFromSceneName(string name) => name == ShelterScene ? SceneType.Special : base.GetSceneTypeFromSceneName(name);

    /// <summary>
    /// The reverse of GetSceneTypeFromSceneName; the two must change together, or a scene would not
    /// lead back to its own type.
    /// </summary>
    public override string GetSceneNameFromSceneType(SceneType type) => type == SceneType.Special ? ShelterScene : base.GetSceneNameFromSceneType(type);

    const string ShelterScene = "FRX_Shelter";

    public override List<PurchaseModel> FilterStoreCoinPacksPerGame(List<PurchaseModel> unfiltered) => [.. unfiltered.Where(pack => packs.Contains(pack.SalePrice))];

    public override void AppendUserProperties(ref Dictionary<string, object> properties)
    {
        // Without a player nothing is added. Setting by key replaces an entry that is already
        // there instead of throwing.
        if (FerrixPlayer.Instance is not { } player)
            return;
        properties["Lifetime New Column Powerups"] = player.powerupUsageNewColumn;
        properties["Lifetime Shuffles"] = player.powerupUsageShuffle;
        properties["Lifetime Hint Powerups"] = player.powerupUsageHint;
        properties["Lifetime Powerup Usage"] = player.powerupUsageLifetime;
    }

    public override void AppendCommonEventProperties(ref Dictionary<string, object> properties)
    {
        if (FerrixPlayer.Instance is { } player)
            properties["lives"] = player.livesBalance;
    }
}

public sealed class FerrixGameplayBehavior : GameplayBehavior;
