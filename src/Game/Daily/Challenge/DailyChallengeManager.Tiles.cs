namespace Game;

/// <summary>The animals: one for each month with enough stars, and others as the stars of a lifetime add up.</summary>
public sealed partial class DailyChallengeManager
{
    /// <summary>The months' animals that the player has earned.</summary>
    [SoftSaved("dc_tiles")] public List<string> Tiles = [];

    /// <summary>Which animal each month has, such as "2030-05 Fox": once chosen it stays, whatever the clock does.</summary>
    [SoftSaved("dc_month_tiles")] public List<string> MonthTiles = [];

    /// <summary>Earned, but not yet shown to the player.</summary>
    [SoftSaved("dc_new_tile")] public string NewTile = "";

    public override void DescribePlayer(Dictionary<string, object> tracked)
    {
        tracked["Lifetime DC Stars"] = App.Player.dcStars;
        tracked["Lifetime Challenge Hints"] = App.Player.Properties.LifetimeDCHints;
        tracked["Lifetime Daily Challenge Monthly Tiles Earned"] = Tiles.Count;
    }

    public int RequiredMonthlyStars => Econ?.RequiredMonthlyStars ?? ZooTilePool.UsualMonthlyStars;

    public ZooTile? NextLifetimeTile => ZooTilePool.Lifetime.FirstOrDefault(tile => tile.RequiredStars > App.Player.dcStars);

    public bool Owns(ZooTile tile) => Tiles.Contains(tile.Name) || tile.RequiredStars > 0 && tile.RequiredStars <= App.Player.dcStars;

    /// <summary>Null when the player has them all.</summary>
    public ZooTile? TileOf(DateOnly month)
    {
        var pool = ZooTilePool.Monthly;
        var name = month.ToString("yyyy-MM ");
        if (MonthTiles.Find(chosen => chosen.StartsWith(name)) is { } known)
            return pool.FirstOrDefault(tile => tile.Name == known[name.Length..]);

        const int firstMonth = 2019 * 12 + 11;
        var months = month.Year * 12 + month.Month - firstMonth;
        var first = months < 0 || months >= pool.Count ? 0 : months;
        var open = pool.Skip(first).Concat(pool.Take(first)).Where(tile => !Tiles.Contains(tile.Name)).ToList();
        var tile = open.Find(tile => MonthTiles.LastOrDefault()?.EndsWith(' ' + tile.Name) != true) ?? open.FirstOrDefault();
        if (tile == null)
            return null;
        MonthTiles.Add(name + tile.Name);
        Save();
        return tile;
    }

    void EarnTile(DateOnly month)
    {
        if (TileOf(month) is not { } tile || Tiles.Contains(tile.Name) || History.StarsIn(month) < RequiredMonthlyStars)
            return;
        Tiles.Add(tile.Name);
        NewTile = tile.Name;
        Save();
        Features.Tell(feature => feature.OnMonthlyRewardEarned());
    }

    void AddTiles(List<string> names)
    {
        var missing = names.Except(Tiles).Intersect(ZooTilePool.Monthly.Select(tile => tile.Name)).ToList();
        if (missing.Count == 0)
            return;
        Tiles.AddRange(missing);
        Save();
    }
}
