/*
 * Turns the contents of a server's database into text, so that two servers can be compared by
 * comparing two strings. Each query runs on a read-only connection, its rows are joined to one
 * line, and queries without rows are left out. A failed comparison thus shows by the query which
 * table differs.
 */
using Microsoft.Data.Sqlite;

namespace Server.Tests;

/// <summary>What a server knows of its players. What may differ between two servers, such as secrets and times, stays out.</summary>
static class ServerState
{
    /// <summary>
    /// Order counts in the comparison, of columns and of rows alike. Where a query sorts by id
    /// without selecting it, the sequence must agree but the ids may differ. Of library books that
    /// weren't purchased only the number per user is compared.
    /// </summary>
    static readonly string[] queries =
    [
        "select id, level, spent, json_extract(record, '$.credits'), json_extract(record, '$.gems'), moved_to from users", "select * from accounts", "select user, inviter from recruits",
        "select user, club is not null, role, name, avatar, level, golden, points, coins, earned, rewarded_day from club_members where user is not null",
        "select name, motto, avatar, is_private, points, percent, coins, level, members, players from clubs where not is_own",
        "select name, key, words from club_wall where member is not null order by id", "select member, is_invitation from club_requests where not is_invitation",
        "select user, sku from library_books where is_purchased order by id", "select user, count(*) from library_books where not is_purchased group by user", "select * from library_targets", "select user, sku from test_purchases",
        "select user, run, apples from leaderboard", "select * from puzzles_completed", "select * from vip_guests", "select * from event_prizes", "select user, crowns from clash_crowns",
        "select * from daily_stars", "select * from daily_tiles", "select user, level_data, friend, told from challenges where friend is not null", "select entries, cents from sweepstakes",
        "select user, raided, chopped, raids_sent, raids_received, attacks_sent, attacks_received from forests where user is not null", "select forest, sender from forest_news",
    ];

    /// <summary>A line for each table with something in it.</summary>
    public static string Of(string data)
    {
        // Without pooling the file is closed as soon as the connection is disposed, and nothing
        // keeps hold of the folder.
        using var connection = new SqliteConnection($"Data Source={Path.Combine(data, "players.db")};Pooling=False;Mode=ReadOnly");
        connection.Open();
        return string.Join('\n', queries.Select(query => (query, Rows: Read(connection, query))).Where(table => table.Rows.Length > 0).Select(table => $"{table.query}: {table.Rows}"));
    }

    static string Read(SqliteConnection connection, string query)
    {
        using var command = connection.CreateCommand();
        command.CommandText = query;
        using var reader = command.ExecuteReader();
        var rows = new List<string>();
        // Two rows of two columns become "1, 60 | 2, 3". A null in the database becomes empty text
        // between its commas.
        while (reader.Read())
            rows.Add(string.Join(", ", Enumerable.Range(0, reader.FieldCount).Select(reader.GetValue)));
        return string.Join(" | ", rows);
    }
}
