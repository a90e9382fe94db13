/*
 * Answers the shared game's questions for this title: sales, subscriptions, challenges and several
 * popups are off, and levels are tracked by player level and picture name. The coin packs on offer
 * are the shared ones, filtered by price.
 */
using Game;

namespace Ombrel;

public sealed class OmbrelMetaGameBehavior : MetaGameBehavior
{
    public override bool AsksOnlyTheUnhappy => true;
    /// <summary>
    /// T plays no part: the answer is the same type for each one.
    /// </summary>
    public override Type getDefinitions<T>() => typeof(OmbrelPackageDefinitions);
    public override string GetUrlSharePrefix() => "https://{0}/word/invite?";
    public override bool supportsSales => false;
    public override bool supportsGOTDPopup => false;
    public override bool supportsEmailCollectPopup => false;
    public override bool supportsRecommendPopup => false;
    public override bool supportsFBConnect => false;
    public override bool supportsChallenges => false;
    public override bool supportsSubscriptions => false;
    public override bool supportsRecaptureNotifications => false;
    public override bool supportsSilverTicketDisplay => false;
    public override bool canShowGoldenTicketStoreItem => false;
    public override bool isWordGame => true;
    public override bool GemsUnlocked() => false;
    public override string GetLevelForTracking() => $"{PlayerLevel}";
    /// <summary>
    /// The controller passes the picture's name as the level name; without a current level this is
    /// empty.
    /// </summary>
    public override string GetLevelNameForTracking() => LevelFlow.Current?.levelName ?? "";
}

public sealed class OmbrelGameplayBehavior : GameplayBehavior
{
    public override bool SupportAdvancedPlayerPopup() => false;
}

public sealed class OmbrelPackageDefinitions : PackageDefinitions
{
    /// <summary>
    /// A pack at 98.99 stays, one at 99 is left out.
    /// </summary>
    public override IReadOnlyList<Package> Coins => [.. base.Coins.Where(pack => pack.SalePrice < 99)];
}
