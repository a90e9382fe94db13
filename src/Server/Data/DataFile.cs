using System.Buffers.Binary;
using System.Globalization;
using Microsoft.Data.Sqlite;
using Microsoft.Win32.SafeHandles;

namespace Server;

/// <summary>
/// The file in which the players' data is. What calls change is first only in the log beside it; when that is taken over, each changed page gets a new
/// sum. So a damaged byte is found at the next start, and the file comes back from its last daily copy.
/// </summary>
sealed class DataFile : IDisposable
{
    const string Day = "yyyy-MM-dd", Unfinished = "new";
    const int KeptCopies = 7, LogHeader = 32, PageHeader = 24, LongestLog = 4 << 20;

    readonly string path, sumsPath, copies;
    readonly TimeProvider clock;
    readonly FileStream? ownership;
    PageSums? sums;
    SafeFileHandle? pages;
    DateTime lastCopy;
    Task copying = Task.CompletedTask;

    public DataFile(string folder, TimeProvider clock)
    {
        (path, sumsPath, copies, this.clock) = (Path.Combine(folder, Places.Data), Path.Combine(folder, Places.Sums), Path.Combine(folder, Places.Copies), clock);
        try
        {
            ownership = new(Path.Combine(folder, Places.Lock), FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
        }
        catch (IOException)
        {
            // A server runs, and this program only does something for one player.
        }
    }

    /// <summary>Only one program at a time looks after the file.</summary>
    public bool IsOwned => ownership != null;

    /// <summary>Found while it was copied; to be mended.</summary>
    public bool IsKnownToBeDamaged { get; private set; }

    string LogPath => Path.Combine(Path.GetDirectoryName(path)!, Places.Log);

    /// <summary>Null when nobody can tell: the program ended while the log was taken over, or it is the first start.</summary>
    public bool? IsWhole => new FileInfo(path) is { Exists: true, Length: > 0 }
        ? (sums = PageSums.Read(sumsPath))?.Fit(path)
        : Copies.Count > 0 ? false : null;

    /// <summary>
    /// To be read beside the database. Whoever closes a file gives up all that this program has locked in it, and others would take the log away:
    /// so it stays open until the database is closed.
    /// </summary>
    SafeFileHandle Pages => pages ??= File.OpenHandle(path, share: FileShare.ReadWrite | FileShare.Delete);

    /// <summary>The database is closed.</summary>
    public void LetGo()
    {
        EndCopy();
        pages?.Dispose();
        pages = null;
    }

    /// <summary>Brings back the last copy that is whole; without one nothing is left. The damaged file is kept beside it.</summary>
    /// <returns>What is to be said of it.</returns>
    /// <exception cref="Refusal">There is no copy, and to begin anew would be worse than not to begin.</exception>
    public string Mend(bool mayBeginAnew)
    {
        var (folder, day) = Copies.FirstOrDefault(copy => PageSums.Read(In(copy.Folder, sumsPath))?.Fit(In(copy.Folder, path)) == true);
        if (folder == null && !mayBeginAnew && File.Exists(path))
            throw new Refusal($"{path} is damaged, and there is no copy of it. Bring one back, or move the file away to begin anew.");
        (sums, IsKnownToBeDamaged) = (null, false);
        foreach (var part in new[] { path, LogPath }.Where(File.Exists))
            File.Move(part, part + Places.Damaged, overwrite: true);
        foreach (var part in new[] { sumsPath, Path.Combine(Path.GetDirectoryName(path)!, Places.LogIndex) })
            File.Delete(part);
        if (folder == null)
            return $"The game server's data was damaged and begins anew. The damaged file is kept: {path + Places.Damaged}";
        File.Copy(In(folder, path), path);
        File.Copy(In(folder, sumsPath), sumsPath);
        sums = PageSums.Read(sumsPath);
        return $"The game server's data was damaged. It is as it was on {day.ToString(Day, CultureInfo.InvariantCulture)}. The damaged file is kept: {path + Places.Damaged}";
    }

    /// <summary>Takes the log over when it has become long, and makes the copy of the day. Calls wait for no more than the changed pages.</summary>
    public void Tend(SqliteConnection connection)
    {
        if (!IsOwned || !copying.IsCompleted)
            return;
        if (copying.Exception?.InnerException is { } failure)
        {
            copying = Task.CompletedTask;
            throw new IOException(failure.Message);
        }
        var isDue = lastCopy != Today;
        if (!isDue && (!File.Exists(LogPath) || new FileInfo(LogPath).Length < LongestLog) || !TakeOver(connection) || !isDue)
            return;
        lastCopy = Today;
        var known = sums!.Clone();
        copying = Task.Run(() => Copy(known));
    }

    /// <summary>False when another program reads the data just now.</summary>
    public bool TakeOver(SqliteConnection connection)
    {
        EndCopy();
        var changed = sums == null ? null : PagesInLog().Distinct().ToList();
        if (changed is { Count: 0 })
            return true;
        PageSums.Clear(sumsPath);
        using (var command = connection.CreateCommand())
        {
            command.CommandText = "pragma wal_checkpoint(truncate)";
            using var result = command.ExecuteReader();
            if (!result.Read() || result.GetInt32(0) != 0)
            {
                sums = null;
                return false;
            }
        }
        (sums ??= new()).Take(Pages, changed);
        sums.Write(sumsPath);
        return true;
    }

    IEnumerable<int> PagesInLog()
    {
        if (!File.Exists(LogPath))
            yield break;
        using var log = File.OpenHandle(LogPath, share: FileShare.ReadWrite);
        var (length, number) = (RandomAccess.GetLength(log), new byte[sizeof(int)]);
        for (long at = LogHeader; at + PageHeader < length; at += PageHeader + PageSums.PageSize)
        {
            RandomAccess.Read(log, number, at);
            yield return BinaryPrimitives.ReadInt32BigEndian(number);
        }
    }

    void Copy(PageSums known)
    {
        var folder = Directory.CreateDirectory(Path.Combine(copies, Unfinished)).FullName;
        using (var copy = new FileStream(In(folder, path), FileMode.Create))
        {
            if (!known.Fit(Pages, copy))
            {
                IsKnownToBeDamaged = true;
                return;
            }
            copy.Flush(flushToDisk: true);
        }
        known.Write(In(folder, sumsPath));
        var place = Path.Combine(copies, Today.ToString(Day, CultureInfo.InvariantCulture));
        if (Directory.Exists(place))
            Directory.Delete(place, recursive: true);
        Directory.Move(folder, place);
        foreach (var old in Copies.Skip(KeptCopies))
            Directory.Delete(old.Folder, recursive: true);
    }

    DateTime Today => clock.GetUtcNow().Date;

    /// <summary>The last one first, and at the end those that a clock has made which was ahead.</summary>
    List<(string Folder, DateTime Day)> Copies => !Directory.Exists(copies) ? [] : [.. from folder in Directory.GetDirectories(copies)
        let day = DateTime.TryParseExact(Path.GetFileName(folder), Day, CultureInfo.InvariantCulture, DateTimeStyles.None, out var time) ? time : default
        where day != default
        orderby day > Today, day descending
        select (folder, day)];

    /// <summary>However it went.</summary>
    void EndCopy() => copying.ContinueWith(_ => { }).Wait();

    static string In(string folder, string file) => Path.Combine(folder, Path.GetFileName(file));

    public void Dispose()
    {
        EndCopy();
        ownership?.Dispose();
    }
}
