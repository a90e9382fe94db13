using System.Collections.Concurrent;
using System.IO.Pipes;
using System.Security.Cryptography;
using System.Text;

namespace Desktop;

/// <summary>
/// Saved state belongs to one running program. A second start hands its link to the first one, which comes to the front, and ends.
/// </summary>
sealed class SingleInstance : IDisposable
{
    const int Patience = 2000;

    readonly FileStream hold;
    readonly ConcurrentQueue<string> links = [];
    readonly CancellationTokenSource closing = new();

    SingleInstance(FileStream hold, string pipe)
    {
        this.hold = hold;
        _ = Listen(pipe);
    }

    /// <summary>Null when another program holds the folder.</summary>
    public static SingleInstance? Take(string folder)
    {
        try
        {
            return new(new FileStream(Path.Combine(folder, "running"), FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None), PipeFor(folder));
        }
        catch (IOException)
        {
            return null;
        }
    }

    /// <summary>Tells the program that holds the folder; false when it doesn't answer.</summary>
    public static bool HandOver(string folder, string link)
    {
        try
        {
            using var pipe = new NamedPipeClientStream(".", PipeFor(folder), PipeDirection.Out, PipeOptions.CurrentUserOnly);
            pipe.Connect(Patience);
            pipe.Write(Encoding.UTF8.GetBytes(link));
            return true;
        }
        catch (Exception exception) when (exception is IOException or TimeoutException or UnauthorizedAccessException)
        {
            return false;
        }
    }

    /// <summary>What a later start asked for: a link, or an empty text when it had none.</summary>
    public bool TryTake(out string link) => links.TryDequeue(out link!);

    async Task Listen(string name)
    {
        while (!closing.IsCancellationRequested)
            try
            {
                await using var pipe = new NamedPipeServerStream(name, PipeDirection.In, 1, PipeTransmissionMode.Byte,
                    PipeOptions.Asynchronous | PipeOptions.CurrentUserOnly);
                await pipe.WaitForConnectionAsync(closing.Token).ConfigureAwait(false);
                using var reader = new StreamReader(pipe);
                links.Enqueue(await reader.ReadToEndAsync(closing.Token).ConfigureAwait(false));
            }
            catch (Exception exception) when (exception is IOException or OperationCanceledException)
            {
                if (exception is IOException)
                    await Task.Delay(Patience).ConfigureAwait(false);
            }
    }

    static string PipeFor(string folder) => "word-family-" + Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(folder)), 0, 8);

    public void Dispose()
    {
        closing.Cancel();
        hold.Dispose();
    }
}
