using System.Collections.Concurrent;
using System.Globalization;
using Microsoft.Data.Sqlite;

namespace Server;

/// <summary>
/// The players' data. One thread owns it and serves the calls one after the other, so that subjects need no locks; calls that wait together are
/// written together. The values in a statement's braces become parameters: <c>database.Run($"update users set level = {level} where id = {id}")</c>.
/// </summary>
public sealed class Database : IDisposable
{
    const int MostTogether = 200, Damaged = 11, NoDatabase = 26, RefusedByTrigger = 1811, LeavesLogAlone = 1006;

    static readonly TimeSpan betweenLooks = TimeSpan.FromMinutes(1);

    /// <summary>Seconds for which another program may hold the data, such as a command for one player: games don't wait for longer.</summary>
    const int LongestWait = 5;

    /// <summary>Rows of one player in one table.</summary>
    const int MostRows = 5000;

    readonly ServerOptions options;
    readonly Troubles? troubles;
    readonly DataFile file;
    readonly SqliteConnection connection;
    readonly List<(string Subject, string[] Steps)> schema = [];
    readonly Dictionary<string, SqliteCommand> commands = [];
    readonly BlockingCollection<Work> waiting = [];
    readonly Thread owner;

    public Database(ServerOptions options, Troubles? troubles = null)
    {
        Places.Clear(options.Data, troubles);
        (this.options, this.troubles, file) = (options, troubles, new(options.Data, options.Clock));
        connection = new($"Data Source={Path.Combine(options.Data, Places.Data)};Pooling=False;Default Timeout={LongestWait}");
        Open();
        owner = new(Serve) { Name = "Database", IsBackground = true };
        owner.Start();
    }

    /// <summary>Runs the work in a transaction of its own. What it returns is there once it is safely written; when it throws, nothing of it is kept.</summary>
    public Task<T> Run<T>(Func<T> work)
    {
        var queued = new Work<T>(work);
        waiting.Add(queued);
        return queued.Done;
    }

    /// <summary>Changes data; gives the number of rows that it concerned.</summary>
    /// <exception cref="Refusal">One player would own too much.</exception>
    public int Run(FormattableString statement)
    {
        try
        {
            return Command(statement).ExecuteNonQuery();
        }
        catch (SqliteException failure) when (failure.SqliteExtendedErrorCode == RefusedByTrigger)
        {
            throw new Refusal("One player can't have more of these");
        }
    }

    public List<T> All<T>(FormattableString query, Func<Row, T> read)
    {
        using var reader = Command(query).ExecuteReader();
        var found = new List<T>();
        while (reader.Read())
            found.Add(read(new(reader)));
        return found;
    }

    /// <summary>The first row; the type's default when there is none.</summary>
    public T? First<T>(FormattableString query, Func<Row, T> read)
    {
        using var reader = Command(query).ExecuteReader();
        return reader.Read() ? read(new(reader)) : default;
    }

    public bool Any(FormattableString query) => First(query, _ => true);

    /// <summary>The id that the last inserted row was given.</summary>
    public long LastId => First($"select last_insert_rowid()", row => row.Long(0));

    /// <summary>Builds a subject's tables, or brings those of an earlier version up to date.</summary>
    internal Task Prepare(string subject, string[] steps) => Run(() =>
    {
        schema.Add((subject, steps));
        return Build(subject, steps);
    });

    /// <summary>Sets a bound to what one player can own, wherever it can be counted quickly. Comes when all tables are there.</summary>
    internal Task Bound() => Run(() =>
    {
        SetBounds();
        return true;
    });

    int Build(string subject, string[] steps)
    {
        var taken = First($"select steps from schema where subject = {subject}", row => row.Int(0));
        // Also on a full disk a server of the same version can begin.
        if (taken == steps.Length)
            return 0;
        foreach (var step in steps.Skip(taken))
            Execute(step);
        return Run($"insert or replace into schema values ({subject}, {steps.Length})");
    }

    void SetBounds()
    {
        foreach (var table in All($"""
            select distinct tables.name from sqlite_schema tables, pragma_index_list(tables.name) list, pragma_index_info(list.name) columns
            where tables.type = 'table' and seqno = 0 and columns.name = 'user'
            """, row => row.Text(0)))
            Execute($"""
                create temp trigger if not exists {table}_bound after insert on main.{table}
                when exists (select 1 from {table} where user = new.user limit 1 offset {MostRows})
                begin select raise(abort, 'too many'); end
                """);
    }

    /// <summary>Looks at the data first, and mends what isn't as it was written.</summary>
    void Open()
    {
        var isWhole = file.IsOwned ? file.IsWhole : true;
        if (isWhole == false)
            Mend();
        try
        {
            Connect();
            if (isWhole == null && First($"pragma quick_check(1)", row => row.Text(0)) != "ok")
                throw new SqliteException("The data isn't whole", Damaged);
        }
        catch (SqliteException failure) when (file.IsOwned && IsDamage(failure))
        {
            Close();
            Mend();
            Connect();
        }
        if (file.IsOwned)
            WhatCanBeWritten(() => file.TakeOver(connection));
    }

    /// <summary>One player's server can begin anew: the game still has the progress.</summary>
    void Mend()
    {
        var told = file.Mend(mayBeginAnew: options.IsLocal);
        troubles?.Add(told);
    }

    static bool IsDamage(Exception? failure) => failure is SqliteException { SqliteErrorCode: Damaged or NoDatabase };

    void Connect()
    {
        connection.Open();
        // Only the data file may take the log over, which writes down the sums.
        SQLitePCL.raw.sqlite3_db_config(connection.Handle, LeavesLogAlone, 1, out _);
        Execute("""
            pragma journal_mode = wal; pragma wal_autocheckpoint = 0; pragma synchronous = full; pragma foreign_keys = on;
            create table if not exists schema (subject text primary key, steps integer not null)
            """);
    }

    void Close()
    {
        foreach (var command in commands.Values)
            command.Dispose();
        commands.Clear();
        connection.Close();
        file.LetGo();
    }

    /// <summary>For what the code alone has written.</summary>
    internal void Execute(string script)
    {
        using var command = connection.CreateCommand();
        command.CommandText = script;
        command.ExecuteNonQuery();
    }

    /// <summary>Each statement is compiled once.</summary>
    SqliteCommand Command(FormattableString statement)
    {
        if (!commands.TryGetValue(statement.Format, out var command))
        {
            var names = Enumerable.Range(0, statement.ArgumentCount).Select(index => (object)$"@{index}").ToArray();
            commands[statement.Format] = command = connection.CreateCommand();
            command.CommandText = string.Format(CultureInfo.InvariantCulture, statement.Format, names);
            foreach (string name in names)
                command.Parameters.Add(new SqliteParameter { ParameterName = name });
        }
        for (var i = 0; i < statement.ArgumentCount; i++)
            command.Parameters[i].Value = statement.GetArgument(i) switch
            {
                null => DBNull.Value,
                DateTimeOffset time => time.ToUnixTimeSeconds(),
                var value => value,
            };
        return command;
    }

    void Serve()
    {
        while (!waiting.IsCompleted)
        {
            if (waiting.TryTake(out var first, betweenLooks))
                Serve(first);
            Tend();
        }
    }

    void Serve(Work first)
    {
        var together = new List<Work> { first };
        Exception? lost = null;
        try
        {
            Run($"begin immediate");
            for (var i = 0; i < together.Count; i++)
            {
                Run($"savepoint call");
                if (!together[i].Try())
                    Run($"rollback to call");
                Run($"release call");
                if (together.Count < MostTogether && waiting.TryTake(out var another))
                    together.Add(another);
            }
            Run($"commit");
        }
        catch (SqliteException failure)
        {
            lost = failure;
            Undo();
        }
        // Whoever asks again finds it mended.
        if (file.IsOwned && (IsDamage(lost) || together.Exists(work => IsDamage(work.Failure))))
            Reopen();
        foreach (var work in together)
            work.Finish(lost);
    }

    void Tend() => WhatCanBeWritten(() =>
    {
        if (file.IsKnownToBeDamaged)
            Reopen();
        file.Tend(connection);
    });

    /// <summary>On a full disk the data can still be read. What is to be written comes with the next look.</summary>
    void WhatCanBeWritten(Action write)
    {
        try
        {
            write();
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException or SqliteException)
        {
            troubles?.Add($"The game server's data can't be written: {failure.Message}");
        }
    }

    void Reopen()
    {
        Close();
        Open();
        foreach (var (subject, steps) in schema)
            Build(subject, steps);
        SetBounds();
    }

    void Undo()
    {
        try
        {
            Run($"rollback");
        }
        catch (SqliteException)
        {
            // The failure itself has ended the transaction.
        }
    }

    public void Dispose()
    {
        if (waiting.IsAddingCompleted)
            return;
        waiting.CompleteAdding();
        owner.Join();
        if (file.IsOwned)
            WhatCanBeWritten(() => file.TakeOver(connection));
        Close();
        file.Dispose();
    }
}
