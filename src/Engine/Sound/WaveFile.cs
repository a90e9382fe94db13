/*
 * Walks the chunks of a RIFF file held in memory until it meets the samples, and keeps only where
 * they start and how many frames there are. The format chunk has to come before them, since the
 * frame count divides by the channels it sets. Read then copies straight from the file's bytes.
 */
using System.Buffers.Binary;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>The samples of a WAV file as they stand there.</summary>
sealed class WaveFile : Recording, ISamples
{
    public static readonly WaveFile Silence = new([]);

    readonly byte[] file;
    int start;

    WaveFile(byte[] file) => this.file = file;

    /// <summary>Null when the file isn't a WAV file of this kind.</summary>
    public static WaveFile? Parse(byte[] file)
    {
        if (file.Length < 12 || !file.AsSpan().StartsWith("RIFF"u8) || !file.AsSpan(8).StartsWith("WAVE"u8))
            return null;
        var recording = new WaveFile(file);
        var isKnown = false;
        for (var at = 12; at + 8 <= file.Length;)
        {
            var name = file.AsSpan(at, 4);
            var chunk = file.AsSpan(at + 8);
            var length = BinaryPrimitives.ReadUInt32LittleEndian(file.AsSpan(at + 4));
            // A length beyond the file's end is cut to the bytes that are there. In stereo, 4000
            // bytes make 4000 / 2 / 2 = 1000 frames.
            if (name.SequenceEqual("data"u8))
            {
                (recording.start, recording.Frames) = (at + 8, (int)Math.Min(length, chunk.Length) / sizeof(short) / recording.Channels);
                return isKnown ? recording : null;
            }
            if (length >= chunk.Length)
                return null;
            if (name.SequenceEqual("fmt "u8))
                isKnown = recording.ParseFormat(chunk[..(int)length]);
            // Chunks begin at even distances: one of 5 bytes moves on by 8 + 5 + 1 = 14.
            at += 8 + (int)length + (int)(length & 1);
        }
        return null;
    }

    /// <summary>
    /// Reading changes no field, so voices can share this one object.
    /// </summary>
    public override ISamples Open() => this;

    public void Read(int first, Span<short> samples) =>
        MemoryMarshal.Cast<byte, short>(file.AsSpan(start + first * Channels * sizeof(short), samples.Length * sizeof(short))).CopyTo(samples);

    bool ParseFormat(ReadOnlySpan<byte> format)
    {
        const int plain = 1;
        if (format.Length < 16)
            return false;
        Channels = BinaryPrimitives.ReadInt16LittleEndian(format[2..]);
        Rate = BinaryPrimitives.ReadInt32LittleEndian(format[4..]);
        return format[0] == plain && format[14] == 16 && Channels is 1 or 2 && Rate > 0;
    }
}
