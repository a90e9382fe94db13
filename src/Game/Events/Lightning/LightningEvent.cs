namespace Game;

/// <summary>Lightning strikes something in a level: it counts when it is done before its time is up. Enough of them bring the prize.</summary>
public abstract class LightningEvent : LiveEvent
{
    const string SecondsLeft = "seconds";
    const int UsualCoins = 200, KeepEvery = 5;

    SceneObject? place;
    LightningStorm? storm;
    float left;

    public override EventReward Reward => EventReward.Read(Economy.getJsonDictionary("rew"), UsualCoins);

    public override TimeSpan? LevelTimeLeft => storm.Exists() ? TimeSpan.FromSeconds(left) : null;

    public override bool HasClock => storm is { HasBegun: true } && storm.Exists();

    /// <summary>Lightning has struck, and there is time left.</summary>
    protected bool IsStruck => storm.Exists();

    protected bool HasTimeKept => Progress[SecondsLeft] > 0;

    protected abstract string MissedText { get; }

    public override void AddTo(BoardScreen screen) => place = screen.Board.safeAreaWithinParent;

    public override void OnBoardLoaded(GameLevel level)
    {
        Calm();
        if (IsCounting && !IsReady && place.Exists())
            Enter();
    }

    /// <summary>A level in which the event counts, perhaps once more. The one in which the event begins is left alone.</summary>
    protected abstract void Enter();

    protected void Strike(int seconds)
    {
        Calm();
        Progress[SecondsLeft] = seconds;
        AudioController.Sounds?.PlayGameSpecificSound("LightningSoundEffect", 0);
        GoOn();
    }

    /// <summary>The time that was kept runs.</summary>
    protected void GoOn()
    {
        left = Progress[SecondsLeft];
        place!.Add(new SceneObject("Lightning") { (storm = new(this)) }.Fill());
        Illuminate(storm.Object);
    }

    /// <summary>Shows what was struck.</summary>
    /// <param name="board">The board's area, for as long as there is time.</param>
    protected abstract void Illuminate(SceneObject board);

    /// <summary>Time in which the player could play has passed.</summary>
    internal void Pass(float seconds)
    {
        var before = left;
        left -= seconds;
        if (left <= 0)
        {
            End();
            Notices.Tell(MissedText);
        }
        else if ((int)(before / KeepEvery) != (int)(left / KeepEvery))
            KeepTime();
    }

    internal void KeepTime() => Progress[SecondsLeft] = (int)MathF.Ceiling(left);

    /// <summary>Done, or too late.</summary>
    protected void End()
    {
        left = 0;
        KeepTime();
        Calm();
    }

    protected virtual void Calm()
    {
        storm.OrNone()?.Object.Destroy();
        storm = null;
    }
}
