using Engine;

namespace Game.Tests;

/// <summary>
/// A title as a person plays it, from the program's start on. It may be killed at any moment without a chance to save: what was done before
/// must hold.
/// </summary>
public abstract class VisitWorld : GameWorld
{
    const double LongestMotion = 5, LongestWait = 60;

    readonly GameNames title;

    protected VisitWorld(GameNames title)
    {
        this.title = title;
        Start();
    }

    void Start()
    {
        AppLoader.RequestedTitle = $"{title}";
        Screen.Resize(540, 960);
        Scenes.Source = TitleScenes.Find;
        Scenes.Load("Bootstrap");
    }

    protected void KillAndStart()
    {
        Loop.Reset();
        App.Forget();
        Start();
    }

    /// <summary>Taps Play once the popups that greet a person are gone.</summary>
    /// <param name="level">In place of the one that would be next.</param>
    protected static void PlayLevel(int? level = null)
    {
        Play("until Play", "wait 2");
        CloseAll();
        if (level is { } other)
        {
            App.Meta.PlayerLevel = other;
            App.Player.SaveState();
        }
        Play("tap Play");
    }

    protected static void CloseAll()
    {
        do
        {
            Popups.CloseAll();
            Play("wait 1");
        }
        while (Popups.AreShown);
    }

    protected static void WaitFor(Func<bool> condition)
    {
        for (var start = Clock.RealNow; !condition(); Frame())
        {
            // No motion takes so long: something is read on another thread.
            if (Clock.RealNow > start + LongestMotion)
                Thread.Sleep(5);
            if (Clock.RealNow > start + LongestWait)
                Assert.Fail($"It takes too long; one can tap {string.Join(", ", Elements.Tappable().Select(element => element.Name).Distinct())}");
        }
    }

    protected static string Play(params string[] steps)
    {
        var output = new StringWriter();
        new Script(new ScriptLines(steps), output).Run(static () => Frame());
        return output.ToString().Trim();
    }
}
