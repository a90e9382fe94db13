/*
 * Serves typed assets out of bundles through one cache, keyed by bundle and asset name. The typed
 * getters differ only in the type they ask for and the word used in the error message. They go
 * through Get, which loads and stores on a cache miss and then reads the answer back from the
 * cache. PutAssetInCache fills the same cache, so an asset put there first is served without
 * touching its bundle.
 */
namespace Game;

/// <summary>Assets from downloaded bundles. Each is looked up once, also when its bundle lacks it.</summary>
public sealed class ResourceLoader : SelfMadeSingleton<ResourceLoader>
{
    const int AnyVersion = -1;

    readonly Dictionary<(string Bundle, string Asset), object?> cachedAssets = [];

    public Template? GetTemplateFromBundle(string bundleName, string assetName) => Get<Template>("Template", bundleName, assetName);
    public Font? GetFontFromBundle(string bundleName, string assetName) => Get<Font>("Font", bundleName, assetName);
    public Sprite? GetSpriteFromBundle(string bundleName, string assetName) => Get<Sprite>("Sprite", bundleName, assetName);
    public Sprite? GetTextureFromBundle(string bundleName, string assetName) => Get<Sprite>("Texture", bundleName, assetName);
    public SoundClip? GetSoundFromBundle(string bundleName, string assetName) => Get<SoundClip>("Sound", bundleName, assetName);

    public bool CacheHasAsset(string bundleName, string assetName) => cachedAssets.ContainsKey((bundleName, assetName));
    public object? GetObjectFromCache(string bundleName, string assetName) => cachedAssets.GetValueOrDefault((bundleName, assetName));
    public void PutAssetInCache(string bundleName, string assetName, object? asset) => cachedAssets[(bundleName, assetName)] = asset;

    protected override void OnCreated() => Object.Keep();

    /// <exception cref="InvalidOperationException">The bundle isn't there.</exception>
    T? Get<T>(string kind, string bundleName, string assetName) where T : class
    {
        if (!CacheHasAsset(bundleName, assetName))
        {
            // Checked before anything is stored, so a call that throws leaves no entry and a later
            // one can succeed.
            if (!DLCManager.IsAssetAvailable(bundleName, AnyVersion))
                throw new InvalidOperationException($"ResourceLoader.{kind} {assetName} not loaded because {bundleName} hasn't loaded either.");
            PutAssetInCache(bundleName, assetName, DLCManager.GetBundle(bundleName)?.Load<T>(assetName));
        }
        // The key holds no type: an entry of another type comes back as null and isn't loaded
        // again.
        return GetObjectFromCache(bundleName, assetName) as T;
    }
}
