/*
 * Checks when a MessageFlyout comes, when it goes by itself, and how it gives way to touches and
 * other popups. The constructor opens one for two seconds and runs 60 frames, so each test starts
 * with its banner in place.
 */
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
        // The banner lets touches through: nothing under the FlyoutManager is hit in the middle.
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
            // A and B don't show together, so at least one popup is waiting, which sends the
            // flyout off before its time.
            Popups.Open(new B());
        }
        Frame(30);
        Assert.True(flyout.IsDestroyed);
    }

    [Fact]
    public void It_makes_room_for_a_popup_in_front_over_which_a_meaning_shows_at_once()
    {
        // This flyout waits behind the first. The popup in front ends the first and takes its
        // place, and this one gets its turn when that popup closes.
        Popups.Open(new MessageFlyout { Text = "Four in a row!" });
        var popup = Popups.Open(new A { IsInFront = true });
        Assert.Equal((true, popup), (flyout.IsDestroyed, WindowFamilies.FlyoutInFront!.CurrentWindow));

        // The meaning appears without waiting for the popup. The touch ends the meaning alone, and
        // the popup is still the current window.
        var meaning = Popups.Open(DisplayWordDefinition.Example());
        Frame(30);
        Assert.NotNull(Elements.FindVisible("word"));
        Pointer.Press(new(10, 1900));
        Frame(30);
        Assert.Equal((true, popup), (meaning.IsDestroyed, WindowFamilies.FlyoutInFront.CurrentWindow));
        popup.Close();
        Assert.IsType<MessageFlyout>(WindowFamilies.FlyoutInFront.CurrentWindow);
    }
}
