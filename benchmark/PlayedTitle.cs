/*
 * Brings a title up in this process and drives it with scripts; Begin comes first, since it loads
 * the scenes on whose lobby Play's steps then act.
 */
using Engine;
using Game;

namespace Benchmark;

/// <summary>A title in this process, which scripts play.</summary>
static class PlayedTitle
{
    /// <summary>Comes to its lobby.</summary>
    public static void Begin(int width, int height, int playerLevel, WordGames.GameNames title = WordGames.GameNames.Tandrel)
    {
        Levels.Begin(title);
        Screen.Resize(width, height);
        Scenes.Source = TitleScenes.Find;
        (App.Player.playerBucket, App.Player.level) = ("A", playerLevel);
        Scenes.Load("LaunchScene");
        Play("until Play", "wait 3");
        Popups.CloseAll();
        Play("wait 2");
    }

    /// <summary>What the steps print.</summary>
    public static string Play(params string[] steps)
    {
        var output = new StringWriter();
        // Returns only once the script is over, because Run steps the loop itself, a sixtieth of a
        // second each time.
        new Script(new ScriptLines(steps), output).Run(static () => Loop.Frame(1 / 60.0));
        return output.ToString().Trim();
    }
}
