namespace Game.Tests;

/// <summary>What is told of a level, and what its end pays while events run.</summary>
public sealed class LevelReportTests : BoardWorld
{
    readonly HeardEvents told;

    public LevelReportTests() => told = new();

    void Finish(int playerLevel)
    {
        Open(Level("C|A|T", "ACT|CAT", "AT"), playerLevel: playerLevel);
        Swipe("ACT");
        Swipe("CAT");
        Frame(240);
    }

    [Fact]
    public void The_report_describes_the_level_just_played()
    {
        Finish(8);
        var start = told["Level Start"];
        Assert.Equal(
            ["Current Lvl", "Current Lvl Name", "Coin Balance", "Total Words", "Daily Challenge", "Extra Words", "Extra Words #", "Extra Words Post Purchase", "Extra Words Levels", "Alphabet Tile Available"],
            start.Keys);
        Assert.Equal(("CAT", 3, "False"), (start["Current Lvl Name"], start["Total Words"], start["Extra Words"]));

        var end = told["Level Complete"];
        Assert.Equal((start["Current Lvl"], "|ACT|CAT|", "Progression"), (end["Current Lvl"], end["Words Completed"], end["Mode"]));
        Assert.Equal("Hard", end.Keys.Last());
        Assert.Contains(told.All, report => report.Name == "level_9");
    }

    [Theory]
    [InlineData(true, 565)]
    [InlineData(false, 525)]
    public void A_party_member_gets_the_bonus_after_the_chapters_coins(bool isVip, int coins)
    {
        Features.Create([new Party(isVip)]);
        Finish(5);
        Assert.Equal(coins, Currency.Coins.Balance);
        Frame(240);
        var panel = Engine.Scenes.Find<ChapterClearPopup>()!;
        panel.collectButton.Click();
        panel.collectButton.Click();
        Frame(isVip ? 200 : 100);
        Assert.True(panel.Object.IsActive);
        Frame(600);
        Assert.Equal("Level 6", TopBar.Instance!.LevelName);
        Assert.Equal(coins, Currency.Coins.Balance);
    }

    [Fact]
    public void A_feature_joined_at_the_chapters_end_pays_its_bonus_once()
    {
        var party = new Party(isMember: false);
        Features.Create([party]);
        Finish(5);
        Frame(60);
        Assert.Equal(525, Currency.Coins.Balance);
        var panel = Engine.Scenes.Find<ChapterClearPopup>()!;
        party.IsMember = true;
        panel.PayNewBonus();
        panel.PayNewBonus();
        Assert.Equal(565, Currency.Coins.Balance);
    }
}
