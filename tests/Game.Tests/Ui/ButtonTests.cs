/*
 * Drives buttons through real frames and checks what presses, switching off, network answers and
 * pausing do to them. Place puts a component on an object of its own and runs a frame, while Hold
 * and LetGo move the pointer and then wait 30 frames, so that movements have ended before a test
 * looks. Tests that need no pointer set Interactable or call Click themselves.
 */
using System.Numerics;
using Engine;

namespace Game.Tests;

public sealed class ButtonTests : GameWorld
{
    /// <summary>
    /// The others go onto the same object as the button, which is how a button gets its TouchArea
    /// or Image. The object has its 200 by 100 before the first frame runs.
    /// </summary>
    static T Place<T>(T button, params ReadOnlySpan<Component> others) where T : Component
    {
        Scenes.Create(typeof(T).Name, [button, .. others]).Size = new(200, 100);
        Frame();
        return button;
    }

    static void Hold(SceneObject held)
    {
        Pointer.Press(Screen.ToWindow(held.ScreenPosition));
        Frame(30);
    }

    static void LetGo(SceneObject held)
    {
        Pointer.Release(Screen.ToWindow(held.ScreenPosition));
        Frame(30);
    }

    [Theory]
    [InlineData(TransformType.Pixel, -5, 15)]
    [InlineData(TransformType.Percentage, -0.1f, 10)]
    public void Parts_of_a_pressed_button_move_and_come_back(TransformType type, float offset, float expected)
    {
        var part = Scenes.Create("part");
        part.Position = new(3, 20);
        // Both offsets start from y 20: -5 pixels give 15, and -0.1 as a share of a height of 100
        // takes 10 away and gives 10.
        var button = Place(new MultiGraphicButton { offsetTransforms = [part], pressedOffsetType = type, pressedOffset = new(0, offset) }, new TouchArea());
        Hold(button.Object);
        Assert.Equal(new Vector2(3, expected), part.Position);
        LetGo(button.Object);
        Assert.Equal(new Vector2(3, 20), part.Position);
    }

    [Theory]
    [InlineData(false, 0.4f, false)]
    [InlineData(true, 1, true)]
    public void A_switched_off_button_pales_or_shows_its_overlays(bool useOverlay, float alpha, bool overlaid)
    {
        var (beside, overlay) = (Place(new Image()), Place(new Image()));
        var button = Place(new MultiGraphicButton { additionalGraphics = [beside], useOverlay = useOverlay, overlays = [overlay] }, new Image());
        button.Interactable = false;
        Frame(30);
        Assert.Equal(alpha, beside.Alpha, 0.01f);
        Assert.Equal(overlaid, overlay.Enabled && useOverlay);
        // A button without an OpacityGroup counts as fully opaque. So the row with overlays
        // expects no paling of the button itself, and the other row expects a group below 1.
        Assert.Equal(useOverlay, (button.Get<OpacityGroup>()?.Alpha ?? 1) == 1);
    }

    [Fact]
    public void A_button_closed_by_what_surrounds_it_keeps_its_colours()
    {
        var button = Place(new PushButton(), new Image());
        var group = Place(new OpacityGroup());
        // The button must hang below the group to be closed by it. Its own Interactable stays
        // untouched: the state turns Disabled, yet no OpacityGroup is put on the button to pale
        // it.
        group.Object.Add(button.Object);
        group.Interactable = false;
        Frame(30);
        Assert.Equal((ButtonState.Disabled, false), (button.State, button.Object.Has<OpacityGroup>()));
    }

    [Fact]
    public void One_networked_button_waits_for_the_answer_and_others_are_deaf_meanwhile()
    {
        var pinger = Place(new NetworkConnectivityPinger());
        var answers = new List<string>();
        var (first, second) = (Place(new NetworkedButton()), Place(new NetworkedButton()));
        first.OnConnectionClick = isConnected => answers.Add($"first {isConnected}");
        second.OnConnectionClick = isConnected => answers.Add($"second {isConnected}");
        first.waitingDisplay = Scenes.Create("waiting");

        first.Click();
        // This click comes while the first button still waits. It is dropped, so the second stays
        // interactable and adds nothing to the answers.
        second.Click();
        Assert.Equal((false, true, true), (first.Interactable, second.Interactable, first.waitingDisplay.Active));
        // The test gives the answer in place of the network by calling the callback that the click
        // left in the pinger. Afterwards the callback is null again, which frees the way for the
        // next button.
        pinger.OnPingDone!(true);
        Assert.Equal((true, false, null), (first.Interactable, first.waitingDisplay.Active, pinger.OnPingDone));

        second.Click();
        // Switching the object off while it waits withdraws the request. The button must come back
        // usable, and the withdrawn click must not appear among the answers.
        second.Object.Active = false;
        Assert.Null(pinger.OnPingDone);
        second.Object.Active = true;
        Assert.True(second.Interactable);
        second.Click();
        pinger.OnPingDone!(false);
        Assert.Equal(["first True", "second False"], answers);
    }

    [Fact]
    public void A_paused_game_goes_on_at_the_next_press()
    {
        var pause = Place(new SpeedUpButton { timeEffect = TimeEffect.Pause }, new TouchArea());
        Hold(pause.Object);
        LetGo(pause.Object);
        Assert.Equal(0, Clock.Scale);
        // The frames inside Hold run at scale 0 until the press is taken, so the button has to
        // react while the clock stands still. The scale is back at 1 before the release.
        Hold(pause.Object);
        Assert.Equal(1, Clock.Scale);
    }
}
