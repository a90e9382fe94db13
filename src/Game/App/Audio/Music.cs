/*
 * Plays one looping choice of music by kind, through a single player and the clips set on it. Play
 * picks the clip and hands the change to MusicFade as a routine; Stop fades out the same way. Only
 * one such routine runs at a time, because each new one stops the last.
 */
namespace Game;

/// <summary>The older music player, with one clip for each kind. New code uses <see cref="MusicController"/>.</summary>
public sealed class Music : Singleton<Music>
{
    /// <summary>
    /// The number is the index into musicClips, so Menu plays entry 1 and entry 0 belongs to None,
    /// which Play refuses.
    /// </summary>
    public enum Type { None, Menu, Main_0, Main_1, Main_2, Main_3, Main_4 }

    public SoundPlayer? audioSource;
    public SoundClip?[] musicClips = [];
    public bool fadeBetweenTracks = true;
    Type currentType;
    Routine? change;

    public void Play() => Play(currentType);
    public void Play(int type) => Play((Type)type);

    public void Play(Type type)
    {
        // The same kind is ignored while it plays or is still being faded in, so repeated calls do
        // not restart it.
        if (type == Type.None || audioSource == null || type == currentType && (audioSource.IsPlaying || change is { IsOver: false }))
            return;
        currentType = type;
        if (musicClips.ElementAtOrDefault((int)type) is not { } clip)
            return;
        Log.Info($"Playing new music ({type}) <COLOR=#DDFF99>{clip.Name}</COLOR>");
        Change(MusicFade.Over(audioSource, clip, fadeBetweenTracks, IsEnabled));
    }

    public void Stop()
    {
        if (audioSource != null)
            Change(MusicFade.Out(audioSource));
    }

    public bool IsEnabled() => SecretPreferences.GetBool("music_enabled", true);

    public void SetEnabled(bool enabled, bool updateMusic)
    {
        SecretPreferences.SetBool("music_enabled", enabled);
        if (!updateMusic)
            return;
        if (!enabled)
        {
            audioSource?.Stop();
            return;
        }
        // Forgetting the kind first keeps Play from taking the request for one already under way.
        var type = currentType;
        currentType = Type.None;
        Play(type);
    }

    void Change(System.Collections.IEnumerator steps)
    {
        StopRoutine(change);
        change = StartRoutine(steps);
    }
}
