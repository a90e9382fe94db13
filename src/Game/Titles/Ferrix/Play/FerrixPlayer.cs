using System.Collections;
using Game;

namespace Ferrix;

/// <summary>The player of this title has lives, which come back with time.</summary>
public sealed class FerrixPlayer : WordPlayer
{
    const int MostLives = 99;

    /// <summary>Bit n is set when the tutorial with the <see cref="TutorialId"/> n is done.</summary>
    [SoftSaved("frx_tuts"), HardSaved("keys")] public int tutorialCompleted;

    [SoftSaved("frx_plives", Least = 0, Most = MostLives), HardSaved("experience")] public int livesBalance;

    [SoftSaved("frx_pwup_ult")] public int powerupUsageLifetime;
    [SoftSaved("frx_pwup_ucl")] public int powerupUsageNewColumn;
    [SoftSaved("frx_pwup_ulr")] public int powerupUsageShuffle;
    [SoftSaved("frx_pwup_hnt")] public int powerupUsageHint;
    [SoftSaved("frx_pwup_ucl_lvl")] public int powerupUsageNewColumnCurrentLevel;
    [SoftSaved("frx_pwup_ulr_lvl")] public int powerupUsageShuffleCurrentLevel;
    [SoftSaved("frx_pwup_hnt_lvl")] public int powerupUsageHintCurrentLevel;

    /// <summary>A finished chapter's gift hasn't been picked yet.</summary>
    [SoftSaved("frx_chapter_gift")] public bool isGiftOpen;

    /// <summary>Since then the next life is on its way.</summary>
    public DateTime lastLifeTopupTime = DateTime.MinValue;

    [SoftSaved("frx_life_topuptime")] string lastLifeTopupTimeJson => Json.Write(lastLifeTopupTime);

    /// <summary>Absent in other titles.</summary>
    public static FerrixPlayer? Instance => App.Player as FerrixPlayer;

    static FerrixGameEcon Econ => FerrixGameEcon.Instance;

    static TimeSpan LifePeriod => TimeSpan.FromMinutes(Econ.LifeRechargeTimeMins);

    public bool IsLivesMaxed() => livesBalance >= Econ.MaxPlayerLives;

    /// <summary>Until the next life comes.</summary>
    public TimeSpan NextLifeIn => LifePeriod - (DateTimeCheat.UtcNow - lastLifeTopupTime);

    /// <summary>Until all of them are back.</summary>
    public TimeSpan LivesMaxTimeLeft
    {
        get
        {
            var left = lastLifeTopupTime + Math.Clamp(Econ.MaxPlayerLives - livesBalance, 1, Econ.MaxPlayerLives) * LifePeriod - DateTimeCheat.UtcNow;
            return left > TimeSpan.Zero ? left : TimeSpan.Zero;
        }
    }

    /// <summary>Gives the lives that have come back meanwhile. A clock that was set back doesn't hold them up for longer than a life takes.</summary>
    /// <returns>Whether there was any.</returns>
    public bool RefreshPlayerLives()
    {
        var now = DateTimeCheat.UtcNow;
        if (IsLivesMaxed())
            return false;
        if (lastLifeTopupTime > now)
            lastLifeTopupTime = now;
        var periods = (now - lastLifeTopupTime) / LifePeriod;
        if (periods < 1)
            return false;
        CreditLife((int)Math.Min(periods, Econ.MaxPlayerLives));
        lastLifeTopupTime = now;
        return true;
    }

    /// <param name="source">What gives it, for analytics.</param>
    /// <returns>How many there are now.</returns>
    public int CreditLife(int amount, string source = "")
    {
        livesBalance = Math.Clamp(livesBalance + amount, 0, Econ.MaxPlayerLives);
        if (source.Length > 0)
            TrackNonCoinReward(source, "", "Lives", $"{amount}");
        // While it is being loaded there is nothing new to keep.
        if (playerLoaded || playerCreated)
            Properties?.Save(writePrefs: false);
        ServerHandler.Instance?.RequestDataFlush(immediate: false, reset: false);
        return livesBalance;
    }

    public int DebitLife(int amount)
    {
        if (IsLivesMaxed())
            lastLifeTopupTime = DateTimeCheat.UtcNow;
        CreditLife(-amount);
        SendLivesFullNotification();
        return livesBalance;
    }

    public void SendLivesFullNotification(TimeSpan? timeFromNow = null)
    {
        LocalNotificationsPlugin.KillNotification(NotificationType.LIVES_REMINDER);
        LocalNotificationsPlugin.PostNotification(NotificationType.LIVES_REMINDER, DateTimeCheat.UtcNow + (timeFromNow ?? LivesMaxTimeLeft),
            Localization.Localize("lives_full", "Lives are full! Time to keep playing!"), extraData: new() { ["notification_type"] = "livesfull" });
    }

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
        lastLifeTopupTime = DateReader.Parse(Json.Read(Preferences.GetText("frx_life_topuptime")) as string, lastLifeTopupTime);
        RefreshPlayerLives();
    }

    public override void TrustServerData(IDictionary diff)
    {
        var server = new ServerRecord(diff);
        if (server.TryGet("experience", out var lives, 0, MostLives))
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
