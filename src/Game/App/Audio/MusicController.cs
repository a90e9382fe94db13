namespace Game;

/// <summary>Plays the title's menu and gameplay music, one track at a time.</summary>
public sealed class MusicController : Component
{
    SoundPlayer? source;
    Routine? change;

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
        StopRoutine(change);
        (CurrentType, CurrentTrack) = (type, track);
        Log.Info($"Playing new music ({type}) <COLOR=#DDFF99>{tracks[track].Name}</COLOR>");
        change = StartRoutine(MusicFade.Over(source, tracks[track], definition!.fadeBetweenTracks, IsEnabled));
    }

    public void PlayRandomMusicTrack(MusicType type)
    {
        if (Tracks(type) is { Length: > 0 } tracks)
            Play(type, Random.Shared.Next(tracks.Length));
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

    /// <summary>Stops the music that plays, or starts it again; the stored setting stays.</summary>
    public void ToggleMusic(bool toggle)
    {
        if (source == null || toggle != source.IsPlaying)
            return;
        if (toggle)
            source.Stop();
        else
            source.Play();
    }

    static SoundClip[] Tracks(MusicType type) => type switch
    {
        MusicType.None => [],
        MusicType.Menu => definition?.menuMusic ?? [],
        _ => definition?.gameplayMusic ?? [],
    };
}
