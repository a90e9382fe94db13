namespace Engine;

/// <summary>A sound that ships with the program, read when it is first needed.</summary>
public sealed class SoundClip
{
    const int LongFile = 200_000;

    readonly string file;
    readonly Lock reading = new();
    volatile Recording? recording;

    public SoundClip(string name, string file) => (Name, this.file) = (name, file);

    public string Name { get; }

    /// <summary>In seconds.</summary>
    public float Length => (float)Recording.Frames / Recording.Rate;

    internal Recording Recording
    {
        get
        {
            lock (reading)
                return recording ??= Read();
        }
    }

    /// <summary>It can sound at once.</summary>
    public bool IsRead => recording != null;

    /// <summary>Reads a long file, such as music, on another thread, and a short one at once.</summary>
    public void Preload()
    {
        if (new FileInfo(file) is { Exists: true, Length: > LongFile })
            Task.Run(() => Recording);
        else
            _ = Recording;
    }

    /// <summary>Gives the memory back until the clip is needed again. What plays now plays on.</summary>
    public void Release()
    {
        lock (reading)
            recording = null;
    }

    Recording Read()
    {
        var bytes = File.ReadAllBytes(file);
        if (PackedMusic.Parse(bytes) is { } music)
            return music;
        if (WaveFile.Parse(bytes) is { } wave)
            return wave;
        Log.Error($"{file} is neither a 16-bit WAV file nor packed music");
        return WaveFile.Silence;
    }

    public override string ToString() => Name;
}
