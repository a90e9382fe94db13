/*
 * Pins down the edge cases of the small helpers in Tools and of the extension methods for objects,
 * lists, dictionaries, vectors, colours and bits. Most tests call a helper directly and compare
 * its result. Those on scenes, cooldowns and rotation go through the running world of GameWorld,
 * its frames and its device clock, so there the order of calls matters.
 */
using System.Numerics;
using Engine;
using SkiaSharp;

namespace Game.Tests;

public class UtilityTests : GameWorld
{
    [Fact]
    public void Lists_are_read_from_and_written_to_texts()
    {
        // Empty items are skipped, so "3,,5" gives two numbers, and a null text gives an empty
        // list.
        Assert.Equal([3, 5], Tools.BuildListFromString<int>("3,,5", ','));
        Assert.Empty(Tools.BuildListFromString<string>(null));
        Assert.Equal("a|b", Tools.BuildStringFromCollection(["a", "b"]));
        // Leading and repeated separators leave no empty groups. For lines it is otherwise: "\r\n"
        // is one break, but "\r\r" is two with an empty line between them.
        Assert.Equal([[1, 2], [4]], Tools.Split([0, 1, 2, 0, 0, 4], item => item == 0));
        Assert.Equal(["a", "b", "", "c"], Tools.SeparateLines("a\r\nb\r\rc"));
    }

    /// <summary>
    /// The expected index comes first, then the weights. When they are all zero the last index is
    /// chosen; otherwise an index of weight zero must not turn up in 50 draws.
    /// </summary>
    [Theory]
    [InlineData(1, 0f, 0f)]
    [InlineData(1, 0f, 2f)]
    [InlineData(0, 5f, 0f)]
    public void Weights_decide_the_choice(int expected, params float[] weights) =>
        Assert.All(Enumerable.Range(0, 50), _ => Assert.Equal(expected, Tools.ChooseRandomWithProbs(weights)));

    [Fact]
    public void Points_are_placed_beside_a_line()
    {
        // The middle (1, 0) is moved by 1 at right angles to the line, which gives (1, 1). Two
        // equal points have no direction, so the point itself comes back.
        Assert.Equal(new(1, 1), Tools.GetMiddlePoint(new(0, 0), new(2, 0), 1));
        Assert.Equal(Vector2.One, Tools.GetMiddlePoint(Vector2.One, Vector2.One, 1));
        // The sign tells the side of the line: 1 above, -1 below and 0 on it, even beyond its end
        // as at x = 5.
        Assert.Equal((1, -1, 0), (Tools.GetSign(new(0, 0), new(2, 0), new(1, 1)), Tools.GetSign(new(0, 0), new(2, 0), new(1, -1)), Tools.GetSign(new(0, 0), new(2, 0), new(5, 0))));
        // The second argument is a margin that widens the screen: a height of 5.1 is outside
        // without it and inside with .2.
        Assert.True(Tools.IsOutOfScreen(new(0, 5.1f), 0));
        Assert.False(Tools.IsOutOfScreen(new(0, 5.1f), .2f));
    }

    [Fact]
    public void Objects_turn_to_what_they_look_at_and_keep_their_other_coordinates()
    {
        var hand = Scenes.Create("hand", new Label("hand"));
        hand.SetLocalX(30);
        hand.SetLocalY(40);
        hand.MoveLocalY(-10);
        Assert.Equal(new(30, 30), hand.LocalPosition);
        // The target lies to the right, and an object without rotation points up, hence -90
        // degrees.
        hand.LookAt2D(hand.WorldPosition + new Vector2(1, 0), angle: 0);
        Assert.Equal(-90, hand.Rotation);
    }

    [Fact]
    public void A_seed_gives_the_same_order_of_the_same_items()
    {
        var (first, second) = (Enumerable.Range(0, 9).ToList(), Enumerable.Range(0, 9).ToList());
        first.Shuffle(3);
        second.Shuffle(3);
        Assert.Equal(first, second);
        // Sorting the shuffled list gives the numbers back, so no item is lost or doubled.
        Assert.Equal(Enumerable.Range(0, 9), first.Order());
        Assert.NotEqual(Enumerable.Range(0, 9), first);
    }

    [Fact]
    public void A_first_question_may_start_the_cooldown()
    {
        var clock = new MovableClock();
        DateTimeCheat.Device = clock;
        // The first question is answered with true and starts the 60 seconds. Refused questions
        // don't start them again: the one at 59.9 seconds is refused, yet 0.2 seconds later the
        // action is available.
        Assert.True(Tools.IsActionAvailable("ad", 60));
        Assert.False(Tools.IsActionAvailable("ad", 60, availableFirstTime: false));
        clock.Time += TimeSpan.FromSeconds(59.9);
        Assert.False(Tools.IsActionAvailable("ad", 60));
        clock.Time += TimeSpan.FromSeconds(0.2);
        Assert.True(Tools.IsActionAvailable("ad", 60));
        // The clock is static and would otherwise stay in place for later tests.
        DateTimeCheat.Device = TimeProvider.System;
    }

    [Theory]
    [InlineData("Game_Neon", "Game")]
    [InlineData("minigame_framework", "minigame_framework")]
    public void A_reload_asks_for_the_scene_in_the_look_of_now(string open, string expected)
    {
        Scenes.Load(open);
        Frame();
        Tools.ReloadScene(useScreenFader: true);
        Frame();
        Assert.Equal(expected, Scenes.Active!.Name);
        // A scene that can't be loaded leaves the active one in place and is reported as a single
        // error with its name.
        Tools.FadeAndLoadScene("Bootstrap_Neon");
        Frame();
        Assert.Equal(expected, Scenes.Active.Name);
        Assert.Contains("Bootstrap_Neon", Assert.Single(Errors).Text);
        Errors.Clear();
    }

    [Fact]
    public void Reading_a_missing_default_adds_it()
    {
        var map = new Dictionary<int, string>();
        Assert.Equal("x", map.GetOrDefault(3, "x"));
        // The first call has stored "x", so the second default is ignored.
        Assert.Equal("x", map.GetOrDefault(3, "y"));
        Assert.Equal("x", map[3]);
    }

    /// <summary>
    /// The first pair is both the anchor and the pivot of SetUIAnchor. SetUIAnchorPlain sets the
    /// same pivot but takes its anchor from the second pair: centerRight lies at (1, .5) in one and
    /// at (.5, 1) in the other.
    /// </summary>
    [Theory]
    [InlineData(Anchor.centerRight, 1, .5f, .5f, 1)]
    [InlineData(Anchor.bottomRight, 1, 0, 0, 1)]
    [InlineData(Anchor.topLeft, 0, 1, 0, 1)]
    public void The_older_anchors_keep_their_own_points(Anchor anchor, float x, float y, float olderX, float olderY)
    {
        var rect = new SceneObject();
        rect.SetUIAnchor(anchor);
        Assert.Equal((Anchors.At(x, y), new Vector2(x, y)), (rect.Anchors, rect.Pivot));
        rect.SetUIAnchorPlain(anchor);
        Assert.Equal((Anchors.At(olderX, olderY), new Vector2(x, y)), (rect.Anchors, rect.Pivot));
        // Anchor.none leaves the anchors as the call before set them.
        rect.SetUIAnchor(Anchor.none);
        Assert.Equal(Anchors.At(olderX, olderY), rect.Anchors);
    }

    [Fact]
    public void Vectors_colours_and_bits_are_read_from_their_forms()
    {
        Assert.Equal(new Vector3(1, -2.5f, 3), default(Vector3).Parse("(1.0, -2.5, 3.0)"));
        // Channels are fractions of 255, so 0.200 becomes 51.
        Assert.Equal(new SKColor(255, 0, 51, 255), default(SKColor).Parse("RGBA(1.000, 0.000, 0.200, 1.000)"));
        Assert.Throws<FormatException>(() => default(Vector3).Parse("(1, 2)"));
        // A shift of an int uses the lowest five bits of its count, so bit 35 is bit 3 and 1
        // becomes 1 + 8 = 9.
        Assert.Equal((9, 1, true), (1.SetBit(35), 9.UnsetBit(3), 8.IsBitSet(3)));
    }
}
