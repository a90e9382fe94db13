/*
 * Stores clubs, their members and the requests between them, and reads them for the rest of the
 * server through the views club_records and member_records. It has no calls of its own, and its
 * methods only read. Member and MemberOf give the ClubMember that OpenTo, Inviting and Record
 * take; the lists come back as dictionaries, one for each row of a view. A member without a user
 * is the server's own, which the views tell as "own". Triggers keep the counts in "clubs", so code
 * that adds, moves or removes members must leave these columns alone.
 */
namespace Server;

/// <summary>The clubs and who is in them. Its views have the names that games read.</summary>
public sealed class ClubBook(Database database) : Subject
{
    /// <summary>
    /// Caps OpenTo and Named, which search among all clubs; the lists of one group, one club or one
    /// member have no limit.
    /// </summary>
    const int LongestList = 50;

    /// <summary>
    /// A club's rank counts the clubs of its band that are at least as good, itself included, so
    /// the best has 1. Points are weighed by percent in whole numbers, and the lower id wins a tie:
    /// clubs 3 and 7 with 200 points at 50 percent both have 100, and 3 is first, 7 second. The
    /// update trigger takes a member off the old club and adds it to the new one; a null club
    /// matches no row, so joining and leaving need no case of their own. It watches only "club" and
    /// "is_active": a change of "user" alone wouldn't move "players".
    /// </summary>
    public override string[] Schema =>
    [
        """
        create table clubs (
            id integer primary key autoincrement,
            name text not null collate nocase unique,
            motto text not null,
            avatar integer not null,
            is_private integer not null,
            requirement integer not null,
            is_own integer not null,
            tier integer not null,
            band integer not null,
            points integer not null default 0,
            percent integer not null default 100,
            coins integer not null default 0,
            level integer not null default 1,
            room integer not null,
            rewarded integer not null default 0,
            all_points integer not null default 0,
            seasons integer not null default 0);
        create index clubs_band on clubs (band);
        """,
        """
        create table club_members (
            id integer primary key autoincrement,
            user integer unique references users,
            club integer references clubs,
            role integer not null default 0,
            name text not null default 'Player',
            avatar integer not null default -1,
            fbid text not null default '',
            use_fb integer not null default 0,
            ticket integer not null default 0,
            level integer not null default 1,
            iq text not null default '',
            golden integer not null default 0,
            pace real not null default 0,
            seen integer not null default 0,
            is_active integer not null default 1,
            points integer not null default 0,
            coins integer not null default 0,
            contributed integer not null default 0,
            rewarded_day integer not null default 0,
            delivery text not null default '',
            delivery_reward integer not null default 0,
            last_points integer not null default 0,
            best_points integer not null default 0,
            all_points integer not null default 0,
            last_rank integer not null default -1,
            is_best integer not null default 0);
        create index club_members_club on club_members (club);
        """,
        """
        create table club_requests (
            id integer primary key autoincrement,
            member integer not null references club_members on delete cascade,
            club integer not null references clubs on delete cascade,
            is_invitation integer not null,
            at integer not null,
            unique (member, club, is_invitation))
        """,
        """
        create view club_records as select id, name, avatar, motto, tier, band as "group", room as max_members, is_private as private, requirement as vip_req,
            (select count(*) from club_members where club = clubs.id) as member_count,
            (select count(*) from club_members where club = clubs.id and is_active) as active_members,
            points, percent / 100.0 as points_multiplier, cast(coins as text) as coins, cast(rewarded as text) as total_coins, all_points as total_points,
            0 as event_points, seasons as total_leagues, level, is_own as own,
            (select count(*) from clubs other where other.band = clubs.band and (other.points * other.percent / 100, -other.id) >= (clubs.points * clubs.percent / 100, -clubs.id)) as rank
            from clubs
        """,
        """
        create view member_records as select id, name, level, all_points as llp, last_points as last_season_lp, best_points as best_season_lp, last_rank as last_season_rank,
            avatar, fbid, use_fb, 0 as qmb_cs, coalesce(club, -1) as guild_id, coalesce(user, 0) as u_id, points, role = 2 as leader, role = 1 as co_leader,
            contributed as contributed_at, cast(coins as text) as coins, is_best as mvp, 0 as mvp_rew, golden as golden_currency, ticket as gt_subscription,
            is_active as active, iq as word_player_iq, user is null as own,
            coalesce((select club from club_requests where member = club_members.id and not is_invitation), 0) as pending
            from club_members
        """,
        "alter table club_members drop column delivery; alter table club_members drop column delivery_reward",
        // In this season, whichever clubs it went to.
        "alter table club_members add column earned integer not null default 0",
        // The season that the points belong to; and the highest number of a season's result that the member's game has taken.
        """
        alter table clubs add column season integer not null default 0;
        alter table club_members add column season integer not null default 0;
        alter table club_members add column taken integer not null default 0;
        """,
        // How many are in a club, of these the players and the active ones: counted as they come and go, since lists of clubs need it.
        """
        alter table clubs add column members integer not null default 0;
        alter table clubs add column players integer not null default 0;
        alter table clubs add column active integer not null default 0;
        update clubs set members = (select count(*) from club_members where club = clubs.id), players = (select count(*) from club_members where club = clubs.id and user is not null),
            active = (select count(*) from club_members where club = clubs.id and is_active);
        create trigger club_members_in after insert on club_members when new.club is not null begin
            update clubs set members = members + 1, players = players + (new.user is not null), active = active + new.is_active where id = new.club;
        end;
        create trigger club_members_out after delete on club_members when old.club is not null begin
            update clubs set members = members - 1, players = players - (old.user is not null), active = active - old.is_active where id = old.club;
        end;
        create trigger club_members_moved after update of club, is_active on club_members when old.club is not new.club or old.is_active <> new.is_active begin
            update clubs set members = members - 1, players = players - (old.user is not null), active = active - old.is_active where id = old.club;
            update clubs set members = members + 1, players = players + (new.user is not null), active = active + new.is_active where id = new.club;
        end;
        create index clubs_open on clubs (is_own, is_private, active desc, id);
        create index clubs_tier on clubs (tier, season, band);
        create index clubs_season on clubs (season);
        create index club_members_away on club_members (seen) where is_active and user is not null;
        """,
        """
        drop view club_records;
        create view club_records as select id, name, avatar, motto, tier, band as "group", room as max_members, is_private as private, requirement as vip_req,
            members as member_count, active as active_members, points, percent / 100.0 as points_multiplier, cast(coins as text) as coins, cast(rewarded as text) as total_coins,
            all_points as total_points, 0 as event_points, seasons as total_leagues, level, is_own as own, season,
            (select count(*) from clubs other where other.band = clubs.band and (other.points * other.percent / 100, -other.id) >= (clubs.points * clubs.percent / 100, -clubs.id)) as rank
            from clubs
        """,
        "create index club_requests_club on club_requests (club)",
    ];

    /// <summary>
    /// Written as table and column. A later column that tells when something happened has to be
    /// named here too, or WrongTimes won't know of it.
    /// </summary>
    public override string[] Times => ["club_members.seen", "club_members.contributed", "club_requests.at"];

    /// <summary>
    /// Nothing to register: the class is a Subject so that its tables and times are found, and
    /// other code calls the methods below.
    /// </summary>
    public override void Map(Routes routes) { }

    /// <summary>
    /// Never null: a club that is gone refuses the call, and with it what the call has written so
    /// far. The rank is counted anew at each read, so it fits the points of that moment.
    /// </summary>
    public Dictionary<string, object?> Club(long id) =>
        database.First($"select * from club_records where id = {id}", row => row.Record()) ?? throw new Refusal("This club no longer exists");

    /// <summary>The clubs that play against this one, the best first.</summary>
    public List<Dictionary<string, object?>> GroupOf(long club) =>
        database.All($"select * from club_records where \"group\" = (select band from clubs where id = {club}) order by rank", row => row.Record());

    /// <summary>Clubs that this member could join, those with players first.</summary>
    public List<Dictionary<string, object?>> OpenTo(ClubMember member) =>
        database.All($"select * from club_records where member_count < max_members and vip_req <= {member.Golden} and \"group\" > 0 order by own, private, active_members desc, id limit {LongestList}", row => row.Record());

    /// <summary>
    /// A range instead of a pattern, so % and _ in the text mean themselves. The column is nocase,
    /// so "ab" finds "Abbey" and "abc" but not "Cab"; an empty text finds the first names of all.
    /// The limit applies by name before the outer order puts players' clubs first: a players' club
    /// behind the first 50 names is left out.
    /// </summary>
    public List<Dictionary<string, object?>> Named(string beginning) =>
        database.All($"""
            select * from club_records where id in (select id from clubs where name >= {beginning} and name < {beginning + char.MaxValue} order by name limit {LongestList}) order by own, name
            """, row => row.Record());

    /// <summary>
    /// Only rows with is_invitation set, which a club sent to the member; the others are the
    /// member's own requests. Clubs that are full or private are listed as well, unlike in OpenTo.
    /// </summary>
    public List<Dictionary<string, object?>> Inviting(ClubMember member) =>
        database.All($"select * from club_records where id in (select club from club_requests where member = {member.Id} and is_invitation)", row => row.Record());

    /// <summary>
    /// The view gives coins as text, where "9" would come before "10" in falling order, hence the
    /// cast; the id settles what is still equal. The club must be a real id: in this view -1 stands
    /// for having no club, and would list everyone without one.
    /// </summary>
    public List<Dictionary<string, object?>> MembersOf(long club) =>
        database.All($"select * from member_records where guild_id = {club} order by points desc, cast(coins as integer) desc, id", row => row.Record());

    /// <summary>
    /// Read afresh by id, so it shows what was written since the ClubMember was loaded. The row
    /// must still exist: for a member deleted meanwhile this gives null in spite of its type.
    /// </summary>
    public Dictionary<string, object?> Record(ClubMember member) => database.First($"select * from member_records where id = {member.Id}", row => row.Record())!;

    /// <summary>Who asks to be let in.</summary>
    public List<object> RequestsTo(long club) =>
        database.All($"select id, member from club_requests where club = {club} and not is_invitation order by id", row => (Id: row.Long(0), Member: row.Long(1)))
            .ConvertAll(object (request) => new { id = request.Id, membership = Record(Member(request.Member)) });

    /// <summary>
    /// Takes the id of the row in club_members, not the user's; MemberOf is for that one. It finds
    /// the server's own members too, and refuses the call when there is no such row.
    /// </summary>
    public ClubMember Member(long id) =>
        database.First($"select id, user, club, role, name, golden, is_active from club_members where id = {id}", ReadMember) ?? throw new Refusal("This player is unknown");

    /// <summary>
    /// Null for a player who has no row here yet, which the caller has to handle; one who has a row
    /// but is in no club is still found. As "user" is unique, there is at most one.
    /// </summary>
    public ClubMember? MemberOf(long user) =>
        database.First($"select id, user, club, role, name, golden, is_active from club_members where user = {user}", ReadMember);

    /// <summary>
    /// Reads by position: the selects in Member and MemberOf must name the same seven columns in
    /// this order, so a new field means a change in all three places. As the view tells, role 2 is
    /// the leader and 1 a co-leader.
    /// </summary>
    static ClubMember ReadMember(Row row) => new(row.Long(0), row.Long(1), row.Long(2), (ClubRole)row.Int(3), row.Text(4), row.Int(5), row.Flag(6));
}
