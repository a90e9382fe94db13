namespace Server;

/// <summary>What is said in the clubs, and what happened there.</summary>
public sealed class ClubLines(Database database) : Subject
{
    /// <summary>Of each club; older ones go.</summary>
    public const int Kept = 100;

    /// <summary>Between the time of an entry and its text; in a chat it marks a notice.</summary>
    const char Bar = '|';

    public override string[] Schema =>
    [
        "create table club_lines (id integer primary key autoincrement, club integer not null, is_log integer not null, at integer not null, text text not null)",
        "create index club_lines_club on club_lines (club, is_log, id)",
    ];

    public override void Map(Routes routes) { }

    /// <summary>A member's own words.</summary>
    public void Say(long club, string name, string text, DateTimeOffset now) =>
        Add(club, isLog: false, $"{name}: {text.Replace(Bar, '¦')}", now);

    /// <summary>Something that happened to the club: all see it in the chat and later in its log.</summary>
    public void Tell(long club, string text, DateTimeOffset now)
    {
        Add(club, isLog: false, $"{Bar}{text}", now);
        Add(club, isLog: true, $"{now:yyyy-MM-dd HH:mm} {Bar}{text}", now);
    }

    /// <summary>The oldest first.</summary>
    public List<string> Of(long club, bool isLog) =>
        database.All($"select text from club_lines where club = {club} and is_log = {isLog} order by id", row => row.Text(0));

    void Add(long club, bool isLog, string text, DateTimeOffset now)
    {
        database.Run($"insert into club_lines (club, is_log, at, text) values ({club}, {isLog}, {now}, {text})");
        database.Run($"delete from club_lines where club = {club} and is_log = {isLog} and id <= (select id from club_lines where club = {club} and is_log = {isLog} order by id desc limit 1 offset {Kept})");
    }
}
