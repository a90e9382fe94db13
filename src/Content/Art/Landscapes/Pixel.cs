using System.Numerics;

namespace Content.Art;

/// <summary>The pixels of a bitmap as numbers: red in the lowest byte, then green, blue and cover.</summary>
static class Pixel
{
    public static uint Pack(Vector4 colour)
    {
        var bytes = Vector4.Clamp(colour * 255 + new Vector4(.5f), Vector4.Zero, new Vector4(255));
        return (uint)bytes.X | (uint)bytes.Y << 8 | (uint)bytes.Z << 16 | (uint)bytes.W << 24;
    }

    public static Vector4 Unpack(uint pixel) =>
        new Vector4(pixel & 255, pixel >> 8 & 255, pixel >> 16 & 255, pixel >> 24) / 255;
}
