using System.Numerics;
using Engine;
using SkiaSharp;

namespace Game.Tests;

public sealed class SpotlightTests : GameWorld
{
    readonly SceneObject row = new("row") { Position = new(40, 300), Scale = new(0.5f), Content = { new Row { Spacing = 10 } } };
    readonly SceneObject a = Piece("a"), b = Piece("b"), c = Piece("c");

    static GameMaskOverlay Overlay => GameMaskOverlay.Instance!;
    string Order => string.Concat(row.Children.Select(child => child.Name));

    public SpotlightTests()
    {
        foreach (var piece in new[] { a, b, c })
            row.Add(piece);
        Scenes.Active!.Add(row);
        Scenes.Active.Add(GameMaskOverlay.View());
        Frame();
    }

    List<Box> Places() => [a.ScreenBox, b.ScreenBox, c.ScreenBox];

    static SceneObject Piece(string name) => new(name) { Size = new(100), Content = { new Shape() } };

    [Fact]
    public void Lifted_objects_keep_their_place_on_the_screen_and_return_in_order()
    {
        var places = Places();
        // The null is passed over, and naming c before a doesn't change the order in which they
        // return.
        Overlay.ShowOverlay(c, null, a);
        Frame(20);
        Assert.Equal(places, Places());
        Assert.Equal("[MaskStandIn] ab[MaskStandIn] c", Order);
        Assert.Equal(a, Hits.Front(a.ScreenPosition));

        Overlay.CloseOverlay();
        Frame(20);
        Assert.Equal("abc", Order);
        Assert.Equal(places, Places());
        Assert.Equal(b, Hits.Front(b.ScreenPosition));
    }

    [Fact]
    public void A_motion_under_way_goes_on_as_if_nothing_was_lifted()
    {
        b.Rotation = 12;
        b.Scale = Vector2.Zero;
        b.ScaleTo(1, 0.2f);
        Overlay.ShowOverlay(b);
        Frame(20);
        // The motion began inside the row and still ends at 1 in the row's terms: 100 * 1 * 0.5 =
        // 50 on the screen.
        Assert.Equal(50, b.Size.X * b.ScreenScale, 0.01);
        Assert.Equal(12, b.Rotation);
    }

    [Fact]
    public void It_closes_after_its_fade_or_at_once_and_tells_of_it()
    {
        var closed = 0;
        Overlay.OnOverlayClosed += () => closed++;
        Overlay.ShowOverlay(a);
        // The event adds 1 and the callback 10, so 11 tells that both ran once. The forced close
        // below has no callback and adds 1 more.
        Overlay.CloseOverlay(() => closed += 10);
        Frame(5);
        Assert.Equal(0, closed);
        Frame(10);
        Assert.Equal(11, closed);

        Overlay.ShowOverlay(a);
        Overlay.CloseOverlay(forceImmediate: true);
        Assert.Equal((12, "abc"), (closed, Order));
    }

    [Fact]
    public void Showing_it_while_it_closes_finishes_the_close_first()
    {
        var closed = false;
        Overlay.ShowOverlay(a);
        Overlay.CloseOverlay(() => closed = true);
        // This ends the pending close at once, callback included, so a is back in the row before b
        // is lifted. The frames below show that the old fade doesn't hide the overlay afterwards.
        Overlay.ShowOverlay(b);
        Assert.True(closed);
        Frame(30);
        Assert.Equal("a[MaskStandIn] bc", Order);
        Assert.True(Overlay.overlayCanvas.Visible);
    }

    [Fact]
    public void What_lost_its_parent_meanwhile_goes_with_it()
    {
        Overlay.ShowOverlay(a);
        // The lifted a hangs on the overlay and isn't destroyed with the row. Closing finds no
        // place to return it to and destroys it.
        row.Destroy();
        Overlay.CloseOverlay(forceImmediate: true);
        Assert.True(a.IsDestroyed);
    }

    [Fact]
    public void In_a_window_of_another_size_the_light_follows()
    {
        row.Anchors = Anchors.TopRight;
        Overlay.ShowOverlay(b);
        Frame(20);
        Screen.Resize(1536, 2048);
        Frame(2);
        var inPlace = Overlay.GetStandInTransformForObject(b)!.ScreenBox;
        Assert.Equal(inPlace, b.ScreenBox);
        Assert.Equal(Overlay.Object, b.Root);
    }

    [Theory]
    [InlineData(true, "dark")]
    [InlineData(false, "c")]
    public void Touches_end_at_the_dark_or_pass_it(bool blocks, string reached)
    {
        Overlay.BlockRaycasts = blocks;
        Overlay.SetOptions(SKColors.Black, 0, 0);
        Overlay.ShowOverlay(a);
        Frame();
        // The piece c isn't lifted and lies under the dark, so it is reached only when the overlay
        // lets touches through.
        Assert.Equal(reached, Hits.Front(c.ScreenPosition)!.Name);
    }
}
