using System.Buffers.Binary;
using System.Runtime.InteropServices;
using Concentus;

namespace Engine;

/// <summary>Unpacks the music that ships with the program: Opus packets of a loop that starts and ends on the very frame.</summary>
static class PackedMusic
{
    const int Header = 22, PacketsPerSecond = 50;

    /// <summary>Null when the file isn't of this kind.</summary>
    public static Recording? Parse(ReadOnlySpan<byte> file)
    {
        if (file.Length < Header || !file.StartsWith("MUSIC1"u8))
            return null;
        var (rate, channels, frames, skip) = (Number(file, 6), Number(file, 10), Number(file, 14), Number(file, 18));
        var decoder = OpusCodecFactory.CreateDecoder(rate, channels);
        var size = rate / PacketsPerSecond;
        var samples = new short[(skip + frames + size) * channels];
        var done = 0;
        for (var at = Header; at + 2 <= file.Length && done < skip + frames;)
        {
            var length = BinaryPrimitives.ReadUInt16LittleEndian(file[at..]);
            done += decoder.Decode(file.Slice(at + 2, length), samples.AsSpan(done * channels), size);
            at += 2 + length;
        }
        return new(MemoryMarshal.AsBytes(samples.AsSpan(skip * channels, frames * channels)).ToArray(), rate, channels);
    }

    static int Number(ReadOnlySpan<byte> file, int at) => BinaryPrimitives.ReadInt32LittleEndian(file[at..]);
}
