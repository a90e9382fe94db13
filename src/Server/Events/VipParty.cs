/*
 * Marks a player as a VIP for one run by a row that Update adds when a game sends "isVIP", and
 * that Describe looks for. The run is part of the key, so another run begins without the mark.
 */
namespace Server;

/// <summary>Who is a VIP is one on every device until the party ends.</summary>
public sealed class VipParty(Database database) : EventRules
{
    public override string Type => "VipParty";

    public override string[] Schema => ["create table vip_guests (user integer not null references users, run integer not null, primary key (user, run))"];

    public override void Describe(Call call, EventRun run, Dictionary<string, object?> data) =>
        data["status"] = new { isVIP = database.Any($"select 1 from vip_guests where user = {call.User} and run = {run.Number}") };

    public override void Update(Call call, EventRun run)
    {
        if (call.Flag("isVIP"))
            database.Run($"insert into vip_guests values ({call.User}, {run.Number}) on conflict do nothing");
    }
}
