using Engine;

[assembly: CollectionBehavior(DisableTestParallelization = true)]

namespace Game.Tests;

/// <summary>An empty scene on a clock that the test moves by hand. Logged errors fail the test unless it takes them.</summary>
public abstract class GameWorld : IDisposable
{
    protected List<LogEntry> Errors { get; } = [];

    protected GameWorld()
    {
        Loop.Reset();
        Preferences.Close();
        (App.Game, App.IsQuitting) = (WordGames.GameNames.Tandrel, false);
        App.Forget();
        DateTimeCheat.Device = TimeProvider.System;
        DateTimeCheat.Server = DateTimeCheat.DeviceTime;
        (CompanyDevicesHelper.cached, CompanyDevicesHelper.cachedValue) = (true, false);
        Log.Written += Collect;
        Scenes.Source = _ => _ => { };
        Scenes.Load("test");
        Frame();
    }

    protected static void Frame(int count = 1, double seconds = 1 / 60.0)
    {
        for (var i = 0; i < count; i++)
            Loop.Frame(seconds);
    }

    void Collect(LogEntry entry)
    {
        if (entry.Kind >= LogKind.Error)
            Errors.Add(entry);
    }

    public virtual void Dispose()
    {
        Log.Written -= Collect;
        // Nothing may create itself again on the way out.
        App.IsQuitting = true;
        Loop.Reset();
        GC.SuppressFinalize(this);
        Assert.Empty(Errors);
    }
}
