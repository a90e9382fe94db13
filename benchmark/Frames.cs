/*
 * Compares a frame of the moving board drawn by the engine with the same picture drawn by bare
 * Skia calls, then measures the engine without any drawing and the memory that it allocates. Both
 * boards draw on one surface in memory and get the same frame number in each round. Medians are
 * reported, so that a few slow frames hardly count.
 */
using Engine;
using SkiaSharp;

namespace Benchmark;

/// <summary>What a frame costs, drawn in memory at the size of a phone.</summary>
static class Frames
{
    const int Width = 720, Height = 1280, Count = 300;

    public static IEnumerable<Row> Measure()
    {
        using var surface = SKSurface.Create(new SKImageInfo(Width, Height));
        var board = new EngineBoard();
        Screen.Resize(Width, Height);
        var bare = new BareBoard(SKTypeface.FromData(SKData.CreateCopy(Resources.Bytes("fonts/Baloo2_800ExtraBold")!)));

        // Side by side, so that both meet the same moods of the machine.
        var (engineTimes, bareTimes) = (new double[Count], new double[Count]);
        // The 60 rounds below zero warm up both sides and aren't kept, but the boards do get the
        // negative numbers.
        for (var i = -60; i < Count; i++)
        {
            var engineTime = Work.Time(() =>
            {
                board.Move(i);
                Loop.Frame(1 / 60.0, () => Painter.Draw(surface.Canvas));
            });
            var bareTime = Work.Time(() => bare.Draw(surface.Canvas, Width / 1080f, i));
            if (i >= 0)
                (engineTimes[i], bareTimes[i]) = (engineTime, bareTime);
        }
        yield return new("A frame of a full board in motion, by the engine", Row.Median(engineTimes), "ms");
        yield return new("The same picture by bare Skia calls", Row.Median(bareTimes), "ms");
        yield return new("Engine to bare", Row.Median(engineTimes) / Row.Median(bareTimes), "x", 1.3);

        // Nothing is drawn on this canvas: what is left is the engine, and the calls into Skia.
        using var nowhere = new SKNoDrawCanvas(Width, Height);
        Painter.KeepsPixels = false;
        // ToArray runs the frames right here; a lazy sequence would run them only after
        // KeepsPixels is set back.
        var own = Enumerable.Range(0, Count).Select(i => Work.Time(() =>
        {
            board.Move(i);
            Loop.Frame(1 / 60.0, () => Painter.Draw(nowhere));
        })).ToArray();
        Painter.KeepsPixels = true;
        yield return new("The engine's own share of it", Row.Median(own), "ms", 1);

        // Made once for all frames, since a delegate made in the loop would be counted as the
        // frame's memory.
        Action draw = () => Painter.Draw(surface.Canvas);
        yield return new("Memory allocated in a frame in motion", Allocated(i => board.Move(i), draw), "B");
        yield return new("Memory allocated in an idle frame", Allocated(_ => { }, draw), "B", 0);
    }

    static double Allocated(Action<int> move, Action draw)
    {
        // One frame ahead of the count, so that what only a first frame allocates is left out.
        Loop.Frame(1 / 60.0, draw);
        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < Count; i++)
        {
            move(i);
            Loop.Frame(1 / 60.0, draw);
        }
        // An average over this thread alone: 600 bytes allocated once in 300 frames show as 2.
        return (GC.GetAllocatedBytesForCurrentThread() - before) / (double)Count;
    }
}
