namespace Server;

/// <summary>What is said in the clubs, and what happened there.</summary>
public sealed class ClubWall(Database database) : Subject
{
    /// <summary>Of each club; older ones go.</summary>
    public const int Kept = 100;

    /// <summary>Of one player in a club: nobody can push out what the others have said.</summary>
    const int KeptOfOne = 25;

    /// <summary>Between the time of an entry and its text; in a chat it marks a notice.</summary>
    const char Bar = '|';

    const char Between = '\n';

    const string English = "en";

    static readonly Dictionary<string, Dictionary<string, string>> texts = Rules.Read<Dictionary<string, Dictionary<string, string>>>("Clubs/texts.json");

    public override string[] Schema =>
    [
        // A line without a name is a notice. One with a key is a text of ours, in which the words fill the places.
        "create table club_wall (id integer primary key autoincrement, club integer not null, at integer not null, name text, key text, words text not null)",
        "create index club_wall_club on club_wall (club, id)",
        // Who said or did it; null for the game's own.
        "alter table club_wall add column member integer; create index club_wall_member on club_wall (club, member, id)",
    ];

    public override string[] Times => ["club_wall.at"];

    public override void Map(Routes routes) { }

    /// <summary>A member's own words.</summary>
    public void Say(ClubMember member, string words, DateTimeOffset now) => Add(member.Club, member, member.Name, null, words, now);

    /// <summary>One of the texts, said by a member of the game's own.</summary>
    public void SayText(long club, string name, string key, DateTimeOffset now, params string[] words) => Add(club, null, name, key, string.Join(Between, words), now);

    /// <summary>Something that a member did in the club, or to it.</summary>
    public void Tell(long club, ClubMember by, string key, DateTimeOffset now, params string[] words) => Add(club, by, null, key, string.Join(Between, words), now);

    /// <summary>"Name: words" or, for a notice, "|text"; the oldest first.</summary>
    public List<string> Chat(long club, string language) =>
        database.All($"select name, key, words from club_wall where club = {club} order by id",
            row => row.IsNull(0) ? $"{Bar}{Text(row.Text(1), row.Text(2), language)}" : $"{row.Text(0)}: {(row.IsNull(1) ? row.Text(2) : Text(row.Text(1), row.Text(2), language)).Replace(Bar, '¦')}");

    /// <summary>"time |text" of each notice.</summary>
    public List<string> Log(long club, string language) =>
        database.All($"select at, key, words from club_wall where club = {club} and name is null order by id", row => $"{row.Time(0):yyyy-MM-dd HH:mm} {Bar}{Text(row.Text(1), row.Text(2), language)}");

    static string Text(string key, string words, string language) =>
        string.Format(texts[key].GetValueOrDefault(language) ?? texts[key][English], words.Split(Between));

    void Add(long club, ClubMember? member, string? name, string? key, string words, DateTimeOffset now)
    {
        database.Run($"insert into club_wall (club, at, name, key, words, member) values ({club}, {now}, {name}, {key}, {words}, {member?.Id})");
        database.Run($"""
            delete from club_wall where club = {club} and member = {member?.Id}
            and id <= (select id from club_wall where club = {club} and member = {member?.Id} order by id desc limit 1 offset {KeptOfOne})
            """);
        database.Run($"delete from club_wall where club = {club} and id <= (select id from club_wall where club = {club} order by id desc limit 1 offset {Kept})");
    }
}
