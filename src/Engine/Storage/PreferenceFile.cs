using System.Text;
using SQLitePCL;
using static SQLitePCL.raw;

namespace Engine;

/// <summary>
/// The stored entries as a small database. A write is one transaction, so a process killed at any moment leaves the last complete one.
/// Uses the database's own C interface: it opens in half the time that the ADO layer needs.
/// </summary>
sealed class PreferenceFile : IDisposable
{
    /// <summary>Writes append to a log beside the file; after this many the log is worked into the file, on another thread.</summary>
    const int WritesBetweenCheckpoints = 200;

    readonly string path;
    readonly sqlite3 database;
    readonly sqlite3_stmt put, delete;
    Task checkpoint = Task.CompletedTask;
    int writesSinceCheckpoint;

    static PreferenceFile() => Batteries_V2.Init();

    /// <exception cref="IOException">The file can't be used now.</exception>
    /// <exception cref="InvalidDataException">The file is damaged.</exception>
    public PreferenceFile(string path)
    {
        this.path = path;
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        database = Connect(path);
        try
        {
            // Setting the version writes, so that no frame pays for the first write.
            Run("PRAGMA journal_mode = WAL; PRAGMA wal_autocheckpoint = 0; PRAGMA wal_checkpoint(TRUNCATE); "
                + "CREATE TABLE IF NOT EXISTS entries (key TEXT PRIMARY KEY, value) WITHOUT ROWID; PRAGMA user_version = 1");
            put = Prepare("INSERT OR REPLACE INTO entries VALUES (?, ?)");
            delete = Prepare("DELETE FROM entries WHERE key = ?");
            ReadAll();
        }
        catch
        {
            Dispose();
            throw;
        }
    }

    /// <summary>What the file held when it was opened: int, float or string values.</summary>
    public Dictionary<string, object> Entries { get; } = [];

    /// <summary>Stores all changes in one step; a null value deletes its entry.</summary>
    public void Write(IReadOnlyDictionary<string, object?> changes)
    {
        Run("BEGIN IMMEDIATE");
        try
        {
            foreach (var (key, value) in changes)
                Write(key, value);
            Run("COMMIT");
        }
        catch
        {
            sqlite3_exec(database, "ROLLBACK");
            throw;
        }

        if (++writesSinceCheckpoint < WritesBetweenCheckpoints || !checkpoint.IsCompleted)
            return;
        writesSinceCheckpoint = 0;
        checkpoint = Task.Run(Checkpoint);
    }

    void Write(string key, object? value)
    {
        var statement = value == null ? delete : put;
        sqlite3_bind_text(statement, 1, Encoding.UTF8.GetBytes(key));
        _ = value switch
        {
            int number => sqlite3_bind_int(statement, 2, number),
            float number => sqlite3_bind_double(statement, 2, number),
            string text => sqlite3_bind_text(statement, 2, Encoding.UTF8.GetBytes(text)),
            _ => SQLITE_OK,
        };
        var result = sqlite3_step(statement);
        sqlite3_reset(statement);
        Check(result);
    }

    void ReadAll()
    {
        using var rows = Prepare("SELECT key, value FROM entries");
        int result;
        while ((result = sqlite3_step(rows)) == SQLITE_ROW)
            Entries[Text(rows, 0)] = sqlite3_column_type(rows, 1) switch
            {
                SQLITE_INTEGER => sqlite3_column_int(rows, 1),
                SQLITE_FLOAT => (float)sqlite3_column_double(rows, 1),
                _ => Text(rows, 1),
            };
        Check(result);
    }

    /// <summary>Keeps a damaged file beside the new one, in place of an earlier damaged one.</summary>
    public static void SetAside(string path)
    {
        foreach (var ending in new[] { "", "-wal" })
            if (File.Exists(path + ending))
                File.Move(path + ending, $"{path}.damaged{ending}", overwrite: true);
        File.Delete(path + "-shm");
    }

    void Checkpoint()
    {
        using var own = Connect(path);
        // A connection knows of the log only once it has read something. This kind of checkpoint never makes a write wait.
        sqlite3_exec(own, "PRAGMA schema_version; PRAGMA wal_checkpoint(PASSIVE)");
    }

    static string Text(sqlite3_stmt rows, int column) => Encoding.UTF8.GetString(sqlite3_column_blob(rows, column));

    static sqlite3 Connect(string path)
    {
        var result = sqlite3_open(path, out var database);
        if (result != SQLITE_OK)
            throw new IOException($"{path} can't be opened ({sqlite3_errstr(result).utf8_to_string()})");
        sqlite3_busy_timeout(database, 250);
        sqlite3_exec(database, "PRAGMA synchronous = NORMAL");
        return database;
    }

    sqlite3_stmt Prepare(string sql)
    {
        Check(sqlite3_prepare_v2(database, sql, out var statement));
        return statement;
    }

    void Run(string sql) => Check(sqlite3_exec(database, sql));

    void Check(int result)
    {
        if (result is SQLITE_OK or SQLITE_DONE)
            return;
        var message = $"{path}: {sqlite3_errmsg(database).utf8_to_string()}";
        throw result is SQLITE_CORRUPT or SQLITE_NOTADB ? new InvalidDataException(message) : new IOException(message);
    }

    public void Dispose()
    {
        Task.WaitAny(checkpoint);
        put?.Dispose();
        delete?.Dispose();
        database.Dispose();
    }
}
