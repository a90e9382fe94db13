/*
 * Collects the faults of the figures of all pet names, of Bird and of Hand, so a failure shows the
 * faults themselves.
 */
using Pets;

namespace Game.Tests;

public class FigureDataTests
{
    [Fact]
    public void Drawn_figures_are_sound() => Assert.Empty(Enum.GetValues<PetName>().Select(PetFigures.Of).Append(Bird.Data).Append(Hand.Data).SelectMany(figure => figure.Faults));
}
