using Engine;
using Game;
using varnholt.Autopilot;
using static Benchmark.PlayedTitle;

namespace Benchmark;

/// <summary>Somebody who plays on and on: what thousands of levels in one visit leave behind, in memory and in the time that a frame takes.</summary>
static class LongPlay
{
    const int First = 30, Watched = 20, MostSteps = 60;

    public static IEnumerable<Row> Measure(int levels, params IReadOnlyList<string> titles) =>
        (titles.Count > 0 ? titles : ["Tandrel", "Tessim", "Ferrix"]).SelectMany(title => Measure(Enum.Parse<WordGames.GameNames>(title), levels));

    static IEnumerable<Row> Measure(WordGames.GameNames title, int levels)
    {
        Begin(540, 960, First, title);
        var (first, last) = (new List<double>(), new List<double>());
        var before = 0L;
        for (var level = 0; level < levels;)
        {
            // The same levels as at the beginning: later ones have more to draw.
            if (level == levels - Watched)
                App.Meta.PlayerLevel = First;
            Ferrix.FerrixPlayer.Instance?.QAHACK_MaxLives();
            GoOn();
            if (!Solve(level < Watched ? first : level >= levels - Watched ? last : null))
                continue;
            if (level++ == Watched)
                before = Memory();
        }
        yield return new($"{title}: a frame of the first levels", first.Average(), "ms");
        yield return new($"{title}: a frame after {levels} levels", last.Average() / first.Average(), "x", 1.2);
        yield return new($"{title}: memory of the first levels", before, "MB");
        yield return new($"{title}: what {levels} levels have added", Memory() - before, "MB", 20);
    }

    /// <summary>Past all that comes between two levels.</summary>
    static void GoOn()
    {
        for (var step = 0; Play("next").Length == 0 || Popups.AreShown; step++)
        {
            if (step > MostSteps)
                throw new InvalidOperationException($"There is no way on: {Play("list")}");
            if (AutopilotTools.WaysOn.FirstOrDefault(way => Elements.WhyOutOfReach(way, out _) == null) is { } way)
                Play($"tap {way}");
            else if (step % 20 == 19)
                Popups.CloseAll();
            Play("wait 0.5");
        }
    }

    /// <summary>False when something has come in between.</summary>
    /// <param name="times">Of its frames, if it is drawn.</param>
    static bool Solve(List<double>? times)
    {
        try
        {
            if (times != null)
                Draw(times);
            else
                Play("solve");
            return true;
        }
        catch (ScriptException)
        {
            return false;
        }
    }

    static void Draw(List<double> times)
    {
        using var window = new DrawnWindow();
        var script = new Script(new ScriptLines(["solve"]), TextWriter.Null);
        while (!script.IsOver)
        {
            script.Frame(1 / 60.0);
            times.Add(window.Frame());
        }
    }

    static long Memory()
    {
        GC.Collect();
        GC.WaitForPendingFinalizers();
        GC.Collect();
        return Environment.WorkingSet >> 20;
    }
}
