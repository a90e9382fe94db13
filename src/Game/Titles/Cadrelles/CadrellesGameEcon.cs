using System.Collections;
using Game;

namespace Cadrelles;

/// <summary>What helpers cost, and from when on there are which.</summary>
public sealed class CadrellesGameEcon : GameEcon
{
    public const int LevelsPerChapter = 10;

    public int shuffleHintUnlockLevel = 5, shuffleTutorialLevel = 6, freeShuffleHintTrialLevelLimit = 10;
    decimal powerupCostShuffle = 40;

    public static CadrellesGameEcon Instance => (CadrellesGameEcon)App.getGameEcon;

    static int Level => App.Meta.PlayerLevel;

    public decimal PowerupCostWordHint => IsEnabledAndLevelNotExceeded(Level, freeHintFinalLevel) ? 0 : HintCost;
    public decimal PowerupCostShuffle => IsEnabledAndLevelNotExceeded(Level, freeShuffleHintTrialLevelLimit) ? 0 : powerupCostShuffle;

    public override void ReadFromKnobs()
    {
        base.ReadFromKnobs();
        if (GetGameplayKnobs()?.TryGetValue("sh_h", out var group) != true || group is not IDictionary knobs)
            return;
        if (LooseValue.TryRead<int>(knobs["lvl"], out var unlock) && unlock != -1)
            shuffleHintUnlockLevel = unlock;
        Read("fh_tl", ref shuffleTutorialLevel);
        Read("cc", ref powerupCostShuffle);
        Read("fh_tr", ref freeShuffleHintTrialLevelLimit);

        void Read<T>(string key, ref T field) where T : IParsable<T>
        {
            if (LooseValue.TryRead<T>(knobs[key], out var value))
                field = value;
        }
    }
}
