/*
 * Plays script lines against a small scene and checks what they touch, print and report. Play runs
 * a Script frame by frame together with the game until it is over, and a ScriptException from a
 * failed step passes through it to the test. Buttons note their clicks in a list, and Slate notes
 * the letters the pointer passes.
 */
using System.Numerics;

namespace Engine.Tests;

/// <summary>Scripts play through the same pointer as a finger, and say why a step failed.</summary>
public class ScriptTests : TouchWorld
{
    readonly List<string> clicks = [];

    SceneObject ShowButton(string name, float x, float y) =>
        Show(Piece(name, x, y, 100, new Button { Clicked = () => clicks.Add(name) }));

    sealed class Slate : Component, IDrag, IPointerDown, ISwipeTarget
    {
        static readonly Dictionary<char, Vector2> places = new() { ['A'] = new(0, 0), ['B'] = new(200, 0), ['C'] = new(200, 200) };

        public string Passed { get; private set; } = "";

        /// <summary>
        /// Null means a letter has no place here. The match is case-sensitive, so "abc" has no
        /// path, while empty text gives an empty one.
        /// </summary>
        public IReadOnlyList<Vector2>? PathOf(string letters) =>
            letters.All(places.ContainsKey) ? letters.Select(letter => places[letter]).ToArray() : null;

        public IEnumerable<string> OpenWords => new[] { "AB", "CBA" }.Where(word => !Passed.Contains(word));

        public void OnPointerDown(PointerEvent e) => Pass(e);
        public void OnDrag(PointerEvent e) => Pass(e);

        void Pass(PointerEvent e)
        {
            foreach (var (letter, place) in places)
                if (Vector2.Distance(place, e.Position) < 1 && !Passed.EndsWith(letter))
                    Passed += letter;
        }
    }

    static string Play(params string[] lines)
    {
        var output = new StringWriter();
        var script = new Script(new ScriptLines(lines), output);
        while (!script.IsOver)
        {
            // The script acts first, so that the game frame after it handles the touch it has just
            // made.
            script.Frame(1 / 60.0);
            Frame();
        }
        return output.ToString().ReplaceLineEndings("\n");
    }

    [Fact]
    public void Steps_play_one_after_the_other()
    {
        // The button reaches from 450 to 550 and the slate only up to 450, so the tap in the
        // button's middle isn't covered.
        ShowButton("play", 0, 500);
        var slate = new Slate();
        Show(Piece("slate", 0, 0, 900, slate));
        var began = Clock.RealNow;
        var output = Play("# a comment", "", "tap play", "swipe CBA", "wait 0.5", "list");
        Assert.Equal(["play"], clicks);
        Assert.Equal("CBA", slate.Passed);
        // The wait alone takes 0.5 seconds, which leaves the tap and the swipe less than half a
        // second together.
        Assert.InRange(Clock.RealNow - began, 0.5, 1);
        Assert.Equal("play\t\t0,500\nslate\t\t0,0\n", output);
    }

    [Fact]
    public void A_tap_waits_a_moment_for_its_element()
    {
        var button = ShowButton("late", 0, 0);
        button.Active = false;
        // The timer sits on another object that is active from the start; it switches the button
        // on after a second, while the tap is already waiting.
        Show(Piece("timer", 0, 900, 10, new Button())).Get<Button>()!.After(1, () => button.Active = true);
        Play("tap late");
        Assert.Equal(["late"], clicks);
    }

    [Theory]
    [InlineData("tap nobody", "nothing here is called nobody")]
    [InlineData("tap covered", "covered is covered by /overlay")]
    [InlineData("tap closed", "closed is disabled")]
    [InlineData("tap overlay", "overlay doesn't answer to taps")]
    [InlineData("until nobody", "it didn't appear within 30 seconds")]
    [InlineData("swipe abc", "these letters can't be swiped here")]
    [InlineData("solve", "there is nothing to play")]
    [InlineData("type hello", "nothing takes text now: tap a text field first")]
    [InlineData("drag covered", "say drag NAME to NAME")]
    [InlineData("picture x.png", "the game is paused", "pause")]
    [InlineData("jump", "no such step; there are tap, touch, swipe")]
    public void A_failed_step_says_why(string line, string why, string before = "wait 0")
    {
        ShowButton("covered", 0, 0);
        ShowButton("closed", 0, 500).Get<Button>()!.Interactable = false;
        // Shown last and 300 wide, it lies over "covered" in the middle but ends at 150, well
        // short of "closed" at 500. Without a Button it has nothing to tap.
        Show(Piece("overlay", 0, 0, 300));
        var failure = Assert.Throws<ScriptException>(() => Play(before, line));
        // The line under test is always the second, after the one in before. Only the start is
        // compared, as the message may go on, for instance with more step names.
        Assert.StartsWith($"script line 2, {line}: {why}", failure.Message);
        Assert.Empty(clicks);
    }
}
