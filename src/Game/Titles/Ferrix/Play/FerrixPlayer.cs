/*
 * Keeps what this title remembers of a player: lives, explained tutorials, powerup counts and an
 * open chapter gift. The attributes name the keys under which fields are stored, while the base
 * class works on the lives through the overridden properties. Loading and server data run through
 * the base as well, with the steps added here that lives need.
 */
using System.Collections;
using Game;

namespace Ferrix;

/// <summary>The player of this title.</summary>
public sealed class FerrixPlayer : LivesPlayer
{
    const int MostStored = 99;

    /// <summary>Bit n is set when the tutorial with the <see cref="TutorialId"/> n is done.</summary>
    [SoftSaved("frx_tuts"), HardSaved("keys")] public int tutorialCompleted;

    /// <summary>
    /// Stored within 0 to 99, whatever the econ's own maximum is. The server's record has the lives
    /// under the key experience, which TrustServerData reads.
    /// </summary>
    [SoftSaved("frx_plives", Least = 0, Most = MostStored), HardSaved("experience")] public int livesBalance;

    [SoftSaved("frx_pwup_ult")] public int powerupUsageLifetime;
    [SoftSaved("frx_pwup_ucl")] public int powerupUsageNewColumn;
    [SoftSaved("frx_pwup_ulr")] public int powerupUsageShuffle;
    [SoftSaved("frx_pwup_hnt")] public int powerupUsageHint;
    [SoftSaved("frx_pwup_ucl_lvl")] public int powerupUsageNewColumnCurrentLevel;
    /// <summary>
    /// While this is 0, a board without a word gets its new letters free, so it must go back to 0
    /// with each new try.
    /// </summary>
    [SoftSaved("frx_pwup_ulr_lvl")] public int powerupUsageShuffleCurrentLevel;
    [SoftSaved("frx_pwup_hnt_lvl")] public int powerupUsageHintCurrentLevel;

    /// <summary>A finished chapter's gift hasn't been picked yet.</summary>
    [SoftSaved("frx_chapter_gift")] public bool isGiftOpen;

    /// <summary>
    /// Has no setter, so LoadFromLocal reads the same key back by hand.
    /// </summary>
    [SoftSaved("frx_life_topuptime")] string lastLifeTopupTimeJson => Json.Write(lastLifeTopupTime);

    /// <summary>Absent in other titles.</summary>
    public static FerrixPlayer? Instance => App.Player as FerrixPlayer;

    static FerrixGameEcon Econ => FerrixGameEcon.Instance;

    protected override ref int Lives => ref livesBalance;
    protected override int MostLives => Econ.MaxPlayerLives;
    protected override TimeSpan LifePeriod => TimeSpan.FromMinutes(Econ.LifeRechargeTimeMins);

    /// <summary>
    /// The shift binds tighter than the and: TileCrate, 3, tests bit 8.
    /// </summary>
    public bool IsExplained(TutorialId tutorial) => (tutorialCompleted & 1 << (int)tutorial) != 0;

    public void SetExplained(TutorialId tutorial, bool isExplained = true) =>
        tutorialCompleted = isExplained ? tutorialCompleted | 1 << (int)tutorial : tutorialCompleted & ~(1 << (int)tutorial);

    /// <summary>A new level begins.</summary>
    public void ForgetLevelPowerups() => powerupUsageHintCurrentLevel = powerupUsageNewColumnCurrentLevel = powerupUsageShuffleCurrentLevel = 0;

    public override void CreateNewPlayer(string id)
    {
        base.CreateNewPlayer(id);
        (livesBalance, lastLifeTopupTime, tutorialCompleted) = (Econ.MaxPlayerLives, DateTimeCheat.UtcNow, 0);
    }

    public override void LoadFromLocal()
    {
        base.LoadFromLocal();
        // Text that is missing or can't be read leaves the time as it was. Lives are refreshed
        // only after this, when both the balance and the time of the last top-up are loaded.
        lastLifeTopupTime = DateReader.Parse(Json.Read(Preferences.GetText("frx_life_topuptime")) as string, lastLifeTopupTime);
        RefreshPlayerLives();
    }

    public override void TrustServerData(IDictionary diff)
    {
        var server = new ServerRecord(diff);
        // A number from the server is cut to the econ's maximum: with a maximum of 5, a stored 8
        // becomes 5. Without one the balance stays.
        if (server.TryGet("experience", out var lives, 0, MostStored))
            livesBalance = Math.Min(lives, Econ.MaxPlayerLives);
        base.TrustServerData(diff);
    }

    public void QAHACK_EmptyLives()
    {
        while (livesBalance > 0)
            DebitLife(1);
    }

    public void QAHACK_MaxLives()
    {
        while (!IsLivesMaxed())
            CreditLife(1);
    }
}
