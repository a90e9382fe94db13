/*
 * Builds the object that carries the sound and music controllers and gives other code access that
 * copes with their absence. The View template creates the child objects and stores both
 * controllers in the fields while doing so, so anything that reads them depends on it having run.
 * The audio definition takes a separate path: it is read from the title's JSON resource at the
 * first request and then kept.
 */
using System.Collections;

namespace Game;

/// <summary>The running title's sound effects and music.</summary>
public sealed class WGAudioController : MonoSingleton<WGAudioController>
{
    public WGSoundController? sound;
    public WGMusicController? music;

    WGAudioDefinition? definition;

    public static WGSoundController? Sounds => Instance?.sound.OrNone();

    [Template("Managers/WGAudioController")]
    static SceneObject View(WGAudioController audio) => new()
    {
        audio,
        new SceneObject("Sound") { new SoundPlayer(), new SoundPlayer(), (audio.sound = new()) },
        new SceneObject("Music") { new SoundPlayer { IsLooping = true }, (audio.music = new()) },
    };

    /// <summary>Null when the title has none; the next call looks again.</summary>
    public WGAudioDefinition? GetDefinition() => definition ??= Load($"{App.Game}");

    public bool IsSoundEnabled() => sound.Exists() && sound.IsEnabled();
    public bool IsMusicEnabled() => music.Exists() && music.IsEnabled();
    public bool IsMusicPlaying() => music.Exists() && music.IsPlaying();

    public void ToggleMusic(bool status) => music.OrNone()?.ToggleMusic(status);

    static WGAudioDefinition? Load(string title)
    {
        // The title's name appears twice in the path: WordGame is looked up as
        // game/WordGame/WordGame_AudioDefinition.
        if (Resources.Text($"game/{title}/{title}_AudioDefinition") is { } text)
            return new(new JsonDictionary(Json.Read(text) as IDictionary));
        Log.Error($"Audio Definition not found! Please ensure you have included {title}_AudioDefinition in 'Assets/WordGame/Games/{title}");
        return null;
    }
}
