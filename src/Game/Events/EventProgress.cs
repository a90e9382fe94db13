using System.Collections;

namespace Game;

/// <summary>What the player has done in the present run of an event. Every change is kept at once.</summary>
public sealed class EventProgress(string type)
{
    const string RunKey = "run", Seen = "seen", Collected = "collected", Latest = "latest";

    readonly string key = $"event_{type}";
    readonly SortedSet<string> numbers = [], lists = [];
    JsonDictionary? data;

    JsonDictionary Data => data ??= new(Json.Read(SecretPreferences.GetString(key)) as IDictionary);

    public int this[string name]
    {
        get
        {
            numbers.Add(name);
            return Data.getInt(name, 0);
        }
        set => Set(name, value);
    }

    /// <summary>The names of all that the event has asked for, for the debug panel.</summary>
    public IEnumerable<string> Numbers => numbers;

    /// <inheritdoc cref="Numbers"/>
    public IEnumerable<string> Lists => lists;

    public bool IsSeen { get => this[Seen] > 0; set => this[Seen] = value ? 1 : 0; }
    public bool IsCollected { get => this[Collected] > 0; set => this[Collected] = value ? 1 : 0; }

    /// <summary>When something was achieved, to find the event that matters most to the player.</summary>
    public int LatestSuccess => this[Latest];

    public void Succeed() => this[Latest] = (int)JsonDictionary.TotalSeconds(DateTimeCheat.UtcNow);

    public List<string> Texts(string name)
    {
        lists.Add(name);
        return LooseValue.TextsOf(Data.getList(name)) ?? [];
    }

    public void SetTexts(string name, List<string> texts) => Set(name, texts.ConvertAll(text => (object?)text));

    /// <summary>Forgets another run. True when this one is new.</summary>
    public bool Follow(int run)
    {
        if (Data.Contains(RunKey) && this[RunKey] == run)
            return false;
        data = new();
        this[RunKey] = run;
        return true;
    }

    void Set(string name, object value)
    {
        Data.getData()[name] = value;
        SecretPreferences.SetString(key, Json.Write(Data.getData()));
        SecretPreferences.Save();
    }
}
