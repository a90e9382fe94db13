/*
 * Answers a game's calls about clubs and memberships: founding, finding, joining, roles and
 * removal. Each handler begins with Caller or CallerIn, which do what is due in the leagues and
 * give the caller's row as a record. That record is a snapshot and keeps the old club and role
 * after later writes. Checks follow and throw a Refusal, then come the writes, and AnswerFor
 * builds most answers. Within this class, members enter a club only through Enter and go only
 * through Leave, which keep requests, roles and wall notices in step.
 */
using System.Text.Json;

namespace Server;

/// <summary>Founding, joining and leaving clubs, and who may do what in them.</summary>
public sealed class Clubs(Database database, ClubBook book, ClubWall wall, Leagues leagues, OwnClubs own, Deliveries deliveries) : Subject
{
    public const string Path = "/api/league", Forbidden = "Forbidden";

    /// <summary>
    /// Emblems is the highest avatar number that is accepted, not a count: 100 itself is allowed.
    /// </summary>
    const int LongestClubName = 24, LongestMotto = 80, LongestName = 24, Emblems = 100;

    /// <summary>Counts the answers, also over a restart: games get them in any order and keep the latest.</summary>
    long answers = DateTimeOffset.UtcNow.ToUnixTimeMilliseconds();

    static readonly TimeSpan betweenVisits = TimeSpan.FromMinutes(10);
    static readonly object intervals = new { normal = "30", slow = "50" };

    public override void Map(Routes routes)
    {
        routes.Get($"{Path}/clubs", Begin);
        routes.Put($"{Path}/memberships/{{membership}}", Update);
        routes.Post($"{Path}/clubs", Found);
        routes.Put($"{Path}/clubs/{{club}}", Edit);
        // Only a number matches here, which keeps this route apart from the words "open" and
        // "search" below.
        routes.Get($"{Path}/clubs/{{club:long}}", Show);
        routes.Get($"{Path}/clubs/open", call => Guilds(call, book.OpenTo));
        routes.Get($"{Path}/clubs/search", call => Guilds(call, _ => book.Named(call.Text("q", LongestClubName))));
        routes.Get($"{Path}/clubs/{{club}}/ranks", call => Guilds(call, _ => book.GroupOf(call.Long("club"))));
        routes.Get($"{Path}/memberships/{{membership}}/invites", call => Guilds(call, book.Inviting));
        routes.Post($"{Path}/clubs/{{club}}/join", Join);
        routes.Post($"{Path}/memberships/{{membership}}/invites/{{answer}}", AnswerInvitation);
        routes.Post($"{Path}/invites", Request);
        routes.Post($"{Path}/invites/{{request}}/accept", call => AnswerRequest(call, isAccepted: true));
        routes.Post($"{Path}/invites/{{request}}/reject", call => AnswerRequest(call, isAccepted: false));
        // Both verbs share a path and a handler: posting promotes to co-leader, deleting makes a
        // plain member again.
        routes.Post($"{Path}/clubs/{{club}}/co_leaders", call => SetRole(call, ClubRole.CoLeader));
        routes.Delete($"{Path}/clubs/{{club}}/co_leaders", call => SetRole(call, ClubRole.Member));
        routes.Delete($"{Path}/clubs/{{club}}/members", Remove);
    }

    /// <summary>The caller as a member, with all that is due in the clubs done. Whoever names another membership as the caller's own is refused.</summary>
    internal ClubMember Caller(Call call)
    {
        // This comes before the caller is read, because the caller may be among those let in. The
        // list is asked for anew after each Enter, which deletes the requests of the member it
        // moved; an empty list gives no member and ends the loop.
        if (leagues.CatchUp(call.Now))
        {
            // One by one: each takes a place that the next may have hoped for.
            while (own.Answered(call.Now).FirstOrDefault() is ({ } asking, var club))
                Enter(asking, club, call.Now);
        }
        // An active member's row is written at most once in ten minutes: seen at 12:00, a call at
        // 12:09 changes nothing and one at 12:10 does. An inactive one is woken at once, before
        // the record is read. A new user has no row yet and gets one from Add.
        database.Run($"update club_members set seen = {call.Now}, is_active = 1 where user = {call.User} and (seen <= {call.Now - betweenVisits} or not is_active)");
        var member = book.MemberOf(call.User) ?? Add(call);
        leagues.Settle(member.Club, call.Now);
        leagues.Settle(member, call.Now);
        // A name that the call lacks is passed over; one that it has must equal the id as text.
        foreach (var name in new[] { "membership", "membership_id" })
            if (call.Has(name) && call.Text(name) != member.Id.ToString())
                throw new Refusal(Forbidden);
        return member;
    }

    /// <summary>The caller, who must be in the club that the call is about.</summary>
    internal ClubMember CallerIn(Call call)
    {
        // The 1 matters because a member without a club has Club 0, which must not pass for
        // membership of a club 0.
        var member = Caller(call);
        return member.Club == call.Long("club", 1) ? member : throw new Refusal(Forbidden);
    }

    /// <summary>
    /// The club is taken from the fresh record and not from member.Club, since handlers pass the
    /// member as it was before Enter or Leave. A member without a club gets no "guild".
    /// </summary>
    internal Answer AnswerFor(ClubMember member, bool withClub = true)
    {
        var myself = book.Record(member);
        var answer = new Answer { ["myself"] = myself, ["order"] = ++answers };
        if (withClub && myself["guild_id"] is long and > 0 and var club)
            answer["guild"] = book.Club(club);
        return answer;
    }

    /// <summary>
    /// Makes the row for a user's first call. If one of the game's own clubs is open to the new
    /// member, the first such club invites them; AnswerInvitation later needs that row to let them
    /// accept.
    /// </summary>
    ClubMember Add(Call call)
    {
        database.Run($"insert into club_members (user, seen) values ({call.User}, {call.Now})");
        var member = book.MemberOf(call.User)!;
        if (book.OpenTo(member).FirstOrDefault(club => club["own"] is 1L) is { } inviting)
            database.Run($"insert into club_requests (member, club, is_invitation, at) values ({member.Id}, {inviting["id"]}, {true}, {call.Now})");
        return member;
    }

    Answer Begin(Call call)
    {
        var member = Caller(call);
        var answer = AnswerFor(member);
        answer["economy"] = ClubEconomy.All;
        answer["season_remaining"] = (long)Leagues.Remaining(call.Now).TotalSeconds;
        answer["refresh_intervals"] = intervals;
        leagues.AddResult(answer, member);
        return answer;
    }

    /// <summary>What the member's game tells of its player.</summary>
    Answer Update(Call call)
    {
        var member = Caller(call);
        var name = PlainText.ReadName(call.Text("name"), LongestName);
        var facebook = call.Text("fbid", "");
        // An empty text passes, so a player without an fbid can still be updated.
        if (!facebook.All(char.IsAsciiDigit))
            throw new Refusal("fbid must be a number");
        database.Run($"""
            update club_members set name = {name}, avatar = {call.Int("avatar", -1, Emblems)}, fbid = {facebook}, use_fb = {call.Flag("use_fb_pic")}, level = {call.Int("level")},
            golden = {call.Int("golden_currency")}, iq = {call.Text("word_player_iq", "", 20)}, ticket = {call.Flag("gt_subscription")} where id = {member.Id}
            """);
        // Confirmed before AddResult below, so that the answer is put together with the
        // confirmation already made.
        if (call.Has("season_taken"))
            leagues.Confirm(member, call.Int("season_taken"));
        var answer = AnswerFor(member, withClub: false);
        answer["season_remaining"] = (long)Leagues.Remaining(call.Now).TotalSeconds;
        leagues.AddResult(answer, member);
        return answer;
    }

    /// <summary>
    /// The shared frame of the lists: find runs after Caller, so it sees the clubs with all that
    /// was due done, and gets the member for lists that depend on who asks.
    /// </summary>
    Answer Guilds(Call call, Func<ClubMember, List<Dictionary<string, object?>>> find)
    {
        var member = Caller(call);
        var answer = AnswerFor(member, withClub: false);
        answer["guilds"] = find(member);
        return answer;
    }

    /// <summary>Whoever asks sees who is in a club; only those who lead it see who wants to be.</summary>
    Answer Show(Call call)
    {
        // Caller settles only the caller's own club. The one shown may be another, so it is
        // settled here before it is read.
        var (member, club) = (Caller(call), call.Long("club"));
        var answer = AnswerFor(member, withClub: false);
        leagues.Settle(club, call.Now);
        answer["guild"] = book.Club(club);
        answer["memberships"] = book.MembersOf(club);
        if (member.Club == club && member.Helps)
            answer["invites"] = book.RequestsTo(club);
        return answer;
    }

    Answer Found(Call call)
    {
        var member = Caller(call);
        deliveries.Once(call, () => Found(call, member));
        return AnswerFor(member);
    }

    void Found(Call call, ClubMember member)
    {
        // Founding is for those without a club, unlike Join, where Enter takes the member out of
        // the old one.
        if (member.Club != 0)
            throw new Refusal("You are in a club already");
        var club = Settings(call);
        if (database.Any($"select 1 from clubs where name = {club.Name}"))
            throw new Refusal("There is a club of this name already");
        // The league gives the band and season first, as the new row needs both.
        var (band, season) = leagues.Enter(call.Now);
        database.Run($"""
            insert into clubs (name, motto, avatar, is_private, requirement, is_own, tier, band, season, room)
            values ({club.Name}, {club.Motto}, {club.Avatar}, {club.IsPrivate}, {club.Requirement}, {false}, {ClubEconomy.LowestTier}, {band}, {season}, {ClubEconomy.FirstMembers})
            """);
        // LastId is read before Enter runs, because the notices written there insert rows of their
        // own. The club has no members until this call makes the founder its leader.
        Enter(member, database.LastId, call.Now, ClubRole.Leader);
    }

    Answer Edit(Call call)
    {
        var member = CallerIn(call);
        if (!member.Leads)
            throw new Refusal(Forbidden);
        var club = Settings(call);
        // The club itself is left out, or saving a new motto under an unchanged name would be
        // refused.
        if (database.Any($"select 1 from clubs where name = {club.Name} and id <> {member.Club}"))
            throw new Refusal("There is a club of this name already");
        database.Run($"update clubs set name = {club.Name}, motto = {club.Motto}, avatar = {club.Avatar}, is_private = {club.IsPrivate}, requirement = {club.Requirement} where id = {member.Club}");
        return AnswerFor(member);
    }

    /// <summary>All else that a game sends of a club is the server's own to say.</summary>
    static (string Name, string Motto, int Avatar, bool IsPrivate, int Requirement) Settings(Call call)
    {
        // What is missing or isn't a number becomes "" or 0 instead of failing. An avatar of 250
        // is cut to 100 and one of -3 raised to 0, but a requirement has to be one of the
        // economy's values.
        var sent = call.Object("guild");
        var requirement = Number("vip_req");
        return (PlainText.ReadName(Text("name"), LongestClubName), PlainText.Read(Text("motto"), LongestMotto), Math.Clamp(Number("avatar"), 0, Emblems),
            Text("private") is "true" or "True" or "1", ClubEconomy.Requirements.Contains(requirement) ? requirement : throw new Refusal("There is no such requirement"));

        // ToString gives "True" for a JSON true and the plain digits for a number, so values may
        // come with or without quotes.
        string Text(string name) => sent.ValueKind == JsonValueKind.Object && sent.TryGetProperty(name, out var value) ? value.ToString() : "";
        int Number(string name) => int.TryParse(Text(name), out var number) ? number : 0;
    }

    Answer Join(Call call)
    {
        var (member, club) = (Caller(call), call.Long("club"));
        // The first answer got lost.
        if (member.Club == club)
            return AnswerFor(member);
        CheckOpen(member, club);
        // A private club is entered by request or invitation, not here. The refusal carries the
        // club's id.
        if (book.Club(club)["private"] is not 0L)
            throw new Refusal("Private club") { Details = { ["guild"] = club } };
        Enter(member, club, call.Now);
        return AnswerFor(member);
    }

    /// <summary>
    /// The conditions shared by joining, asking and both kinds of acceptance. Privacy is left to
    /// Join, as the others are the ways into a private club. Golden equal to the requirement is
    /// enough; with room for 20, the member count may be 19 but not 20.
    /// </summary>
    void CheckOpen(ClubMember member, long id)
    {
        var club = book.Club(id);
        if (member.Club == id)
            throw new Refusal("You are in this club already");
        if (member.Golden < (long)club["vip_req"]!)
            throw new Refusal("Vip level required") { Details = { ["guild"] = id } };
        if ((long)club["member_count"]! >= (long)club["max_members"]!)
            throw new Refusal("This club is full");
    }

    Answer Request(Call call)
    {
        var (member, club) = (Caller(call), call.Long("guild_id"));
        CheckOpen(member, club);
        // A member has one open request at a time: a new one replaces the last, while invitations
        // stay.
        database.Run($"delete from club_requests where member = {member.Id} and not is_invitation");
        database.Run($"insert into club_requests (member, club, is_invitation, at) values ({member.Id}, {club}, {false}, {call.Now})");
        return AnswerFor(member, withClub: false);
    }

    Answer AnswerRequest(Call call, bool isAccepted)
    {
        var (member, request) = (Caller(call), call.Long("request"));
        // A request that no longer exists gives 0 for both numbers, which the next two checks rely
        // on.
        var (asking, club) = database.First($"select member, club from club_requests where id = {request} and not is_invitation", row => (row.Long(0), row.Long(1)));
        // It is answered already: the lists tell how.
        if (club == 0 && member is { Helps: true, Club: > 0 })
            return new() { ["invites"] = book.RequestsTo(member.Club) };
        if (club == 0 || club != member.Club || !member.Helps)
            throw new Refusal(Forbidden);
        database.Run($"delete from club_requests where id = {request}");
        var answer = new Answer();
        if (isAccepted)
        {
            // Checked again, since the club may have filled up or the asker changed since the
            // request was made.
            CheckOpen(book.Member(asking), club);
            Enter(book.Member(asking), club, call.Now);
            answer = AnswerFor(member);
            // Read once more after Enter, so that the record shows the new club.
            answer["membership"] = book.Record(book.Member(asking));
        }
        answer["invites"] = book.RequestsTo(club);
        return answer;
    }

    Answer AnswerInvitation(Call call)
    {
        var (member, club) = (Caller(call), call.Long("guild_id"));
        if (member.Club == club && call.Text("answer") == "accept")
            return AnswerFor(member);
        // The delete is also the check: no row removed means that there was no such invitation. It
        // serves both answers, as anything but "accept" declines.
        if (database.Run($"delete from club_requests where member = {member.Id} and club = {club} and is_invitation") == 0)
            throw new Refusal(Forbidden);
        if (call.Text("answer") != "accept")
            return AnswerFor(member, withClub: false);
        CheckOpen(member, club);
        Enter(member, club, call.Now);
        return AnswerFor(member);
    }

    Answer SetRole(Call call, ClubRole role)
    {
        var member = CallerIn(call);
        var other = book.Member(call.Long("co_leader_membership_id"));
        // The leader can't be the target either, so no leader can step down this way and leave the
        // club without one.
        if (!member.Leads || other.Club != member.Club || other.Leads)
            throw new Refusal(Forbidden);
        // A repeated call finds the role set already and writes no second notice.
        if (other.Role != role)
        {
            database.Run($"update club_members set role = {(int)role} where id = {other.Id}");
            wall.Tell(member.Club, member, role == ClubRole.CoLeader ? "promoted" : "demoted", call.Now, other.Name);
        }
        return AnswerFor(member);
    }

    Answer Remove(Call call)
    {
        var (member, club, other) = (Caller(call), call.Long("club", 1), book.Member(call.Long("membership_id_to_remove")));
        // The first answer got lost.
        if (other.Id == member.Id && member.Club != club)
            return AnswerFor(member);
        // A member who names themselves leaves the club; for others MayRemove compares the roles.
        if (member.Club != club || !member.MayRemove(other))
            throw new Refusal(Forbidden);
        Leave(other, call.Now, by: member);
        return AnswerFor(member);
    }

    void Enter(ClubMember member, long club, DateTimeOffset now, ClubRole role = ClubRole.Member)
    {
        // All three are settled before anything moves, because Leave sets the member's points and
        // coins to 0 and the old club may be deleted.
        leagues.Settle(club, now);
        leagues.Settle(member.Club, now);
        leagues.Settle(member, now);
        if (member.Club != 0)
            Leave(member, now);
        // Requests and invitations go alike, to this club and to others, so none can later move
        // the member again.
        database.Run($"delete from club_requests where member = {member.Id}");
        database.Run($"update club_members set club = {club}, role = {(int)role} where id = {member.Id}");
        wall.Tell(club, member, role == ClubRole.Leader ? "founded" : "joined", now, member.Name);
        own.Greet(club, member.Name, now);
    }

    /// <summary>Points and gifts stay with the club. One without a leader gets another, and one without members ends.</summary>
    /// <param name="by">Who removed the member; null, or the member, for who left.</param>
    void Leave(ClubMember member, DateTimeOffset now, ClubMember? by = null)
    {
        // Cleared first, so that the search for a successor finds only those who remain. The
        // record still holds the old club and role, which the rest of the method uses.
        database.Run($"update club_members set club = null, role = 0, points = 0, coins = 0 where id = {member.Id}");
        // Role counts before activity, activity before points, and the lowest id settles a tie: a
        // co-leader with 10 points comes before a plain member with 900. Without a row the id is
        // 0, the pattern fails and the club is deleted with its wall.
        if (database.First($"select id, name from club_members where club = {member.Club} order by role desc, is_active desc, points desc, id limit 1", row => (Id: row.Long(0), Name: row.Text(1))) is not (> 0, var name) next)
        {
            database.Run($"delete from club_wall where club = {member.Club}");
            database.Run($"delete from clubs where id = {member.Club}");
            return;
        }
        if (by == null || by.Id == member.Id)
            wall.Tell(member.Club, member, "left", now, member.Name);
        else
            wall.Tell(member.Club, by, "removed", now, member.Name, by.Name);
        // The successor is needed only when the leader goes; otherwise the search just showed that
        // somebody is left.
        if (!member.Leads)
            return;
        database.Run($"update club_members set role = {(int)ClubRole.Leader} where id = {next.Id}");
        wall.Tell(member.Club, member, "leads", now, name);
    }
}
