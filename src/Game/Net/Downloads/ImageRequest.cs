using Game;
using SkiaSharp;

namespace varnholt.net;

/// <summary>
/// Fetches a picture at once and keeps a copy under a name of the caller's, so that later runs can show it without a connection. Callers look for the
/// built-in picture and for that copy first.
/// </summary>
public sealed class ImageRequest : NetworkRequest
{
    const string Folder = "scrapbooks";
    const int TimeOut = 30;

    readonly string url, filename;
    readonly bool save;
    Action<string, Sprite?>? imgOnComplete;
    Action? onImageError;

    /// <param name="imgComplete">Told the name and the picture, which is null when it can't be had.</param>
    /// <param name="imgError">Called after that, or at once when there is no connection.</param>
    public ImageRequest(string url, string filename, Action<string, Sprite?>? imgComplete, Action? imgError, bool destroy = false, bool save = true)
    {
        (this.url, this.filename, this.save, imgOnComplete, onImageError, this.destroy) = (url, filename, save, imgComplete, imgError, destroy);
        if (JsonApiRequester.Reachable())
            NetworkThreadingHandler.Run(url, this);
        else
            imgError?.Invoke();
    }

    public Sprite? imageTexture { get; private set; }

    public static bool ImageInLocal(string imgPath) => File.Exists(Local(imgPath));

    public static Sprite? LoadLocally(string fileName) => Local(fileName) is { } file ? ImageLoadingController.GetSprite(file) : null;

    /// <summary>The built-in picture of this name; null when there is none.</summary>
    public static Sprite? LoadFromPreCache(string filename)
    {
        var path = "data/wordgame/precached/" + filename.Replace(".png", "");
        var picture = Resources.Sprite(path);
        if (picture == null && CompanyDevices.CompanyDevice())
            Log.Error($"{path} : precached image not found!");
        return picture;
    }

    public override void execute() => Task.Run(Fetch);

    public override void fireCallback()
    {
        var (complete, error) = (imgOnComplete, onImageError);
        Cleanup();
        complete?.Invoke(filename, imageTexture);
        if (imageTexture == null)
            error?.Invoke();
    }

    public override void Cleanup() => (imgOnComplete, onImageError) = (null, null);

    async Task Fetch()
    {
        try
        {
            var download = new Download(url, TimeOut);
            if (await download.Answer is { } bytes && SKImage.FromEncodedData(bytes)?.ToRasterImage(true) is { } picture)
            {
                imageTexture = new(picture) { Name = filename };
                if (save)
                    LocalFolder.Write(Local(filename), picture.Encode(SKEncodedImageFormat.Png, 100).ToArray());
            }
        }
        finally
        {
            completed = true;
        }
    }

    static string? Local(string name) => LocalFolder.File(LocalFolder.Named(Folder), name);
}
