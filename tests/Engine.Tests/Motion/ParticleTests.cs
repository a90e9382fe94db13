/*
 * Checks particle effects from emission to clean-up: counts, loops, nested effects, flights to a
 * goal, and drawing. The tests derive variants from the shared record dust using with, so dust
 * itself stays unchanged, and attach them to the chest that the constructor puts into the scene.
 * Play or Emit creates particles, Frame ages and moves them, and Live exposes those still flying.
 */
using System.Numerics;
using SkiaSharp;

namespace Engine.Tests;

public class ParticleTests : World
{
    static readonly ParticleEffect dust = new() { Pictures = new(ParticleShapes.Disc), Lifetime = 1, Burst = 5 };

    readonly SceneObject chest;

    public ParticleTests() => chest = Put();

    Particles Add(ParticleEffect effect) => chest.Add(new Particles(effect));

    [Fact]
    public void A_burst_comes_at_once_and_a_stream_over_the_duration()
    {
        var particles = Add(dust with { Rate = 20, Duration = 0.5f });
        particles.Play();
        Assert.Equal(5, particles.Live.Length);
        // Just over the 0.5 s duration at sixty frames a second: 20 a second for half a second
        // makes 10, plus the burst of 5. Playing is over by then, but the particles live on for up
        // to a second.
        Frame(31);
        Assert.Equal(15, particles.Live.Length);
        Assert.False(particles.IsPlaying);
        Assert.True(particles.IsAlive);
        Frame(60);
        Assert.False(particles.IsAlive);
    }

    [Fact]
    public void A_loop_bursts_again_until_it_is_stopped_and_clearing_takes_children_along()
    {
        var particles = Add(dust with { Duration = 0.4f, Loop = true, Lifetime = 0.3f });
        var below = new SceneObject { new Particles(dust) };
        chest.Add(below);
        particles.Play();
        Assert.Equal(5, below.Get<Particles>()!.Live.Length);
        // After 0.35 s the burst, which lives 0.3 s, is gone and the next isn't due before 0.4 s.
        // Five more frames pass that mark.
        Frame(21);
        Assert.Empty(particles.Live.ToArray());
        Frame(5);
        Assert.Equal(5, particles.Live.Length);
        particles.Stop();
        Frame(1);
        Assert.Equal(5, particles.Live.Length);
        particles.StopAndClear();
        // The child's particles live a full second and would still fly here, so only the clearing
        // can have ended them.
        Assert.False(particles.IsAlive || below.Get<Particles>()!.IsAlive);
    }

    [Fact]
    public void Played_on_an_object_it_cleans_up_after_itself_also_when_hidden()
    {
        (dust with { Below = [dust with { Lifetime = 1.5f }] }).PlayOn(chest);
        // At 1.25 s the upper effect has died out, but the one below lives 1.5 s and keeps their
        // common object. It goes once both are over, at about 1.58 s.
        Frame(75);
        Assert.Single(chest.Children);
        Frame(20);
        Assert.Empty(chest.Children);

        ParticleEffects.StarBurst.PlayOn(chest);
        // Hiding removes the object at once, with no frame in between.
        chest.Active = false;
        Assert.Empty(chest.Children);
        Assert.Empty(Errors);
    }

    [Fact]
    public void Particles_fly_to_a_moving_goal_and_tell_each_arrival_and_the_last_one()
    {
        var log = new List<string>();
        var goal = Put();
        goal.Position = new(0, 500);
        var particles = Add(dust with { Speed = 300, Lifetime = (0.5f, 1) }).FlyTo(goal, () => log.Add("one"), () => log.Add("all"));
        particles.Play();
        var lastSeen = float.MaxValue;
        // 610 frames of 1/600 s outlast the longest lifetime of one second. Such short frames
        // catch each particle with less than 0.002 s left, just before it arrives; if none were
        // caught, lastSeen would keep its huge start value and fail the range check.
        for (var i = 0; i < 610; i++)
        {
            goal.X = i / 5f;
            Frame(1, 1 / 600.0);
            foreach (var particle in particles.Live)
                if (particle.Remaining < 0.002f)
                    lastSeen = Vector2.Distance(particle.Position, goal.ScreenPosition);
        }
        Assert.Equal("one one one one one all", string.Join(" ", log));
        Assert.InRange(lastSeen, 0, 15);
    }

    [Fact]
    public void Detached_particles_stay_where_the_object_was()
    {
        var trail = Add(dust with { Detached = true });
        trail.Emit(1);
        chest.Position = new(200, 0);
        trail.Emit(1);
        Frame();
        Assert.Equal([0, 200], trail.Live.ToArray().Select(particle => particle.Position.X));
    }

    [Fact]
    public void Particles_can_be_read_and_changed_in_flight()
    {
        var particles = Add(dust);
        particles.Emit(3);
        // The ref makes the loop write into the live particles themselves; a plain copy would lose
        // the velocity. At 60 a second, one frame moves them by 1, and the particle with no time
        // remaining is dropped.
        foreach (ref var particle in particles.Live)
            particle.Velocity = new(60, 0);
        particles.Live[0].Remaining = 0;
        Frame();
        Assert.Equal([1f, 1f], particles.Live.ToArray().Select(particle => MathF.Round(particle.Position.X, 3)));
    }

    [Fact]
    public void They_are_drawn_where_they_are()
    {
        chest.Position = new(100, 200);
        Add(dust with { Size = 80, Colors = [SKColors.Red], Detached = true }).Emit(1);
        Frame();
        using var surface = SKSurface.Create(new SKImageInfo(1080, 1920));
        Painter.Draw(surface.Canvas);
        using var pixels = surface.PeekPixels();
        // The world's y points up from the centre of the picture, so (100, 200) lands at pixel
        // (640, 760). The second probe lies 60 to the right, outside the disc's radius of 40.
        Assert.Equal(SKColors.Red, pixels.GetPixelColor(640, 760));
        Assert.Equal(Painter.Background, pixels.GetPixelColor(700, 760));
    }

    [Fact]
    public void Flying_costs_no_memory()
    {
        var particles = Add(ParticleEffects.Snow);
        particles.Play();
        // Lets the effect warm up before measuring, so that allocations of the first frames don't
        // count.
        Frame(60);
        var before = GC.GetAllocatedBytesForCurrentThread();
        Frame(10);
        Assert.Equal(before, GC.GetAllocatedBytesForCurrentThread());
    }
}
