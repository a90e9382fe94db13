/*
 * Plays the music and sound effects of the small games from clip lists in one JSON definition.
 * InitMonoSingleton loads the lists, and OnStarted needs them to pick a random track. Music has
 * its own looping player, while all effects go through PlayOneShot on a second one. A missing
 * clip, list or id leads to silence and not to an exception.
 */
using System.Collections;
using Game;
using varnholt.storage;

namespace QMB.Minigames;

/// <summary>Music and sounds of all small games, by the player's own switches. The title's music waits meanwhile.</summary>
public sealed class MinigameAudioController : Singleton<MinigameAudioController>
{
    const float MusicVolume = 0.7f;

    readonly SoundPlayer musicSource = new() { IsLooping = true, Volume = MusicVolume }, soundSource = new();
    /// <summary>
    /// Ids are found whatever their case, so "win" and "Win" are the same.
    /// </summary>
    readonly Dictionary<string, SoundClip[]> gameSpecificClips = new(StringComparer.OrdinalIgnoreCase);
    SoundClip[] musicClips = [], buttonClickClips = [];
    SoundClip? coinCollectSFX;

    public static SceneObject View()
    {
        var audio = new MinigameAudioController();
        return new SceneObject("MinigameAudio") { audio, new SceneObject("Music") { audio.musicSource }, new SceneObject("Sounds") { audio.soundSource } };
    }

    public override void InitMonoSingleton()
    {
        // Without a readable definition the clip lists stay empty, and later calls find nothing to
        // play.
        if (Json.Read(Resources.Text("minigames/MinigameAudioDefinition") ?? "") is not IDictionary source)
        {
            Log.Error("No audio definition found!");
            return;
        }
        var definition = new JsonDictionary(source);
        (musicClips, buttonClickClips) = (Clips(definition.getList("musicClips")), Clips(definition.getList("buttonClickClips")));
        coinCollectSFX = Resources.Sound(definition.getString("coinCollectSFX", ""));
        // An id that comes twice keeps the clips of its last entry.
        foreach (var entry in (definition.getList("gameSpecificClips") ?? []).Select(entry => new JsonDictionary(entry as IDictionary)))
            gameSpecificClips[entry.getString("id", "")] = Clips(entry.getList("clips"));
        (soundSource.IsMuted, musicSource.IsMuted) = (!IsSoundEnabled(), !IsMusicEnabled());
    }

    protected override void OnStarted()
    {
        // OnDestroyed makes the opposite call, so the two must stay a pair.
        AudioController.Instance?.ToggleMusic(true);
        if (musicClips.Length > 0)
            StartMusic(Random.Shared.Next(musicClips.Length));
    }

    protected override void OnDestroyed() => AudioController.Instance?.ToggleMusic(false);

    public static bool IsSoundEnabled() => SecretPreferences.GetBool("sound_enabled", true);
    public static bool IsMusicEnabled() => SecretPreferences.GetBool("music_enabled", true);

    public void StartMusic(int clipIndex)
    {
        if (!IsMusicEnabled())
            return;
        musicSource.Stop();
        // An index out of range gives no clip; what played before has been stopped by then.
        musicSource.Clip = musicClips.ElementAtOrDefault(clipIndex);
        musicSource.Play();
    }

    public void StopMusic() => musicSource.Stop();

    /// <param name="clipIndex">0 pause and resume, 1 a letter chosen, 2 a word accepted, 3 a word refused.</param>
    public void PlayButtonSound(int clipIndex, float volumeScale = 1) => PlayOneShot(buttonClickClips.ElementAtOrDefault(clipIndex), volumeScale);

    public void PlayGameSpecificSound(string id, int clipIndex = 0, float volumeScale = 1) => PlayOneShot(Find(id).ElementAtOrDefault(clipIndex), volumeScale);

    /// <summary>
    /// randomIndex has no default, so a call with an id alone takes the overload above, which plays
    /// the first clip.
    /// </summary>
    public void PlayGameSpecificSound(string id, bool randomIndex, float volumeScale = 1)
    {
        var clips = Find(id);
        // For an unknown id the array is empty: Next(0) gives 0, nothing is found there, and
        // PlayOneShot skips it.
        PlayOneShot(clips.ElementAtOrDefault(randomIndex ? Random.Shared.Next(clips.Length) : 0), volumeScale);
    }

    public void PlayCoinCollect() => PlayOneShot(coinCollectSFX, 1);

    void PlayOneShot(SoundClip? clip, float volumeScale)
    {
        // The switch is read at each play, so turning sounds off counts from the next one.
        if (clip != null && IsSoundEnabled())
            soundSource.PlayOnce(clip, volumeScale);
    }

    /// <summary>
    /// Logs an unknown id and returns an empty array, never null, so callers can index it with
    /// ElementAtOrDefault.
    /// </summary>
    SoundClip[] Find(string id)
    {
        if (gameSpecificClips.TryGetValue(id, out var clips))
            return clips;
        Log.Error($"PlayGameSpecificSound for Sound ID: {id} not found! Please ensure you that you are using the right Sound ID!");
        return [];
    }

    /// <summary>
    /// Paths without a sound are dropped and the rest move up: if the second of three is missing,
    /// the third gets index 1.
    /// </summary>
    static SoundClip[] Clips(List<object?>? paths) => [.. (paths ?? []).Select(path => Resources.Sound($"{path}")).OfType<SoundClip>()];
}
