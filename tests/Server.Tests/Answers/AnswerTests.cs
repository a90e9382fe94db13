namespace Server.Tests;

/// <summary>Whatever happens to a call of the game, it ends as if it had come once, and the player is told the truth.</summary>
public sealed class AnswerTests
{
    /// <summary>Comes to every call, one after the other. Without one, any harm comes to any call: over the runs all are tried.</summary>
    static readonly Harm? wanted = Enum.TryParse<Harm>(Environment.GetEnvironmentVariable("HARM"), out var harm) ? harm : null;

    /// <summary>Of the same call in one journey. Those that ask again and again are all alike.</summary>
    const int MostOfACall = 2;

    public static TheoryData<string> Names => [.. Journeys.All.Select(journey => journey.Name)];

    [Theory]
    [MemberData(nameof(Names))]
    public async Task It_ends_as_if_every_call_had_come_once(string name)
    {
        var journey = Journeys.All.Single(one => one.Name == name);
        var (calls, good, complaints) = await Go(journey, null);
        Assert.Empty(complaints);
        var troubles = calls.SelectMany(call => Enumerable.Range(1, Math.Min(call.Value, MostOfACall)).Select(number => (call.Key, number, Harm: wanted ?? Any(Enum.GetValues<Harm>())))).ToArray();
        var faults = new List<string>();
        foreach (var trouble in wanted == null ? [Any(troubles)] : troubles)
            if (await Go(journey, trouble) is (_, var state, var told) && (state != good || told.Count > 0))
                faults.Add($"{trouble}:\n{string.Join('\n', Lines(state).Except(Lines(good)).Concat(told))}\nin place of\n{string.Join('\n', Lines(good).Except(Lines(state)))}");
        Assert.True(faults.Count == 0, string.Join("\n\n", faults));
    }

    static T Any<T>(T[] from) => Random.Shared.GetItems(from, 1)[0];

    static string[] Lines(string state) => state.Split('\n');

    /// <summary>The calls that were made, how everything stands at the end, and what the player complains of.</summary>
    static async Task<(IReadOnlyDictionary<string, int> Calls, string State, List<string> Complaints)> Go(Journey journey, (string, int, Harm)? trouble)
    {
        using var visit = Visit.Begin(journey, trouble);
        var state = await visit.Go(journey);
        return (visit.Calls, state, visit.Complaints);
    }
}
