namespace Server;

/// <summary>
/// What members have lately brought to their clubs. A game that got no answer sends the same again, under the same name, and perhaps after others: it
/// counts once and gets the answer that was lost.
/// </summary>
public sealed class ClubDeliveries(Database database) : Subject
{
    /// <summary>Of each member.</summary>
    const int Kept = 50;

    const int LongestName = 40;

    public override string[] Schema =>
    [
        """
        create table club_deliveries (
            id integer primary key autoincrement,
            member integer not null references club_members on delete cascade,
            name text not null,
            reward integer not null,
            unique (member, name))
        """,
    ];

    public override void Map(Routes routes) { }

    /// <param name="take">Done for a delivery that is new; gives the coins that it earns.</param>
    /// <returns>The coins that it earns, or has earned when it came first.</returns>
    public int Take(ClubMember member, Call call, Func<int> take)
    {
        var name = call.Text("delivery", LongestName);
        if (database.First($"select reward from club_deliveries where member = {member.Id} and name = {name}", row => (int?)row.Int(0)) is { } known)
            return known;
        var reward = take();
        database.Run($"insert into club_deliveries (member, name, reward) values ({member.Id}, {name}, {reward})");
        database.Run($"""
            delete from club_deliveries where member = {member.Id}
            and id <= (select id from club_deliveries where member = {member.Id} order by id desc limit 1 offset {Kept})
            """);
        return reward;
    }
}
