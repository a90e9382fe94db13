using System.Buffers.Binary;
using Concentus;

namespace Engine;

/// <summary>
/// The music that ships with the program: Opus packets of a loop that starts and ends on the very frame. It is unpacked while it sounds: all at once
/// would take ten times the memory, and a second of the start.
/// </summary>
sealed class PackedMusic : Recording
{
    const int Header = 22, PacketsPerSecond = 50;

    /// <summary>So many are heard before the first one that counts, wherever that is.</summary>
    const int LeadPackets = 10;

    readonly byte[] file;
    readonly List<Range> packets = [];

    /// <summary>Frames before the loop's first one.</summary>
    readonly int skip;

    PackedMusic(byte[] file)
    {
        this.file = file;
        (Rate, Channels, Frames, skip) = (Number(6), Number(10), Number(14), Number(18));
        for (int at = Header, length; at + 2 <= file.Length; at += 2 + length)
        {
            length = BinaryPrimitives.ReadUInt16LittleEndian(file.AsSpan(at));
            packets.Add((at + 2)..Math.Min(at + 2 + length, file.Length));
        }
    }

    /// <summary>Null when the file isn't of this kind.</summary>
    public static PackedMusic? Parse(byte[] file)
    {
        if (file.Length < Header || !file.AsSpan().StartsWith("MUSIC1"u8))
            return null;
        var music = new PackedMusic(file);
        // What decodes it is made ready here, not when the device waits for sound.
        music.Open().Read(0, new short[music.Channels]);
        return music;
    }

    public override ISamples Open() => new Unpacking(this);

    int Number(int at) => BinaryPrimitives.ReadInt32LittleEndian(file.AsSpan(at));

    /// <summary>Holds the two latest packets.</summary>
    sealed class Unpacking(PackedMusic music) : ISamples
    {
        readonly IOpusDecoder decoder = OpusCodecFactory.CreateDecoder(music.Rate, music.Channels);
        readonly int size = music.Rate / PacketsPerSecond;
        readonly short[] latest = new short[2 * music.Rate / PacketsPerSecond * music.Channels];
        int next, held;

        public void Read(int first, Span<short> samples)
        {
            for (var at = first + music.skip; samples.Length > 0;)
            {
                var packet = at / size;
                if (packet < next - held || packet > next + LeadPackets)
                    Seek(packet);
                while (packet >= next)
                    Unpack();
                var count = Math.Min(samples.Length, (size - at % size) * music.Channels);
                latest.AsSpan((at - (next - 2) * size) * music.Channels, count).CopyTo(samples);
                samples = samples[count..];
                at += count / music.Channels;
            }
        }

        void Seek(int packet)
        {
            decoder.ResetState();
            (next, held) = (Math.Max(0, packet - LeadPackets), 0);
        }

        void Unpack()
        {
            var half = latest.Length / 2;
            latest.AsSpan(half).CopyTo(latest);
            var unpacked = latest.AsSpan(half);
            unpacked.Clear();
            try
            {
                if (next < music.packets.Count)
                    decoder.Decode(music.file.AsSpan(music.packets[next]), unpacked, size);
            }
            catch (OpusException)
            {
                // A damaged packet is silent.
            }
            (next, held) = (next + 1, Math.Min(held + 1, 2));
        }
    }
}
