using SkiaSharp;

namespace Engine;

static class Tint
{
    /// <summary>Both colours multiplied, as a tinted surface shows them.</summary>
    public static SKColor Times(this SKColor color, SKColor tint) => tint == SKColors.White ? color
        : new(Times(color.Red, tint.Red), Times(color.Green, tint.Green), Times(color.Blue, tint.Blue), Times(color.Alpha, tint.Alpha));

    static byte Times(byte a, byte b) => (byte)((a * b + 127) / 255);
}
