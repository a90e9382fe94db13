using System.Collections.Concurrent;
using System.IO.Pipes;
using System.Security.Cryptography;
using System.Text;
using Engine;

namespace Desktop;

/// <summary>
/// Saved state belongs to one running program. A second start hands its link to the first one, which comes to the front, and ends.
/// </summary>
sealed class SingleInstance : IDisposable
{
    /// <summary>Milliseconds that the first one has to answer; it may still be starting.</summary>
    const int Patience = 8000;

    readonly FileStream? hold;
    readonly string folder;
    readonly ConcurrentQueue<(string Link, TaskCompletionSource Taken)> links = [];
    readonly CancellationTokenSource closing = new();

    SingleInstance(FileStream? hold, string folder) => (this.hold, this.folder) = (hold, folder);

    /// <summary>Null when another program holds the folder.</summary>
    public static SingleInstance? Take(string folder)
    {
        var file = Path.Combine(folder, "running");
        FileStream? hold = null;
        try
        {
            OwnFiles.Use(file, () => hold = new(file, FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None));
        }
        catch (IOException exception) when (IsHeld(exception))
        {
            return null;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            // Where nothing can be written, two programs can't spoil anything either.
        }
        return new(hold, folder);
    }

    /// <summary>Tells the program that holds the folder; false when it doesn't answer.</summary>
    public static bool HandOver(string folder, string link)
    {
        try
        {
            using var pipe = new NamedPipeClientStream(".", PipeFor(folder), PipeDirection.InOut, PipeOptions.CurrentUserOnly | PipeOptions.Asynchronous);
            pipe.Connect(Patience);
            pipe.Write(Encoding.UTF8.GetBytes(link.ReplaceLineEndings("") + "\n"));
            return pipe.ReadAsync(new byte[1]).AsTask() is var answer && answer.Wait(Patience) && answer.Result == 1;
        }
        catch (Exception exception) when (exception.GetBaseException() is IOException or TimeoutException or UnauthorizedAccessException)
        {
            return false;
        }
    }

    /// <summary>Listens for later starts from now on.</summary>
    public void Listen() => _ = Answer();

    /// <summary>What a later start asked for: a link, or an empty text when it had none. Only who takes it answers.</summary>
    public bool TryTake(out string link)
    {
        var isAsked = links.TryDequeue(out var asked);
        link = asked.Link;
        asked.Taken?.SetResult();
        return isAsked;
    }

    async Task Answer()
    {
        NamedPipeServerStream? free = null;
        while (!closing.IsCancellationRequested)
            try
            {
                free ??= NewPipe();
                await free.WaitForConnectionAsync(closing.Token).ConfigureAwait(false);
                var called = free;
                free = null;
                try
                {
                    // Before the other one closes: with the last one go all who wait to be connected.
                    free = NewPipe();
                }
                finally
                {
                    _ = Answer(called);
                }
            }
            catch (Exception exception) when (exception is IOException or OperationCanceledException)
            {
                if (exception is IOException)
                    await Task.Delay(Patience / 4).ConfigureAwait(false);
            }
        free?.Dispose();
    }

    async Task Answer(NamedPipeServerStream called)
    {
        try
        {
            await using var server = called;
            using var patience = CancellationTokenSource.CreateLinkedTokenSource(closing.Token);
            patience.CancelAfter(Patience);
            using var reader = new StreamReader(server);
            var taken = new TaskCompletionSource(TaskCreationOptions.RunContinuationsAsynchronously);
            links.Enqueue((await reader.ReadLineAsync(patience.Token).ConfigureAwait(false) ?? "", taken));
            await taken.Task.WaitAsync(patience.Token).ConfigureAwait(false);
            server.WriteByte(1);
        }
        catch (Exception exception) when (exception is IOException or OperationCanceledException)
        {
            // Who called has gone, or says nothing.
        }
    }

    NamedPipeServerStream NewPipe() => new(PipeFor(folder), PipeDirection.InOut, NamedPipeServerStream.MaxAllowedServerInstances, PipeTransmissionMode.Byte,
        PipeOptions.Asynchronous | PipeOptions.CurrentUserOnly);

    static bool IsHeld(IOException exception) =>
        OperatingSystem.IsWindows() ? (exception.HResult & 0xFFFF) is 32 or 33 : exception.HResult is 11 or 35;

    static string PipeFor(string folder) => "word-family-" + Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(folder)), 0, 8);

    public void Dispose()
    {
        closing.Cancel();
        hold?.Dispose();
    }
}
