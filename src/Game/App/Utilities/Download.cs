namespace Game;

/// <summary>A small file from the web. It is fetched off the main thread; a routine waits for it.</summary>
sealed class Download(string url)
{
    static readonly HttpClient client = new() { Timeout = TimeSpan.FromSeconds(10), MaxResponseContentBufferSize = 16 << 20 };

    readonly Task<byte[]?> answer = Task.Run(() => Fetch(url));

    public bool IsFinished => answer.IsCompleted;
    public Wait Finished => Wait.For(() => IsFinished);

    /// <summary>Null when the request failed. To be read once it has finished.</summary>
    public byte[]? Bytes => answer.Result;

    static async Task<byte[]?> Fetch(string url)
    {
        try
        {
            return await client.GetByteArrayAsync(url);
        }
        catch (Exception exception) when (exception is HttpRequestException or OperationCanceledException or InvalidOperationException or UriFormatException or NotSupportedException)
        {
            return null;
        }
    }
}
