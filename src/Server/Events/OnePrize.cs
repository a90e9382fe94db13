namespace Server;

/// <summary>What a player wins once in a run holds on every device.</summary>
public abstract class OnePrize(Database database) : EventRules
{
    /// <summary>Under which the game reports it.</summary>
    protected virtual string Field => "rewarded";

    public override string[] Schema =>
        ["create table if not exists event_prizes (user integer not null references users, type text not null, run integer not null, primary key (user, type, run))"];

    public override void Describe(Call call, EventRun run, Dictionary<string, object?> data) => data[Field] = IsWon(call, run);

    protected bool IsWon(Call call, EventRun run) => database.Any($"select 1 from event_prizes where user = {call.User} and type = {Type} and run = {run.Number}");

    public override void Update(Call call, EventRun run)
    {
        if (call.Flag(Field))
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

/// <summary>Once a VIP, always one until the party ends.</summary>
public sealed class VipParty(Database database) : OnePrize(database)
{
    public override string Type => "VipParty";
    protected override string Field => "isVIP";

    public override void Describe(Call call, EventRun run, Dictionary<string, object?> data) => data["status"] = new Dictionary<string, bool> { [Field] = IsWon(call, run) };
}
