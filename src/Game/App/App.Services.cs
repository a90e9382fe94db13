/*
 * Creates the app's services and runs their hooks. awakeApp builds each one through the factories
 * in GameComponents and adds it to the shared components list, which ForEachService later walks.
 * Services that need the main thread are only gathered there, and a routine initialises them over
 * later frames. Hooks run through Try, so an exception is logged against its service and the loop
 * goes on.
 */
using System.Collections;

namespace Game;

public partial class App
{
    const int FramesBetweenServices = 3;

    void awakeApp()
    {
        // The list is static and outlives this object, so a second call does nothing until Forget
        // has cleared it.
        if (components != null)
            return;
        components = [];
        var onMainThread = new List<AppComponent>();
        foreach (var create in GameComponents)
        {
            var service = create(Configuration.appConfig.gameName, WordApp.NATIVE_CALLBACKS);
            components.Add(service);
            // Waiting on the worker keeps the order: its onStartApp has ended before the next
            // service is created.
            if (service.RunInMainThread)
                onMainThread.Add(service);
            else
                Task.Run(() => Try(service, service.onStartApp)).Wait();
        }
        StartRoutine(InitializeServices(onMainThread));
    }

    /// <summary>The first one at once, each next one three ends of frame later.</summary>
    static IEnumerator InitializeServices(List<AppComponent> services)
    {
        foreach (var service in services)
        {
            Try(service, service.initializeOnMainThread);
            for (var frame = 0; frame < FramesBetweenServices; frame++)
                yield return Wait.EndOfFrame;
        }
    }

    /// <summary>A failing service must not keep the others from their hooks.</summary>
    protected static void ForEachService(Action<AppComponent> hook)
    {
        foreach (var service in components ?? [])
            Try(service, () => hook(service));
    }

    static void Try(AppComponent service, Action hook)
    {
        try
        {
            hook();
        }
        catch (Exception exception)
        {
            Log.Exception(exception, service);
        }
    }
}
