using Microsoft.Data.Sqlite;

namespace Trials;

/// <summary>What the store was paid for, as the game server's data tell. The store itself forgets what was delivered, so it is made to write it down.</summary>
/// <param name="folder">The server's data.</param>
sealed class StoreBook(string folder)
{
    readonly string source = $"Data Source={Path.Combine(folder, "players.db")};Pooling=False;Mode=";

    public void Begin() => Run("""
        create table trial_payments (sku text not null);
        create trigger trial_pays after insert on test_purchases begin insert into trial_payments values (new.sku); end
        """, "ReadWrite");

    /// <summary>How often each product was paid for.</summary>
    public Dictionary<string, int> Paid() => Run("select sku from trial_payments").CountBy(sku => sku).ToDictionary();

    /// <summary>What is paid for and not delivered. What can be bought only once stays the player's.</summary>
    public List<string> Open() => Run("select sku from test_purchases where sku not like '%removeAds%'");

    /// <param name="mode">Whoever may write also takes over the log when the server is away, which the server would take for damage.</param>
    List<string> Run(string commands, string mode = "ReadOnly")
    {
        using var connection = new SqliteConnection(source + mode);
        connection.Open();
        using var command = connection.CreateCommand();
        command.CommandText = commands;
        using var reader = command.ExecuteReader();
        var found = new List<string>();
        while (reader.Read())
            found.Add(reader.GetString(0));
        return found;
    }
}
