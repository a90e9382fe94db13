/*
 * Plays the title's effects by looking up a clip in the audio definition and sending it to one of
 * two players. Nearly everything goes through PlayOneShot, which drops repeats and lets one clip
 * win each frame. General sounds asked for with oneshot false use the second player instead, where
 * a new one replaces the last. The sound setting mutes the players, and long clips ask the music
 * to soften.
 */
using static Game.AudioDefinition;

namespace Game;

/// <summary>Plays sound effects: most over one another, a few on a player of their own that holds one at a time.</summary>
public sealed class SoundController : Component
{
    /// <summary>In seconds. What is heard most is shortest: only the end of a level or chapter, and great wins, last so long.</summary>
    const float ShortestRepeat = 0.1f, ShortestJoy = 2.7f;

    /// <summary>
    /// When each clip last began, on the real clock; clips that were turned away leave no mark.
    /// </summary>
    readonly Dictionary<SoundClip, double> begunAt = [];
    SoundPlayer? oneShotSource, prioritySource;
    /// <summary>
    /// Ends the sound begun last, so that a longer one in the same frame can replace it.
    /// </summary>
    Action? endMoment;
    /// <summary>
    /// No frame has begun a sound yet.
    /// </summary>
    long momentFrame = -1;
    float momentLength;

    static AudioDefinition? definition => AudioController.Instance?.GetDefinition();

    protected override void OnCreated()
    {
        // The order on the object decides the roles; with only one player, prioritySource stays
        // null.
        var sources = Object.GetAll<SoundPlayer>().ToArray();
        (oneShotSource, prioritySource) = (sources.ElementAtOrDefault(0), sources.ElementAtOrDefault(1));
        UpdateSetting();
    }

    public void PlayButtonSound(ButtonClip type, float pitch, float vol) => PlayOneShot(definition?.buttonClips.ElementAtOrDefault((int)type), pitch, vol);

    public void PlayGeneralSound(GeneralClip type, bool oneshot = true)
    {
        var clip = definition?.generalClips.ElementAtOrDefault((int)type);
        // Without a second player the sound still plays, but under the frame and repeat rules that
        // the priority path skips.
        if (oneshot || prioritySource == null)
        {
            PlayOneShot(clip);
            return;
        }
        prioritySource.Stop();
        prioritySource.Pitch = 1;
        prioritySource.Clip = clip;
        prioritySource.Play();
    }

    public void PlayGameSpecificSound(string id, int clipIndex, float volume = 1) => PlayOneShot(FindClips(id).ElementAtOrDefault(clipIndex), volume: volume);

    public void PlayNewItem() => PlayOneShot(definition?.newItemClips);

    public void PlayGameSpecificSound(string id, bool randomIndex)
    {
        var clips = FindClips(id);
        // An unknown id gives an empty array: the index is then 0, the clip null, and PlayOneShot
        // returns.
        PlayOneShot(clips.ElementAtOrDefault(randomIndex ? Random.Shared.Next(clips.Length) : 0));
    }

    public bool IsEnabled() => SecretPreferences.GetBool("sound_enabled", true);
    public bool IsMuted() => !IsEnabled();

    public void SetEnabled(bool enabled, bool isTracking)
    {
        if (isTracking)
            App.Tracker.track(enabled ? Events.SOUND_ON : Events.SOUND_OFF);
        SecretPreferences.SetBool("sound_enabled", enabled);
        UpdateSetting();
    }

    public bool IsSoundPlaying() => prioritySource is { IsPlaying: true };
    /// <summary>
    /// Asks about the priority player only; a clip sent through PlayOneShot does not count.
    /// </summary>
    public bool IsSoundPlaying(GeneralClip type) => IsSoundPlaying() && prioritySource!.Clip == definition?.generalClips.ElementAtOrDefault((int)type);

    void UpdateSetting()
    {
        foreach (var source in Object.GetAll<SoundPlayer>())
            source.IsMuted = IsMuted();
    }

    /// <summary>One moment has one voice: of all that begins in a frame only the greatest is heard, and no clip so soon after itself.</summary>
    void PlayOneShot(SoundClip? clip, float pitch = 1, float volume = 1)
    {
        // A clip begun at 10.00 is refused at 10.05 and plays again at 10.12. One never played
        // counts as begun at the lowest double, so its first play passes.
        if (clip == null || oneShotSource == null || Math.Abs(Clock.RealNow - begunAt.GetValueOrDefault(clip, double.MinValue)) < ShortestRepeat)
            return;
        if (momentFrame == Clock.Frame)
        {
            // If a clip of 0.4 seconds has begun and one of 1.2 follows in the same frame, the
            // first is ended and the second plays; one of 0.8 after that is dropped. Of equal
            // lengths the first stays.
            if (clip.Length <= momentLength)
                return;
            endMoment?.Invoke();
        }
        (momentFrame, momentLength, begunAt[clip]) = (Clock.Frame, clip.Length, Clock.RealNow);
        endMoment = oneShotSource.PlayOnce(clip, volume, pitch);
        // A clip of 3 seconds softens the music for 3 seconds, one of 2.5 not at all. With sound
        // off the music keeps its level, since nothing would be heard over it.
        if (clip.Length >= ShortestJoy && IsEnabled())
            AudioController.Instance.OrNone()?.music.OrNone()?.GiveWay(clip.Length);
    }

    static SoundClip?[] FindClips(string id)
    {
        // Ids match whatever their case, and the first match wins.
        if (definition?.gameSpecificClips.FirstOrDefault(entry => entry.id.Equals(id, StringComparison.OrdinalIgnoreCase)) is { } found)
            return found.clips;
        Log.Error($"PlayGameSpecificSound for Sound ID: {id} not found! Please ensure you that you are using the right Sound ID!");
        return [];
    }
}
