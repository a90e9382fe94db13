using System.Globalization;
using System.Text.Json;

namespace Server;

/// <summary>What games play the daily challenges by, and what each player has won: the most stars of every challenge, and the animals of whole months.</summary>
public sealed class DailyChallenges(Database database) : Subject
{
    const string Path = "/api/word/daily_challenges/1", MonthFormat = "yyyy-MM";
    const int MostStars = 3;

    static readonly JsonElement economy = Rules.Read<JsonElement>("Daily/economy.json");

    public override string[] Schema =>
    [
        "create table daily_stars (user integer not null references users, month text not null, day integer not null, period text not null, stars integer not null, primary key (user, month, day, period))",
        "create table daily_tiles (user integer not null references users, month text not null, name text not null, primary key (user, month))",
    ];

    public override void Map(Routes routes)
    {
        routes.Get(Path, call => Show(call, MonthOf(call, day: 1)));
        routes.Put(Path, Complete);
    }

    /// <summary>The same result may come again, when its answer was lost.</summary>
    Answer Complete(Call call)
    {
        var day = call.Int("day", 1, 31);
        var month = MonthOf(call, day);
        var period = call.Text("period") is "m" or "e" ? call.Text("period") : throw new Refusal("There is no such period");
        if (day > DateTime.DaysInMonth(month.Year, month.Month))
            throw new Refusal("There is no such day");
        var name = month.ToString(MonthFormat);
        database.Run($"insert into daily_stars values ({call.User}, {name}, {day}, {period}, {call.Int("stars", 0, MostStars)}) on conflict do update set stars = max(stars, excluded.stars)");
        if (call.Has("current_month_tile"))
            database.Run($"insert or ignore into daily_tiles values ({call.User}, {name}, {call.Text("current_month_tile", 40)})");
        return Show(call, month);
    }

    Answer Show(Call call, DateOnly month)
    {
        var results = database.All($"select day, period, stars from daily_stars where user = {call.User} and month = {month.ToString(MonthFormat)}", row => (Day: row.Int(0), Period: row.Text(1), Stars: row.Int(2)));
        return new()
        {
            ["economy"] = economy,
            ["month_data"] = results.GroupBy(result => result.Day).ToDictionary(day => $"{day.Key}", day => day.ToDictionary(result => result.Period, result => result.Stars)),
            ["zoo_tile_data"] = new { collection = database.All($"select name from daily_tiles where user = {call.User}", row => row.Text(0)) },
        };
    }

    /// <summary>Players live by their own calendar. Where a game doesn't say which month it has, a day that is still to come was one of the month before.</summary>
    static DateOnly MonthOf(Call call, int day)
    {
        if (call.Has("month"))
            return DateOnly.TryParseExact(call.Text("month"), MonthFormat, CultureInfo.InvariantCulture, DateTimeStyles.None, out var month) ? month : throw new Refusal("There is no such month");
        var today = DateOnly.FromDateTime(call.Now.UtcDateTime.AddHours(call.Int("timezone", -14, 14)));
        return today.AddMonths(day > today.Day ? -1 : 0);
    }
}
