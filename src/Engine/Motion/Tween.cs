namespace Engine;

/// <summary>
/// A motion over time. It starts by itself in the next tween phase, takes its start values when its turn comes, and ends silently when its
/// object is destroyed. A routine can wait for it. Settings are in <see cref="TweenSettings"/>, ready-made motions in <see cref="Motions"/>.
/// </summary>
public abstract class Tween : Wait
{
    internal const int Endless = int.MaxValue;

    /// <summary>Frame times never add up exactly: what is this close to its end has reached it.</summary>
    protected const double Rounding = 1e-6;

    internal IMortal? Owner;
    internal Ease? Easing;
    internal double Delay;
    internal int Rounds = 1;
    internal bool TurnsBack, UsesRealTime, IsListed;
    internal Action? Started, RoundEnded, Ended;

    double now;
    long sinceFrame = Clock.Frame;
    int round;
    bool hasBegun, isOver;

    /// <summary>Counts kills and restarts, so that a walk through the tween sees that one of its callbacks did that.</summary>
    protected int Version { get; private set; }

    protected Tween() => Tweens.Add(this);

    /// <summary>Seconds of one round.</summary>
    protected internal abstract double Length { get; }

    /// <summary>Seconds from the start to the end, with delay and all rounds.</summary>
    public double Duration => Delay + (Rounds == Endless ? double.PositiveInfinity : Length * Rounds);

    public bool IsPlaying { get; private set; } = true;

    /// <summary>Completed or killed.</summary>
    public override bool IsOver => isOver;

    /// <summary>Part of a sequence, which plays it.</summary>
    internal bool IsStep { get; private set; }

    public void Play()
    {
        if (IsPlaying || isOver || IsStep)
            return;
        IsPlaying = true;
        sinceFrame = Clock.Frame;
        Tweens.Add(this);
    }

    public void Pause() => IsPlaying = false;

    /// <summary>Back to the start values, and plays again; also after the end.</summary>
    public void Restart()
    {
        Version++;
        Return(0);
        (isOver, now) = (false, 0);
        IsPlaying = false;
        Play();
    }

    /// <summary>Jumps to the end and runs all callbacks that are due until there. An endless motion ends where it began.</summary>
    public void Complete()
    {
        if (isOver)
            return;
        var end = Duration;
        if (double.IsFinite(end))
            Advance(end);
        else
        {
            Return(0);
            End(Ended);
        }
    }

    /// <summary>Ends it where it is, without its callbacks. What a shake or punch added for the moment is taken away.</summary>
    public void Kill()
    {
        if (isOver)
            return;
        OnKilled();
        End(null);
    }

    internal void BecomeStep()
    {
        if (IsStep)
            throw new InvalidOperationException("A tween can be part of one sequence only");
        IsStep = true;
        IsPlaying = false;
    }

    /// <summary>False when it needs no more frames.</summary>
    internal bool Tick()
    {
        if (!IsPlaying)
            return false;
        if (Clock.Frame != sinceFrame)
            now += UsesRealTime ? Clock.RealDelta : Clock.Delta;
        Advance(now);
        return IsPlaying;
    }

    /// <summary>Plays forward to this moment, in seconds since its start.</summary>
    internal void Advance(double to)
    {
        if (isOver)
            return;
        if (Owner is { IsDestroyed: true })
        {
            End(null);
            return;
        }
        now = to;
        if (now + Rounding < Delay)
            return;

        var version = Version;
        if (!hasBegun)
        {
            hasBegun = true;
            Begin();
            Notify(Started);
        }
        while (version == Version)
        {
            var within = now - Delay - RoundStart;
            var isRoundOver = within + Rounding >= Length;
            Show(isRoundOver ? Length : Math.Max(within, 0), silently: false);
            if (!isRoundOver || version != Version)
                return;
            Notify(RoundEnded);
            if (version != Version)
                return;
            if (Rounds != Endless && round + 1 >= Rounds)
            {
                End(Ended);
                return;
            }
            round++;
            if (!TurnsBack)
                Rewind();
            if (Length <= 0 && Rounds == Endless)
                return;
        }
    }

    /// <summary>Shows an earlier moment again, without callbacks; from there it can play forward once more.</summary>
    internal void Return(double to)
    {
        if (!hasBegun || Owner is { IsDestroyed: true })
            return;
        isOver = false;
        now = to;
        var within = Math.Max(0, to - Delay);
        round = Length > 0 ? (int)Math.Min(within / Length, Rounds - 1) : 0;
        Show(Math.Min(within - RoundStart, Length), silently: true);
    }

    /// <summary>Takes the start values.</summary>
    protected abstract void Begin();

    /// <summary>Shows a moment of one round, eased, from 0 to <see cref="Length"/>; an ease can reach beyond both.</summary>
    /// <param name="silently">Callbacks on the way are left out.</param>
    protected abstract void Render(double time, bool silently);

    /// <summary>Before the next round from the start.</summary>
    protected virtual void Rewind() { }

    protected virtual void OnKilled() { }

    protected static void Notify(Action? callback)
    {
        if (callback != null)
            Guard.Run(callback, static c => c());
    }

    /// <summary>The first round may be endless itself.</summary>
    double RoundStart => round == 0 ? 0 : round * Length;

    void Show(double within, bool silently)
    {
        if (TurnsBack && round % 2 == 1)
            within = Length - within;
        if (Easing != null && Length > 0)
            within = Easing.At((float)(within / Length)) * Length;
        Render(within, silently);
    }

    void End(Action? callback)
    {
        Version++;
        isOver = true;
        IsPlaying = false;
        Notify(callback);
    }
}
