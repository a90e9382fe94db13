/*
 * Holds the tuning values for invitations, recommendations and clubs, and a table that ties a key
 * to each field. The initial values hold until a field is written.
 */
namespace Game;

/// <summary>Friends, invitations and clubs.</summary>
public partial class GameEcon
{
    public bool FInviterEnabled = true;
    public int FInviterLevelComplete = 10;
    public int FInviterCoinsReward = 240;
    public int FInviterTutorial = 42;
    /// <summary>
    /// The player's level must be above this: 120 isn't enough, 121 is.
    /// </summary>
    public int RecLevel = 120;
    /// <summary>
    /// Days between recommendations within a cycle; RecDelay below counts weeks between cycles, so
    /// 3 means 21 days.
    /// </summary>
    public int RecInterval = 7;
    public int RecLimit = 3;
    public int RecDelay = 3;
    public int leaguesUnlockLevel = 6;
    public int caf_unlockLevel = 5;
    public int caf_frequencyShown = 5;
    public decimal caf_reward_coins = 50;

    /// <summary>
    /// Each entry returns a reference, so a value written through it lands in the field itself. The
    /// keys must match those of the incoming settings.
    /// </summary>
    static readonly KnobTable<GameEcon> socialKnobs = new()
    {
        { "fr_in.enable", econ => ref econ.FInviterEnabled },
        { "fr_in.FI L C", econ => ref econ.FInviterLevelComplete },
        { "fr_in.FI C R", econ => ref econ.FInviterCoinsReward },
        { "fr_in.FI Tutorial", econ => ref econ.FInviterTutorial },
        { "fr_in.Rcmd Lvl", econ => ref econ.RecLevel },
        { "fr_in.RF Itv", econ => ref econ.RecInterval },
        { "fr_in.RF Lmt", econ => ref econ.RecLimit },
        { "fr_in.RF Dl", econ => ref econ.RecDelay },
        { "l_u_l", econ => ref econ.leaguesUnlockLevel },
        { "caf.lvl", econ => ref econ.caf_unlockLevel },
        { "caf.f_s", econ => ref econ.caf_frequencyShown },
        { "caf.rew.c", econ => ref econ.caf_reward_coins },
    };
}
