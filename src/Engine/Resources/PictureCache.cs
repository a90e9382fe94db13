/*
 * Looks a sprite up by path among the weak references first, then among the loads begun ahead, and
 * only then decodes the file on the calling thread. Preload just parks a task, whose sprite counts
 * against the budget once Get collects it. Keep then queues the sprite in order of loading, which
 * later hits don't change.
 */
using SkiaSharp;

namespace Engine;

/// <summary>Decoded pictures. Those loaded last stay in memory up to a budget, older ones only as long as something shows them.</summary>
sealed class PictureCache
{
    const long Budget = 64 << 20, Large = 4 << 20;

    readonly Dictionary<string, WeakReference<Sprite>> known = [];
    readonly Dictionary<string, Task<Sprite?>> loading = [];
    readonly Queue<Sprite> recent = [];
    long held, released;

    public Sprite? Get(string path)
    {
        if (known.TryGetValue(path, out var reference) && reference.TryGetTarget(out var sprite))
            return sprite;
        // Blocks while a preload is still decoding. A null result isn't remembered, so the next
        // call tries again.
        sprite = loading.Remove(path, out var ahead) ? ahead.GetAwaiter().GetResult() : Load(path);
        if (sprite != null)
            Keep(path, sprite);
        else if (Resources.FindPicture(path) is { } file)
            Log.Error($"{file} can't be read as a picture");
        return sprite;
    }

    public void Preload(string path)
    {
        if (!loading.ContainsKey(path) && !(known.TryGetValue(path, out var reference) && reference.TryGetTarget(out _)))
            loading[path] = Task.Run(() => Load(path));
    }

    public void Clear()
    {
        known.Clear();
        loading.Clear();
        recent.Clear();
        held = 0;
    }

    static Sprite? Load(string path)
    {
        if (Resources.FindPicture(path) is not { } file)
            return null;
        using var encoded = SKData.Create(file);
        return SKImage.FromEncodedData(encoded) is { } image ? Sprite.Sparing(image, encoded, WidthFor(image), Path.GetFileNameWithoutExtension(file)) : null;
    }

    /// <summary>Only what is larger than the screen will hardly be shown whole.</summary>
    static float WidthFor(SKImage image)
    {
        // A 2000 × 2000 picture in a 1080 × 1920 window gives max(1080, 1920) = 1920, the width at
        // which it fills both directions.
        var covering = MathF.Max(Screen.WindowPixels.X, Screen.WindowPixels.Y * image.Width / image.Height);
        return image.Info.BytesSize64 > Large ? covering : image.Width;
    }

    void Keep(string path, Sprite sprite)
    {
        known[path] = new(sprite);
        recent.Enqueue(sprite);
        held += Size(sprite);
        // A sprite that alone exceeds the budget empties the queue, itself included, and then
        // lives only through its users.
        while (held > Budget)
        {
            var size = Size(recent.Dequeue());
            held -= size;
            released += size;
        }
        // Collects only after more than 64 MiB have left the queue since the last time.
        if (released <= Budget)
            return;
        // The collector sees only the small objects that own the pixels.
        released = 0;
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Forced, blocking: false);
    }

    static long Size(Sprite sprite) => sprite.Image.Info.BytesSize64;
}
