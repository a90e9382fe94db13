/*
 * Checks that punches, shakes and jumps move what is drawn and then leave no trace. A small mark
 * hangs 10 to the right of the tile's centre, so a turn or a change of scale shifts it just as a
 * move does, and Drawn reads its place on the screen. The tests begin effects, run frames past
 * their end or kill them, and compare Drawn or the tile's own values with the rest state.
 */
using System.Numerics;

namespace Engine.Tests;

public class ShakeTests : World
{
    readonly SceneObject tile, mark;

    public ShakeTests()
    {
        tile = Put();
        // Shows what is drawn: the tile's own place never trembles.
        mark = new SceneObject { Position = new(10, 0) };
        tile.Add(mark);
    }

    Vector2 Drawn => mark.ScreenPosition;

    /// <summary>
    /// Every kind lasts one second, because the test below relies on 25 frames falling inside it
    /// and 65 frames outlasting it.
    /// </summary>
    public static TheoryData<string, Func<SceneObject, Tween>> Kinds => new()
    {
        { "punched position", tile => tile.PunchPosition(new(0, 50), 1) },
        { "punched rotation", tile => tile.PunchRotation(30, 1) },
        { "punched scale", tile => tile.PunchScale(0.5f, 1) },
        { "shaken position", tile => tile.ShakePosition(20, 1, fade: false) },
        { "shaken rotation", tile => tile.ShakeRotation(20, 1, randomness: 0) },
        { "shaken scale", tile => tile.ShakeScale(0.4f, 1, randomness: 0) },
        { "jump", tile => tile.Jump(100, 1, 3) },
    };

    [Theory]
    [MemberData(nameof(Kinds))]
    public void It_moves_and_comes_back_when_it_ends_or_is_killed(string name, Func<SceneObject, Tween> begin)
    {
        Assert.NotEmpty(name);
        // Both endings run on the same tile, so anything left over from the first would show in
        // the second.
        foreach (var kill in new[] { false, true })
        {
            var tween = begin(tile);
            var furthest = 0f;
            for (var i = 0; i < 25; i++)
            {
                Frame();
                furthest = MathF.Max(furthest, Vector2.Distance(Drawn, new(10, 0)));
            }
            Assert.InRange(furthest, 1.5f, 100);
            if (kill)
                tween.Kill();
            else
                Frame(40);
            Assert.Equal(0, Vector2.Distance(Drawn, new(10, 0)), 0.001f);
        }
    }

    [Fact]
    public void Quick_taps_and_a_move_at_the_same_time_leave_no_trace()
    {
        tile.MoveXTo(100, 0.5f);
        // A tap every 4 frames with effects of 18 frames keeps several alive at once. The last
        // ones end at frame 54, before the check at frame 60; the expected 110 is the move's 100
        // plus the mark's offset.
        for (var i = 0; i < 10; i++)
        {
            tile.PunchScale(0.2f, 0.3f);
            tile.ShakePosition(10, 0.3f);
            Frame(4);
        }
        Frame(20);
        Assert.Equal(110, Drawn.X, 0.001f);
        Assert.Equal(Vector2.One, tile.Scale);
    }

    [Fact]
    public void What_has_shaken_or_turned_around_is_exactly_upright()
    {
        for (var i = 0; i < 20; i++)
        {
            tile.ShakeRotation(50, 0.4f, vibrato: 30);
            Frame(30);
            // Compared without tolerance: even a tiny rounding rest in the matrix would mean the
            // tile isn't quite upright.
            Assert.Equal(0, tile.ToScreen.M12);
        }
        tile.Rotation = 360;
        Assert.Equal(0, tile.ToScreen.M12);
    }

    [Fact]
    public void Another_parent_during_a_shake_keeps_the_place_at_rest()
    {
        var other = new SceneObject { Position = new(300, 0) };
        Scenes.Active!.Add(other);
        tile.PunchRotation(90, 1);
        Frame(8);
        // The new local place must come from the tile at rest, not from its momentary swing, or
        // the swing would become permanent.
        tile.MoveTo(other, keepWorldPlace: true);
        Frame(60);
        Assert.Equal((0, new Vector2(-300, 0)), (tile.Rotation, tile.Position));
    }

    [Fact]
    public void A_jump_elsewhere_rises_and_lands()
    {
        tile.JumpTo(new(100, 0), 80, 1);
        Frame(30);
        // Halfway in time the tile is at 50, the mark 10 further, and the single jump at its peak.
        Assert.Equal(60, Drawn.X, 1f);
        Assert.Equal(80, Drawn.Y, 1f);
        Frame(31);
        Assert.Equal(new Vector2(110, 0), Drawn);
    }
}
