namespace Engine;

/// <summary>Where a script takes its lines from. Each is asked for when the one before is done.</summary>
public abstract class ScriptSource
{
    /// <summary>No line will come any more.</summary>
    public abstract bool IsAtEnd { get; }

    /// <summary>Something outside the game's clock is under way.</summary>
    public virtual bool NeedsTime => false;

    /// <summary>The next line, if there is one yet.</summary>
    public abstract bool TryTake(out string line);

    /// <summary>A step couldn't be done. Where this returns, the script goes on with the next line.</summary>
    public virtual void OnFailed(ScriptException failure) => throw failure;
}
