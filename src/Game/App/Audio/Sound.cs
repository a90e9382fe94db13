/*
 * Plays effects from clip arrays indexed by enum number, on one player for single sounds and
 * another that can be stopped. The stored setting is applied by muting both players, at creation
 * and on each change made through SetEnabled. Many of the methods log an error when called, to
 * point callers to the newer controller.
 */
namespace Game;

/// <summary>The older player of effects, which complains when it is used. New code uses <see cref="SoundController"/>.</summary>
public sealed class Sound : Component
{
    public enum Button { Default }
    public enum Others { CoinDeposit, CoinCollect }

    static Sound? registered;

    public SoundPlayer? audioSource, loopAudioSource;
    public SoundClip?[] buttonClips = [], otherClips = [];
    public SoundClip? coinDeposit, coinCollect;

    /// <summary>Without one in a scene, one that stays silent.</summary>
    public static Sound instance => registered.OrNone() ?? new();

    protected override void OnCreated()
    {
        // The one created last is the one that instance returns.
        registered = this;
        UpdateSetting();
    }

    public bool IsEnabled() => SecretPreferences.GetBool("sound_enabled", true);

    public bool IsMuted()
    {
        Complain();
        return !IsEnabled();
    }

    public void SetEnabled(bool enabled)
    {
        Complain();
        SecretPreferences.SetBool("sound_enabled", enabled);
        UpdateSetting();
    }

    public void Play(SoundClip? clip) => Play(clip, 1);

    public void Play(SoundClip? clip, float pitch)
    {
        Complain();
        audioSource?.PlayOnce(clip, pitch: pitch);
    }

    public void Play(SoundPlayer source)
    {
        // The given player is not one of the two muted here, so the setting has to be asked before
        // it starts.
        Complain();
        if (IsEnabled())
            source.Play();
    }

    /// <summary>
    /// A number beyond the array gives null instead of an exception.
    /// </summary>
    public void PlayButton(Button type = Button.Default) => Play(buttonClips.ElementAtOrDefault((int)type));

    public void Play(Others type, float volume)
    {
        if (audioSource == null)
            return;
        // The volume is set on the shared player itself and stays there after this sound.
        audioSource.Volume = volume;
        audioSource.PlayOnce(otherClips.ElementAtOrDefault((int)type));
    }

    /// <summary>Plays it once, on a player of its own that can be stopped.</summary>
    public void PlayLooping(Others type, float volume)
    {
        if (loopAudioSource == null)
            return;
        // Kept apart from audioSource, so StopLooping ends this sound without cutting off other
        // effects.
        loopAudioSource.Volume = volume;
        loopAudioSource.Clip = otherClips.ElementAtOrDefault((int)type);
        loopAudioSource.Play();
    }

    public void StopLooping() => loopAudioSource?.Stop();

    void UpdateSetting()
    {
        // Either player may be unset, and is then passed over.
        foreach (var source in new[] { audioSource, loopAudioSource })
            if (source != null)
                source.IsMuted = !IsEnabled();
    }

    static void Complain() => Log.Error("THIS CLASS IS BEING DEPRECATED! PLEASE USE WGAUDIOCONTROLLER INSTEAD.");
}
