using SkiaSharp;

namespace Benchmark;

/// <summary>What both boards are drawn with: 60 letter tiles, and a wheel with six letters.</summary>
static class Palette
{
    public const int Columns = 8, Tiles = 60, TileSize = 112, TileStep = 124, LetterSize = 83, WheelRadius = 300, RingRadius = 205, WheelLetterSize = 118;
    public const float TileRadius = 22, LipHeight = 7, ShadowDown = 8, ShadowBlur = 7;
    public const string WheelLetters = "GEARDN";
    public const string Family = "Baloo 2";

    public static readonly SKColor Night = SKColor.Parse("#14235A"), Navy = SKColor.Parse("#1F2A52"), LipColor = SKColor.Parse("#E3C79A");
    public static readonly SKColor ShadowColor = SKColor.Parse("#0A1030").WithAlpha(85);
    public static readonly SKColor[] Cream = [SKColor.Parse("#FFFFFF"), SKColor.Parse("#FFF1D6")];

    public static string Letter(int tile) => ((char)('A' + tile * 7 % 26)).ToString();

    /// <summary>Middle of a tile in points from the picture's centre, y up; the tiles drift with time, so that no frame is like the last.</summary>
    public static (float X, float Y) Place(int tile, int frame) =>
        ((tile % Columns - (Columns - 1) / 2f) * TileStep, 800 - tile / Columns * TileStep + MathF.Sin(frame * .1f + tile) * 4);

    public static (float X, float Y) WheelPlace(int letter)
    {
        var (sin, cos) = MathF.SinCos(letter * MathF.Tau / WheelLetters.Length);
        return (RingRadius * sin, RingRadius * cos);
    }

    public const float WheelY = -560;
}
