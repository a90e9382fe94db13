using System.Numerics;
using SkiaSharp;

namespace Content.Art;

/// <summary>Colours as red, green and blue from 0 to 1, for mixing.</summary>
static class Tone
{
    public static Vector3 Of(string colour)
    {
        var parsed = SKColor.Parse(colour);
        return new Vector3(parsed.Red, parsed.Green, parsed.Blue) / 255;
    }

    public static SKColor Ink(this Vector3 tone, float cover = 1)
    {
        var bytes = Vector4.Clamp(new Vector4(tone, cover) * 255 + new Vector4(.5f), Vector4.Zero, new Vector4(255));
        return new((byte)bytes.X, (byte)bytes.Y, (byte)bytes.Z, (byte)bytes.W);
    }

    /// <summary>Goes through the tones, evenly spread, as the part goes from 0 to 1.</summary>
    public static Vector3 Ramp(float part, params ReadOnlySpan<Vector3> tones)
    {
        var place = Math.Clamp(part, 0, 1) * (tones.Length - 1);
        var index = Math.Min((int)place, tones.Length - 2);
        return Vector3.Lerp(tones[index], tones[index + 1], place - index);
    }

    /// <summary>0 before the first border, 1 behind the second, soft between them.</summary>
    public static float Step(float from, float to, float value)
    {
        var part = Math.Clamp((value - from) / (to - from), 0, 1);
        return part * part * (3 - 2 * part);
    }
}
