namespace Server;

/// <summary>What the server keeps or decides for one kind of live event, such as its ranking. A class of this kind joins by itself; kinds without one only follow their schedule.</summary>
public abstract class EventRules : Subject
{
    /// <summary>As in the file of its schedule.</summary>
    public abstract string Type { get; }

    public override void Map(Routes routes) { }

    /// <summary>Adds what this player is told beside the "economy".</summary>
    public virtual void Describe(Call call, EventRun run, Dictionary<string, object?> data) { }

    /// <summary>Takes the player's progress. The answer describes the event anew.</summary>
    public virtual void Update(Call call, EventRun run) => throw new Refusal("This event takes no progress");
}
