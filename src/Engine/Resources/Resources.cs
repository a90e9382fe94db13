using SkiaSharp;

namespace Engine;

/// <summary>
/// The files that ship with the program, by their path below the content folder, without the file's extension. What isn't there is null.
/// </summary>
public static class Resources
{
    static readonly string[] pictures = [".png", ".webp", ".jpg"], texts = [".json", ".txt"], soundFiles = [".music", ".wav"];
    static readonly string[] all = [.. pictures, .. texts, .. soundFiles, ".ttf"];

    static readonly PictureCache pictureCache = new();
    static readonly Dictionary<string, SoundClip> sounds = [];
    static string root = FindRoot();

    /// <summary>The content folder: beside the program, or where the build makes it.</summary>
    public static string Root
    {
        get => root;
        set
        {
            root = Path.TrimEndingDirectorySeparator(Path.GetFullPath(value));
            sounds.Clear();
            pictureCache.Clear();
        }
    }

    public static bool Exists(string path) => Find(path, all) != null;

    public static byte[]? Bytes(string path) => Find(path, all) is { } file ? File.ReadAllBytes(file) : null;

    /// <summary>The file itself in place of a copy: the system reads what is used of it.</summary>
    internal static SKData? Mapped(string path) => Find(path, all) is { } file ? SKData.Create(file) : null;

    public static string? Text(string path) => Find(path, texts) is { } file ? File.ReadAllText(file) : null;

    public static Sprite? Sprite(string path) => pictureCache.Get(path);

    public static SoundClip? Sound(string path)
    {
        if (!sounds.TryGetValue(path, out var clip) && Find(path, soundFiles) is { } file)
            sounds[path] = clip = new(path[(path.LastIndexOf('/') + 1)..], file);
        return clip;
    }

    /// <summary>Decodes pictures on other threads, so that the frame that shows them needn't.</summary>
    public static void Preload(params IEnumerable<string> sprites)
    {
        foreach (var path in sprites)
            pictureCache.Preload(path);
    }

    /// <summary>The paths of what lies directly in a folder, in ordinal order.</summary>
    public static IReadOnlyList<string> List(string folder)
    {
        if (Locate(folder) is not { } place || !Directory.Exists(place))
            return [];
        return [.. Directory.EnumerateFiles(place)
            .Select(file => $"{folder.TrimEnd('/')}/{Path.GetFileNameWithoutExtension(file)}")
            .Distinct().Order(StringComparer.Ordinal)];
    }

    internal static string? FindPicture(string path) => Find(path, pictures);

    static string? Find(string path, string[] extensions)
    {
        if (Locate(path) is { } place)
            foreach (var extension in extensions)
                if (File.Exists(place + extension))
                    return place + extension;
        return null;
    }

    /// <summary>None for a path that leads out of the content folder.</summary>
    static string? Locate(string path)
    {
        var place = Path.GetFullPath(Path.Combine(Root, path));
        return place.StartsWith(Root + Path.DirectorySeparatorChar, StringComparison.Ordinal) ? place : null;
    }

    static string FindRoot()
    {
        var program = AppContext.BaseDirectory;
        var shipped = Path.Combine(program, "resources");
        return Directory.Exists(shipped) ? shipped : Path.GetFullPath(Path.Combine(program, "../../../content"));
    }
}
