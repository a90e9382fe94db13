/*
 * Builds the board of tiles and letter wheel as a scene of engine objects, to be compared with
 * BareBoard. The constructor resets the loop, names Fill as the source of scenes and loads one;
 * after that Move places the tiles for a given frame, and the caller runs and draws that frame.
 * Loop, Scenes and Painter are static, so a new board takes the engine over from whatever used it
 * before.
 */
using Engine;
using SkiaSharp;
using static Benchmark.Palette;

namespace Benchmark;

/// <summary>The board made of the engine's own parts.</summary>
sealed class EngineBoard
{
    static readonly Font heavy = new(Family, 800);

    /// <summary>
    /// In the order in which they were made, so that an index means the same tile here as in Place
    /// and Letter.
    /// </summary>
    readonly List<SceneObject> tiles = [];

    public EngineBoard()
    {
        Loop.Reset();
        Scenes.Source = _ => Fill;
        Scenes.Load("board");
        Loop.Frame(0);
    }

    void Fill(Scene scene)
    {
        Painter.Background = Night;
        for (var i = 0; i < Tiles; i++)
        {
            var tile = new SceneObject("tile") { Size = new(TileSize) };
            tile.Add(new Shape { Fill = new(Cream), Radius = TileRadius, Lip = new(LipHeight, LipColor), Shadow = new(ShadowDown, ShadowBlur, ShadowColor) });
            tile.Add(new Label(Letter(i)) { Font = heavy, Size = LetterSize, Color = Navy });
            scene.Add(tile);
            tiles.Add(tile);
        }

        var wheel = new SceneObject("wheel") { Position = new(0, WheelY), Size = new(WheelRadius * 2) };
        wheel.Add(new Shape { Fill = new(Cream), IsOval = true, Shadow = new(ShadowDown, ShadowBlur, ShadowColor) });
        for (var i = 0; i < WheelLetters.Length; i++)
        {
            // The letters are children of the wheel, so these places count from its centre.
            var (x, y) = WheelPlace(i);
            var letter = new SceneObject("letter") { Position = new(x, y), Size = new(TileSize) };
            letter.Add(new Label(WheelLetters[i..(i + 1)]) { Font = heavy, Size = WheelLetterSize, Color = Navy });
            wheel.Add(letter);
        }
        scene.Add(wheel);
    }

    public void Move(int frame)
    {
        for (var i = 0; i < tiles.Count; i++)
        {
            var (x, y) = Place(i, frame);
            tiles[i].Position = new(x, y);
        }
    }
}
