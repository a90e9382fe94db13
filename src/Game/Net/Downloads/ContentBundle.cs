namespace Game;

/// <summary>A folder of pictures, sounds and texts that belong together: built in, or fetched from the server. It holds data only, never code.</summary>
public sealed class ContentBundle(string folder)
{
    static readonly string[] pictures = [".png", ".webp", ".jpg"], sounds = [".wav"], texts = [".json", ".txt"];

    /// <summary>Null when the game has none of this name.</summary>
    public static ContentBundle? BuiltIn(string name) => Path.Combine(Resources.Root, "bundles", name) is var folder && Directory.Exists(folder) ? new(folder) : null;

    /// <typeparam name="T"><see cref="Sprite"/>, <see cref="SoundClip"/>, or string for a text.</typeparam>
    public T? Load<T>(string assetName) where T : class =>
        typeof(T) == typeof(Sprite) && Find(assetName, pictures) is { } picture ? ImageLoadingController.GetSprite(picture) as T
        : typeof(T) == typeof(SoundClip) && Find(assetName, sounds) is { } sound ? new SoundClip(assetName, sound) as T
        : typeof(T) == typeof(string) && Find(assetName, texts) is { } text ? File.ReadAllText(text) as T
        : null;

    string? Find(string assetName, string[] extensions) => extensions.Select(extension => Path.Combine(folder, assetName + extension)).FirstOrDefault(File.Exists);
}
