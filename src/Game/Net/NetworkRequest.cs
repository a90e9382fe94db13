namespace varnholt.net;

/// <summary>Something that is fetched beside the game, and delivered to it by a <see cref="NetworkThreadingHandler"/>.</summary>
public abstract class NetworkRequest
{
    volatile bool isCompleted;

    /// <summary>The only thing that both threads look at: set last, when all that came can be read.</summary>
    public bool completed { get => isCompleted; protected set => isCompleted = value; }

    /// <summary>Drops what comes when the scene has changed by then.</summary>
    public bool destroy { get; init; }

    /// <summary>It waits until then.</summary>
    public virtual bool MayStart => true;

    public abstract void execute();

    /// <summary>Tells whoever asked, on the main thread.</summary>
    public abstract void fireCallback();

    /// <summary>Forgets who asked.</summary>
    public abstract void Cleanup();
}
