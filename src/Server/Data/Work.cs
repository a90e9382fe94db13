namespace Server;

/// <summary>Something to be done on the database's thread, and whoever waits for it.</summary>
abstract class Work
{
    /// <summary>Null when all went well.</summary>
    public Exception? Failure { get; protected set; }

    /// <summary>False when it failed and must be undone.</summary>
    public abstract bool Try();

    /// <param name="lost">Why nothing could be written; null when all is well.</param>
    public abstract void Finish(Exception? lost);
}

sealed class Work<T>(Func<T> action) : Work
{
    readonly TaskCompletionSource<T> done = new(TaskCreationOptions.RunContinuationsAsynchronously);
    T? result;

    public Task<T> Done => done.Task;

    public override bool Try()
    {
        try
        {
            result = action();
            return true;
        }
        catch (Exception exception)
        {
            Failure = exception;
            return false;
        }
    }

    public override void Finish(Exception? lost)
    {
        if ((Failure ?? lost) is { } reason)
            done.SetException(reason);
        else
            done.SetResult(result!);
    }
}
