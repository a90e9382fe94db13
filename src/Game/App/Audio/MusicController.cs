namespace Game;

/// <summary>
/// Plays the title's menu and gameplay music, one track at a time. A piece goes round a few times; then the title's world is heard alone for a
/// while, where it has a sound, and another piece follows.
/// </summary>
public sealed class MusicController : Component
{
    const int Rounds = 3;
    const float AirSeconds = 60, HushedPresence = 0.355f, HushSeconds = 0.1f, ReturnSeconds = 1.5f;

    SoundPlayer? source;
    Routine? change;
    bool isAir;
    double heard, hushedUntil;

    static AudioDefinition? definition => AudioController.Instance?.GetDefinition();

    /// <summary>What plays, also from the moment on at which the music before it begins to fade.</summary>
    public MusicType CurrentType { get; private set; } = MusicType.None;
    public int CurrentTrack { get; private set; }

    protected override void OnCreated() => source = Get<SoundPlayer>();

    /// <summary>Reads the first track on another thread: to be there when it is to play.</summary>
    public void Preload(MusicType type)
    {
        if (IsEnabled())
            Tracks(type).FirstOrDefault()?.Preload();
    }

    /// <summary>A number beyond the last track starts over from the first.</summary>
    public void Play(MusicType type, int trackIndex)
    {
        var tracks = Tracks(type);
        if (type == MusicType.None || source == null || tracks.Length == 0)
            return;
        var track = trackIndex % tracks.Length;
        if ((IsPlaying() || change is { IsOver: false }) && (type, track) == (CurrentType, CurrentTrack))
            return;
        (CurrentType, CurrentTrack) = (type, track);
        Log.Info($"Playing new music ({type}) <COLOR=#DDFF99>{tracks[track].Name}</COLOR>");
        ChangeTo(tracks[track], isAir: false);
    }

    /// <summary>Another piece than the last one of its kind, where there are several.</summary>
    public void PlayRandomMusicTrack(MusicType type)
    {
        var count = Tracks(type).Length;
        if (count > 0)
            Play(type, type != CurrentType ? Random.Shared.Next(count) : count == 1 ? 0 : CurrentTrack + Random.Shared.Next(1, count));
    }

    void ChangeTo(SoundClip clip, bool isAir)
    {
        StopRoutine(change);
        (this.isAir, heard) = (isAir, 0);
        change = StartRoutine(MusicFade.Over(source!, clip, definition!.fadeBetweenTracks, IsEnabled));
    }

    /// <summary>Is softer for a while, beside a sound that matters more.</summary>
    public void GiveWay(float seconds) => hushedUntil = Clock.RealNow + seconds;

    protected override void OnFrame()
    {
        if (source == null)
            return;
        source.Presence = Clock.RealNow < hushedUntil
            ? MathF.Max(HushedPresence, source.Presence - (float)Clock.RealDelta / HushSeconds)
            : MathF.Min(1, source.Presence + (float)Clock.RealDelta * (1 - HushedPresence) / ReturnSeconds);
        if (!IsPlaying() || change is { IsOver: false })
            return;
        heard += Clock.RealDelta;
        if (isAir ? heard >= AirSeconds : heard >= Rounds * source.Clip!.Length)
            PlayNext();
    }

    void PlayNext()
    {
        if (!isAir && definition?.gameSpecificClips.FirstOrDefault(entry => entry.id == "Air")?.clips is [{ } air, ..])
        {
            ChangeTo(air, isAir: true);
            return;
        }
        // What follows the menu's first piece belongs to certain screens.
        var tracks = Tracks(CurrentType);
        if (CurrentType == MusicType.Gameplay)
            CurrentTrack = (CurrentTrack + 1) % tracks.Length;
        if (isAir || tracks[CurrentTrack] != source!.Clip)
            ChangeTo(tracks[CurrentTrack], isAir: false);
        heard = 0;
    }

    public bool IsEnabled() => SecretPreferences.GetBool("music_enabled", true);
    public bool IsPlaying() => source is { IsPlaying: true };

    public void SetEnabled(bool enabled, bool updateMusic)
    {
        SecretPreferences.SetBool("music_enabled", enabled);
        if (!updateMusic || source == null)
            return;
        if (enabled)
        {
            var type = CurrentType;
            CurrentType = MusicType.None;
            Play(type, CurrentTrack);
            return;
        }
        DebugConsole.Log("MusicController.UpdateSetting :: stop the music", "#FFFFFF", isError: false);
        source.Stop();
    }

    /// <summary>Interrupts the music that plays, or lets it go on softly at first; the stored setting stays.</summary>
    public void ToggleMusic(bool toggle)
    {
        if (source == null || toggle != source.IsPlaying)
            return;
        if (toggle)
        {
            source.Pause();
            return;
        }
        source.Play();
        source.Presence = 0;
    }

    static SoundClip[] Tracks(MusicType type) => type switch
    {
        MusicType.None => [],
        MusicType.Menu => definition?.menuMusic ?? [],
        _ => definition?.gameplayMusic ?? [],
    };
}
