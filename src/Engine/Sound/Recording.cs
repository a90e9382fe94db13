namespace Engine;

/// <summary>A sound with one or two channels, as its file holds it.</summary>
abstract class Recording
{
    public int Rate { get; protected set; } = Mixer.Rate;
    public int Channels { get; protected set; } = 1;
    public int Frames { get; protected set; }

    /// <summary>Begins to read it, for one voice.</summary>
    public abstract ISamples Open();
}

/// <summary>The 16-bit samples of a <see cref="Recording"/>, for one thread at a time.</summary>
interface ISamples
{
    /// <summary>Copies frames that are all there. Reading on from the last ones is quick.</summary>
    void Read(int first, Span<short> samples);
}
