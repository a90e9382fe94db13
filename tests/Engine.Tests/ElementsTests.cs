/*
 * Drives buttons, element lookup and keys through simulated touches and frames. Show and Piece put
 * named objects on the screen, Tap and At send pointer events, and Frame lets queued input arrive.
 * Spy and Field record what reaches them, so the tests can compare whole sequences.
 */
namespace Engine.Tests;

/// <summary>Buttons and typing, and finding elements by name as a player sees them.</summary>
public class ElementsTests : TouchWorld
{
    /// <summary>
    /// Records the states the button asks to be shown, in order, instead of drawing them.
    /// </summary>
    sealed class Spy : Button
    {
        public List<ButtonState> States { get; } = [];
        protected override void Show(ButtonState state, bool instant) => States.Add(state);
    }

    /// <summary>
    /// Gathers text and keys in one string, with keys in angle brackets, so their order can be
    /// checked too.
    /// </summary>
    sealed class Field : Component, ISelectable, IKeyInput
    {
        public string Typed { get; private set; } = "";
        public void OnSelected() { }
        public void OnDeselected() { }
        public void OnText(string text) => Typed += text;
        public void OnKey(KeyPress press) => Typed += $"<{press.Key}>";
    }

    [Fact]
    public void A_button_shows_its_states_and_clicks_only_while_it_and_its_groups_are_open()
    {
        var (spy, clicks) = (new Spy(), 0);
        spy.Clicked = () => clicks++;
        var panel = Show(Piece("panel", 0, 0, 400, new OpacityGroup()));
        panel.Add(Piece("button", 0, 0, 100, spy));
        Tap(0, 0);
        At(Pointer.Move, 300, 0);
        // The first Normal is the button's starting state. The tap brings Highlighted, Pressed and
        // Highlighted again, and moving to 300 leaves the button.
        Assert.Equal([ButtonState.Normal, ButtonState.Highlighted, ButtonState.Pressed, ButtonState.Highlighted, ButtonState.Normal], spy.States);

        panel.Get<OpacityGroup>()!.Interactable = false;
        Assert.Equal(ButtonState.Disabled, spy.State);
        Tap(0, 0);
        // The count is still 1 from the first tap; the one on the disabled group added nothing.
        Assert.Equal(1, clicks);
    }

    [Fact]
    public void Only_what_can_be_seen_and_reached_can_be_tapped()
    {
        // The overlay spans -60 to 60. It hides "covered" (-50 to 50) wholly but leaves "half" (30
        // to 130) a free part to tap.
        foreach (var (name, x) in new[] { ("free", -300), ("covered", 0), ("half", 80), ("faded", 300), ("outside", 3000) })
            Show(Piece(name, x, 0, 100, new Button()));
        Elements.Named("faded")[0].Add(new OpacityGroup { Alpha = 0 });
        Show(Piece("overlay", 0, 0, 120));
        Assert.Equal(["free", "half"], Elements.Tappable().Select(element => element.Name));
    }

    [Theory]
    [InlineData("buy", "/row1/buy")]
    [InlineData("row2/buy", "/row2/buy")]
    [InlineData("/row2/buy", "/row2/buy")]
    [InlineData("buy#2", "/row2/buy")]
    [InlineData("uy", null)]
    public void Twins_are_told_apart_by_parent_route_or_number(string name, string? path)
    {
        for (var row = 1; row <= 2; row++)
            Show(Piece($"row{row}", 0, row * 200, 100)).Add(Piece("buy", 0, 0, 50, new Button()));
        // A bare name gives the first match and #2 the second. "uy" finds nothing, since part of a
        // name isn't enough.
        Assert.Equal(path, Elements.FindVisible(name)?.Path);
    }

    [Fact]
    public void Keys_go_to_the_selected_object_and_are_seen_for_one_frame()
    {
        var field = new Field();
        Show(Piece("field", 0, 0, 100, field));
        // Nothing is selected yet, so this text must not turn up in the field later.
        Keys.Type("lost");
        Frame();
        Tap(0, 0);
        Keys.Type("é");
        Keys.Press(new(Key.Escape));
        Frame();
        Assert.Equal("é<Escape>", field.Typed);
        // Escape is only held down so far; the release counts for the one frame that follows it.
        Assert.False(Keys.WasReleased(Key.Escape));
        Keys.Release(Key.Escape);
        Frame();
        Assert.True(Keys.WasReleased(Key.Escape));
        Frame();
        Assert.False(Keys.WasReleased(Key.Escape));
    }
}
