using System.Buffers.Binary;

namespace Content.Sound;

/// <summary>Writes clips as 16-bit stereo WAV.</summary>
static class WavFile
{
    const int Header = 44, Frame = 4;

    public static byte[] Write(Clip clip)
    {
        var size = clip.Length * Frame;
        var file = new byte[Header + size];
        var writer = new BinaryWriter(new MemoryStream(file));
        writer.Write("RIFF"u8);
        writer.Write(Header - 8 + size);
        writer.Write("WAVEfmt "u8);
        writer.Write(16);
        writer.Write((short)1);
        writer.Write((short)2);
        writer.Write(clip.Rate);
        writer.Write(clip.Rate * Frame);
        writer.Write((short)Frame);
        writer.Write((short)16);
        writer.Write("data"u8);
        writer.Write(size);

        for (var i = 0; i < clip.Length; i++)
        {
            BinaryPrimitives.WriteInt16LittleEndian(file.AsSpan(Header + i * Frame), Sample(clip.Left[i]));
            BinaryPrimitives.WriteInt16LittleEndian(file.AsSpan(Header + i * Frame + 2), Sample(clip.Right[i]));
        }
        return file;
    }

    static short Sample(float value) => (short)Math.Clamp(MathF.Round(value * short.MaxValue), short.MinValue, short.MaxValue);
}
