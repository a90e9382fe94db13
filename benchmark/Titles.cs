using Engine;
using Game;
using SkiaSharp;
using static Benchmark.Redraws;

namespace Benchmark;

/// <summary>Each title as a player goes through it, beside drawing every frame whole, and what its start costs.</summary>
static class Titles
{
    const int LongestAnswer = 60, LongestWay = 10;

    /// <param name="only">All without any.</param>
    public static IEnumerable<Row> Measure(params IReadOnlyList<string> only)
    {
        var titles = FamilyTitle.All.Where(title => only.Count == 0 || only.Contains(title.Shown) || only.Contains($"{title.Name}")).ToList();
        return titles.SelectMany(Screens)/*.Concat(Starts.Measure(titles))*/;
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
        yield return new($"{title.Shown}: from the lobby to the next move", Wait("Play", ComeHome), "s", 0.3);
        yield return new($"{title.Shown}: from a level's end to the next move", Wait("Continue", ComeToEnd), "s", 0.3);
    }

    static void ComeHome()
    {
        Scenes.Load("LaunchScene");
        Play("until Play", "wait 3");
        Popups.CloseAll();
        Play("wait 2");
    }

    static void ComeToEnd()
    {
        ComeHome();
        Reach();
        Play("solve", "wait 5");
    }

    /// <summary>Seconds from a tap until a move can be made, where nothing wants to be seen before. Frames that take too long count as long as they take.</summary>
    static double Wait(string way, Action come)
    {
        const int attempts = 4;
        var shortest = double.PositiveInfinity;
        for (var attempt = 0; attempt < attempts; attempt++)
        {
            come();
            // Another way on, such as back to a counter, is no way to the next move.
            if (Elements.WhyOutOfReach(way, out _) != null)
                continue;
            Play($"tap {way}");
            var waited = 0.0;
            while (waited < Math.Min(shortest, LongestWay) && Next().Length == 0)
                waited += Math.Max(1 / 60.0, Work.Time(() => Loop.Frame(1 / 60.0)) / 1000);
            if (waited < LongestWay)
                shortest = Math.Min(shortest, waited);
        }
        return shortest;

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
        while (Play("next") is var move && (move.Length == 0 || Popups.AreShown))
        {
            if (move.Length == 0)
                Popups.CloseAll();
            Play([.. move.Split('\n'), "wait 2"]);
        }
        Play("wait 2");
    }

    /// <summary>Frames until the picture is another one where it is touched.</summary>
    static int Answer(System.Numerics.Vector2 place)
    {
        using var surface = SKSurface.Create(new SKImageInfo((int)Screen.WindowPixels.X, (int)Screen.WindowPixels.Y, SKColorType.Bgra8888, SKAlphaType.Opaque));
        var (picture, at) = (new KeptPicture(surface), Screen.ToWindow(place));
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
                foreach (var area in picture.Draw())
                    isHit |= area.Contains((int)at.X, (int)at.Y);
            });
            return isHit;
        }
    }
}
