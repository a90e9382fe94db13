/*
 * Checks the queue that shows one popup at a time while the others wait. The tests open small
 * popups, close them in various ways, and compare what is shown and how many are left. Frames
 * matter for the sliding popup alone: thirty of them are enough for it to finish coming or going.
 */
using Engine;

namespace Game.Tests;

public sealed class WindowQueueTests : PopupWorld
{
    [Theory]
    [InlineData(false, "A B C")]
    [InlineData(true, "A C B")]
    public void Popups_wait_in_line_unless_one_is_to_come_next(bool lastIsNext, string expected)
    {
        Popups.Open(new A());
        var b = Popups.Open(new B());
        _ = lastIsNext ? Popups.OpenNext(new C()) : Popups.Open(new C());
        // B waits already, so asking for it again neither moves nor doubles it: in the second case
        // C stays ahead and the order is A C B.
        Popups.OpenNext(b);
        Assert.Equal((b, false), (Popups.Find<B>(), Popups.IsOpen<Sliding>()));

        var order = new List<string>();
        for (; Shown.Length > 0; Windows.CloseCurrentWindow())
            order.Add(Shown);
        Assert.Equal(expected, string.Join(' ', order));
        Assert.Equal((0, false), (Windows.GetActiveAndQueuedWindowCount(), Popups.IsOpen<B>()));
    }

    [Fact]
    public void A_popup_that_waits_can_be_closed_unseen()
    {
        var closed = 0;
        Popups.Open(new A());
        // Closing a popup that still waits runs its Closed once and takes it out of the line,
        // which leaves A and C.
        Popups.Open(new B { Closed = () => closed++ }).Close();
        Popups.Open(new C());
        Assert.Equal((1, 2), (closed, Windows.GetActiveAndQueuedWindowCount()));
        Windows.CloseCurrentWindow();
        Assert.Equal("C", Shown);
    }

    [Fact]
    public void A_closing_popup_makes_room_at_once_and_only_once()
    {
        var sliding = Popups.Open(new Sliding());
        Popups.Open(new A());
        Popups.Open(new B());
        Frame(30);
        sliding.Close();
        // The second call must do nothing. If it counted, A would be closed in place of the
        // sliding popup, which is still on its way out while A is shown.
        sliding.Close();
        Assert.Equal(("A", true), (Shown, sliding.Object.Active));
        Frame(30);
        Assert.True(sliding.IsDestroyed);
        Assert.Equal(2, Windows.GetActiveAndQueuedWindowCount());
    }

    [Fact]
    public void What_a_popup_opens_as_it_goes_comes_before_those_that_wait()
    {
        var goodbyes = 0;
        var sliding = Popups.Open(new Sliding());
        Popups.Open(new A());
        // Closed runs before the next popup is chosen, so B, opened from within it, overtakes A,
        // which has waited longer. The end of the slide must not run it again.
        sliding.Closed = () =>
        {
            goodbyes++;
            Popups.OpenNext(new B());
        };
        Frame(30);
        sliding.Close();
        Assert.Equal("B", Shown);
        Frame(30);
        Assert.Equal(("B", 1), (Shown, goodbyes));
    }

    [Fact]
    public void A_popup_switched_off_by_others_counts_as_closed()
    {
        var a = Popups.Open(new A());
        Popups.Open(new B());
        a.Object.Active = false;
        Assert.Equal(("B", true), (Shown, a.IsDestroyed));
    }

    [Fact]
    public void One_that_closes_at_once_or_cannot_be_built_lets_the_next_one_pass()
    {
        var closed = 0;
        Popups.Open(new A());
        Popups.Open(new Shy());
        // Its Closed runs although it was never shown, so whoever waits for it isn't left hanging.
        // Closing A therefore passes over two popups and shows B.
        Popups.Open(new Broken { Closed = () => closed++ });
        Popups.Open(new B());
        Windows.CloseCurrentWindow();
        Assert.Equal(("B", 1, 1), (Shown, Windows.GetActiveAndQueuedWindowCount(), closed));
        Assert.Single(Errors);
        Errors.Clear();
    }

    [Theory]
    [InlineData(false, -1)]
    [InlineData(true, 1)]
    public void A_sliding_popup_leaves_the_way_it_came_or_onwards_when_another_follows(bool another, int side)
    {
        var sliding = Popups.Open(new Sliding());
        if (another)
            Popups.Open(new A());
        Frame(30);
        Assert.Equal(0, sliding.Object.X);
        sliding.Close();
        // Five frames catch it halfway out, where the sign of X tells the side: -1 when nothing
        // follows, 1 when A does.
        Frame(5);
        Assert.Equal(side, MathF.Sign(sliding.Object.X));
    }

    [Fact]
    public void Families_know_their_own_windows()
    {
        Scenes.Active!.Add(FlyoutManager.View());
        Popups.Open(new A());
        Popups.Open(new B());
        // Closing the flyout must leave A in place, although A was opened earlier and is of
        // another family.
        Popups.Open(new MessageFlyout { Text = "" }).Close();
        Assert.Equal("A", Shown);
        Popups.CloseAll();
        Assert.False(Windows.HasQueuedWindows());
    }

    [Fact]
    public void A_popup_that_goes_with_its_scene_does_not_go_on()
    {
        // Loading another scene takes both popups away without running Closed, so the callback
        // fails the test if it is called.
        Popups.Open(new A { Closed = () => Assert.Fail("Nobody closed it") });
        Popups.Open(new B());
        Scenes.Load("next");
        Frame(2);
        Assert.False(Popups.IsOpen<A>() || Popups.IsOpen<B>());
    }
}
