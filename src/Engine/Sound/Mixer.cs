namespace Engine;

/// <summary>Adds up all that sounds. The audio device reads from it on a thread of its own; without a device nothing needs it.</summary>
public static class Mixer
{
    /// <summary>Frames a second. Each has a left and a right sample.</summary>
    public const int Rate = 48000;

    const int BlockSize = 2 * 256, MostVoices = 64;

    static readonly Lock access = new();
    static readonly List<Voice> voices = new(MostVoices);
    static readonly Voice[] sounding = new Voice[MostVoices];
    static readonly Limiter limiter = new(BlockSize);
    static float[] mixed = new float[BlockSize];
    static int given = BlockSize;

    /// <summary>Fills the span with interleaved stereo between -1 and 1. For one thread at a time; allocates nothing.</summary>
    public static void Read(Span<float> output)
    {
        while (output.Length > 0)
        {
            if (given == BlockSize)
                MixBlock();
            var count = Math.Min(output.Length, BlockSize - given);
            mixed.AsSpan(given, count).CopyTo(output);
            output = output[count..];
            given += count;
        }
    }

    internal static void Add(Voice voice)
    {
        lock (access)
        {
            voices.RemoveAll(static voice => voice.IsOver || voice.IsMissed);
            if (voices.Count == MostVoices)
                voices.RemoveAt(Math.Max(0, voices.FindIndex(static voice => !voice.IsLooping)));
            voices.Add(voice);
        }
    }

    /// <summary>Silence, also of what was mixed already.</summary>
    internal static void Reset()
    {
        lock (access)
            voices.Clear();
        limiter.Reset();
        given = BlockSize;
    }

    static void MixBlock()
    {
        int count;
        lock (access)
        {
            count = voices.Count;
            voices.CopyTo(sounding);
        }
        Array.Clear(mixed);
        for (var i = 0; i < count; i++)
            sounding[i].Mix(mixed);
        limiter.Next(ref mixed);
        given = 0;
    }
}
