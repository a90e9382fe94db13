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
    const int MostTogether = 200, Damaged = 11, NoDatabase = 26;

    readonly SqliteConnection connection;
    readonly Dictionary<string, SqliteCommand> commands = [];
    readonly BlockingCollection<Work> waiting = [];
    readonly Thread owner;

    public Database(ServerOptions options)
    {
        var file = Path.Combine(options.Data, "players.db");
        connection = new($"Data Source={file};Pooling=False");
        try
        {
            Open();
        }
        // One player's server can begin anew: the game still has the progress. One for many needs somebody who brings back a copy.
        catch (SqliteException failure) when (options.IsLocal && failure.SqliteErrorCode is Damaged or NoDatabase)
        {
            connection.Close();
            File.Move(file, file + ".damaged", overwrite: true);
            Open();
        }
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
    public int Run(FormattableString statement) => Command(statement).ExecuteNonQuery();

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
        var taken = First($"select steps from schema where subject = {subject}", row => row.Int(0));
        foreach (var step in steps.Skip(taken))
            Execute(step);
        return Run($"insert or replace into schema values ({subject}, {steps.Length})");
    });

    void Open()
    {
        connection.Open();
        Execute("pragma journal_mode = wal; pragma synchronous = full; pragma foreign_keys = on; create table if not exists schema (subject text primary key, steps integer not null)");
    }

    void Execute(string script)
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
        var together = new List<Work>();
        foreach (var first in waiting.GetConsumingEnumerable())
        {
            together.Clear();
            Exception? lost = null;
            try
            {
                Run($"begin immediate");
                for (var next = first; next != null; next = together.Count < MostTogether && waiting.TryTake(out var another) ? another : null)
                {
                    together.Add(next);
                    Run($"savepoint call");
                    if (!next.Try())
                        Run($"rollback to call");
                    Run($"release call");
                }
                Run($"commit");
            }
            catch (SqliteException failure)
            {
                lost = failure;
                Undo();
            }
            foreach (var work in together)
                work.Finish(lost);
        }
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
        foreach (var command in commands.Values)
            command.Dispose();
        connection.Dispose();
    }
}
