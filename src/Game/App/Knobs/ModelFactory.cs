/*
 * Keeps one registry for the process: AddDataType fills it, getNewModel then looks the key up and
 * creates the type by reflection, or a DefaultModel for an unknown key.
 */
using System.Collections;

namespace varnholt.storage;

/// <summary>Makes the model for a data file by its key.</summary>
public static class ModelFactory
{
    static readonly Dictionary<string, Type> dataDefinitions = [];

    public static void AddDataType(string key, Type type)
    {
        if (!dataDefinitions.TryAdd(key, type) && dataDefinitions[key] != type)
            throw new ArgumentException($"'{key}' is already the key of {dataDefinitions[key].Name}");
    }

    /// <summary>
    /// A registered type needs a public constructor that takes just the map.
    /// </summary>
    public static DataModel getNewModel(string type, IDictionary? data) =>
        (DataModel)Activator.CreateInstance(dataDefinitions.GetValueOrDefault(type, typeof(DefaultModel)), data)!;
}
