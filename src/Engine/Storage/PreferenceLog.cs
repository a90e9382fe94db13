using Microsoft.Win32.SafeHandles;

namespace Engine;

/// <summary>One of the two files that each hold everything.</summary>
sealed class PreferenceLog(string path) : IDisposable
{
    /// <summary>Bytes by which it grows before it is begun anew.</summary>
    public const int LongestGrowth = 1 << 17;

    SafeFileHandle? handle;
    long length;
    Task settled = Task.CompletedTask;

    /// <summary>It lacks changes: it couldn't be written, was damaged, or isn't there yet.</summary>
    public bool IsBehind => handle == null;

    /// <summary>Bytes that came to it since it was begun.</summary>
    public long Growth { get; private set; }

    /// <summary>It has reached the disk, so that not even a power cut harms it.</summary>
    public bool IsSettled => settled.IsCompleted;

    /// <summary>Null when there is none.</summary>
    public PreferenceState? Read() => OwnFiles.Read(path) is { } text ? PreferenceState.Read(text) : null;

    /// <summary>Further changes come after those that were read.</summary>
    public void GoOn(PreferenceState read) => GoOn(read.Length, read.Length - read.Beginning);

    void GoOn(long after, long growth)
    {
        handle = File.OpenHandle(path, FileMode.Open, FileAccess.Write, FileShare.Read);
        // To cut off nothing would still give back the room that the file keeps for what is to come.
        if (RandomAccess.GetLength(handle) > after)
            RandomAccess.SetLength(handle, after);
        (length, Growth) = (after, growth);
    }

    public void Append(byte[] changes)
    {
        try
        {
            if (!File.Exists(path))
                throw new FileNotFoundException($"{path} is gone");
            RandomAccess.Write(handle!, changes, length);
            length += changes.Length;
            Growth += changes.Length;
        }
        catch
        {
            Dispose();
            throw;
        }
    }

    /// <summary>The old file stays as it is until the new one is complete.</summary>
    public void Renew(byte[] all) => Renew(all, OwnFiles.Write);

    /// <summary>In the room that the old text takes, where there is no more. Another file must have all that this one has.</summary>
    public void Overwrite(byte[] all)
    {
        if (new FileInfo(path).Length >= all.Length)
            Renew(all, OwnFiles.Fill);
    }

    void Renew(byte[] all, Action<string, byte[], int> write)
    {
        Dispose();
        write(path, all, LongestGrowth);
        GoOn(all.Length, 0);
        settled = Task.Run(Settle);
    }

    public void Settle()
    {
        if (handle is { IsClosed: false } written)
            RandomAccess.FlushToDisk(written);
    }

    public void Dispose()
    {
        handle?.Dispose();
        handle = null;
    }
}
