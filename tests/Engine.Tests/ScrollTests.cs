/*
 * Checks scrolling by position and by finger, and lists that show thousands of items with few
 * cells. Show puts the scrolled object beside the ScrollView in a 300 by 400 object and runs two
 * frames before anything is measured. Most checks then compare Above, the distance scrolled, after
 * Drag or a change of Vertical. The list tests fill a RecyclingList with Cell objects that
 * remember which item they were given.
 */
using SkiaSharp;

namespace Engine.Tests;

/// <summary>A view 400 points high on a content of 1000, and lists that reuse their cells.</summary>
public class ScrollTests : TouchWorld
{
    readonly ScrollView view = new();
    readonly SceneObject content = new("content") { Height = 1000 };

    new void Show(SceneObject scrolled)
    {
        Scenes.Active!.Add(new SceneObject("view") { Size = new(300, 400), Content = { view, scrolled } });
        Frame(2);
    }

    /// <summary>How far the content's top is above the view's.</summary>
    float Above => content.ScreenBox.Max.Y - view.Object.ScreenBox.Max.Y;

    [Fact]
    public void Positions_run_from_1_at_the_top_to_0_at_the_bottom()
    {
        Show(content);
        Assert.Equal((1, 0), (view.Vertical, Above));
        Assert.Equal(300, content.Width);
        view.Vertical = .25f;
        // 1000 points of content in a view of 400 leave 600 to scroll, and (1 - 0.25) * 600 = 450.
        Assert.Equal(450, Above, 2f);
        Frame(2);

        // What is seen stays when there is more below it, and the end is the new end when it was asked for in the same frame.
        content.Height = 1600;
        Frame();
        Assert.Equal(450, Above, 2f);
        content.Height = 2000;
        // Set before the frame that takes in the new height. The end must be 2000 - 400 = 1600,
        // not the 1200 that the former height would give.
        view.Vertical = 0;
        Frame();
        Assert.Equal(1600, Above, 2f);
        // Shorter than the view, so there is nothing to scroll and the position reads as 1.
        content.Height = 100;
        Frame();
        Assert.Equal((1, 0), (view.Vertical, Above));
    }

    [Fact]
    public void A_drag_scrolls_and_goes_on_and_the_ends_spring_back()
    {
        Show(content);
        Drag(0, -100, 0, 0);
        var dragged = Above;
        // The finger goes 100 up, but the content may lag by the stretch it takes before a press
        // becomes a drag.
        Assert.InRange(dragged, 60, 100);
        Frame(60);
        Assert.True(Above > dragged + 20, $"thrown from {dragged} to {Above}");

        view.Vertical = 1;
        At(Pointer.Press, 0, 100);
        for (var y = 80; y >= -150; y -= 10)
            At(Pointer.Move, 0, y);
        // The finger goes 250 down from the top end. The content follows past the end, but by less
        // than the finger, and after the release has to come back to exactly 0.
        Assert.InRange(Above, -199, -50);
        At(Pointer.Release, 0, -150);
        Frame(90);
        Assert.Equal(0, Above);
        Assert.False(view.IsMoving);
    }

    [Fact]
    public void Buttons_in_the_content_are_tapped_but_not_by_a_drag()
    {
        var clicks = 0;
        content.Add(new SceneObject { Size = new(300, 1000), Content = { new TouchArea(), new Button { Clicked = () => clicks++ } } });
        Show(content);
        // The finger is still over the 1000 high button when it lets go, so the click is missing
        // because the view took the drag, not because the release was elsewhere.
        Drag(0, 0, 0, 60);
        Assert.Equal(0, clicks);
        // Gives the view time to come to rest before the tap.
        Frame(120);
        Tap(0, 0);
        Assert.Equal(1, clicks);
    }

    [Fact]
    public void A_drag_across_goes_to_the_view_around()
    {
        // The outer view scrolls only across. The inner one gets the press first but must leave a
        // sideways drag to it and stay at 0.
        var outer = new ScrollView { ScrollsX = true, ScrollsY = false };
        var page = new SceneObject { Size = new(900, 400) };
        page.Add(new SceneObject("inner") { Size = new(900, 400), Content = { view, content } });
        Scenes.Active!.Add(new SceneObject { Size = new(300, 400), Content = { outer, page } });
        Frame(2);
        Drag(100, 0, 0, 0);
        Assert.InRange(outer.Offset.X, 60, 100);
        Assert.Equal(0, Above);
    }

    static void Drag(float fromX, float fromY, float toX, float toY)
    {
        const int steps = 10;
        At(Pointer.Press, fromX, fromY);
        // Ten small moves instead of one jump, so the view sees a drag with a speed.
        for (var i = 1; i <= steps; i++)
            At(Pointer.Move, float.Lerp(fromX, toX, i / (float)steps), float.Lerp(fromY, toY, i / (float)steps));
        At(Pointer.Release, toX, toY);
    }

    sealed class Cell : Component, IListCell
    {
        public int Index = -1;
        public bool KnewItsList;

        public void ScrollCellIndex(int index)
        {
            Index = index;
            // Asked at the moment of the call: a cell must already be below its list when it gets
            // its index. Seen shows -1 for one that wasn't, which fails the comparison.
            KnewItsList = Object.GetAbove<RecyclingList>() != null;
        }
    }

    [Theory, InlineData(1), InlineData(3)]
    public void A_list_shows_every_item_with_a_few_cells(int columns)
    {
        var made = 0;
        var list = new RecyclingList
        {
            CellSize = new(0, 90), Spacing = new(10, 10), Columns = columns, Count = 10_000 * columns,
            NewCell = () =>
            {
                made++;
                return new SceneObject { new Cell() };
            },
        };
        Show(new SceneObject("list") { list });
        Assert.Equal(Enumerable.Range(0, 4 * columns), Seen());

        list.Refill(5000 * columns);
        Frame();
        Assert.Equal(Enumerable.Range(5000 * columns, 4 * columns), Seen());
        view.Vertical = 0;
        Frame();
        Assert.Equal(list.Count - 1, Seen().Last());
        // About 150 points above the end, so the view stops between two rows. The cells must then
        // also be ordered among their siblings as they are on the screen.
        view.Vertical = 1.5f / 10_000;
        Frame();
        Assert.Equal(Seen(), list.Object.GetAllBelow<Cell>().Select(cell => cell.Index).Where(Seen().Contains));
        list.Count = 2;
        Frame();
        Assert.Equal([0, 1], Seen());
        // Hundreds of thousands of points were crossed, yet no more than six rows of cells may
        // ever have been made.
        Assert.InRange(made, 4 * columns, 6 * columns);

        // Items as the eye meets them: row by row, from the left.
        IEnumerable<int> Seen() => list.Object.GetAllBelow<Cell>()
            .Where(cell => cell.Object.ScreenBox.Intersect(view.Object.ScreenBox).Height > 1)
            .OrderByDescending(cell => MathF.Round(cell.Object.ScreenPosition.Y)).ThenBy(cell => cell.Object.ScreenPosition.X)
            .Select(cell => cell.KnewItsList ? cell.Index : -1).ToArray();
    }

    sealed class Costly : Graphic
    {
        public static int Drawn;

        protected override bool IsCostly => true;
        protected override SKRect? Reach(SKRect bounds) => bounds;
        protected override void Draw(SKCanvas canvas, SKRect bounds) => Drawn++;
    }

    [Fact]
    public void Rows_that_run_past_arent_drawn_anew()
    {
        using var surface = SKSurface.Create(new SKImageInfo((int)Screen.WindowPixels.X, (int)Screen.WindowPixels.Y));
        Show(new SceneObject("list") { new RecyclingList { CellSize = new(0, 91.3f), Count = 200, NewCell = () => new SceneObject { new Costly(), new Cell() } } });
        for (var frame = 0; frame < 200; frame++)
        {
            view.Vertical = 1 - frame / 200f;
            Frame();
            Painter.Draw(surface.Canvas);
            // The first frames may draw as they like; counting starts here. In the 179 frames
            // left, at least four rows are in view, so drawing each anew would count more than
            // 700.
            if (frame == 20)
                Costly.Drawn = 0;
        }
        // Now and then one more or one less is to be seen.
        Assert.InRange(Costly.Drawn, 0, 20);
    }
}
