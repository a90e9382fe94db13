/*
 * Runs an action once after a delay in game or real time. Add fixes the due time at that moment,
 * Frame polls the list, and Poll runs a call that is due or drops one whose owner is destroyed.
 * Cancel and Poll both go through Remove, which also turns IsPending off.
 */
namespace Engine;

/// <summary>A call that is due later. It outlives its owner's deactivation, not its destruction.</summary>
public sealed class DelayedCall
{
    internal readonly IMortal? Owner;
    internal readonly Action Action;
    internal readonly Wait Wait;
    internal readonly long SinceFrame = Clock.Frame;

    internal DelayedCall(IMortal? owner, Action action, Wait wait) => (Owner, Action, Wait) = (owner, action, wait);

    public bool IsPending { get; internal set; } = true;

    public void Cancel() => DelayedCalls.Remove(this);
}

public static class DelayedCalls
{
    static readonly RunList<DelayedCall> calls = new();
    static readonly Action<DelayedCall> poll = Poll;

    public static DelayedCall Add(IMortal? owner, float seconds, Action action, bool realTime)
    {
        var call = new DelayedCall(owner, action, realTime ? Wait.RealSeconds(seconds) : Wait.Seconds(seconds));
        calls.Add(call);
        return call;
    }

    internal static void Frame() => calls.ForEach(poll);

    internal static void Remove(DelayedCall call)
    {
        call.IsPending = false;
        calls.Remove(call);
    }

    internal static void Clear() => calls.Clear();

    static void Poll(DelayedCall call)
    {
        if (call.Owner is { IsDestroyed: true })
            Remove(call);
        else if (Clock.Frame > call.SinceFrame && call.Wait.IsOver)
        {
            // Removed first, so that IsPending is already false while the action runs and no later
            // poll can run it again.
            Remove(call);
            Guard.Run(call, static due => due.Action());
        }
    }
}
