/*
 * Checks which feature TaskDisplay names next at a player's level, with features that each hold
 * one name and one opening level.
 */
namespace Game.Tests;

public sealed class TaskDisplayTests : TitleWorld
{
    sealed class Opening(string name, int level) : Feature
    {
        public override IEnumerable<Prospect> Prospects => [new(name, level)];
    }

    [Theory]
    [InlineData(2, null)]       // before the line's first level
    [InlineData(3, "Bonus")]    // two open at 6: the first of them
    [InlineData(6, "Goals")]
    [InlineData(25, null)]
    public void The_next_feature_is_named_until_all_are_open(int level, string? next)
    {
        // Given out of order, so the nearest level must be searched for. At 6 Bonus and Events
        // already count as open and Goals at 25 follows; -1 is never named.
        Features.Create([new Opening("Goals", 25), new Opening("Bonus", 6), new Opening("Events", 6), new Opening("Off", -1)]);
        App.Player.level = level;
        Assert.Equal(next, TaskDisplay.Next?.Name);
    }
}
