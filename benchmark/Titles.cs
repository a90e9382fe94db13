using Engine;
using Game;
using static Benchmark.PlayedTitle;
using static Benchmark.Redraws;

namespace Benchmark;

/// <summary>Each title as a player goes through it, beside drawing every frame whole, and what its start costs.</summary>
static class Titles
{
    const int LongestAnswer = 60, LongestWay = 10, MostSteps = 30;

    /// <param name="only">All without any.</param>
    public static IEnumerable<Row> Measure(params IReadOnlyList<string> only)
    {
        var titles = FamilyTitle.All.Where(title => only.Count == 0 || only.Contains(title.Shown) || only.Contains($"{title.Name}")).ToList();
        return titles.SelectMany(Screens).Concat(Starts.Measure(titles));
    }

    static IEnumerable<Row> Screens(FamilyTitle title)
    {
        using var server = Title.Of(title.Name).NeedsServer ? StartedServer.Game() : null;
        ServerAddress.Chosen = server?.Url ?? "";
        Begin(540, 960, playerLevel: 30, title.Name);
        yield return Compare($"{title.Shown}'s lobby left alone", 0.1);
        yield return new($"{title.Shown}'s lobby answers a touch", Answer(Elements.FindVisible("Play")!.ScreenPosition), "frames", 2);
        Reach();
        yield return Compare($"{title.Shown}'s level left alone", 0.1);
        yield return Compare($"{title.Shown}'s level as it is played", 0.5, "solve");
        yield return Compare($"{title.Shown}'s end of a level as it comes", 0.5, "wait 4");
        Play("wait 6");
        yield return Compare($"{title.Shown}'s end of a level left alone", 0.1);
        // A new chapter is looked at first, and now and then there is a break.
        if (!PlayMode.Current.IsChapterComplete && Elements.WhyOutOfReach("Continue", out _) == null && Wait("Continue") is < LongestWay and var next)
            yield return new($"{title.Shown}: from there to the next move", next, "s", 0.3);
    }

    /// <summary>Seconds from a tap until a move can be made. Frames that take too long count as long as they take.</summary>
    static double Wait(string way)
    {
        Play($"tap {way}");
        var waited = 0.0;
        while (waited < LongestWay && Next().Length == 0)
            waited += Math.Max(1 / 60.0, Work.Time(() => Loop.Frame(1 / 60.0)) / 1000);
        return waited;

        static string Next()
        {
            var output = new StringWriter();
            new Script(new ScriptLines(["next"]), output).Frame(0);
            return output.ToString().Trim();
        }
    }

    /// <summary>From the lobby to a level that can be played, past all that wants to be seen or chosen before.</summary>
    static void Reach()
    {
        Play("tap Play", "wait 5");
        for (var step = 0; Play("next") is var move && (move.Length == 0 || Popups.AreShown); step++)
        {
            if (step == MostSteps)
                throw new InvalidOperationException($"There is no way into the level: {Play("list")}");
            if (move.Length == 0)
                Popups.CloseAll();
            Play([.. move.Split('\n'), "wait 2"]);
        }
        Play("wait 2");
    }

    /// <summary>Frames until the picture is another one where it is touched.</summary>
    static int Answer(System.Numerics.Vector2 place)
    {
        using var window = new DrawnWindow();
        var at = Screen.ToWindow(place);
        Draw();
        Pointer.Press(at);
        var frames = 1;
        while (!Draw() && frames < LongestAnswer)
            frames++;
        Pointer.Cancel();
        Play("wait 1");
        return frames;

        bool Draw()
        {
            var isHit = false;
            Loop.Frame(1 / 60.0, () =>
            {
                foreach (var area in window.Picture.Draw())
                    isHit |= area.Contains((int)at.X, (int)at.Y);
            });
            return isHit;
        }
    }
}
