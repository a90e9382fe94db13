using Concentus;
using Concentus.Enums;

namespace Content.Sound;

/// <summary>
/// Writes a loop as Opus, a twelfth of its WAV: "MUSIC1", then as 32-bit numbers its rate, its channels, its frames and the frames to leave out
/// before them, then packets of 20 ms, each after its length in 16 bits.
/// </summary>
static class PackedMusic
{
    const int Channels = 2, BitsPerSecond = 64000, PacketsPerSecond = 50, Effort = 5, MostBytes = 1275;

    /// <summary>The coder hears the end of the loop before its start, so that both join as they did.</summary>
    const int LeadPackets = 10;

    public static byte[] Write(Clip clip)
    {
        var encoder = OpusCodecFactory.CreateEncoder(clip.Rate, Channels, OpusApplication.OPUS_APPLICATION_AUDIO);
        (encoder.Bitrate, encoder.Complexity, encoder.UseVBR) = (BitsPerSecond, Effort, true);
        var size = clip.Rate / PacketsPerSecond;
        var lead = LeadPackets * size;
        var file = new MemoryStream();
        var writer = new BinaryWriter(file);
        writer.Write("MUSIC1"u8);
        foreach (var number in new[] { clip.Rate, Channels, clip.Length, lead + encoder.Lookahead })
            writer.Write(number);

        var (frames, packet) = (new float[size * Channels], new byte[MostBytes]);
        for (var at = -lead; at < clip.Length + encoder.Lookahead; at += size)
        {
            for (var i = 0; i < size; i++)
            {
                var from = ((at + i) % clip.Length + clip.Length) % clip.Length;
                (frames[i * Channels], frames[i * Channels + 1]) = (clip.Left[from], clip.Right[from]);
            }
            var length = encoder.Encode(frames, size, packet, packet.Length);
            writer.Write((ushort)length);
            writer.Write(packet, 0, length);
        }
        return file.ToArray();
    }
}
