using System.Collections;

namespace varnholt.net;

/// <summary>Carries one request: starts it, looks once a frame whether its answer is there, and hands that on, all on the main thread.</summary>
public sealed class NetworkThreadingHandler : Component
{
    const int MIN_DELAY = 3, MAX_DELAY = 4;

    NetworkRequest? request;
    string loadedScene = "";

    /// <summary>Simulates a slow network.</summary>
    public static bool HackThrottle { get; set; }

    /// <summary>Simulates a pulled cable.</summary>
    public static bool HackOffline { get; set; }

    /// <summary>Requests on their way.</summary>
    public static int Count { get; private set; }

    static int Delay => HackThrottle ? Random.Shared.Next(MIN_DELAY, MAX_DELAY) : 0;

    public static void Run(string name, NetworkRequest request) =>
        Scenes.Kept.Add(new SceneObject(name) { new NetworkThreadingHandler { request = request } });

    protected override void OnCreated()
    {
        Count++;
        loadedScene = Scenes.Active?.Name ?? "";
        Scenes.Loaded += SceneLoaded;
    }

    protected override void OnDestroyed()
    {
        Count--;
        Scenes.Loaded -= SceneLoaded;
    }

    protected override void OnStarted() => StartRoutine(Carry());

    IEnumerator Carry()
    {
        var carried = request!;
        yield return Wait.Seconds(Delay);
        yield return Wait.For(() => carried.MayStart);
        carried.execute();
        yield return Wait.For(() => carried.completed);
        yield return Wait.Seconds(Delay);
        Object.Destroy();
        carried.fireCallback();
    }

    void SceneLoaded(Scene scene, bool additive)
    {
        if (request is not { destroy: true } || Scenes.Active?.Name == loadedScene)
            return;
        request.Cleanup();
        Object.Destroy();
    }
}
