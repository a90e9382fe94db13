namespace Game;

/// <summary>The last events that no service was told of, newest first.</summary>
public sealed class LogStash
{
    const int MaxPerStash = 20;

    readonly LinkedList<string> events = [];
    int count;

    public IEnumerable<string> Events => events;

    public void Add(string eventName, Dictionary<string, object> properties)
    {
        events.AddFirst($"{++count}) {eventName} with: {Json.Write(properties).Replace("\",", "\", ")}");
        if (events.Count > MaxPerStash)
            events.RemoveLast();
    }
}
