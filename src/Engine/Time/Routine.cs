using System.Collections;

namespace Engine;

/// <summary>Work spread over frames: an iterator that yields what it waits for.</summary>
public sealed class Routine
{
    readonly Stack<IEnumerator> steps = [];
    List<Routine>? followers;
    Wait? wait;
    long sinceFrame;
    bool isRunning;

    internal Routine(Component owner, IEnumerator first)
    {
        Owner = owner;
        steps.Push(first);
    }

    internal Component Owner { get; }

    public bool IsOver { get; private set; }

    /// <summary>Ends it at its current wait, nested iterators included.</summary>
    public void Stop()
    {
        if (IsOver)
            return;
        End();
    }

    internal void Poll()
    {
        if (IsOver || Clock.Frame <= sinceFrame || !IsDue())
            return;
        // What it waits for next may be something else than a frame.
        Routines.Unpark(this);
        Run();
    }

    /// <summary>A condition that fails ends the routine, as a failure of its own would.</summary>
    bool IsDue()
    {
        try
        {
            return wait == null || wait.IsOver;
        }
        catch (Exception exception)
        {
            Fail(exception);
            return false;
        }
    }

    internal void Run()
    {
        if (isRunning || IsOver)
            return;
        isRunning = true;
        try
        {
            while (!IsOver && Step()) { }
        }
        catch (Exception exception)
        {
            Fail(exception);
        }
        isRunning = false;
    }

    void Fail(Exception exception)
    {
        Log.Exception(exception, Owner);
        End();
    }

    /// <summary>True when the routine can go on at once.</summary>
    bool Step()
    {
        var current = steps.Peek();
        if (!current.MoveNext())
        {
            steps.Pop();
            if (steps.Count > 0)
                return true;
            if (!IsOver)
                End();
            return false;
        }
        if (IsOver)
            return false;

        switch (current.Current)
        {
            case IEnumerator nested:
                steps.Push(nested);
                return true;
            case Routine { IsOver: true }:
                return true;
            case Routine other:
                (other.followers ??= []).Add(this);
                return false;
            case Wait marker when marker == Wait.EndOfFrame:
                Routines.Park(this, Phase.EndOfFrame);
                return false;
            case Wait marker when marker == Wait.FixedStep:
                Routines.Park(this, Phase.FixedStep);
                return false;
            default:
                wait = current.Current as Wait;
                sinceFrame = Clock.Frame;
                Routines.Park(this, Phase.Frame);
                return false;
        }
    }

    void End()
    {
        IsOver = true;
        Routines.Forget(this);
        if (followers == null)
            return;
        foreach (var follower in followers)
            follower.Run();
        followers = null;
    }
}
