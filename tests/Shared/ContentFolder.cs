/*
 * Points Resources.Root at a folder within a temporary directory, fills it through Write and Tone,
 * and puts the earlier root back on Dispose. The root is shared by the whole process, so two of
 * these must not be in use side by side.
 */
using System.Text;
using Engine;

namespace Tests;

/// <summary>Takes the place of the program's resources for the time of a test.</summary>
sealed class ContentFolder : TemporaryFolder
{
    const int Rate = 44100;

    /// <summary>
    /// Initialized before the constructor body runs, so it still gets the earlier root.
    /// </summary>
    readonly string root = Resources.Root;

    public ContentFolder() => Resources.Root = System.IO.Path.Combine(Path, "content");

    public void Write(string path, string text) => Write(path, Encoding.UTF8.GetBytes(text));

    public void Write(string path, byte[] bytes)
    {
        var file = System.IO.Path.Combine(Resources.Root, path);
        Directory.CreateDirectory(System.IO.Path.GetDirectoryName(file)!);
        File.WriteAllBytes(file, bytes);
    }

    /// <summary>A sound of 440 Hz on one channel.</summary>
    public SoundClip Tone(string path, float seconds, float level = 1)
    {
        // Two bytes per sample: 0.5 s gives 22050 samples and 44100 bytes.
        var size = (int)(seconds * Rate) * 2;
        using var stream = new MemoryStream();
        using var file = new BinaryWriter(stream);
        file.Write("RIFF"u8);
        // The RIFF length leaves out its first 8 bytes: 44 of header less 8 is 36.
        file.Write(36 + size);
        file.Write("WAVEfmt "u8);
        file.Write(16);
        file.Write((short)1);
        file.Write((short)1);
        file.Write(Rate);
        file.Write(Rate * 2);
        file.Write((short)2);
        file.Write((short)16);
        file.Write("data"u8);
        file.Write(size);
        for (var i = 0; i < size / 2; i++)
            file.Write((short)(MathF.Sin(i * 440 * MathF.Tau / Rate) * level * short.MaxValue));
        Write(path + ".wav", stream.ToArray());
        return Resources.Sound(path)!;
    }

    public override void Dispose()
    {
        // Restored first, so that the root never names a deleted folder.
        Resources.Root = root;
        base.Dispose();
    }
}
