namespace Game;

/// <summary>
/// Callbacks in the order of their registration, each once. One that fails doesn't keep the event from the others, and those of destroyed
/// components stay silent.
/// </summary>
public sealed class Listeners<T> where T : Delegate
{
    readonly List<T> callbacks = [];

    public void Add(T callback)
    {
        if (!callbacks.Contains(callback))
            callbacks.Add(callback);
    }

    public void Raise(Action<T> call)
    {
        for (var i = 0; i < callbacks.Count; i++)
            Call(callbacks[i], call);
    }

    /// <summary>Calls those that are there now, for the last time.</summary>
    public void RaiseAndForget(Action<T> call)
    {
        var due = callbacks.ToArray();
        callbacks.Clear();
        foreach (var callback in due)
            Call(callback, call);
    }

    static void Call(T callback, Action<T> call)
    {
        if (callback.Target is not IMortal { IsDestroyed: true })
            Guard.Run(callback, call);
    }
}
