namespace Engine;

/// <summary>
/// Plays one clip, and any number of one-shots over it. Time passes on the engine's clock, also muted and without a sound device.
/// </summary>
public sealed class SoundPlayer : Component
{
    SoundClip? clip;
    Voice? voice;
    double startedAt;
    float startedFrom, pitch = 1;
    bool isRunning;

    /// <summary>Setting another one stops what plays.</summary>
    public SoundClip? Clip
    {
        get => clip;
        set
        {
            if (clip == value)
                return;
            Stop();
            clip = value;
        }
    }

    /// <summary>Holds from the next <see cref="Play"/> on.</summary>
    public bool IsLooping { get; set; }

    /// <summary>A muted player goes on in silence.</summary>
    public bool IsMuted { get; set; }

    public float Volume { get; set; } = 1;

    /// <summary>The share of its volume that more important sounds leave it for now.</summary>
    public float Presence { get; set; } = 1;

    /// <summary>Speed and height of the sound: 2 is an octave up.</summary>
    public float Pitch
    {
        get => pitch;
        set
        {
            (startedFrom, startedAt) = (Time, Clock.RealNow);
            pitch = value;
        }
    }

    public bool IsPlaying => isRunning && (IsLooping || Elapsed < clip!.Length);

    /// <summary>Seconds into the clip.</summary>
    public float Time => !isRunning ? startedFrom : IsLooping ? Elapsed % clip!.Length : MathF.Min(Elapsed, clip!.Length);

    float Elapsed => startedFrom + (float)(Clock.RealNow - startedAt) * pitch;

    /// <summary>From the start, or from where <see cref="Pause"/> left it.</summary>
    public void Play()
    {
        if (clip is not { Length: > 0 } || !Object.IsActive)
            return;
        if (isRunning)
            Stop();
        (isRunning, startedAt) = (true, Clock.RealNow);
        Mixer.Add(voice = new(this, clip, 1, 1, IsLooping, startedFrom));
    }

    public void Pause()
    {
        var time = IsPlaying ? Time : 0;
        Stop();
        startedFrom = time;
    }

    public void Stop()
    {
        if (voice != null)
            voice.IsStopped = true;
        (voice, isRunning, startedFrom) = (null, false, 0);
    }

    /// <summary>Plays a clip over whatever plays, to its end.</summary>
    /// <returns>Ends it early.</returns>
    public Action? PlayOnce(SoundClip? sound, float volume = 1, float pitch = 1)
    {
        if (sound == null)
            return null;
        var once = new Voice(this, sound, volume, pitch, isLooping: false, from: 0);
        Mixer.Add(once);
        return () => once.IsStopped = true;
    }

    protected internal override void OnDisabled() => Stop();
}
