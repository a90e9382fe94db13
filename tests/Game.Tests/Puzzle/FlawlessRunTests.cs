using Engine;

namespace Game.Tests;

public sealed class FlawlessRunTests : BoardWorld
{
    [Fact]
    public void Grows_with_each_level_without_a_mistake_and_ends_with_the_first()
    {
        Features.Create([new FlawlessRun()]);
        Assert.Equal(("No mistake", false), Finish());
        Assert.Equal(("No mistake ×2", false), Finish());
        Assert.Equal(("No mistake ×3", true), Finish());
        Assert.Equal(("4 in a row", false), Finish(stumbling: true));
        Assert.Equal(("No mistake", false), Finish());
    }

    (string, bool) Finish(bool stumbling = false)
    {
        Open(Level("G|A|R|D|E|N", "DEN|DEAR|READ|GEAR|GRADE"), playerLevel: 30);
        Swipe("DEN");
        if (stumbling)
            Swipe("RAGED");
        foreach (var word in new[] { "DEAR", "READ", "GEAR", "GRADE" })
            Swipe(word);
        Frame(200);
        return (LevelResult.All[0].Text, LevelResult.All[0].IsFeast);
    }
}
