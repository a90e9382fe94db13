using static Game.AudioDefinition;

namespace Game;

/// <summary>Plays sound effects: most over one another, a few on a player of their own that holds one at a time.</summary>
public sealed class SoundController : Component
{
    SoundPlayer? oneShotSource, prioritySource;

    static AudioDefinition? definition => AudioController.Instance?.GetDefinition();

    protected override void OnCreated()
    {
        var sources = Object.GetAll<SoundPlayer>().ToArray();
        (oneShotSource, prioritySource) = (sources.ElementAtOrDefault(0), sources.ElementAtOrDefault(1));
        UpdateSetting();
    }

    public void PlayButtonSound(ButtonClip type, float pitch, float vol) => PlayOneShot(definition?.buttonClips.ElementAtOrDefault((int)type), pitch, vol);

    public void PlayGeneralSound(GeneralClip type, bool oneshot = true)
    {
        var clip = definition?.generalClips.ElementAtOrDefault((int)type);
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

    public void PlayGameSpecificSound(string id, int clipIndex) => PlayOneShot(FindClips(id).ElementAtOrDefault(clipIndex));

    public void PlayGameSpecificSound(string id, bool randomIndex)
    {
        var clips = FindClips(id);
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
    public bool IsSoundPlaying(GeneralClip type) => IsSoundPlaying() && prioritySource!.Clip == definition?.generalClips.ElementAtOrDefault((int)type);

    void UpdateSetting()
    {
        foreach (var source in Object.GetAll<SoundPlayer>())
            source.IsMuted = IsMuted();
    }

    void PlayOneShot(SoundClip? clip, float pitch = 1, float volume = 1) => oneShotSource?.PlayOnce(clip, volume, pitch);

    static SoundClip?[] FindClips(string id)
    {
        if (definition?.gameSpecificClips.FirstOrDefault(entry => entry.id.Equals(id, StringComparison.OrdinalIgnoreCase)) is { } found)
            return found.clips;
        Log.Error($"PlayGameSpecificSound for Sound ID: {id} not found! Please ensure you that you are using the right Sound ID!");
        return [];
    }
}
