/*
 * Holds the running title's effects and music players and the definition that tells them which
 * clips to use. The template builds one child object for effects and one for music. Both
 * controllers come back here for the definition, which is loaded on first use from the title's
 * text resource and then kept.
 */
using System.Collections;

namespace Game;

/// <summary>The running title's sound effects and music.</summary>
public sealed class AudioController : Singleton<AudioController>
{
    public SoundController? sound;
    public MusicController? music;

    AudioDefinition? definition;

    public static SoundController? Sounds => Instance?.sound.OrNone();

    /// <summary>
    /// SoundController takes its players by position: the first for overlapping effects, the second
    /// for the one-at-a-time kind.
    /// </summary>
    [Template("Managers/AudioController")]
    static SceneObject View(AudioController audio) => new()
    {
        audio,
        new SceneObject("Sound") { new SoundPlayer(), new SoundPlayer(), (audio.sound = new()) },
        new SceneObject("Music") { new SoundPlayer { IsLooping = true }, (audio.music = new()) },
    };

    /// <summary>Null when the title has none; the next call looks again.</summary>
    public AudioDefinition? GetDefinition() => definition ??= Load($"{App.Game}");

    /// <summary>
    /// False also while the controller does not exist, so callers need no check.
    /// </summary>
    public bool IsSoundEnabled() => sound.Exists() && sound.IsEnabled();
    public bool IsMusicEnabled() => music.Exists() && music.IsEnabled();
    public bool IsMusicPlaying() => music.Exists() && music.IsPlaying();

    public void ToggleMusic(bool status) => music.OrNone()?.ToggleMusic(status);

    static AudioDefinition? Load(string title)
    {
        if (Resources.Text($"game/{title}/{title}_AudioDefinition") is { } text)
            return new(new JsonDictionary(Json.Read(text) as IDictionary));
        Log.Error($"Audio Definition not found! Please ensure you have included {title}_AudioDefinition in 'Assets/WordGame/Games/{title}");
        return null;
    }
}
