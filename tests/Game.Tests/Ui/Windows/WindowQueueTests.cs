using Engine;

namespace Game.Tests;

public sealed class WindowQueueTests : PopupWorld
{
    [Theory]
    [InlineData(false, "A B C")]
    [InlineData(true, "A C B")]
    public void Popups_wait_in_line_unless_one_is_to_come_next(bool lastIsNext, string expected)
    {
        Open<A>();
        Open<B>();
        Open<C>(showNext: lastIsNext);
        Assert.Same(Open<B>(showNext: true), Windows.GetWindow<B>());

        var order = new List<string>();
        for (; Shown.Length > 0; Windows.CloseCurrentWindow())
            order.Add(Shown);
        Assert.Equal(expected, string.Join(' ', order));
        Assert.Equal(0, Windows.GetActiveAndQueuedWindowCount());
    }

    [Fact]
    public void A_popup_that_waits_can_be_closed_or_destroyed_unseen()
    {
        Open<A>();
        var b = Open<B>();
        Open<C>();
        Close(b);
        Assert.Equal(2, Windows.GetActiveAndQueuedWindowCount());
        Open<B>(showNext: true).Object.Destroy();
        Windows.CloseCurrentWindow();
        Assert.Equal("C", Shown);
    }

    [Fact]
    public void A_closing_popup_makes_room_at_once_and_only_once()
    {
        var sliding = Open<Sliding>();
        Open<A>();
        Open<B>();
        Frame(30);
        Close(sliding);
        Close(sliding);
        Assert.Equal(("A", true), (Shown, sliding.Object.Active));
        Frame(30);
        Assert.True(sliding.IsDestroyed);
        Assert.Equal(2, Windows.GetActiveAndQueuedWindowCount());
    }

    [Fact]
    public void A_popup_opened_again_while_it_leaves_is_a_new_one()
    {
        var leaving = Open<Sliding>();
        Frame(30);
        Close(leaving);
        var fresh = Open<Sliding>();
        Assert.NotSame(leaving, fresh);
        Frame(60);
        Assert.Equal((true, fresh.Object), (leaving.IsDestroyed, Windows.CurrentWindow));
    }

    [Fact]
    public void What_a_popup_opens_as_it_goes_comes_before_those_that_wait()
    {
        var sliding = Open<Sliding>();
        Open<A>();
        var goodbyes = 0;
        sliding.Get<Window>()!.Action_OnClose = () =>
        {
            goodbyes++;
            Open<B>(showNext: true);
        };
        Frame(30);
        Close(sliding);
        Assert.Equal("B", Shown);
        Frame(30);
        Assert.Equal(("B", 1), (Shown, goodbyes));
    }

    [Fact]
    public void A_popup_switched_off_by_others_counts_as_closed_and_one_to_keep_is_shown_again()
    {
        var a = Open<A>();
        Open<B>();
        a.Object.Active = false;
        Assert.Equal(("B", true), (Shown, a.IsDestroyed));

        var b = Windows.GetWindow<B>()!;
        Window.CloseWindow(b.Object, setDestroyOnDisableState: true, dontDestroyOnDisable: true);
        Frame();
        Assert.Same(b, Open<B>());
        Assert.Equal(("B", true), (Shown, b.Object.IsActive));
    }

    [Fact]
    public void A_popup_that_closes_while_it_opens_lets_the_next_one_pass()
    {
        Open<A>();
        Open<Shy>();
        Open<B>();
        Windows.CloseCurrentWindow();
        Assert.Equal(("B", 1), (Shown, Windows.GetActiveAndQueuedWindowCount()));
    }

    [Theory]
    [InlineData(false, -1)]
    [InlineData(true, 1)]
    public void A_sliding_popup_leaves_the_way_it_came_or_onwards_when_another_follows(bool another, int side)
    {
        var sliding = Open<Sliding>();
        if (another)
            Open<A>();
        Frame(30);
        Assert.Equal(0, sliding.Object.X);
        Close(sliding);
        Frame(5);
        Assert.Equal(side, MathF.Sign(sliding.Object.X));
    }

    [Fact]
    public void Families_know_their_own_windows()
    {
        Scenes.Active!.Add(FlyoutManager.View());
        Open<A>();
        Open<B>();
        FlyoutManager.Instance!.ShowPopup<C>(showNext: false);
        FlyoutManager.Instance.CloseCurrentWindow();
        Assert.Equal("A", Shown);
        Windows.CloseAllWindows();
        Assert.Equal((false, false), (Windows.HasQueuedWindows(), Windows.CurrentWindow.Exists()));
    }
}
