namespace Game;

/// <summary>An event in which the golden currency that players earn is added up by the server. Here it is gathered and reported, and counts once.</summary>
public abstract class GoldenRace : LiveEvent
{
    const string EarnedKey = "earned", CountedKey = "counted";
    const float SecondsBetweenReports = 20;

    bool isReporting;

    /// <summary>How the server calls what is earned.</summary>
    protected abstract string Unit { get; }

    public override int Done => Earned;

    int Earned { get => Progress[EarnedKey]; set => Progress[EarnedKey] = value; }

    /// <summary>As much of it as the server knows.</summary>
    int Counted { get => Progress[CountedKey]; set => Progress[CountedKey] = value; }

    protected int UnderWay => Math.Max(0, Earned - Counted);

    /// <summary>What the player earns now belongs to it.</summary>
    protected virtual bool Takes => IsRunning;

    public override void OnGoldenEarned(int amount)
    {
        if (amount <= 0 || !Takes)
            return;
        Earned += amount;
        Succeed();
        Report();
    }

    protected override void OnRunUpdated()
    {
        if (Data.getInt(Unit, 0) is var known && known > Earned)
            Earned = Counted = known;
        if (UnderWay > 0)
            Report();
    }

    /// <summary>Has the server tell how it stands, whether or not there is something to report.</summary>
    protected void Ask()
    {
        var (earned, counted) = (Earned, Counted);
        Send(new() { [Unit] = earned - counted, ["counted"] = counted }, isTaken =>
        {
            if (isTaken)
                Counted = earned;
        });
    }

    /// <summary>At most one report at a time, and some seconds between two. What it tells is off the account only when the server has taken it.</summary>
    void Report()
    {
        if (isReporting || !IsRunning)
            return;
        isReporting = true;
        Ask();
        After(SecondsBetweenReports, () =>
        {
            isReporting = false;
            if (UnderWay > 0)
                Report();
        });
    }
}
