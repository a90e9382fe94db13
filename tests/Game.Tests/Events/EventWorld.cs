using System.Collections;

namespace Game.Tests;

/// <summary>A game whose server tells of live events.</summary>
public abstract class EventWorld : BoardWorld
{
    protected const int Hour = 3600, Day = 24 * Hour;

    /// <summary>One run as the server describes it. It can be collected for an hour after its end.</summary>
    /// <param name="economy">The event's settings.</param>
    /// <param name="player">What the server tells of this player.</param>
    /// <param name="start">In seconds from now, as the end.</param>
    protected static IDictionary Run(string type, string economy = "{}", string player = "{}", int run = 1, int start = 0, int end = Hour)
    {
        var data = (IDictionary)Json.Read(player)!;
        data["economy"] = Json.Read(economy);
        return new Dictionary<string, object?>
        {
            ["id"] = 100 * run + type.Length, ["timestamp"] = run, ["type"] = type, ["start"] = start, ["end"] = end, ["expire"] = end + Hour, ["data"] = Json.Write(data),
        };
    }

    protected static void List(params IDictionary[] runs) => GameEventsManager.Instance!.Take(runs);
}
