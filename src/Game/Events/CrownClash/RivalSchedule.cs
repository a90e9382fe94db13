namespace Game;

/// <summary>When a rival of the game's own earns its crowns: some hours of each day, and about as much every day.</summary>
static class RivalSchedule
{
    const int HoursInDay = 24, EarningHours = 12, FewestHours = 3, MostHours = 6;

    /// <summary>Crowns for each hour of the event.</summary>
    public static int[] Make(int total, int days, Random random)
    {
        days = Math.Max(1, days);
        var spread = Split(total, days, 0.15, random).Select(ofDay => Day(ofDay, random)).ToArray();
        random.Shuffle(spread);
        return [.. spread.SelectMany(day => day)];
    }

    /// <summary>What it has after so many hours. Those that began before the player came don't count.</summary>
    /// <param name="joined">Hours from the event's start.</param>
    public static int Score(IReadOnlyList<int> hours, double joined, double now)
    {
        var score = 0;
        for (var hour = Math.Max(0, (int)Math.Ceiling(joined)); hour < hours.Count && hour <= now; hour++)
            score += (int)(hours[hour] * Math.Min(1, now - hour));
        return score;
    }

    static int[] Day(int total, Random random)
    {
        var earning = new int[EarningHours];
        Split(total, random.Next(FewestHours, MostHours + 1), 0.3, random).CopyTo(earning, 0);
        random.Shuffle(earning);
        var day = new int[HoursInDay];
        for (var i = 0; i < EarningHours; i++)
            day[2 * i] = earning[i];
        return day;
    }

    /// <summary>Parts that lie above and below the average in turn; the last is what is left.</summary>
    static int[] Split(int total, int count, double spread, Random random)
    {
        var (parts, average, left) = (new int[count], total / count, total);
        for (var i = 0; i < count; i++)
        {
            var away = random.NextDouble() * spread * average;
            parts[i] = i == count - 1 ? left : (int)(i % 2 == 0 ? average + away : average - away);
            left -= parts[i];
        }
        return parts;
    }
}
