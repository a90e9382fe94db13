/*
 * Remembers, as one row for each player and run, that a game has reported "rewarded", and answers
 * from whether the row exists. Nothing here removes a row, so a later report without the flag
 * doesn't take the end back.
 */
namespace Server;

/// <summary>Who has reached the end of the trail stays there, also on another device.</summary>
public sealed class OnTheTrail(Database database) : EventRules
{
    public override string Type => "OnTheTrail";

    public override string[] Schema => ["create table trail_ends (user integer not null references users, run integer not null, primary key (user, run))"];

    public override void Describe(Call call, EventRun run, Dictionary<string, object?> data) =>
        data["rewarded"] = database.Any($"select 1 from trail_ends where user = {call.User} and run = {run.Number}");

    public override void Update(Call call, EventRun run)
    {
        if (call.Flag("rewarded"))
            database.Run($"insert into trail_ends values ({call.User}, {run.Number}) on conflict do nothing");
    }
}
