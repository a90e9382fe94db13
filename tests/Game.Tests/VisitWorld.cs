using Engine;

namespace Game.Tests;

/// <summary>
/// A title as a person plays it, from the program's start on. It may be killed at any moment without a chance to save: what was done before
/// must hold.
/// </summary>
public abstract class VisitWorld : GameWorld
{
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
    protected static void PlayLevel()
    {
        Play("until Play", "wait 2");
        CloseAll();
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

    protected static string Play(params string[] steps)
    {
        var output = new StringWriter();
        var script = new Script(new ScriptLines(steps), output);
        while (!script.IsOver)
        {
            // Levels are read on another thread.
            if (script.IsWaiting)
                Thread.Sleep(1);
            script.Frame(1 / 60.0);
            Frame();
        }
        return output.ToString().Trim();
    }
}
