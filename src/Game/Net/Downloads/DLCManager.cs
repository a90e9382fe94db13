/*
 * Downloads zipped bundles into versioned local folders and remembers which version of each it
 * has. OnStarted registers the folders left by earlier runs, and the first server response queues
 * whatever differs from the configured version. FetchAll works through the queue as a single
 * routine, Fetch downloads and records one bundle, and Unpack does the file work on a background
 * thread. The dictionaries and the queue are touched by the routines alone, not by that thread.
 */
using System.Collections;
using System.IO.Compression;

namespace Game;

/// <summary>Fetches the title's bundles of content, one at a time, and keeps them: the next start finds them without a server.</summary>
public sealed class DLCManager : Singleton<DLCManager>
{
    /// <summary>
    /// Path hides System.IO.Path within this class.
    /// </summary>
    const string PP_SavedDLC = "PP_SavedDLC", Path = "word_games", Folder = "bundles";
    const int TimeOut = 60;

    sealed record DLCRequest(string asset, string assetPath, int assetVersion, Action<ContentBundle?>? OnDownloadedCallback);

    readonly Dictionary<string, ContentBundle> LoadedAssets = [];
    readonly List<DLCRequest> RequestsQueue = [];
    /// <summary>
    /// The version held of each bundle, by name, as stored in the preferences; LoadedAssets has the
    /// usable folders.
    /// </summary>
    Dictionary<string, int> savedAssets = [];
    bool executing, hasAsked;

    static DLCConfig Config => App.Configuration.dlcConfig;

    /// <summary>Every bundle that the title names can be used.</summary>
    public bool dlc_loaded => Config.packing_tags.TrueForAll(name => IsAssetAvailable(name, Config.version));

    /// <summary>One that is built in needs no fetching.</summary>
    public static ContentBundle? GetBundle(string bundleName) => Instance?.LoadedAssets.GetValueOrDefault(bundleName) ?? ContentBundle.BuiltIn(bundleName);

    /// <param name="version">Any will do.</param>
    public static bool IsAssetAvailable(string bundleName, int version) => GetBundle(bundleName) != null;

    /// <param name="onDownloadedCallback">Told the bundle, or null when it can't be had. Not for one that is waited for already.</param>
    public void DownloadResource(string bundlePath, string bundleName, int bundleVersion, Action<ContentBundle?>? onDownloadedCallback)
    {
        // Drops the callback too. A bundle already being fetched has left the queue, so asking for
        // it again does queue it.
        if (RequestsQueue.Exists(waiting => waiting.asset == bundleName))
            return;
        RequestsQueue.Add(new(bundleName, bundlePath, bundleVersion, onDownloadedCallback));
        if (!executing)
            StartRoutine(FetchAll());
    }

    protected override void OnStarted()
    {
        savedAssets = Json.Read<Dictionary<string, int>>(Preferences.GetText(PP_SavedDLC, "{}")) ?? [];
        foreach (var (name, version) in savedAssets)
            if (FolderOf(name, version) is { } folder && Directory.Exists(folder))
                LoadedAssets[name] = new(folder);
        NotificationCenter.DefaultCenter.AddObserver(this, "OnServerResponded");
    }

    /// <summary>The server is there: time to fetch what is new.</summary>
    void OnServerResponded(Notification notification)
    {
        if (hasAsked)
            return;
        hasAsked = true;
        // Includes bundles saved earlier that the title no longer names, so they are kept up to
        // date as well. With version 130 configured, one saved as 129 or not saved at all (0) is
        // queued, and one saved as 130 is not.
        foreach (var name in Config.packing_tags.Union(savedAssets.Keys))
            if (savedAssets.GetValueOrDefault(name) != Config.version && ContentBundle.BuiltIn(name) == null)
                DownloadResource(Path, name, Config.version, null);
    }

    IEnumerator FetchAll()
    {
        executing = true;
        while (RequestsQueue.Count > 0)
        {
            var request = RequestsQueue[0];
            RequestsQueue.RemoveAt(0);
            // Checked when its turn comes, not when it was queued: an earlier request may have
            // fetched the same version by then, and only the callback is left to do.
            if (savedAssets.GetValueOrDefault(request.asset) != request.assetVersion || GetBundle(request.asset) == null)
                yield return Fetch(request);
            // After a failed fetch this still hands over an older version if one is loaded, and
            // null only when there is nothing at all.
            Guard.Run(request, static request => request.OnDownloadedCallback?.Invoke(GetBundle(request.asset)));
        }
        executing = false;
    }

    IEnumerator Fetch(DLCRequest request)
    {
        var address = $"{App.ApiRequester?.ServerURL}/content/{request.assetPath}/v{request.assetVersion}/{Uri.EscapeDataString(request.asset)}";
        var download = new Download(address, TimeOut);
        yield return download.Finished;
        var unpacked = Task.Run(() => Unpack(download.Bytes, FolderOf(request.asset, request.assetVersion)));
        // Polls the task frame by frame, so that reading Result below doesn't block the game.
        yield return Wait.For(() => unpacked.IsCompleted);
        if (unpacked.Result is not { } bundle)
        {
            Log.Warning($"DLCManager :: Error loading: {address}");
            yield break;
        }
        // Only another version's folder is deleted. For the same version, Unpack has just put the
        // new files in that very folder.
        if (savedAssets.TryGetValue(request.asset, out var before) && before != request.assetVersion && FolderOf(request.asset, before) is { } old)
            _ = Task.Run(() => Directory.Delete(old, recursive: true));
        LoadedAssets[request.asset] = bundle;
        savedAssets[request.asset] = request.assetVersion;
        // Recorded once the folder is in place, so an interrupted download isn't taken for a
        // finished one at the next start.
        Preferences.SetText(PP_SavedDLC, Json.Write(savedAssets));
        PreferenceSaver.SavePlayerPrefs();
    }

    /// <summary>
    /// Version 130 of "abc" lands in "abc-v130", so versions can lie side by side. Null where
    /// nothing can be kept, which makes Unpack fail.
    /// </summary>
    static string? FolderOf(string name, int version) => LocalFolder.File(LocalFolder.Named(Folder), $"{name}-v{version}");

    /// <summary>Whole or not at all. No file of it can land outside of its folder.</summary>
    static ContentBundle? Unpack(byte[]? packed, string? folder)
    {
        if (packed == null || folder == null)
            return null;
        var beside = folder + ".new";
        try
        {
            // Clears what an interrupted attempt left behind, and the target too, because
            // Directory.Move fails when it exists.
            foreach (var old in new[] { beside, folder }.Where(Directory.Exists))
                Directory.Delete(old, recursive: true);
            Directory.CreateDirectory(beside);
            ZipFile.ExtractToDirectory(new MemoryStream(packed), beside);
            // The final name appears only after everything is extracted, so a broken archive
            // leaves at most the ".new" folder.
            Directory.Move(beside, folder);
            return new(folder);
        }
        catch (Exception exception) when (exception is IOException or InvalidDataException or UnauthorizedAccessException)
        {
            return null;
        }
    }
}
