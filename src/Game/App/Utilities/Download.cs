namespace Game;

/// <summary>A small file from the web. It is fetched off the main thread; a routine waits for it.</summary>
/// <param name="timeout">Seconds.</param>
public sealed class Download(string url, double timeout = 10)
{
    static readonly HttpClient client = new() { Timeout = Timeout.InfiniteTimeSpan, MaxResponseContentBufferSize = 64 << 20 };

    static int count;

    /// <summary>Those under way.</summary>
    public static int Count => count;

    public Task<byte[]?> Answer { get; } = Task.Run(() => Fetch(url, timeout));

    public bool IsFinished => Answer.IsCompleted;
    public Wait Finished => Wait.For(() => IsFinished);

    /// <summary>Null when the request failed. To be read once it has finished.</summary>
    public byte[]? Bytes => Answer.Result;

    static async Task<byte[]?> Fetch(string url, double timeout)
    {
        using var patience = new CancellationTokenSource(TimeSpan.FromSeconds(timeout));
        Interlocked.Increment(ref count);
        try
        {
            return NetworkThreadingHandler.HackOffline ? null : await client.GetByteArrayAsync(url, patience.Token);
        }
        catch (Exception exception) when (exception is HttpRequestException or OperationCanceledException or InvalidOperationException or UriFormatException or NotSupportedException)
        {
            return null;
        }
        finally
        {
            Interlocked.Decrement(ref count);
        }
    }
}
