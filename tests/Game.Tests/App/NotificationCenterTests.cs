/*
 * Checks how `NotificationCenter` delivers a post to its observers, above all when the list of
 * observers changes during delivery. `Add` puts a named `Observer` into a scene and registers it;
 * the observer writes what it hears into `seen`, whose order the tests compare. Its `Then` hook
 * runs inside the delivery, which lets a test remove, add, destroy, throw or post again at that
 * very moment.
 */
using System.Runtime.CompilerServices;
using Engine;

namespace Game.Tests;

public class NotificationCenterTests : GameWorld
{
    static NotificationCenter center => NotificationCenter.DefaultCenter;
    readonly List<string> seen = [];

    sealed class Observer(string name, List<string> seen) : Component
    {
        public Action? Then;

        /// <summary>
        /// Found by its name, which equals the notification's. A handler may take the notification
        /// or, like `OnPlain`, nothing.
        /// </summary>
        void OnNews(Notification news)
        {
            seen.Add($"{name}:{news.data?["what"]}");
            Then?.Invoke();
        }

        void OnPlain() => seen.Add(name);
    }

    Observer Add(string name, string notification)
    {
        var observer = new Observer(name, seen);
        Scenes.Create(name, observer);
        center.AddObserver(observer, notification);
        // Registers a second time on purpose: the expected lists hold one entry per observer and
        // post, so a duplicate must not count.
        center.AddObserver(observer, notification);
        return observer;
    }

    [Fact]
    public void Observers_hear_by_method_name_in_order_and_the_dead_do_not()
    {
        Add("a", "OnNews");
        Add("gone", "OnNews").Object.Destroy();
        Add("b", "OnNews");
        Add("c", "OnPlain");
        center.PostNotification(null, "OnNews", new() { ["what"] = 1 });
        center.PostNotification(null, "OnPlain");
        // A post that nobody listens to must pass without an error.
        center.PostNotification(null, "OnNobody");
        Assert.Equal(["a:1", "b:1", "c"], seen);
    }

    [Fact]
    public void The_live_list_is_walked_by_position()
    {
        var first = Add("a", "OnNews");
        Add("b", "OnNews");
        Add("c", "OnNews");
        // "a" stands at position 0 and removes itself, so "b" moves to 0 while the walk goes on to
        // 1, which is now "c". "b" is therefore skipped, and "late", appended during the walk, is
        // still reached.
        first.Then = () =>
        {
            center.RemoveObserver(first, "OnNews");
            Add("late", "OnNews");
        };
        center.PostNotification(null, "OnNews");
        Assert.Equal(["a:", "c:", "late:"], seen);
    }

    [Fact]
    public void An_observer_that_fails_silences_nobody()
    {
        Add("a", "OnNews").Then = () => throw new InvalidOperationException("a");
        Add("b", "OnNews");
        center.PostNotification(null, "OnNews");
        Assert.Equal(["a:", "b:"], seen);
        Assert.Equal("InvalidOperationException: a", Assert.Single(Errors).Text);
        Errors.Clear();
    }

    [Fact]
    public void A_post_within_a_post_makes_nobody_miss_the_first()
    {
        var gone = Add("gone", "OnNews");
        // Lets the inner post happen once; without it "a" would post without end.
        var nests = true;
        Add("a", "OnNews").Then = () =>
        {
            if (!nests)
                return;
            nests = false;
            gone.Object.Destroy();
            center.PostNotification(null, "OnNews");
        };
        Add("b", "OnNews");
        center.PostNotification(null, "OnNews");
        // The inner post reaches "a" and "b" after "gone" was destroyed. If it dropped the dead
        // entry from the list at once, the outer walk would step over "b" and the second "b:"
        // would be missing.
        Assert.Equal(["gone:", "a:", "a:", "b:", "b:"], seen);
    }

    [Fact]
    public void A_forgotten_observer_keeps_no_scene_in_memory()
    {
        var gone = Observe();
        Scenes.Load("next");
        Frame();
        GC.Collect();
        Assert.False(gone.IsAlive);

        // Kept out of line so that no reference to the observer lingers in the test's own stack
        // frame, which could keep it alive through the collection.
        [MethodImpl(MethodImplOptions.NoInlining)]
        WeakReference Observe() => new(Add("a", "OnNews"));
    }
}
