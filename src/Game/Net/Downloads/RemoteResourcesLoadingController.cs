using System.Collections;

namespace Game;

/// <summary>Fetches single files, such as the pictures of a puzzle.</summary>
public static class RemoteResourcesLoadingController
{
    const int TimeOut = 30;

    /// <summary>Where files land that name no folder. What is there may be fetched anew at any time.</summary>
    public static string CacheFolder => LocalFolder.Named("cache") ?? Path.Combine(Path.GetTempPath(), "word-family");

    /// <param name="fileExtension">May be empty.</param>
    /// <param name="localDirectory">Empty for <see cref="CacheFolder"/>.</param>
    /// <param name="callback">Called once, also when it can't be had: then with false and null.</param>
    public static void DownloadItem(string uri, string fileName, string fileExtension, string localDirectory, Action<bool, byte[]?>? callback) =>
        AsyncExecution.Instance?.StartRoutine(Fetch(uri, fileExtension.Length > 0 ? $"{fileName}.{fileExtension}" : fileName, localDirectory, callback));

    static IEnumerator Fetch(string uri, string file, string folder, Action<bool, byte[]?>? callback)
    {
        var download = new Download(uri, TimeOut);
        yield return download.Finished;
        if (download.Bytes is { } bytes)
            LocalFolder.Write(LocalFolder.File(folder.Length > 0 ? folder : CacheFolder, file), bytes);
        else
            Log.Warning($"Download Error: {uri.Split('?')[0]}");
        callback?.Invoke(download.Bytes != null, download.Bytes);
    }
}
