/*
 * Runs callbacks later, on routines of one kept object: Async after a delay, MultiAsync spread
 * over frames with one MultiAction routine per item. StopAllExecution ends those that still wait.
 */
using System.Collections;

namespace Game;

/// <summary>Deferred work that outlives scenes.</summary>
public sealed class AsyncExecution : SelfMadeSingleton<AsyncExecution>
{
    protected override void OnCreated() => Object.Keep();

    public void Async(Action callback, float when) => StartRoutine(Run(callback, when));

    static IEnumerator Run(Action callback, float when)
    {
        yield return Wait.Seconds(when);
        // Skips a method of an object destroyed during the wait. A lambda that captures locals has
        // its closure as target, so this test doesn't see the objects it uses.
        if (callback.Target is IMortal { IsDestroyed: true })
            yield break;
        try
        {
            callback();
        }
        catch (Exception exception)
        {
            Log.Exception(exception, callback.Target);
        }
    }

    /// <summary>Spreads the action over the items, a batch a frame; what is left over after the last full batch runs in the first frame.</summary>
    public IEnumerator MultiAsync<T>(IEnumerable<T> collection, Action<T> collectionAction, int batchSize)
    {
        var items = collection.ToList();
        batchSize = Math.Max(1, batchSize);
        var batches = Math.Max(1, items.Count / batchSize);
        // With 10 items and a batch size of 4 there are 2 batches: items 0 to 3 wait no frame, 4
        // to 7 wait one, and 8 and 9 wrap round to none.
        for (var i = 0; i < items.Count; i++)
            StartRoutine(MultiAction(i / batchSize % batches, collectionAction, items[i]));
        for (var frame = 0; frame <= batches; frame++)
            yield return null;
    }

    public IEnumerator MultiAction<T>(int framesToWait, Action<T> collectionAction, T actionArgument)
    {
        for (var frame = 0; frame < framesToWait; frame++)
            yield return null;
        collectionAction(actionArgument);
    }

    public static void StopAllExecution()
    {
        if (InstanceExists)
            Instance.HaltActions();
    }

    public void HaltActions() => StopAllRoutines();
}
