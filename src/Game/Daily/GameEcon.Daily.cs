/*
 * Keeps the settings of the daily bonus, the wheel, the mystery gift and the goals. Each field
 * starts with a value from the config or one written here, and the table ties served keys to
 * fields: plain values by reference, the others through a small function that converts them. A
 * field without a key in this table, such as the wheel's lists for play without pets, isn't
 * changed by it.
 */
using System.Collections;

namespace Game;

/// <summary>The daily bonus, its games, the mystery gift and the goals.</summary>
public partial class GameEcon
{
    public int dailyBonusHours = config.TimerHours;
    public Dictionary<int, DailyBonusTier> dailyBonusTiers = config.DailyBonusTiers;
    /// <summary>
    /// A served list that can't be read as integers gives null, and the present one is then kept.
    /// </summary>
    public List<int> dailyBonusVideoRewards = config.DailyBonusVideoRewards;
    public int dbTutorialLevel = 6;
    public int dbTutorialCr = 50;
    public int[] bonusGameWheelAwardCoins = [25, 50];
    public int[] bonusGameWheelAwardGoldenCurrency = [100, 250, 500];
    public int[] bonusGameWheelAwardPetFood = [1];
    public int[] bonusGameWheelAwardPetPotions = [500, 1000];
    public int[] bonusGameWheelAwardCoins_NoPets = [25, 50, 75, 100];
    public int[] bonusGameWheelAwardGoldenCurrency_NoPets = [100, 250, 500, 1000];
    public int mysteryGiftUnlockLevel = 25;
    public int mysteryGiftFlyoutLevelInterval = 5;
    public int mysteryGiftReward = 200;
    /// <summary>
    /// Null until served, and again null when the served value is no dictionary.
    /// </summary>
    public IDictionary? goalsHashes;

    /// <summary>
    /// One table serves all instances, since each entry is handed the object it is to change.
    /// </summary>
    static readonly KnobTable<GameEcon> dailyKnobs = new()
    {
        { "dly_bn_v2.cbt", (econ, tiers) => econ.AddDailyBonusTiers(tiers) },
        { "dly_bn_v2.rv", (econ, rewards) => econ.dailyBonusVideoRewards = KnobLists.Integers(rewards) ?? econ.dailyBonusVideoRewards },
        { "m_g.u_l", econ => ref econ.mysteryGiftUnlockLevel },
        { "m_g.f_l_i", econ => ref econ.mysteryGiftFlyoutLevelInterval },
        { "m_g.r", econ => ref econ.mysteryGiftReward },
        { "ags", (econ, goals) => econ.goalsHashes = goals as IDictionary },
        { "bgw.c", econ => ref econ.bonusGameWheelAwardCoins },
        { "bgw.gc", econ => ref econ.bonusGameWheelAwardGoldenCurrency },
        { "bgw.f", econ => ref econ.bonusGameWheelAwardPetFood },
        { "bgw.p", econ => ref econ.bonusGameWheelAwardPetPotions },
        { "db_ftux.lvl", econ => ref econ.dbTutorialLevel },
        { "db_ftux.cr", econ => ref econ.dbTutorialCr },
    };
}
