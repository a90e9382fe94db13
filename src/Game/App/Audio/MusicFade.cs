/*
 * Holds the routines that swap or end the music on one player, for the caller to run frame by
 * frame. Over fades the old track out, waits for the new clip to be read, swaps them and fades in.
 * The caller must stop an earlier routine first, or both would set the volume.
 */
using System.Collections;

namespace Game;

/// <summary>How one piece of music follows another on the same player.</summary>
static class MusicFade
{
    const float Seconds = 1;

    /// <param name="mayPlay">Asked when the old track is out.</param>
    public static IEnumerator Over(SoundPlayer source, SoundClip clip, bool fades, Func<bool> mayPlay)
    {
        clip.Preload();
        if (fades && source.IsPlaying)
            yield return To(source, 0);
        if (!clip.IsRead)
            yield return Wait.For(() => clip.IsRead);
        source.Stop();
        // The old clip is released only after the player has stopped, and not when the same clip
        // starts again.
        if (source.Clip != clip)
            source.Clip?.Release();
        source.Clip = clip;
        source.Volume = fades ? 0 : 1;
        if (mayPlay())
            source.Play();
        if (fades)
            yield return To(source, 1);
    }

    public static IEnumerator Out(SoundPlayer source)
    {
        yield return To(source, 0);
        source.Stop();
    }

    static IEnumerator To(SoundPlayer source, float volume)
    {
        var from = source.Volume;
        // At 0.25 seconds a frame the shares are 0, 0.25, 0.5 and 0.75; the line after the loop
        // sets the exact end.
        for (var share = 0f; share < 1; share += Clock.RealDelta / Seconds)
        {
            source.Volume = float.Lerp(from, volume, share);
            yield return null;
        }
        source.Volume = volume;
    }
}
