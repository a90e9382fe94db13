namespace Server.Tests;

/// <summary>The settings that games take from their server.</summary>
public sealed class KnobTests : ServerWorld
{
    [Theory]
    [InlineData("2031-02-14", "VALENTINE'S DAY")]
    [InlineData("2031-10-31", "HALLOWEEN")]
    [InlineData("2031-12-24", "CHRISTMAS")]
    [InlineData("2032-01-20", "WINTER")]
    public void Seasonal_packs_come_in_their_season_every_year(string day, string title)
    {
        Clock.Time = DateTimeOffset.Parse($"{day}T12:00Z");
        DateTimeCheat.Device = Clock;
        var knobs = new Knobs(new() { Data = Data, Clock = Clock }).For("Tandrel").GetProperty("word_gameplay");
        CategoryPackData.LimitPacks(Json.Read(knobs.GetProperty("cat").GetProperty("ltc").GetRawText()));
        var offered = CategoryPackData.packList.FindAll(pack => pack.IsTimeLimited && pack.IsAvailable);
        Assert.Contains(offered, pack => pack.FullTitle.StartsWith(title, StringComparison.Ordinal));
        Assert.InRange(offered.Count, 1, 3);
    }
}
