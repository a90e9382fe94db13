/*
 * Starts a `WordApp` with four recording services and checks in which frame each one starts, when
 * readiness is announced and how server answers are passed on. Services and observer write to the
 * shared `log`, with frames counted from `startFrame`. One service and one observer throw on
 * purpose, which must not stop the others.
 */
using Engine;

namespace Game.Tests;

/// <summary>The first second of the app, frame by frame.</summary>
public sealed class StartTests : GameWorld
{
    readonly List<string> log = [];

    sealed class Service(StartTests test, string name, bool onMainThread, bool fails = false) : AppComponent("", "")
    {
        public override bool RunInMainThread => onMainThread;
        public override void onStartApp() => Note("worker");
        public override void initializeOnMainThread() => Note("main");
        public override void onInitialServerUpdate() => Note("first answer");
        public override void onServerUpdate() => Note("answer");

        void Note(string what)
        {
            // Logged before the throw, so a failing service still leaves its entry.
            test.log.Add($"{Clock.Frame - test.startFrame}: {name} {what}");
            if (fails)
                throw new InvalidOperationException(name);
        }
    }

    sealed class TestApp(StartTests test) : WordApp
    {
        protected override IReadOnlyList<Func<string, string, AppComponent>> GameComponents =>
        [
            (_, _) => new Service(test, "purchases", onMainThread: true),
            (_, _) => new Service(test, "ads", onMainThread: true, fails: true),
            (_, _) => new Service(test, "update", onMainThread: false),
            (_, _) => new Service(test, "links", onMainThread: true),
        ];
    }

    sealed class Observer(List<string> log, Func<long> frame) : Component
    {
        void OnDeferredReady() => log.Add($"{frame()}: ready");
        void OnServerSync() => throw new InvalidOperationException("observer");
    }

    long startFrame;

    void StartApp()
    {
        App.Game = GameNames.Tandrel;
        var app = new TestApp(this) { appConfigs = new AppConfigs() };
        Scenes.Create("app", app, app.appConfigs);
        var observer = new Observer(log, () => Clock.Frame - startFrame);
        Scenes.Create("observer", observer);
        NotificationCenter.DefaultCenter.AddObserver(observer, "OnDeferredReady");
        NotificationCenter.DefaultCenter.AddObserver(observer, "OnServerSync");
        // The next frame to run counts as frame 0.
        startFrame = Clock.Frame + 1;
    }

    [Fact]
    public void Services_start_three_ends_of_frame_apart_and_readiness_is_announced_after_forty()
    {
        StartApp();
        Frame(41);
        // "purchases" starts within frame 0. Three ends of frame later, those of 0, 1 and 2, "ads"
        // follows, and after those of 3, 4 and 5 "links". Forty ends counted from frame 0 lead to
        // 39.
        Assert.Equal(["0: update worker", "0: purchases main", "2: ads main", "5: links main", "39: ready"], log);
        // The flag follows later than the notification: it is still unset after 41 frames and set
        // after 87.
        Assert.False(WordApp.DeferredEventHasFired);
        Frame(46);
        Assert.True(WordApp.DeferredEventHasFired);
        // The exception's message is the service's name, which ends the logged text.
        Assert.Equal("ads", Errors.Single().Text.Split(' ')[^1]);
        Errors.Clear();
    }

    [Fact]
    public void Server_answers_reach_every_service_whoever_fails()
    {
        StartApp();
        // Ten frames are enough for the last service, which starts in frame 5, and stay well short
        // of the announcement in 39.
        Frame(10);
        Errors.Clear();
        log.Clear();
        // The first post counts as the initial answer and the second as an ordinary one. Each goes
        // through the services in the order of their list, the worker included.
        NotificationCenter.DefaultCenter.PostNotification(null, "OnServerResponded");
        NotificationCenter.DefaultCenter.PostNotification(null, "OnServerResponded");
        Assert.Equal(["purchases first answer", "ads first answer", "update first answer", "links first answer", "purchases answer", "ads answer", "update answer", "links answer"],
            log.Select(entry => entry[(entry.IndexOf(' ') + 1)..]));
        Errors.Clear();
    }

    /// <summary>
    /// Case and a trailing line break both matter; a text that matches no title gives Tandrel
    /// instead of an error.
    /// </summary>
    [Theory]
    [InlineData("Zentivo", GameNames.Zentivo)]
    [InlineData("zentivo", GameNames.Tandrel)]
    [InlineData("Zentivo\n", GameNames.Tandrel)]
    public void The_title_is_found_by_its_exact_name(string text, GameNames expected) => Assert.Equal(expected, WordApp.GetGameEnum(text));
}
