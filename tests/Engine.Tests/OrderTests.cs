/*
 * Pins down the order in which hooks, routines, scene events and destruction happen. Spy is a
 * component that writes a word for each hook into the shared log; the tests put spies into the
 * scene, advance frames, and compare the joined entries with one expected line. Seen empties the
 * log as it is read, so reading it into a discard drops the entries of the set-up. Frames of zero
 * length keep fixed steps out of the expected line, and a disabled spy keeps its hooks out while
 * its routines go on.
 */
using System.Collections;

namespace Engine.Tests;

/// <summary>The order that the whole game relies on: life of components, frame phases, routines, scenes, destruction.</summary>
public class OrderTests : World
{
    sealed class Spy(List<string> log, string name = "") : Component
    {
        /// <summary>
        /// Run inside the hook, right after its entry is logged, so a test can destroy the object
        /// or throw at exactly that moment.
        /// </summary>
        public Action? WhenCreated, WhenStarted;

        protected override void OnCreated()
        {
            log.Add(name + "created");
            WhenCreated?.Invoke();
        }

        protected override void OnStarted()
        {
            log.Add(name + "started");
            WhenStarted?.Invoke();
        }

        protected override void OnEnabled() => log.Add(name + "enabled");
        protected override void OnFixedStep() => log.Add(name + "step");
        protected override void OnFrame() => log.Add(name + "frame");
        protected override void OnAfterFrame() => log.Add(name + "after");
        protected override void OnDisabled() => log.Add(name + "disabled");
        protected override void OnDestroyed() => log.Add(name + "destroyed");
    }

    [Fact]
    public void A_frame_runs_its_phases_in_order()
    {
        var spy = new Spy(log);
        Put(spy);
        Frame();
        _ = Seen;

        // A routine runs up to its first yield as soon as it is started, so "begun" comes before
        // the frame and both inner waits are already pending when it begins.
        spy.StartRoutine(Waits());
        spy.After(0, () => log.Add("call"));
        // The frame goes: fixed step, routines waiting for it, frame hook, routines waiting for a
        // frame, delayed calls, after-frame hook, drawing, and end-of-frame waits.
        Loop.Frame(0.02, () => log.Add("draw"));
        Assert.Equal("begun step fixed frame next call after draw end", Seen);

        IEnumerator Waits()
        {
            log.Add("begun");
            spy.StartRoutine(Single(Wait.FixedStep, "fixed"));
            spy.StartRoutine(Single(Wait.EndOfFrame, "end"));
            yield return null;
            log.Add("next");
        }
    }

    /// <summary>
    /// Waits once for whatever it is given, then logs the entry, so the entry's position shows when
    /// that wait ended.
    /// </summary>
    IEnumerator Single(object? wait, string entry)
    {
        yield return wait;
        log.Add(entry);
    }

    [Fact]
    public void Life_runs_from_created_to_destroyed_and_destruction_holds_at_once()
    {
        var spy = new Spy(log);
        var subject = Put(spy);
        Assert.Equal("created enabled", Seen);
        // The start hook is held back until the first frame, while creation and enabling happen on
        // joining the scene.
        Frame(1, 0);
        Assert.Equal("started frame after", Seen);

        subject.Active = false;
        // Switching off and on repeats only the enabled pair; created and started don't come a
        // second time.
        subject.Active = true;
        Assert.Equal("disabled enabled", Seen);

        subject.Destroy();
        // From the call on the component counts as gone and can't be found, though its last hook
        // runs only in the next frame.
        Assert.False(spy.Exists());
        Assert.Null(Scenes.Find<Spy>(includeInactive: true));
        Assert.Equal("disabled", Seen);
        Frame();
        Assert.Equal("destroyed", Seen);
    }

    [Fact]
    public void An_inactive_object_is_created_at_its_first_activation()
    {
        var subject = new SceneObject { Active = false };
        subject.Add(new Spy(log));
        Scenes.Active!.Add(subject);
        Frame();
        Assert.Equal("", Seen);
        subject.Active = true;
        Assert.Equal("created enabled", Seen);
    }

    [Fact]
    public void A_component_destroyed_in_its_created_hook_never_starts()
    {
        var spy = new Spy(log);
        spy.WhenCreated = () => spy.Object.Destroy();
        Put(spy);
        Frame(2);
        // No "enabled" and hence no "disabled" either: those hooks come as a pair.
        Assert.Equal("created destroyed", Seen);
    }

    [Fact]
    public void An_end_of_frame_wait_begun_at_the_end_of_a_frame_ends_in_the_next()
    {
        var frames = 0;
        Put(new Spy(log)).Get<Spy>()!.StartRoutine(Count());
        Frame(40);
        // Each pass of the loop begins its next wait while the end of a frame is being handled.
        // Were that wait met in the same frame, the count would exceed the number of frames.
        Assert.Equal(40, frames);

        IEnumerator Count()
        {
            while (true)
            {
                yield return Wait.EndOfFrame;
                frames++;
            }
        }
    }

    [Fact]
    public void A_routine_that_waited_for_a_frame_waits_for_another_routine_all_the_same()
    {
        var spy = new Spy(log);
        Put(spy);
        spy.Enabled = false;
        _ = Seen;
        spy.StartRoutine(Outer());
        // Outer resumes in frame 1 and starts Inner, whose four waits end in frames 2 to 5. So
        // nothing is logged after four frames and both entries are there after six; Outer must not
        // be woken early by its former wait for a frame.
        Frame(4);
        Assert.Equal("", Seen);
        Frame(2);
        Assert.Equal("inner outer", Seen);

        IEnumerator Outer()
        {
            yield return null;
            yield return spy.StartRoutine(Inner());
            log.Add("outer");
        }

        IEnumerator Inner()
        {
            for (var frame = 0; frame < 4; frame++)
                yield return null;
            log.Add("inner");
        }
    }

    [Fact]
    public void A_routine_ends_with_its_object_not_with_its_component_and_takes_nested_steps_along()
    {
        var spy = new Spy(log);
        var subject = Put(spy);
        var ticks = 0;
        spy.StartRoutine(Outer());
        spy.Enabled = false;
        Frame(3);
        Assert.Equal(3, ticks);
        // Deactivating the object ends the routine for good, and activating it again doesn't
        // resume it. Disabling only the component, as above, left it running.
        subject.Active = false;
        subject.Active = true;
        Frame(3);
        Assert.Equal(3, ticks);

        IEnumerator Outer()
        {
            // Yields the bare enumerator without StartRoutine, so Inner runs as part of this
            // routine and ends with it.
            yield return Inner();
        }

        IEnumerator Inner()
        {
            while (true)
            {
                yield return null;
                ticks++;
            }
        }
    }

    [Fact]
    public void Waits_of_seconds_follow_game_time_and_real_waits_do_not()
    {
        var spy = new Spy(log);
        Put(spy);
        Frame();
        _ = Seen;
        spy.Enabled = false;
        _ = Seen;
        Clock.Scale = 0.5f;
        spy.StartRoutine(Single(Wait.Seconds(0.1), "game"));
        spy.StartRoutine(Single(Wait.RealSeconds(0.1), "real"));
        // Five frames make 0.1 s of real time but, at half scale, only 0.05 s of game time; the
        // game wait needs five more.
        Frame(5, 0.02);
        Assert.Equal("real", Seen);
        Frame(5, 0.02);
        Assert.Equal("game", Seen);
    }

    [Fact]
    public void A_replacing_load_ends_the_old_scene_before_the_new_one_begins()
    {
        Put(new Spy(log, "old."));
        Frame(1, 0);
        _ = Seen;
        // The source takes a scene's name and returns the function that fills the scene; here each
        // name gives the same content.
        Scenes.Source = _ => scene => scene.Add(new Spy(log, "new."));
        Scenes.Unloaded += _ => log.Add("unloaded");
        Scenes.ActiveChanged += (_, _) => log.Add("active");
        Scenes.Loaded += (_, additive) => log.Add(additive ? "added" : "loaded");
        Scenes.Load("next");
        // Load only asks for the change; the old scene stays untouched until the next frame.
        Assert.Equal("", Seen);
        Frame(1, 0);
        Assert.Equal("old.disabled old.destroyed unloaded new.created new.enabled active loaded new.started new.frame new.after", Seen);
    }

    [Fact]
    public void Unloading_an_added_scene_gives_the_one_before_back()
    {
        var below = Scenes.Active!;
        Scenes.Load("feature", additive: true);
        Frame();
        // Adding a scene doesn't make it the active one, so the test has to activate it before
        // unloading can hand the role back.
        Assert.Same(below, Scenes.Active);
        Scenes.SetActive(Scenes.Get("feature")!);
        Scenes.Unload("feature");
        Frame();
        Assert.Same(below, Scenes.Active);
        Assert.False(Scenes.IsLoaded("feature"));
    }

    [Fact]
    public void A_failing_hook_is_logged_and_stops_nobody_else()
    {
        var failing = new Spy(log, "a.") { WhenStarted = () => throw new InvalidOperationException("boom") };
        Put(failing);
        Put(new Spy(log, "b."));
        _ = Seen;
        Frame(1, 0);
        // Each phase runs through all components before the next begins. The one that threw keeps
        // getting its later hooks.
        Assert.Equal("a.started b.started a.frame b.frame a.after b.after", Seen);
        Assert.Contains("boom", Assert.Single(Errors).Text);
    }

    [Fact]
    public void A_failing_condition_ends_only_its_routine()
    {
        var spy = new Spy(log);
        Put(spy);
        var routine = spy.StartRoutine(Single(Wait.For(() => throw new InvalidOperationException("boom")), "never"));
        spy.StartRoutine(Single(null, "other"));
        Frame(2, 0);
        Assert.True(routine.IsOver);
        // The spy's own hooks log as well, so only the presence of the entry is checked.
        Assert.Contains("other", Seen);
        Assert.Contains("boom", Assert.Single(Errors).Text);
    }

    [Fact]
    public void A_failing_listener_keeps_a_scene_from_nobody()
    {
        Scenes.Loaded += (_, _) => throw new InvalidOperationException("boom");
        // In a plain event call an exception from the first listener would skip the second, so
        // this entry shows that listeners are called one by one.
        Scenes.Loaded += (_, _) => log.Add("loaded");
        var load = Scenes.Load("next");
        Frame();
        Assert.True(load.IsDone);
        Assert.Equal("loaded", Seen);
        Assert.Contains("boom", Assert.Single(Errors).Text);
    }

    [Fact]
    public void Places_follow_their_parents()
    {
        // Anchored to the parent's top right corner, (200, 100) from its centre, the child sits 50
        // inside on both axes.
        var child = new SceneObject { Anchors = Anchors.TopRight, Position = new(-50, -50), Size = new(20, 20) };
        var parent = new SceneObject { Position = new(100, 0), Size = new(400, 200), Rotation = 90 };
        parent.Add(child);
        Scenes.Active!.Add(parent);
        // The child's local place (150, 50) turned by a quarter.
        Assert.Equal(50, child.ScreenPosition.X, 3f);
        Assert.Equal(150, child.ScreenPosition.Y, 3f);
        parent.Rotation = 0;
        parent.Size = new(600, 200);
        // The anchor follows the new width: 300 - 50 + 100 gives 350, with the child's own
        // position unchanged.
        Assert.Equal(350, child.ScreenPosition.X, 3f);
        child.MoveTo(null, keepWorldPlace: true);
        Assert.Equal(350, child.ScreenPosition.X, 3f);
    }
}
