using Game;

namespace Tessim;

public sealed partial class MorvanePlayer
{
    /// <summary>When the next life began to grow, in UTC.</summary>
    public DateTime lastLifeTopupTime;

    static int MaxPlayerLives => MorvaneGameEcon.Instance.maxPlayerLives;
    static TimeSpan RechargeTime => TimeSpan.FromMinutes(MorvaneGameEcon.Instance.lifeRechargeTimeMins);

    public bool IsLivesMaxed() => livesBalance >= MaxPlayerLives;

    /// <summary>Since the next life began to grow.</summary>
    TimeSpan Grown => DateTimeCheat.UtcNow - KeptTime.Last(lastLifeTopupTime);

    /// <summary>Until the next life is there.</summary>
    public TimeSpan NextLifeIn => RechargeTime - Grown;

    public TimeSpan LivesMaxTimeLeft
    {
        get
        {
            var left = Math.Clamp(MaxPlayerLives - livesBalance, 1, MaxPlayerLives) * RechargeTime - Grown;
            return left > TimeSpan.Zero ? left : TimeSpan.Zero;
        }
    }

    public int CreditLife(int amount, string source = "")
    {
        livesBalance = Math.Clamp(livesBalance + amount, 0, MaxPlayerLives);
        if (source.Length > 0)
            TrackNonCoinReward(source, "");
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

    /// <summary>Gives the lives that have grown since. True when there were any.</summary>
    public bool RefreshPlayerLives()
    {
        if (IsLivesMaxed() || RechargeTime <= TimeSpan.Zero)
            return false;
        var grown = Grown / RechargeTime;
        if (grown < 1)
            return false;
        CreditLife((int)Math.Min(grown, MaxPlayerLives));
        lastLifeTopupTime = DateTimeCheat.UtcNow;
        return true;
    }

    public void SendLivesFullNotification(TimeSpan? timeFromNow = null)
    {
        LocalNotificationsPlugin.KillNotification(NotificationType.LIVES_REMINDER);
        LocalNotificationsPlugin.PostNotification(NotificationType.LIVES_REMINDER, DateTimeCheat.UtcNow + (timeFromNow ?? LivesMaxTimeLeft),
            "Lives are full! Time to keep playing!", extraData: new() { ["notification_type"] = "livesfull" });
    }
}
