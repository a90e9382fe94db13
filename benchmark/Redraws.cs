/*
 * Plays a title up to a lobby or a level, then times pictures there. Compare sets the time of
 * drawing only the changes against that of drawing everything, while Lines and Drags time single
 * frames under a moving finger. All work on the one running title, so the order in Measure
 * matters: each row starts from the state that the steps before it have left.
 */
using Engine;
using Game;
using SkiaSharp;
using static Benchmark.PlayedTitle;

namespace Benchmark;

/// <summary>What it costs to draw only what has changed, beside drawing everything in every frame.</summary>
static class Redraws
{
    const int Frames = 600, Warmth = 20;

    public static IEnumerable<Row> Measure()
    {
        Begin(540, 960, playerLevel: 30);
        yield return Compare("a lobby left alone", 0.1);
        Play("tap Play", "until Wheel", "wait 3");
        Popups.CloseAll();
        Play("wait 3");
        yield return Compare("a level left alone", 0.1);
        // Starts over in a window of twice the width and height, so the rows from here on cover
        // four times the pixels of those above.
        Begin(1080, 1920, playerLevel: 30);
        Play("tap Play", "until Wheel", "wait 3");
        Popups.CloseAll();
        Play("wait 3");
        yield return new("The frame that shows a swipe's new line", Row.Median(Lines()), "ms", 4);
        yield return Compare("words flying into their rows", 0.5, "solve");
        Begin(1080, 1920, playerLevel: 30, WordGames.GameNames.Tessim);
        // No lesson comes between.
        Tessim.MorvanePlayer.Instance.tutorialCompleted = -1;
        Play("tap Play", "until Proceed", "tap Proceed", "wait 3");
        yield return new("The frame in which a piece follows the finger", Row.Median(Drags()), "ms", 4);
    }

    /// <summary>In circles over the board, from the finger's move to the finished picture.</summary>
    static IEnumerable<double> Drags()
    {
        using var window = new DrawnWindow();
        var piece = Elements.FindVisible("Piece1")!.ScreenPosition;
        Pointer.Move(Screen.ToWindow(piece));
        Pointer.Press(Screen.ToWindow(piece));
        for (var frame = 0; frame < Frames; frame++)
        {
            // One circle takes 2π · 30, about 188 frames, so the 600 frames go round a little more
            // than three times.
            var (sin, cos) = MathF.SinCos(frame / 30f);
            Pointer.Move(Screen.ToWindow(new(300 * cos, 100 + 300 * sin)));
            yield return window.Frame();
        }
        Pointer.Release(Screen.ToWindow(piece));
    }

    /// <summary>Each time that a swipe reaches its next letter, from the finger's move to the finished picture.</summary>
    static IEnumerable<double> Lines()
    {
        using var window = new DrawnWindow();
        // A path through all the wheel's letters at once, so that each round has as many measured
        // steps as possible: six letters give five.
        var letters = LetterWheel.instance!.PathOf(string.Concat(LetterWheel.instance.getTileStrings).ToUpperInvariant())!.Select(Screen.ToWindow).ToArray();
        for (var round = 0; round < 20; round++)
        {
            Pointer.Move(letters[0]);
            Pointer.Press(letters[0]);
            window.Frame();
            foreach (var letter in letters.Skip(1))
            {
                // Unmeasured frames between two letters, so that the timed one shows the line's
                // newest step and not what is left of the step before.
                for (var i = 0; i < 4; i++)
                    window.Frame();
                Pointer.Move(letter);
                yield return window.Frame();
            }
            // Back again: a word would change the level.
            foreach (var letter in letters.Reverse().Skip(1))
            {
                Pointer.Move(letter);
                window.Frame();
            }
            Pointer.Release(letters[0]);
            for (var i = 0; i < 60; i++)
                window.Frame();
        }
    }

    /// <summary>Both in the same frames.</summary>
    public static Row Compare(string name, double limit, params string[] steps)
    {
        var info = new SKImageInfo((int)Screen.WindowPixels.X, (int)Screen.WindowPixels.Y, SKColorType.Bgra8888, SKAlphaType.Opaque);
        using SKSurface all = SKSurface.Create(info), kept = SKSurface.Create(info);
        var picture = new KeptPicture(kept);
        var (naive, own) = (0.0, 0.0);
        var script = new Script(new ScriptLines(steps), TextWriter.Null);
        // Counts from -20: the frames below zero warm up both ways of drawing and are not added.
        // The script gets its first frame at 0, and from then on decides the end; without steps,
        // 600 frames count.
        for (var frame = -Warmth; frame < 0 || (steps.Length == 0 ? frame < Frames : !script.IsOver); frame++)
        {
            if (frame >= 0)
                script.Frame(1 / 60.0);
            // Stays 0 for a frame in which the loop doesn't call back to draw.
            var drawn = 0.0;
            Loop.Frame(1 / 60.0, () => drawn = Work.Time(() => picture.Draw()));
            // Off only for the full drawing, and on again before the next frame draws its changes.
            // No loop frame lies between the two drawings, so both show the same state.
            Painter.KeepsPixels = false;
            var whole = Work.Time(() => Painter.Draw(all));
            Painter.KeepsPixels = true;
            if (frame >= 0)
                (naive, own) = (naive + whole, own + drawn);
        }
        // A ratio of sums, so slow frames weigh more than quick ones: 30 ms of own drawing beside
        // 600 ms of full drawing gives 0.05, within a limit of 0.1.
        return new($"Drawing {name}, to drawing everything", own / naive, "x", limit);
    }
}
