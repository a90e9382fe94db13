namespace Game;

/// <summary>The player of a title with lives, which come back with time. How many there are, the title stores under its own name.</summary>
public abstract class LivesPlayer : WordPlayer
{
    /// <summary>When the next life began to grow, in UTC.</summary>
    public DateTime lastLifeTopupTime;

    protected abstract ref int Lives { get; }
    protected abstract int MostLives { get; }
    protected abstract TimeSpan LifePeriod { get; }

    public bool IsLivesMaxed() => Lives >= MostLives;

    TimeSpan Grown => DateTimeCheat.UtcNow - lastLifeTopupTime;

    /// <summary>Until the next life is there.</summary>
    public TimeSpan NextLifeIn => LifePeriod - Grown;

    /// <summary>Until all of them are.</summary>
    public TimeSpan LivesMaxTimeLeft
    {
        get
        {
            var left = Math.Clamp(MostLives - Lives, 1, MostLives) * LifePeriod - Grown;
            return left > TimeSpan.Zero ? left : TimeSpan.Zero;
        }
    }

    /// <param name="source">What gives it, for analytics.</param>
    /// <returns>How many there are now.</returns>
    public int CreditLife(int amount, string source = "")
    {
        Lives = Math.Clamp(Lives + amount, 0, MostLives);
        if (source.Length > 0)
            TrackNonCoinReward(source, "", "Lives", $"{amount}");
        // While it is being loaded there is nothing new to keep.
        if (playerLoaded || playerCreated)
            Properties?.Save(writePrefs: false);
        ServerHandler.Instance?.RequestDataFlush(immediate: false, reset: false);
        return Lives;
    }

    public int DebitLife(int amount)
    {
        if (IsLivesMaxed())
            lastLifeTopupTime = DateTimeCheat.UtcNow;
        CreditLife(-amount);
        SendLivesFullNotification();
        return Lives;
    }

    /// <summary>Gives the lives that have grown since. True when there were any.</summary>
    public bool RefreshPlayerLives()
    {
        if (IsLivesMaxed() || LifePeriod <= TimeSpan.Zero)
            return false;
        // A clock that was set back doesn't hold it up for longer than a life takes.
        lastLifeTopupTime = KeptTime.Last(lastLifeTopupTime, otherwise: DateTimeCheat.UtcNow);
        var grown = Grown / LifePeriod;
        if (grown < 1)
            return false;
        CreditLife((int)Math.Min(grown, MostLives));
        lastLifeTopupTime = DateTimeCheat.UtcNow;
        return true;
    }

    public void SendLivesFullNotification(TimeSpan? timeFromNow = null)
    {
        LocalNotificationsPlugin.KillNotification(NotificationType.LIVES_REMINDER);
        LocalNotificationsPlugin.PostNotification(NotificationType.LIVES_REMINDER, DateTimeCheat.UtcNow + (timeFromNow ?? LivesMaxTimeLeft),
            Localization.Localize("lives_full", "Lives are full! Time to keep playing!"), extraData: new() { ["notification_type"] = "livesfull" });
    }
}
