namespace Game.Tests;

public class FigureDataTests
{
    [Fact]
    public void Drawn_figures_are_sound() => Assert.Empty(Bird.Data.Faults.Concat(Hand.Data.Faults));
}
