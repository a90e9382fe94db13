/*
 * Keeps waiting routines by phase and wakes them when Frame, EndOfFrame or FixedStep is called.
 * Start runs a routine up to its first wait, where it parks itself here unless it waits for
 * another routine. byOwner lists the routines of a component that are not over, for StopAll.
 */
using System.Collections;

namespace Engine;

enum Phase { Frame, EndOfFrame, FixedStep }

/// <summary>Where waiting routines are kept, by the phase that may wake them.</summary>
static class Routines
{
    static readonly RunList<Routine> frame = new();
    static readonly List<Routine> endOfFrame = [], fixedStep = [], waking = [];
    static readonly Dictionary<Component, List<Routine>> byOwner = [];
    static readonly Action<Routine> poll = routine => routine.Poll();

    public static Routine Start(Component owner, IEnumerator steps)
    {
        var routine = new Routine(owner, steps);
        if (owner.IsDestroyed || !owner.Object.IsActive)
        {
            Log.Error($"A routine can't start on {owner}: its object is inactive", owner);
            routine.Stop();
            return routine;
        }
        if (!byOwner.TryGetValue(owner, out var routines))
            byOwner[owner] = routines = [];
        // Listed before it runs, since a routine that ends within this first run must be found by
        // Forget, or it would stay under its owner.
        routines.Add(routine);
        routine.Run();
        return routine;
    }

    public static void StopAll(Component owner)
    {
        if (!byOwner.TryGetValue(owner, out var routines))
            return;
        // A copy, since Stop takes the routine out of this very list through Forget.
        foreach (var routine in routines.ToArray())
            routine.Stop();
    }

    public static void Park(Routine routine, Phase phase)
    {
        if (phase == Phase.Frame)
            frame.Add(routine);
        else
            (phase == Phase.EndOfFrame ? endOfFrame : fixedStep).Add(routine);
    }

    public static void Unpark(Routine routine) => frame.Remove(routine);

    public static void Forget(Routine routine)
    {
        // The other two lists may keep a stopped routine until their next Wake, where Run returns
        // at once for it.
        frame.Remove(routine);
        if (byOwner.TryGetValue(routine.Owner, out var routines) && routines.Remove(routine) && routines.Count == 0)
            byOwner.Remove(routine.Owner);
    }

    public static void Frame() => frame.ForEach(poll);
    public static void EndOfFrame() => Wake(endOfFrame);
    public static void FixedStep() => Wake(fixedStep);

    static void Wake(List<Routine> parked)
    {
        if (parked.Count == 0)
            return;
        // Moved aside first: a routine that yields the same marker again parks itself during the
        // loop, lands in the emptied list and waits for the next call.
        waking.AddRange(parked);
        parked.Clear();
        foreach (var routine in waking)
            routine.Run();
        waking.Clear();
    }
}
