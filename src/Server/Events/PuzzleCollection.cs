/*
 * Collects the names of finished pictures, one row for each player, run and name, and lists them
 * in the order in which they were stored. Update only adds: a name reported again changes nothing,
 * and one left out stays.
 */
namespace Server;

/// <summary>The pictures that a player has made whole in a run, so that another device doesn't begin with them again.</summary>
public sealed class PuzzleCollection(Database database) : EventRules
{
    const int LongestName = 40, MostPictures = 100;

    public override string Type => "PuzzleCollection";

    public override string[] Schema => ["create table puzzles_completed (user integer not null references users, run integer not null, name text not null, primary key (user, run, name))"];

    public override void Describe(Call call, EventRun run, Dictionary<string, object?> data) => data["puzzles"] = new
    {
        completed = database.All($"select name from puzzles_completed where user = {call.User} and run = {run.Number} order by rowid", row => row.Text(0)),
    };

    public override void Update(Call call, EventRun run)
    {
        // A call with "completed" brings a single name, and "completed_words" isn't read then.
        foreach (var name in call.Has("completed") ? [call.Text("completed", LongestName)] : call.Texts("completed_words", MostPictures))
        {
            // Names from the list come without a limit on their length, so it is checked here.
            if (name.Length > LongestName)
                throw new Refusal("No such picture");
            database.Run($"insert into puzzles_completed values ({call.User}, {run.Number}, {name}) on conflict do nothing");
        }
    }
}
