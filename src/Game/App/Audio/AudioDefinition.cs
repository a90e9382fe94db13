/*
 * Turns a title's JSON into the clip tables that the sound and music controllers read. The
 * constructor looks up every path once, and the fields do not change afterwards. General and
 * button clips are found by the number of their enum value, own sounds by their id.
 */
using System.Collections;

namespace Game;

/// <summary>Which clips a title plays for what.</summary>
public sealed class AudioDefinition
{
    /// <summary>
    /// The order is the data format: a value's number is its place in the generalClips list, so
    /// CoinDeposit plays entry 2. Inserting a value shifts the ones after it.
    /// </summary>
    public enum GeneralClip
    {
        LevelComplete,
        ChapterComplete,
        CoinDeposit,
        CoinCollect,
        WordFound,
        WordIncorrect,
        WordExist,
        ExtraWordFound,
        ExtraWordExist,
        UseHint,
        ShuffleWords,
        SelectLevel,
        ShowChapters,
    }

    public enum ButtonClip { Default, Back, Forward }

    public readonly SoundClip?[] generalClips, buttonClips;
    public readonly SoundClip[] menuMusic, gameplayMusic;
    public readonly string newItemId;
    public readonly SoundClip? newItemClips;
    public readonly bool fadeBetweenTracks;
    public readonly ClipObjects[] gameSpecificClips;

    /// <summary>Clips stand in the source as resource paths.</summary>
    public AudioDefinition(JsonDictionary source)
    {
        generalClips = Clips(source, nameof(generalClips));
        buttonClips = Clips(source, nameof(buttonClips));
        // Tracks that were not found are dropped here, so music can count on every entry, but
        // later tracks move up a place.
        menuMusic = [.. Clips(source, nameof(menuMusic)).OfType<SoundClip>()];
        gameplayMusic = [.. Clips(source, nameof(gameplayMusic)).OfType<SoundClip>()];
        newItemId = source.getString(nameof(newItemId), "");
        newItemClips = Resources.Sound(source.getString(nameof(newItemClips), ""));
        // Fading is on unless the source names the field and turns it off.
        fadeBetweenTracks = !source.Contains(nameof(fadeBetweenTracks)) || source.getBool(nameof(fadeBetweenTracks));
        gameSpecificClips = [.. (source.getList(nameof(gameSpecificClips)) ?? []).Select(entry => new JsonDictionary(entry as IDictionary))
            .Select(entry => new ClipObjects(entry.getString("id", ""), Clips(entry, "clips")))];
    }

    /// <summary>
    /// A missing list gives an empty array; a missing clip keeps its place as null, so the numbers
    /// of the others still fit.
    /// </summary>
    static SoundClip?[] Clips(JsonDictionary source, string field) => [.. (source.getList(field) ?? []).Select(path => Clip($"{path}"))];

    static SoundClip? Clip(string path)
    {
        var clip = Resources.Sound(path);
        if (clip == null)
            Log.Error($"There is no sound '{path}'");
        return clip;
    }
}
