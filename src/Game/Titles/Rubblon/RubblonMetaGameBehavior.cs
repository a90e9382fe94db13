using Game;

namespace Rubblon;

public sealed class RubblonMetaGameBehavior : MetaGameBehavior
{
    public override bool supportsGOTDPopup => false;
    public override bool supportsDailyLoginRewardPopup => false;
    public override bool supportsEmailCollectPopup => false;
    public override int PlayerLevel { get => Math.Max(RubblonProgression.Level, base.PlayerLevel); set => base.PlayerLevel = value; }
    public override ReviewPopup CreateReviewPopup() => new RubblonReviewPopup();
    public override void OpenPauseMenu() => Popups.Open(new RubblonSettingsPopup());
}

public sealed class RubblonGameplayBehavior : GameplayBehavior
{
    public override bool SupportsHintPopup() => false;
}

/// <summary>There are no levels: one card follows another.</summary>
public sealed class RubblonProgression : PlayMode
{
    /// <summary>As which the player counts for all that opens with levels.</summary>
    public const int Level = 16;

    public override string LevelName => "";
    public override void Complete() { }
}
