/*
 * Gives each test a reset loop, an empty loaded scene and a list of the errors logged. The
 * engine's state is static, so the tests of this assembly mustn't run in parallel, and Dispose
 * unsubscribes and resets the loop for the next one. A subclass that overrides Dispose cleans up
 * its own things first and then calls the base.
 */
using Engine;

[assembly: CollectionBehavior(DisableTestParallelization = true)]

namespace Engine.Tests;

/// <summary>An empty world on a clock that the test moves by hand.</summary>
public abstract class World : IDisposable
{
    /// <summary>What the test's objects write down.</summary>
    protected readonly List<string> log = [];

    protected List<LogEntry> Errors { get; } = [];

    /// <summary>The log since it was last asked for.</summary>
    protected string Seen
    {
        get
        {
            var seen = string.Join(" ", log);
            log.Clear();
            return seen;
        }
    }

    protected World()
    {
        Loop.Reset();
        // Comes before the scene is loaded, so that errors during loading are collected too.
        Log.Written += Collect;
        // Any name gives a scene that nothing is put into.
        Scenes.Source = _ => _ => { };
        Scenes.Load("test");
        // The load is carried through here, so that constructors of subclasses can already use
        // Scenes.Active.
        Frame();
    }

    protected static void Frame(int count = 1, double seconds = 1 / 60.0)
    {
        for (var i = 0; i < count; i++)
            Loop.Frame(seconds);
    }

    protected static SceneObject Put(params Component[] components)
    {
        var created = new SceneObject("subject");
        // The components are in place before the object enters the scene.
        foreach (var component in components)
            created.Add(component);
        Scenes.Active!.Add(created);
        return created;
    }

    void Collect(LogEntry entry)
    {
        if (entry.Kind >= LogKind.Error)
            Errors.Add(entry);
    }

    public virtual void Dispose()
    {
        Log.Written -= Collect;
        Loop.Reset();
        GC.SuppressFinalize(this);
    }
}
