/*
 * Serves one PUT route on the loopback address and stores the body of each request in a SQLite
 * table, under the id from its path. The table is made before the server starts, and the address
 * is printed once it listens. The program then runs until its standard input ends.
 */
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Hosting;
using Microsoft.AspNetCore.Http;
using Microsoft.Data.Sqlite;
using Microsoft.Extensions.Logging;

// What the game server is held against: a minimal API that does nothing but one SQLite write for each request.
var source = $"Data Source={Path.Combine(args[0], "bare.db")}";
// Fails if the table exists, so the folder in args[0] must not hold a bare.db from an earlier run.
// The journal mode stays with the database file and so holds for the later connections too.
Execute("pragma journal_mode = wal; create table records (id text primary key, record text)");

var builder = WebApplication.CreateSlimBuilder();
builder.Logging.ClearProviders();
// Port 0 lets the system pick a free one, which is known only after the start.
builder.WebHost.ConfigureKestrel(kestrel => kestrel.Listen(System.Net.IPAddress.Loopback, 0));
var app = builder.Build();
app.MapPut("/api/users/{id}", async (string id, HttpRequest request) =>
{
    Execute("insert or replace into records values ($id, $record)", ("$id", id), ("$record", await new StreamReader(request.Body).ReadToEndAsync()));
    return "{\"success\":true}";
});
await app.StartAsync();
Console.WriteLine(app.Urls.First());
await Console.OpenStandardInput().CopyToAsync(Stream.Null);

void Execute(string text, params ReadOnlySpan<(string Name, string Value)> values)
{
    using var connection = new SqliteConnection(source);
    connection.Open();
    using var command = connection.CreateCommand();
    command.CommandText = text;
    foreach (var (name, value) in values)
        command.Parameters.AddWithValue(name, value);
    command.ExecuteNonQuery();
}
