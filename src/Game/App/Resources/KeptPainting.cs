using SkiaSharp;

namespace Game;

/// <summary>A picture that the game paints itself, and keeps beside the player's state: the next start reads it in a fraction of the time.</summary>
public static class KeptPainting
{
    /// <summary>Another program may paint it otherwise.</summary>
    static readonly string version = $"{typeof(KeptPainting).Module.ModuleVersionId:N}";

    /// <param name="kind">Of each only the latest is kept.</param>
    /// <param name="size">In pixels.</param>
    public static Task<Sprite> Get(string kind, string name, SKSizeI size, Func<Task<Sprite>> paint) => Task.Run(async () =>
    {
        var file = Preferences.Folder is { } folder ? Path.Combine(folder, "painted", $"{kind} {name} {size.Width}x{size.Height} {version}.png") : null;
        if (file != null && Read(file, size) is { } kept)
            return kept;
        var painted = await paint();
        if (file != null)
            _ = Task.Run(() => Keep(kind, file, painted.Image));
        return painted;
    });

    static Sprite? Read(string file, SKSizeI size)
    {
        if (!File.Exists(file))
            return null;
        using var codec = SKCodec.Create(file);
        if (codec?.Info.Size != size)
            return null;
        using var pixels = new SKBitmap(new SKImageInfo(size.Width, size.Height));
        if (codec.GetPixels(pixels.Info, pixels.GetPixels()) != SKCodecResult.Success)
            return null;
        pixels.SetImmutable();
        return new(SKImage.FromBitmap(pixels));
    }

    /// <summary>In place of the one before. Without room for it, the next start paints again.</summary>
    static void Keep(string kind, string file, SKImage painted)
    {
        try
        {
            using var png = painted.Encode(SKEncodedImageFormat.Png, 100);
            OwnFiles.Write(file, png.ToArray());
            foreach (var other in Directory.GetFiles(Path.GetDirectoryName(file)!, $"{kind} *"))
                if (other != file)
                    File.Delete(other);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Log.Info($"A painting isn't kept: {exception.Message}");
        }
    }
}
