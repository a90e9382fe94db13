/*
 * Checks single tweens: start values, endings, rounds, easing, time scale, routines that wait for
 * them, and memory. Tests start tweens on the shared tile or through Tweens, advance time with
 * Tenths, and compare values with those worked out from linear easing where the way between
 * matters. Callbacks write to the inherited log, which Seen returns and empties.
 */
using System.Collections;
using System.Numerics;
using SkiaSharp;

namespace Engine.Tests;

/// <summary>Frames are a tenth of a second, so ten of them make one.</summary>
public class TweenTests : World
{
    readonly SceneObject tile;

    public TweenTests() => tile = Put();

    static void Tenths(int count) => Frame(count, 0.1);

    [Fact]
    public void A_tween_starts_from_the_value_its_turn_finds_and_ends_exactly()
    {
        tile.MoveXTo(100, 1).Ease(Ease.Linear).After(0.5f).Then(() => log.Add("there"));
        // Set after the tween is made but before its delay is over, so the tween must start from
        // 50: halfway, at 1 s, it stands at 75, and it ends at 1.5 s.
        tile.X = 50;
        Tenths(5);
        Assert.Equal(50, tile.X, 0.01f);
        Tenths(5);
        Assert.Equal(75, tile.X, 0.01f);
        Tenths(4);
        Assert.Equal("", Seen);
        Tenths(1);
        Assert.Equal("there", Seen);
        Assert.Equal(100f, tile.X);
        Assert.Equal(0, Tweens.Playing);
    }

    [Fact]
    public void Killing_leaves_it_where_it_is_and_completing_runs_what_is_due()
    {
        var killed = tile.MoveXTo(100, 1).Ease(Ease.Linear).Then(() => log.Add("killed"));
        var completed = tile.MoveYTo(100, 1).Then(() => log.Add("completed"));
        Tenths(5);
        killed.Kill();
        completed.Complete();
        // Completing twice must run the callback only once.
        completed.Complete();
        Tenths(10);
        Assert.Equal(new Vector2(50, 100), tile.Position);
        Assert.Equal("completed", Seen);
    }

    [Fact]
    public void All_tweens_of_an_object_end_together_also_those_of_its_components()
    {
        var group = tile.Add(new OpacityGroup());
        tile.MoveXTo(100, 1);
        group.FadeTo(0, 1).Ease(Ease.Linear);
        Tenths(5);
        // Called on the object, it also reaches the fade that belongs to its component, which
        // therefore stays at one half.
        tile.KillTweens();
        Assert.False(tile.HasTweens);
        Tenths(5);
        Assert.Equal(0.5f, group.Alpha, 0.01f);

        tile.MoveXTo(0, 1);
        // Takes effect at once: the end value is there without another frame.
        tile.CompleteTweens();
        Assert.Equal(0f, tile.X);
    }

    [Fact]
    public void A_tween_ends_silently_with_its_object()
    {
        tile.MoveXTo(100, 0.2f).Then(() => log.Add("never"));
        // The sequence outlives the tile. Its step ends without running its own callback, yet the
        // call behind it still comes.
        new Sequence().Append(tile.ScaleTo(2, 0.3f).Then(() => log.Add("never"))).Call(() => log.Add("goes on"));
        Tenths(1);
        tile.Destroy();
        Tenths(5);
        Assert.Equal("goes on", Seen);
        Assert.Empty(Errors);
    }

    [Theory]
    [InlineData(false, 3, new[] { 50f, 0, 50, 0, 50, 100 })]
    [InlineData(true, 3, new[] { 50f, 100, 50, 0, 50, 100 })]
    [InlineData(true, 2, new[] { 50f, 100, 50, 0, 0, 0 })]
    public void Rounds_start_over_or_turn_back(bool turnsBack, int rounds, float[] expected)
    {
        var tween = tile.MoveXTo(100, 0.2f).Ease(Ease.Linear).Then(() => log.Add("end"));
        _ = turnsBack ? tween.Yoyo(rounds) : tween.Loop(rounds);
        Tenths(1);
        // The projection is lazy: for each expected value it reads the place first and only then
        // lets the next tenth pass.
        Assert.Equal(expected, expected.Select(_ =>
        {
            var x = MathF.Round(tile.X);
            Tenths(1);
            return x;
        }));
        Assert.Equal("end", Seen);
    }

    [Fact]
    public void An_endless_tween_goes_on_until_it_is_completed_and_then_rests_where_it_began()
    {
        var pulse = tile.ScaleTo(1.2f, 0.4f).Yoyo();
        // Over a hundred seconds, some 250 rounds, and still not over.
        Tenths(1003);
        Assert.False(pulse.IsOver);
        // With no last round to end on, completing goes back to the start value.
        pulse.Complete();
        Assert.Equal(Vector2.One, tile.Scale);
    }

    [Fact]
    public void Real_time_goes_on_while_the_game_stands_still()
    {
        Clock.Scale = 0;
        tile.MoveXTo(100, 0.3f);
        // Only this tween ignores the clock's scale of 0, so y arrives while x never leaves 0.
        tile.MoveYTo(100, 0.3f).RealTime();
        Tenths(4);
        Assert.Equal(new Vector2(0, 100), tile.Position);
    }

    [Fact]
    public void A_routine_can_wait_for_a_tween_also_for_a_killed_one()
    {
        var owner = tile.Add(new Canvas());
        var second = tile.MoveYTo(100, 9);
        owner.StartRoutine(Steps());
        Tenths(4);
        Assert.Equal("begun first", Seen);
        // A killed tween counts as over, so the routine goes on in the next frame instead of
        // waiting out the 9 seconds.
        second.Kill();
        Tenths(1);
        Assert.Equal("second", Seen);

        IEnumerator Steps()
        {
            log.Add("begun");
            yield return tile.MoveXTo(100, 0.2f);
            log.Add("first");
            yield return second;
            log.Add("second");
        }
    }

    [Theory]
    [InlineData(350, 10, 370)]
    [InlineData(10, 350, -10)]
    [InlineData(725, 0, 720)]
    public void The_shorter_way_round(float from, float to, float end)
    {
        tile.Rotation = from;
        tile.TurnShortTo(to, 0.1f);
        Tenths(2);
        Assert.Equal(end, tile.Rotation, 0.01f);
    }

    [Fact]
    public void Counting_shows_each_number_once_and_can_go_by_speed()
    {
        var shown = new List<int>();
        Tweens.Count(3, 0, 1, shown.Add);
        // The duration follows from the distance: 20 numbers at 40 a second take 0.5 s.
        var atSpeed = Tweens.CountAtSpeed(10, 30, 40, _ => { });
        Tenths(12);
        Assert.Equal([3, 2, 1, 0], shown);
        Assert.Equal(0.5, atSpeed.Duration, 0.001);
    }

    [Fact]
    public void Colours_and_own_values_move_too()
    {
        var color = SKColors.Black;
        Tweens.To(() => color, value => color = value, SKColors.White, 0.2f).Ease(Ease.Linear);
        Tenths(1);
        // Half of 255 is 127.5, which is rounded up.
        Assert.Equal(new SKColor(128, 128, 128), color);
    }

    [Fact]
    public void A_failing_callback_is_logged_and_stops_nobody()
    {
        tile.MoveXTo(100, 0.1f).Then(() => throw new InvalidOperationException("boom"));
        tile.MoveYTo(100, 0.1f);
        Tenths(3);
        Assert.Contains("boom", Assert.Single(Errors).Text);
        Assert.Equal(100f, tile.Y);
    }

    [Fact]
    public void Running_tweens_allocate_nothing()
    {
        // A minute each, so no tween ends or turns while the allocations are counted. The three
        // frames before the measurement take the cost of starting.
        for (var i = 0; i < 1000; i++)
            Put().MoveTo(new(100, 100), 60).Yoyo();
        Frame(3);
        var before = GC.GetAllocatedBytesForCurrentThread();
        Frame(10);
        Assert.Equal(before, GC.GetAllocatedBytesForCurrentThread());
    }

    [Fact]
    public void A_flash_ends_where_it_began()
    {
        tile.MoveXTo(100, 0.8f).Ease(Ease.Flash(2));
        var seen = new List<float>();
        for (var i = 0; i < 8; i++)
        {
            Tenths(1);
            seen.Add(MathF.Round(tile.X));
        }
        // Two flashes in 0.8 s: each goes to 100 in two tenths and back to 0 in two more, so the
        // tween rests at its start value although its target is 100.
        Assert.Equal([50, 100, 50, 0, 50, 100, 50, 0], seen);
    }

    /// <summary>
    /// Reads the public fields by reflection, so a newly added ease is tested without an entry
    /// here. Eases made by a method, such as Flash, are left out, as they needn't end at 1.
    /// </summary>
    public static TheoryData<string> Eases => [.. typeof(Ease).GetFields().Select(f => f.Name)];

    [Theory]
    [MemberData(nameof(Eases))]
    public void Every_ease_leads_from_start_to_end_without_a_jump(string name)
    {
        var ease = (Ease)typeof(Ease).GetField(name)!.GetValue(null)!;
        const int steps = 2000;
        // The largest change between neighbouring samples. A linear ease changes by 0.0005 a step,
        // so the limit allows a hundred times that but catches a jump.
        var steepest = Enumerable.Range(0, steps).Max(i => MathF.Abs(ease.At((i + 1f) / steps) - ease.At((float)i / steps)));
        Assert.Equal((0, 1), (ease.At(0), ease.At(1)));
        Assert.InRange(steepest, 0, 0.05f);
    }
}
