/*
 * Checks that ButtonPlayGame writes PLAY at level 1 and the number at level 12; the level is set
 * before the button is created.
 */
using Engine;

namespace Game.Tests;

public sealed class PlayButtonTests : TitleWorld
{
    [Theory]
    [InlineData(1, "PLAY")]
    [InlineData(12, "LEVEL 12")]
    public void It_tells_the_level(int level, string expected)
    {
        App.Player.level = level;
        var label = new Label();
        Scenes.Create("button", new Button(), new ButtonPlayGame { buttonLabel = label });
        Frame();
        Assert.Equal(expected, label.Text);
    }
}
