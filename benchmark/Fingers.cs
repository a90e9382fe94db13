/*
 * Times each frame while a finger rubs a scratch card or flings a list, at three window sizes. Rub
 * and Throw yield one action for each frame, and Worst carries it out, times the frame that
 * follows and reports the longest. They are iterators and look for their element only when Worst
 * asks for the first action, after the screen had time to open. The rows are made lazily as well,
 * which matters because the game's state is static: one case is measured before the next is set
 * up.
 */
using Animals;
using Engine;
using Ferrix;
using Game;
using Rubblon;

namespace Benchmark;

/// <summary>What follows a finger must never be late: the foil of each scratch card, rubbed slowly and furiously, and the pets' shelter, flung from end to end.</summary>
static class Fingers
{
    const double OneFrame = 1000 / 60.0;
    const int Pets = 300;

    static readonly (int Width, int Height)[] windows = [(540, 960), (1080, 1920), (1280, 720)];

    public static IEnumerable<Row> Measure() => windows.SelectMany(window => Scratch(window.Width, window.Height).Concat(Fling(window.Width, window.Height)));

    static IEnumerable<Row> Scratch(int width, int height)
    {
        PlayedTitle.Begin(width, height, RubblonProgression.Level, WordGames.GameNames.Rubblon);
        foreach (var type in Enum.GetValues<RubblonGameType>())
            foreach (var (speed, rows, frames) in new[] { ("slowly", 12, 60), ("furiously", 20, 3) })
            {
                var card = RubblonGameMode.Of(type, new(1));
                card.Init(100);
                RubblonGameController.Instance.CurrentMode = card;
                CardPrint.Preload(type);
                Scenes.Load("Game");
                yield return Worst($"{type} rubbed {speed} at {width}x{height}", Rub("Foil", rows, frames));
            }
        // Leaves no card behind as the current mode for the title that begins next.
        RubblonGameController.Instance.CurrentMode = null;
    }

    /// <summary>To and fro over the whole of it, each row in so many frames.</summary>
    static IEnumerable<Action> Rub(string name, int rows, int frames)
    {
        var place = Elements.FindVisible(name)!.ScreenBox;
        for (var row = 0; row < rows; row++)
            for (var frame = 0; frame <= frames; frame++)
            {
                // The finger sinks by one row while it crosses: with 12 rows of 60 frames, frame
                // 30 of row 1 is half across and (1 + 0.5) / 12 = 0.125 of the way down.
                var (across, down) = (frame / (float)frames, (row + frame / (float)frames) / rows);
                // Odd rows run backwards, so that the finger turns at the edge instead of jumping
                // back to the other side.
                var at = Screen.ToWindow(new(float.Lerp(place.Min.X, place.Max.X, row % 2 == 0 ? across : 1 - across), float.Lerp(place.Max.Y, place.Min.Y, down)));
                yield return () =>
                {
                    Pointer.Move(at);
                    // Pressed in the first step only; from then on the finger stays down, and the
                    // whole path is one stroke.
                    if (!Pointer.IsPressed)
                        Pointer.Press(at);
                };
            }
        yield return () => Pointer.Release(default);
    }

    static IEnumerable<Row> Fling(int width, int height)
    {
        PlayedTitle.Begin(width, height, playerLevel: 30, WordGames.GameNames.Ferrix);
        // The remainder runs through the kinds again and again, so that they are mixed all along
        // the list.
        for (var pet = 0; pet < Pets; pet++)
            FerrixShelterController.Instance!.AddPet((PellixType)(pet % (int)PellixType.COUNT));
        FeatureScreens.Open(new FerrixShelterScreen());
        yield return Worst($"The pets' shelter flung at {width}x{height}", Throw());
    }

    static IEnumerable<Action> Throw()
    {
        const int throws = 8, frames = 5, glide = 70;
        var place = Elements.FindVisible("Scroll")!.ScreenBox;
        for (var turn = 0; turn < throws; turn++)
        {
            // Half of the throws go one way and half go back, so that the list is flung in both
            // directions.
            var (from, to) = turn < throws / 2 ? (place.Min, place.Max) : (place.Max, place.Min);
            for (var frame = 0; frame <= frames; frame++)
            {
                // Keeps a tenth of the height away from both ends: in a box 1000 high the finger
                // goes from 100 to 900 in five steps of 160.
                var at = Screen.ToWindow(new(place.Center.X, float.Lerp(from.Y, to.Y, 0.1f + 0.8f * frame / frames)));
                yield return () =>
                {
                    Pointer.Move(at);
                    if (!Pointer.IsPressed)
                        Pointer.Press(at);
                };
            }
            yield return () => Pointer.Release(default);
            // The finger is off, and the list is left to glide. These frames are timed like the
            // others.
            for (var frame = 0; frame < glide; frame++)
                yield return () => { };
        }
    }

    /// <summary>The longest frame, from the finger's move to the finished picture.</summary>
    static Row Worst(string name, IEnumerable<Action> moves)
    {
        // Takes its size from Screen when it is made, so the title must have begun at the wanted
        // size before.
        using var window = new DrawnWindow();
        // What opens the screen isn't measured here.
        for (var frame = 0; frame < 150; frame++)
            window.Frame();
        var times = new List<double>();
        foreach (var move in moves)
        {
            move();
            times.Add(window.Frame());
        }
        // The single longest frame is the value, so one late frame is enough to show.
        return new($"{name} ({Row.Median(times):0.0} ms on average)", times.Max(), "ms", OneFrame);
    }
}
