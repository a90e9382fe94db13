/*
 * Holds the numbers that the title's rules read: pets, lives, prices, chapters and chance-made
 * levels. Values with a field behind them start from defaults and can be overwritten by
 * ReadFromKnobs, while the rest are fixed in their properties. A few methods work out from a level
 * number which chapter it belongs to and where chapters end.
 */
using Game;

namespace Ferrix;

/// <summary>What the title's rules are tuned by. The server may change the shelter's part of it.</summary>
public sealed class FerrixGameEcon : GameEcon
{
    /// <summary>
    /// Ties each server key to a field by reference, so that reading the knobs writes straight into
    /// the given instance. A new tunable value needs a field, a property that reads it and an entry
    /// here.
    /// </summary>
    static readonly KnobTable<FerrixGameEcon> knobs = new()
    {
        { "mx_shltr", econ => ref econ.shelterCapacity },
        { "ptc_cmn", econ => ref econ.commonPetChance },
        { "ptc_ucmn", econ => ref econ.uncommonPetChance },
        { "mt_ucmn", econ => ref econ.uncommonMoveTime },
        { "ptc_rare", econ => ref econ.rarePetChance },
        { "mt_rare", econ => ref econ.rareMoveTime },
        { "ptc_urar", econ => ref econ.ultraRarePetChance },
        { "mt_urar", econ => ref econ.ultraRareMoveTime },
    };

    // Pets: how often they come, and how many moves they stay
    int commonPetChance = 55, uncommonPetChance = 34, rarePetChance = 9, ultraRarePetChance = 2;
    int uncommonMoveTime = 4, rareMoveTime = 3, ultraRareMoveTime = 2;
    int shelterCapacity = 12;

    /// <summary>
    /// By default the four chances add up to 100 (55 + 34 + 9 + 2); each is changed by its own
    /// knob.
    /// </summary>
    public int CommonPetChance => commonPetChance;
    public int UncommonPetChance => uncommonPetChance;
    public int RarePetChance => rarePetChance;
    public int UltraRarePetChance => ultraRarePetChance;
    /// <summary>
    /// Fixed at 5, with no key in the table, unlike the other three move times.
    /// </summary>
    public int CommonMoveTime => 5;
    public int UncommonMoveTime => uncommonMoveTime;
    public int RareMoveTime => rareMoveTime;
    public int UltraRareMoveTime => ultraRareMoveTime;
    public int ShelterCapacity => shelterCapacity;

    // Lives
    public int MaxPlayerLives => 5;
    public float LifeRechargeTimeMins => 15;
    public decimal MaxLivesCost => 195;

    // Help
    public decimal BringBackPetCost => 250;
    public decimal PowerupCostRefresh => PriceOfPowerup;
    public decimal PowerupCostAddColumn => PriceOfPowerup;
    public decimal PowerupCostWordHint => PriceOfPowerup;
    public int FreePowerupsLevelLimit => 20;

    /// <summary>
    /// Worked out at each reading, so the price follows the player's level: free up to and
    /// including level 20, and 60 from level 21.
    /// </summary>
    decimal PriceOfPowerup => App.Player.level <= FreePowerupsLevelLimit ? 0 : 60;

    // Chapters
    public int LevelsPerChapter => 10;

    /// <summary>The first row is for the poorest players.</summary>
    public IReadOnlyList<IReadOnlyList<decimal>> ChapterRewardCoins { get; } = [[60, 70, 80], [50, 60, 70], [40, 45, 50], [30, 35, 40], [20, 25, 30]];

    // Levels made by chance
    public int LevelColumnCountMin => 3;
    public int LevelColumnCountMax => 6;
    public int ColumnHeightMin => 2;
    public int ColumnHeightMax => 7;
    public int PetsInPlayMin => 2;
    public int PetsInPlayMax => 3;
    public int AdditionalPetsMin => 0;
    public int AdditionalPetsMax => 5;
    public float ForcedSymmetryPercentage => 50;
    public int MinimumUsableTiles => 11;

    // Of each tile, in percent
    public float TileChanceNormal => 70;
    public float TileChanceCrate => 15;
    public float TileChanceBalloon => 15;
    /// <summary>
    /// Not part of the 100 that the three chances above add up to (70 + 15 + 15).
    /// </summary>
    public float TileChanceSpiderweb => 8;

    public static FerrixGameEcon Instance => App.GetGameSpecificEcon<FerrixGameEcon>();

    /// <summary>
    /// Division rounded up: levels 1 to 10 give chapter 1 and level 11 gives (11 + 9) / 10 = 2.
    /// Level 0 would give 0 and is raised to 1.
    /// </summary>
    public int GetCurrentChapter(int level) => Math.Max(1, (level + LevelsPerChapter - 1) / LevelsPerChapter);
    public bool IsLastLevelInChapter(int level) => level % LevelsPerChapter == 0;
    /// <summary>
    /// Chapter 3 ends at level 30; chapter 0 and negative ones give 0.
    /// </summary>
    public int GetLastLevelInChapter(int chapter) => Math.Max(0, chapter) * LevelsPerChapter;

    public override void ReadFromKnobs()
    {
        // Without storage, knobs or a part for this title, the fields keep their values, and the
        // shared part is still read by the base.
        if (App.Storage.getKnobs()?.getFerrixGameplayKnobs() is { } own)
            knobs.Read(this, own.getData());
        base.ReadFromKnobs();
    }
}
