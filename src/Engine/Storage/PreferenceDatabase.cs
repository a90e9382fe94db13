using System.Text;
using SQLitePCL;
using static SQLitePCL.raw;

namespace Engine;

/// <summary>The preferences of versions that kept them in a database. It is read once and left as it is.</summary>
static class PreferenceDatabase
{
    /// <summary>Null when there is none.</summary>
    public static Dictionary<string, object?>? Read(string path)
    {
        if (!File.Exists(path))
            return null;
        Batteries_V2.Init();
        var entries = new Dictionary<string, object?>();
        if (sqlite3_open(path, out var database) == SQLITE_OK)
            // Where a damaged page ends the first reading, the second one comes from the other side.
            foreach (var order in new[] { "ASC", "DESC" })
                if (sqlite3_prepare_v2(database, $"SELECT key, value FROM entries ORDER BY key {order}", out var rows) == SQLITE_OK)
                    using (rows)
                        while (sqlite3_step(rows) == SQLITE_ROW)
                            entries[Text(rows, 0)] = sqlite3_column_type(rows, 1) switch
                            {
                                SQLITE_INTEGER => sqlite3_column_int(rows, 1),
                                SQLITE_FLOAT => (float)sqlite3_column_double(rows, 1),
                                _ => Text(rows, 1),
                            };
        database?.Dispose();
        return entries;
    }

    static string Text(sqlite3_stmt rows, int column) => Encoding.UTF8.GetString(sqlite3_column_blob(rows, column));
}
