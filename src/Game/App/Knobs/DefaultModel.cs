/*
 * Wraps the map read from one data file and keeps the version inside that map. An update swaps the
 * whole map, so getVersion then reports the new number while the version property keeps the one
 * from construction.
 */
using System.Collections;
using System.Globalization;
using Game;

namespace varnholt.storage;

public class DefaultModel : DataModel
{
    const string Version = "version";

    protected IDictionary? mainDataSource;

    public DefaultModel(IDictionary? data)
    {
        mainDataSource = data;
        version = int.TryParse(getVersion(), out var parsed) ? parsed : 0;
    }

    /// <summary>As the file had it when it was loaded.</summary>
    public int version { get; }

    public string getVersion() => Convert.ToString(mainDataSource?[Version], CultureInfo.InvariantCulture) is { Length: > 0 } text ? text : "0";

    public JsonDictionary getData() => new(mainDataSource);
    public IDictionary? getPersistentData() => mainDataSource;

    public void update(IDictionary newData, int version)
    {
        // The given map is kept, not copied: the version is written into the caller's object.
        mainDataSource = newData;
        mainDataSource[Version] = version;
    }

    /// <summary>
    /// Without new data the present map stays and only its version changes.
    /// </summary>
    public void forceClean(IDictionary? newData, int version) => update(newData ?? mainDataSource ?? new Dictionary<string, object?>(), version);

    public string getDataName(IDictionary current) => current.Keys.Cast<object>().First().ToString()!;

    public virtual void PostPlayerCreation(Player player) { }
}
