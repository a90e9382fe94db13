/*
 * Checks when a chosen challenging mode takes effect, that the choice is stored, and that a
 * challenging level pays double for streaks.
 */
namespace Game.Tests;

public sealed class DifficultyTests : BoardWorld
{
    static DifficultySettingManager Setting => DifficultySettingManager.Instance!;

    /// <summary>
    /// Harder levels start after the level of the choice, but not before 105. Chosen at 50, the
    /// stored start is 51, yet level 104 is still normal.
    /// </summary>
    [Theory]
    [InlineData(120, 121, true)]
    [InlineData(120, 120, false)]
    [InlineData(50, 104, false)]
    [InlineData(50, 105, true)]
    public void Harder_levels_begin_after_the_choice_and_not_before_their_level(int chosenAt, int level, bool expected)
    {
        Open(Level("C|A|T", "ACT|CAT"), playerLevel: chosenAt);
        Setting.Choose(DifficultyMode.Challenging);
        App.Player.level = level;
        Assert.Equal(expected, Setting.PlaysHarderLevels);
        Assert.Equal((DifficultyMode.Challenging, chosenAt + 1), (DifficultySetting.Load().Mode, DifficultySetting.Load().StartingLevel));
        Setting.Choose(DifficultyMode.Normal);
        Assert.False(Setting.PlaysHarderLevels);
    }

    [Fact]
    public void A_challenging_level_pays_its_streaks_twice()
    {
        var level = Level("C|A|T", "ACT|AT|CAT");
        level.isChallengingLevel = true;
        Open(level, playerLevel: 4);
        var golden = Currency.Golden.Count;
        foreach (var word in new[] { "AT", "ACT", "CAT" })
            Swipe(word);
        Frame(240);
        // Three words in a row bring 1 + 2 for the streak, doubled to 6.
        Assert.Equal(golden + 2 * (1 + 2), Currency.Golden.Count);
    }
}
