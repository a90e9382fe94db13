using System.Collections;
using System.Security.Cryptography;
using System.Text;
using SkiaSharp;

namespace Game;

/// <summary>Pictures from the web, kept beside the player's data. The routines are for the caller to run.</summary>
public static partial class Tools
{
    /// <summary>Falls back to a kept copy when the download fails; the callback isn't called without a picture.</summary>
    public static IEnumerator LoadPicture(string url, Action<SKImage> callback, int width, int height, bool useCached = true)
    {
        if (useCached && LoadFromLocal(callback, GetLocalPath(url), width, height))
            yield break;
        var download = new Download(url);
        yield return download.Finished;
        if (download.Bytes is { } bytes && Decode(bytes, width, height) is { } picture)
        {
            Keep(url, bytes);
            callback(picture);
        }
        else
            LoadFromLocal(callback, GetLocalPath(url), width, height);
    }

    public static IEnumerator CachePicture(string url, Action<bool> result)
    {
        var download = new Download(url);
        yield return download.Finished;
        result(download.Bytes is { } bytes && Keep(url, bytes));
    }

    public static bool IsCacheExists(string url) => File.Exists(GetLocalPath(url));

    public static bool LoadFromLocal(Action<SKImage> callback, string localPath, int width, int height)
    {
        if (!File.Exists(localPath) || Decode(File.ReadAllBytes(localPath), width, height) is not { } picture)
            return false;
        callback(picture);
        return true;
    }

    public static Sprite CreateSprite(SKImage texture, int width, int height) => new(texture.Subset(SKRectI.Create(width, height)));

    /// <summary>Named after the picture, told apart by its whole address. Nothing of the address can lead out of the folder.</summary>
    public static string GetLocalPath(string url)
    {
        var name = string.Concat(url.Split('?', '#')[0].Split('/', '\\')[^1].Where(letter => char.IsAsciiLetterOrDigit(letter) || letter is '-' or '_').Take(40));
        var hash = Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(url)))[..16];
        return Path.Combine(Preferences.Folder ?? "", "pictures", $"{name}-{hash}");
    }

    static bool Keep(string url, byte[] bytes) => Preferences.Folder != null && LocalFolder.Write(GetLocalPath(url), bytes);

    static SKImage? Decode(byte[] bytes, int width, int height)
    {
        using var bitmap = SKBitmap.Decode(bytes);
        if (bitmap == null)
            return null;
        using var resized = bitmap.Resize(new SKSizeI(width, height), new SKSamplingOptions(SKCubicResampler.Mitchell));
        return SKImage.FromBitmap(resized ?? bitmap);
    }
}
