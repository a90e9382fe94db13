using SkiaSharp;

namespace Engine;

public static class Tint
{
    /// <summary>Both colours multiplied, as a tinted surface shows them.</summary>
    public static SKColor Times(this SKColor color, SKColor tint) => tint == SKColors.White ? color
        : new(Times(color.Red, tint.Red), Times(color.Green, tint.Green), Times(color.Blue, tint.Blue), Times(color.Alpha, tint.Alpha));

    /// <summary>On the way to another colour: 0 for this one, 1 for the other.</summary>
    public static SKColor Toward(this SKColor color, SKColor other, float share) => Blend<SKColor>.Mix(color, other, share);

    static byte Times(byte a, byte b) => (byte)((a * b + 127) / 255);
}
