using Engine;

namespace Game.Tests;

public sealed class MessageFlyoutTests : PopupWorld
{
    readonly MessageFlyout flyout;
    int begun;

    public MessageFlyoutTests()
    {
        Scenes.Active!.Add(FlyoutManager.View());
        flyout = Popups.Open(new MessageFlyout { Text = "Three in a row!", Seconds = 2, Begun = () => begun++ });
        Frame(60);
    }

    [Fact]
    public void It_comes_stays_and_goes()
    {
        Assert.Equal((1, 0f), (begun, Elements.FindVisible("banner")!.Y));
        Assert.DoesNotContain(Hits.At(default), hit => hit.Object.Path.Contains("FlyoutManager"));
        Frame(60);
        Assert.False(flyout.IsDestroyed);
        Frame(60);
        Assert.True(flyout.IsDestroyed);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void It_goes_early_for_a_touch_or_a_popup_that_waits(bool touch)
    {
        if (touch)
            Pointer.Press(new(10, 1900));
        else
        {
            Popups.Open(new A());
            Popups.Open(new B());
        }
        Frame(30);
        Assert.True(flyout.IsDestroyed);
    }
}
