/*
 * Checks what scene objects hear of the pointer, and in which order: presses, drags, clicks,
 * hovering and selection. The small listeners write "name.event" into one shared log; a test shows
 * a few pieces, drives the pointer with At or Tap and compares Seen with the expected line.
 * Reading Seen also empties it, so a second comparison covers only what came after the first.
 * Where just the hit order matters, Hits is asked directly and no event is played.
 */
using System.Numerics;

namespace Engine.Tests;

/// <summary>What objects hear of a finger: in which order, which of them, and what stops it.</summary>
public class PointerTests : TouchWorld
{
    class Ear(List<string> log) : Component
    {
        /// <summary>
        /// The name is put in front because several listeners share one log, and the order between
        /// objects is what the tests compare.
        /// </summary>
        protected void Hear(string what) => log.Add($"{Name}.{what}");
    }

    sealed class Presses(List<string> log) : Ear(log), IPointerDown, IPointerUp, IPointerClick
    {
        public void OnPointerDown(PointerEvent e) => Hear("down");
        public void OnPointerUp(PointerEvent e) => Hear("up");
        public void OnPointerClick(PointerEvent e) => Hear("click");
    }

    sealed class Drags(List<string> log) : Ear(log), IBeginDrag, IDrag, IEndDrag
    {
        public void OnBeginDrag(PointerEvent e) => Hear("begin");
        public void OnDrag(PointerEvent e) => Hear("drag");

        public void OnEndDrag(PointerEvent e)
        {
            // Overwritten at every drag end, so a later drag that ends normally turns it back to
            // false.
            WasCancelled = e.IsCancelled;
            Hear("end");
        }

        public bool WasCancelled { get; private set; }
    }

    sealed class Hovers(List<string> log) : Ear(log), IPointerEnter, IPointerExit
    {
        public void OnPointerEnter(PointerEvent e) => Hear("enter");
        public void OnPointerExit(PointerEvent e) => Hear("exit");
    }

    sealed class Field(List<string> log) : Ear(log), ISelectable
    {
        public void OnSelected() => Hear("selected");
        public void OnDeselected() => Hear("deselected");
    }

    [Fact]
    public void One_object_hears_press_drag_release_and_drag_end_in_order()
    {
        Show(Piece("wheel", 0, 0, 100, new Presses(log), new Drags(log)));
        At(Pointer.Press, 0, 0);
        At(Pointer.Move, 5, 0);
        At(Pointer.Move, 30, 0);
        // The wheel reaches from -50 to 50, so this release is far outside it. The pressed object
        // hears it all the same, up before end, and gets no click. Three places follow the press
        // but two drags are expected: one of them gives none.
        At(Pointer.Release, 5000, 0);
        Assert.Equal("wheel.down wheel.begin wheel.drag wheel.drag wheel.up wheel.end", Seen);
        Tap(0, 0);
        Assert.Equal("wheel.down wheel.up wheel.click", Seen);
    }

    [Fact]
    public void A_list_takes_the_drag_from_the_button_in_it()
    {
        var list = Show(Piece("list", 0, 0, 400, new Drags(log)));
        list.Add(Piece("button", 0, 0, 100, new Presses(log)));
        Tap(0, 0);
        Assert.Equal("button.down button.up button.click", Seen);
        At(Pointer.Press, 0, 0);
        At(Pointer.Move, 0, 30);
        At(Pointer.Release, 0, 30);
        // The button doesn't listen to drags, so its parent takes this one. The button is let go
        // as soon as the list begins, and gets no click though the finger is still above it at 30.
        Assert.Equal("button.down list.begin button.up list.drag list.end", Seen);
    }

    [Fact]
    public void A_click_needs_the_release_on_the_same_object_and_an_eligible_press()
    {
        Show(Piece("a", -200, 0, 100, new Presses(log)));
        Show(Piece("b", 200, 0, 100, new Presses(log)));
        At(Pointer.Press, -200, 0);
        // The finger is over b now, but up goes to a, where the press was, and b hears nothing at
        // all.
        At(Pointer.Release, 200, 0);
        Assert.Equal("a.down a.up", Seen);

        At(Pointer.Press, -200, 0);
        // A cancelled press still ends with up, so an object that shows itself pressed can return
        // to rest; only the click is left out.
        Pointer.Cancel();
        Frame();
        Assert.Equal("a.down a.up", Seen);
    }

    [Fact]
    public void A_window_that_changes_cancels_the_drag_and_the_finger_counts_again_from_its_next_press()
    {
        var drags = new Drags(log);
        Show(Piece("wheel", 0, 0, 100, drags));
        At(Pointer.Press, 0, 0);
        At(Pointer.Move, 30, 0);
        // The resize ends the drag while the finger is still down. The move and the release at 60
        // belong to the old press and must stay silent, hence a single drag in the expected line.
        Screen.Resize(1920, 1080);
        Frame();
        At(Pointer.Move, 60, 0);
        At(Pointer.Release, 60, 0);
        Assert.Equal("wheel.begin wheel.drag wheel.end", Seen);
        Assert.True(drags.WasCancelled);
        At(Pointer.Press, 0, 0);
        At(Pointer.Move, 30, 0);
        At(Pointer.Release, 30, 0);
        Assert.Equal("wheel.begin wheel.drag wheel.end", Seen);
        Assert.False(drags.WasCancelled);
    }

    [Fact]
    public void The_front_most_object_is_hit_by_canvas_then_by_sibling_order()
    {
        var back = Show(Piece("back", 0, 0, 100));
        var front = Show(Piece("front", 0, 0, 100));
        var raised = Piece("raised", 0, 0, 100);
        // As a child of back, raised would come behind front, the later sibling; the order of its
        // own canvas lifts it above both.
        raised.Add(new Canvas { Order = 5 });
        back.Add(raised);
        Assert.Equal([raised, front, back], Hits.At(Vector2.Zero).Select(hit => hit.Object));

        raised.Get<Canvas>()!.Visible = false;
        front.Get<Patch>()!.Touchable = false;
        Assert.Equal([back], Hits.At(Vector2.Zero).Select(hit => hit.Object));
    }

    [Fact]
    public void Touches_pass_through_open_groups_and_clipped_parts()
    {
        var back = Show(Piece("back", 0, 0, 1000));
        var window = Show(Piece("window", 0, 0, 100, new Clip()));
        window.Add(Piece("row", 0, 100, 100));
        // The window ends at 50 and the row runs from 50 to 150, so they share only that edge,
        // which counts as inside. At 51 the row is clipped away and the touch falls through to
        // back.
        Assert.Equal("row", Hits.Front(new(0, 50))!.Name);
        Assert.Same(back, Hits.Front(new(0, 51)));
        window.Add(new OpacityGroup { BlocksTouches = false });
        Assert.Same(back, Hits.Front(new(0, 50)));
    }

    [Fact]
    public void Entering_follows_the_held_pointer_and_a_parent_stays_entered_above_its_children()
    {
        var panel = Show(Piece("panel", 0, 0, 400, new Hovers(log), new Presses(log)));
        panel.Add(Piece("a", -100, 0, 50, new Hovers(log)));
        panel.Add(Piece("b", 100, 0, 50, new Hovers(log)));
        // The child is entered before its parent. It has no press listener, so the press goes up
        // to the panel.
        At(Pointer.Press, -100, 0);
        // From a to b the finger never leaves the panel, which therefore hears neither exit nor
        // enter.
        At(Pointer.Move, 100, 0);
        At(Pointer.Move, 1000, 0);
        Assert.Equal("a.enter panel.enter panel.down a.exit b.enter b.exit panel.exit", Seen);
    }

    [Fact]
    public void A_press_elsewhere_takes_the_selection_away_first()
    {
        Show(Piece("field", -200, 0, 100, new Field(log)));
        Show(Piece("button", 200, 0, 100, new Presses(log)));
        Tap(-200, 0);
        // The button isn't selectable, so nothing takes the field's place and Current ends as
        // null.
        Tap(200, 0);
        Assert.Equal("field.selected field.deselected button.down button.up button.click", Seen);
        Assert.Null(Selection.Current);
    }

    [Fact]
    public void A_touch_within_one_frame_is_seen_by_those_who_ask_once_a_frame()
    {
        Show(Piece("button", 0, 0, 100, new Presses(log)));
        // Both calls come before a single Frame. The release is held back to the second frame, or
        // code that asks once a frame would miss the touch.
        Pointer.Press(Screen.ToWindow(default));
        Pointer.Release(Screen.ToWindow(default));
        Frame();
        Assert.Equal((true, true, false), (Pointer.IsPressed, Pointer.WasPressed, Pointer.WasReleased));
        Frame();
        Assert.Equal((false, false, true), (Pointer.IsPressed, Pointer.WasPressed, Pointer.WasReleased));
        Assert.Equal("button.down button.up button.click", Seen);
    }

    [Fact]
    public void Switched_off_no_object_hears_anything_and_a_press_under_way_is_let_go()
    {
        Show(Piece("button", 0, 0, 100, new Presses(log)));
        At(Pointer.Press, 0, 0);
        Pointer.Enabled = false;
        // The frame after switching off gives the pressed button its up, without a click.
        Frame();
        Tap(0, 0);
        Assert.Equal("button.down button.up", Seen);
        Pointer.Enabled = true;
        Tap(0, 0);
        Assert.Equal("button.down button.up button.click", Seen);
    }
}
