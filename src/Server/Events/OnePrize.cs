/*
 * Keeps the prizes of several event types in one table: the abstract class reads and writes rows
 * by user, type and run, and a subclass gives only the Type that holds its rows apart. Nothing
 * here takes a prize back.
 */
namespace Server;

/// <summary>Whoever has the prize of a run has it on every device, and gets it once.</summary>
public abstract class OnePrize(Database database) : EventRules
{
    /// <summary>
    /// Each subclass brings this same statement, so it has to pass when the table is there already.
    /// </summary>
    public override string[] Schema =>
        ["create table if not exists event_prizes (user integer not null references users, type text not null, run integer not null, primary key (user, type, run))"];

    public override void Describe(Call call, EventRun run, Dictionary<string, object?> data) =>
        data["rewarded"] = database.Any($"select 1 from event_prizes where user = {call.User} and type = {Type} and run = {run.Number}");

    public override void Update(Call call, EventRun run)
    {
        if (call.Flag("rewarded"))
            database.Run($"insert into event_prizes values ({call.User}, {Type}, {run.Number}) on conflict do nothing");
    }
}

public sealed class LightningLevels(Database database) : OnePrize(database)
{
    public override string Type => "LightningLevels";
}

public sealed class LightningWords(Database database) : OnePrize(database)
{
    public override string Type => "LightningWords";
}
