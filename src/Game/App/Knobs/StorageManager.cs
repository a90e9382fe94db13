using System.Collections;
using Game;

namespace varnholt.storage;

/// <summary>Holds the title's built-in data models and keeps the knobs that the server sends, each in a preference of its own name.</summary>
public class StorageManager(string resourcesPath)
{
    readonly Dictionary<string, DataModel> staticModels = [];
    Dictionary<string, Type> staticDataPaths = [];
    OrderedDictionary<string, object?>? sortedKnobsDisplay;

    /// <summary>The data versions that every user sync reports.</summary>
    public static object EncodeInitialVersions() => new Dictionary<string, string> { ["knobs"] = "1" };

    public void initialize(Dictionary<string, Type> staticDataKeys)
    {
        staticDataPaths = staticDataKeys;
        foreach (var (key, type) in staticDataKeys)
            ModelFactory.AddDataType(key, type);
        loadLocalState();
    }

    public void loadLocalState()
    {
        if (staticModels.Count > 0)
            return;
        foreach (var key in staticDataPaths.Keys)
        {
            var path = resourcesPath.Length > 0 ? $"{resourcesPath}/{key}" : key;
            staticModels[key] = ModelFactory.getNewModel(key, Json.Read(Resources.Text("data/" + path) ?? "") as IDictionary);
        }
    }

    public void retrieveMainData() => loadLocalState();

    public DataModel? getData(string dataKey) => staticModels.GetValueOrDefault(dataKey);
    public KnobsModel getKnobs() => (KnobsModel)getData("knobs")!;

    /// <summary>Takes the knobs of a user sync's answer. Those that it leaves out keep their last value.</summary>
    public void OnDataUpdate(IDictionary? response)
    {
        if (response?["meta"] is not IDictionary meta || !meta.Contains("versions"))
            return;
        if ((response["data"] as IDictionary)?["knobs"] is not IDictionary knobs)
            return;
        foreach (DictionaryEntry knob in knobs)
            Preferences.SetText((string)knob.Key, Json.Write(knob.Value));
    }

    /// <summary>As if the server had sent them anew with these changes.</summary>
    internal void Change(IDictionary changes)
    {
        foreach (DictionaryEntry change in changes)
            Preferences.SetText((string)change.Key, Json.Write(Merge(getKnobs().Current((string)change.Key), change.Value)));
    }

    static object? Merge(object? known, object? change)
    {
        if (known is not IDictionary before || change is not IDictionary changes)
            return change;
        var merged = new Hashtable(before);
        foreach (DictionaryEntry entry in changes)
            merged[entry.Key] = Merge(before[entry.Key], entry.Value);
        return merged;
    }

    public void OnResponseUpdateData(IDictionary? response) => OnDataUpdate(response);

    /// <summary>The "word_gameplay" knob as the first call found it, sorted, for the debug panel.</summary>
    public string getRawKnobsResponse()
    {
        if (sortedKnobsDisplay == null)
        {
            sortedKnobsDisplay = [];
            var knobs = getKnobs().getWordGameplayKnobs()?.getData() ?? new Dictionary<string, object?>();
            foreach (var key in knobs.Keys.Cast<string>().Order(StringComparer.Ordinal))
                sortedKnobsDisplay[key] = knobs[key];
        }
        return PrettyPrint.printJSON(sortedKnobsDisplay);
    }
}
