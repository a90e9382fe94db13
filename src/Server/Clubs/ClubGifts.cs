/*
 * Books what a member brings to the club: points, coins and steps of the multiplier. Each handler
 * takes the caller from Clubs.CallerIn, which refuses anyone outside the club, does its checks and
 * writes as one action inside Deliveries.Once, and then builds its answer with Clubs.AnswerFor.
 * Refusals are thrown in that action before its first write, so a refused gift or step leaves no
 * notice on the wall.
 */
namespace Server;

/// <summary>What members bring to their club: points that they won, and coins.</summary>
public sealed class ClubGifts(Database database, Clubs clubs, ClubWall wall, Deliveries deliveries) : Subject
{
    /// <summary>
    /// Percent is the multiplier times 100, so 99,900 stands for a multiplier of 999.
    /// </summary>
    const int MostPoints = 100_000, MostPercent = 99_900;

    /// <summary>Coins for the first points of a day.</summary>
    const int DailyReward = 25;

    public override void Map(Routes routes)
    {
        routes.Post($"{Clubs.Path}/clubs/{{club}}/points", GivePoints);
        routes.Post($"{Clubs.Path}/clubs/{{club}}/coins", GiveCoins);
        routes.Post($"{Clubs.Path}/clubs/{{club}}/points_multiplier", Multiply);
    }

    Answer GivePoints(Call call)
    {
        var (member, sent) = (clubs.CallerIn(call), call.Int("points", 1, MostPoints));
        var reward = deliveries.Once(call, () =>
        {
            var earned = database.First($"select earned from club_members where id = {member.Id}", row => row.Int(0));
            // Only points that the pace of play allows by now are counted. With a ceiling of 500
            // and 450 earned, 80 sent points count as 50; with 520 earned they count as 0.
            // Clubs.Leave clears points but not earned, so changing clubs gives no new allowance.
            var points = Math.Clamp(GoldenPace.Most(Leagues.Played(call.Now)) - earned, 0, sent);
            database.Run($"update club_members set points = points + {points}, earned = earned + {points} where id = {member.Id}");
            database.Run($"update clubs set points = points + {points} where id = {member.Club}");
            var today = call.Now.ToUnixTimeSeconds() / (24 * 60 * 60);
            // The update touches the row only if its day differs from today, counted in UTC, so a
            // changed row means the first delivery of the day.
            return database.Run($"update club_members set rewarded_day = {today} where id = {member.Id} and rewarded_day <> {today}") > 0 ? DailyReward : 0;
        });
        var answer = clubs.AnswerFor(member);
        if (reward > 0)
            answer["reward"] = reward;
        return answer;
    }

    Answer GiveCoins(Call call)
    {
        var member = clubs.CallerIn(call);
        deliveries.Once(call, () => GiveCoins(member, (long)call.Number("coins", most: int.MaxValue), call.Now));
        return clubs.AnswerFor(member);
    }

    void GiveCoins(ClubMember member, long coins, DateTimeOffset now)
    {
        if (!ClubEconomy.Gifts.Contains(coins))
            throw new Refusal("There is no such gift");
        // With a wait of 30 minutes, a gift at 12:00 blocks the next until 12:30, when it passes.
        if (database.Any($"select 1 from club_members where id = {member.Id} and contributed > {now - ClubEconomy.BetweenGifts}"))
            throw new Refusal("Your next gift has to wait");
        // The level is worked out anew from the whole sum, and the old one is kept only to tell
        // whether it rose.
        var (given, before) = database.First($"select coins, level from clubs where id = {member.Club}", row => (row.Long(0) + coins, row.Int(1)));
        var (level, room) = ClubEconomy.LevelFor(given);
        database.Run($"update clubs set coins = {given}, level = {level}, room = {room} where id = {member.Club}");
        database.Run($"update club_members set coins = coins + {coins}, contributed = {now} where id = {member.Id}");
        wall.Tell(member.Club, member, "gave", now, member.Name, $"{coins}");
        if (level > before)
            wall.Tell(member.Club, member, "level", now, $"{level}");
    }

    Answer Multiply(Call call)
    {
        var member = clubs.CallerIn(call);
        var multiplier = deliveries.Once(call, () => Multiply(member, call.Number("multiplier"), call.Now));
        var answer = clubs.AnswerFor(member);
        answer["points_multiplier"] = multiplier;
        return answer;
    }

    /// <returns>The club's multiplier from now on.</returns>
    decimal Multiply(ClubMember member, decimal step, DateTimeOffset now)
    {
        if (!ClubEconomy.Steps.Contains(step))
            throw new Refusal("There is no such step");
        // A step of 0.25 adds 25, so 150 becomes 175 and the game is told 1.75.
        var percent = database.First($"select percent from clubs where id = {member.Club}", row => row.Int(0)) + (int)(step * 100);
        if (percent > MostPercent)
            throw new Refusal("The multiplier can't rise any further");
        database.Run($"update clubs set percent = {percent} where id = {member.Club}");
        wall.Tell(member.Club, member, "multiplier", now, member.Name, $"{percent / 100m:0.##}");
        return percent / 100m;
    }
}
