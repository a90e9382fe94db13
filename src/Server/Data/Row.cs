using Microsoft.Data.Sqlite;

namespace Server;

/// <summary>A row that was found. Its columns are read by their position in the query.</summary>
public readonly struct Row(SqliteDataReader reader)
{
    public bool IsNull(int column) => reader.IsDBNull(column);
    public string Text(int column) => reader.IsDBNull(column) ? "" : reader.GetString(column);
    public long Long(int column) => reader.IsDBNull(column) ? 0 : reader.GetInt64(column);
    public int Int(int column) => (int)Long(column);
    public double Double(int column) => reader.IsDBNull(column) ? 0 : reader.GetDouble(column);
    public bool Flag(int column) => Long(column) != 0;
    public DateTimeOffset Time(int column) => DateTimeOffset.FromUnixTimeSeconds(Long(column));

    /// <summary>All columns by their names, as a game gets them.</summary>
    public Dictionary<string, object?> Record()
    {
        var record = new Dictionary<string, object?>();
        for (var column = 0; column < reader.FieldCount; column++)
            record[reader.GetName(column)] = reader.IsDBNull(column) ? null : reader.GetValue(column);
        return record;
    }
}
