/*
 * Checks the buttons that open popups or start a level. Each test puts one into a scene object
 * beside a plain Button, lets a frame pass so that it sets itself up, and then clicks it or reads
 * what it shows.
 */
using Engine;

namespace Game.Tests;

public sealed class WindowButtonTests : PopupWorld
{
    public WindowButtonTests()
    {
        App.Game = GameNames.Tandrel;
        Configs.appConfig.gamePathName = "test_title";
    }

    sealed class Help : Component
    {
        [Template("game/test_title/ui/HelpMenuPopup")]
        static SceneObject View(HelpMenuPopup help) => new() { help };
    }

    static T Place<T>(T action) where T : MyButton
    {
        Scenes.Create("button", new Button(), action);
        Frame();
        return action;
    }

    [Fact]
    public void A_popup_can_take_the_place_of_the_one_its_button_sits_in()
    {
        var a = Open<A>();
        Open<B>();
        // A is shown and B waits. The click closes A and puts the help popup ahead of B, so B
        // comes only once the help is closed.
        Place(new ButtonWindowToggle { toggleWindow = WindowPool.HELP, selfWindow = a.Object, closeSelf = true }).Get<Button>()!.Click();
        Assert.Equal(nameof(HelpMenuPopup), Shown);
        Windows.CloseCurrentWindow();
        Assert.Equal("B", Shown);
    }

    [Fact]
    public void A_button_to_a_popup_that_is_not_there_is_not_there_either()
    {
        // Only HELP has a template in this test's title, the one declared in Help above, so the
        // button for INVITE switches its object off.
        Assert.False(Place(new ButtonWindowToggle { toggleWindow = WindowPool.INVITE }).Object.Active);
        Assert.True(Place(new ButtonWindowToggle { toggleWindow = WindowPool.HELP }).Object.Active);
    }

    [Theory]
    [InlineData(1, "PLAY")]
    [InlineData(12, "LEVEL 12")]
    public void The_play_button_tells_the_level(int level, string expected)
    {
        App.Player.level = level;
        var label = new Label();
        Place(new ButtonPlayGame { buttonLabel = label });
        Assert.Equal(expected, label.Text);
    }
}
