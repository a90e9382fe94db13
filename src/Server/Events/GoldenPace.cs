namespace Server;

/// <summary>How much golden currency a player can have earned since an event or a season began, who plays as well and as much as one can. More than that is made up.</summary>
static class GoldenPace
{
    const int MostInAnHour = 6000, MostInADay = 30_000;

    public static int Most(TimeSpan played) => (int)Math.Min(MostInAnHour * (played.TotalHours + 1), MostInADay * (Math.Floor(played.TotalDays) + 1));
}
