/*
 * Holds the numbers that steer the block game and answers small questions from them: prices,
 * tutorial levels, the shapes allowed in a mode, whether easy mode is on. Fields start with the
 * defaults written here, and ReadFromKnobs lets TessimKnobs overwrite the ones that have a key.
 * The methods read the fields and the player's state anew at each call, so a changed knob or a
 * gained level counts from the next question on. Pools that have already copied an answer, such as
 * those of BlockShapeSpawner, see it only when they refill. Shapes and grid layouts are loaded
 * when they are first asked for.
 */
using System.Collections;
using Game;
using static Tessim.Goal.GoalType;

namespace Tessim;

/// <summary>All numbers of the block game. Knobs override the first part of them.</summary>
public sealed class MorvaneGameEcon : GameEcon
{
    /// <summary>
    /// The price of a type that has none of its own: 2,147,483,647, so that an unknown type is
    /// never cheap by mistake.
    /// </summary>
    const decimal Unpayable = int.MaxValue;
    static readonly int[] starterShapes = [1, 2, 3, 5, 6, 7, 9, 10, 11, 12, 13, 14, 15, 16, 17];

    /// <summary>
    /// Ties a knob's key to the field that it sets. Most entries hand out a reference to the field,
    /// so the field's own type decides what is read. Only "goal_rq.req" needs a conversion first;
    /// it replaces the whole dictionary, so a goal that the knob leaves out loses its default,
    /// while a value that is no dictionary changes nothing. A new tunable field has no effect from
    /// knobs until it is listed here.
    /// </summary>
    internal static readonly KnobTable<MorvaneGameEcon> TessimKnobs = new()
    {
        { "pw_up_c.nc", econ => ref econ.powerupCostTrash },
        { "pw_up_c.brk", econ => ref econ.powerupCostBomb },
        { "pw_up_c.fill", econ => ref econ.powerupCostFill },
        { "goal_rq.inc", econ => ref econ.goalRequirementIncrement },
        { "goal_rq.req", (econ, amounts) => econ.goalRequirements = Amounts(amounts) ?? econ.goalRequirements },
        { "per_ch.jelly.lvls", econ => ref econ.jellyLevelsPerChapter },
        { "per_ch.jelly.inc", econ => ref econ.jellyLevelIncrement },
        { "per_ch.stone.lvls", econ => ref econ.stoneLevelsPerChapter },
        { "per_ch.stone.inc", econ => ref econ.stoneLevelIncrement },
        { "goal_q.inc", econ => ref econ.goalQuantityIncrement },
        { "goal_q.max", econ => ref econ.maxGoalQuantity },
        { "goal_q.array", econ => ref econ.goalQuantityArray },
        { "pw_us_thr.nobuy", econ => ref econ.powerupUsageThresholdNonPurchaser },
        { "pw_us_thr.onebuy", econ => ref econ.powerupUsageThresholdOneTimePurchaser },
        { "pw_us_thr.manybuy", econ => ref econ.powerupUsageThresholdPurchaser },
        { "ftux_ezlvls", econ => ref econ.tutorialEasyModeLevels },
        { "ez_failsw", econ => ref econ.failedAttemptsBeforeEasyMode },
        { "mx_l", econ => ref econ.maxPlayerLives },
        { "mx_l_c", econ => ref econ.maxLivesCost },
        { "l_rc_t", econ => ref econ.lifeRechargeTimeMins },
        { "nw_t_l", econ => ref econ.powerupTrashTutorialLevel },
        { "f_t_l", econ => ref econ.powerupFillTutorialLevel },
        { "b_t_l", econ => ref econ.powerupBombTutorialLevel },
        { "bomb_ap", econ => ref econ.bombBlockAPChance },
        { "rnbw_ap", econ => ref econ.rainbowBlockAPChance },
        { "db_ulvl", econ => ref econ.dailyBonusUnlockLevel },
    };

    public int jellyLevelsPerChapter = 8, stoneLevelsPerChapter = 5;
    public float jellyLevelIncrement, stoneLevelIncrement = 0.25f;
    public int goalRequirementIncrement, maxGoalQuantity = 4, goalQuantityIncrement = 1;
    /// <summary>
    /// Chosen by the number of purchases in GetPowerupUsageThresholdForPlayer: none, exactly one,
    /// or more.
    /// </summary>
    public int powerupUsageThresholdNonPurchaser = 3, powerupUsageThresholdOneTimePurchaser = 5, powerupUsageThresholdPurchaser = 10;
    /// <summary>
    /// The bomb and fill levels also govern the tray: below them BlockShapeSpawner.Init gives bombs
    /// and rainbow tiles no chance at all.
    /// </summary>
    public int powerupTrashTutorialLevel = 4, powerupFillTutorialLevel = 11, powerupBombTutorialLevel = 6;

    /// <summary>By the number of goals in the level, from 1. What is counted from the board has none.</summary>
    public Dictionary<Goal.GoalType, int[]> goalRequirements = new()
    {
        [ClearColumns] = [10, 10, 10, 10], [ClearRows] = [10, 10, 10, 10], [RemoveBlocks] = [25, 20, 15, 15],
    };

    /// <summary>One of them is drawn for each level.</summary>
    public int[] goalQuantityArray = [2, 2, 2, 3, 3, 3, 3, 4, 4, 4];

    public int maxPlayerLives = 5;
    public float lifeRechargeTimeMins = 15;
    public decimal maxLivesCost = 195, powerupCostTrash = 60, powerupCostBomb = 60, powerupCostFill = 60;
    /// <summary>
    /// Either one is enough for easy mode in a challenge: a level up to and including 7, or 3
    /// failed games in a row.
    /// </summary>
    public int tutorialEasyModeLevels = 7, failedAttemptsBeforeEasyMode = 3;

    /// <summary>In percent, for each piece that is dealt.</summary>
    public float bombBlockAPChance = 0.5f, rainbowBlockAPChance = 0.5f;

    public int dailyBonusUnlockLevel = 13;

    // What no knob changes

    public readonly int levelsPerChapter = 10, lifePenaltyGameOver = 1, zenBaseScorePerBlock = 1;

    /// <summary>Levels of a generated chapter on the plain board.</summary>
    public readonly int normalGridsPerChapter = 3;

    public readonly int noThemeMechanicWeight = 100, themeMechanicWeightMultiplier = 100;
    public readonly int[] colorRemovalChance = [50, 25, 10, 5];

    /// <summary>
    /// RemoveBlocks stands here three times, with a smaller weight and Max each time, so the Type
    /// isn't a unique key: a dictionary built on it would throw. Entries without a ThemeWeight have
    /// 0.
    /// </summary>
    public readonly GoalWeight[] goalWeights =
    [
        new(ClearJellies, 100, Max: 10, ThemeWeight: 65), new(ClearStones, 80, Max: 8, ThemeWeight: 65),
        new(ClearRows, 100, Max: 5), new(ClearColumns, 100, Max: 5),
        new(RemoveBlocks, 100, Max: 5), new(RemoveBlocks, 50, Max: 3), new(RemoveBlocks, 25, Max: 2),
    ];

    /// <summary>Points for so many lines at once.</summary>
    public readonly Dictionary<int, int> zenLineClearScoreBonus = new() { [3] = 35, [4] = 88, [5] = 105, [6] = 120 };

    /// <summary>Until this level the pieces are simple.</summary>
    public readonly int tutorialPieceListEndLevel = 20;

    /// <summary>
    /// The tutorial list is the very array of starterShapes, not a copy, so writing to an element
    /// would change both. The full list is a new array with the starters first and 23 to 30 after
    /// them.
    /// </summary>
    public readonly int[] allowedShapeIdsChallengeModeTutorial = starterShapes, allowedShapeIdsChallengeMode = [.. starterShapes, 23, 24, 25, 26, 27, 28, 29, 30];
    /// <summary>
    /// Range(0, 14) gives 0 to 13, so zen mode has the ids 0 to 13 and 18 to 22.
    /// </summary>
    public readonly int[] allowedShapeIdsZenMode = [.. Enumerable.Range(0, 14), 18, 19, 20, 21, 22];

    /// <summary>
    /// Read at the first use and kept from then on, as is the shape list below.
    /// </summary>
    public GridLayoutDefinitions gridLayoutDefinitions => field ??= GridLayoutDefinitions.Load();
    public ShapeBlockList shapeBlockList => field ??= ShapeBlockList.Load();

    public static MorvaneGameEcon Instance => App.GetGameSpecificEcon<MorvaneGameEcon>();

    /// <summary>
    /// An unlisted type gets Unpayable instead of an exception.
    /// </summary>
    public decimal GetPowerupCost(PowerUpType type) => type switch
    {
        PowerUpType.Trash => powerupCostTrash,
        PowerUpType.Bomb => powerupCostBomb,
        PowerUpType.Fill => powerupCostFill,
        _ => Unpayable,
    };

    /// <summary>
    /// An unlisted type gives −1, which is no level; a caller that compares levels has to look for
    /// it first.
    /// </summary>
    public int GetPowerupTutorialLevel(PowerUpType type) => type switch
    {
        PowerUpType.Trash => powerupTrashTutorialLevel,
        PowerUpType.Bomb => powerupBombTutorialLevel,
        PowerUpType.Fill => powerupFillTutorialLevel,
        _ => -1,
    };

    public int GetPowerupUsageThresholdForPlayer() => App.Player.NumPurchase switch
    {
        < 1 => powerupUsageThresholdNonPurchaser,
        1 => powerupUsageThresholdOneTimePurchaser,
        _ => powerupUsageThresholdPurchaser,
    };

    /// <summary>Only pieces that fit are dealt.</summary>
    public bool IsEasyMode() => GamePlay.Instance?.CurrentGameMode == GameMode.Challenge
        && (App.Player.level <= tutorialEasyModeLevels || MorvanePlayer.Instance.consecutiveGameFails >= failedAttemptsBeforeEasyMode);

    /// <summary>
    /// The order of the arms matters: a challenge up to and including level 20 gets the starter
    /// shapes, and from 21 on it falls through to the full list. Any mode other than Zen and
    /// Challenge ends there too.
    /// </summary>
    public int[] GetAllowedShapeIdsForMode(GameMode mode) => mode switch
    {
        GameMode.Zen => allowedShapeIdsZenMode,
        GameMode.Challenge when App.Player.level <= tutorialPieceListEndLevel => allowedShapeIdsChallengeModeTutorial,
        _ => allowedShapeIdsChallengeMode,
    };

    public override void ReadFromKnobs()
    {
        base.ReadFromKnobs();
        // Without a dictionary of knobs the fields keep what they hold.
        if (GetGameplayKnobs() is IDictionary knobs)
            TessimKnobs.Read(this, knobs);
    }

    /// <summary>
    /// Turns a knob's dictionary into amounts by goal, or gives null if the value is no dictionary,
    /// which makes the caller keep its old amounts. Keys that name no goal are dropped, and a list
    /// that can't be read becomes an empty array. So { "ClearRows": [12, 10], "Nothing": [5] }
    /// gives one entry, ClearRows with 12 and 10. The names are case-sensitive, and a key that
    /// isn't a string throws in the cast.
    /// </summary>
    static Dictionary<Goal.GoalType, int[]>? Amounts(object value) =>
        (value as IDictionary)?.Keys.Cast<string>().Where(key => Enum.TryParse<Goal.GoalType>(key, out _))
            .ToDictionary(Enum.Parse<Goal.GoalType>, key => KnobLists.Integers(((IDictionary)value)[key])?.ToArray() ?? []);
}

/// <summary>How often the game asks for something in the levels that it makes.</summary>
/// <param name="Max">In one chapter.</param>
/// <param name="ThemeWeight">For becoming the chapter's theme.</param>
public sealed record GoalWeight(Goal.GoalType Type, int Weight, int Max, int ThemeWeight = 0);
