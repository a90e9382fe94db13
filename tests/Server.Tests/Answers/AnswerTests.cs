namespace Server.Tests;

/// <summary>Whatever happens to a call of the game, it ends as if it had come once, and the player is told the truth.</summary>
public sealed class AnswerTests
{
    /// <summary>Tries it with every call; otherwise some come to any harm.</summary>
    static readonly Harm? wanted = Enum.TryParse<Harm>(Environment.GetEnvironmentVariable("HARM"), out var harm) ? harm : null;

    const int Some = 2;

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
        var steps = calls.SelectMany(call => Enumerable.Range(1, Math.Min(call.Value, MostOfACall)).Select(number => (Call: call.Key, Number: number))).ToArray();
        var harms = wanted is { } chosen ? steps.Select(step => (step.Call, step.Number, Harm: chosen))
            : Enumerable.Range(0, Some).Select(_ => (Random.Shared.GetItems(steps, 1)[0], Random.Shared.GetItems(Enum.GetValues<Harm>(), 1)[0])).Select(pair => (pair.Item1.Call, pair.Item1.Number, Harm: pair.Item2));
        var faults = new List<string>();
        foreach (var trouble in harms)
            if (await Go(journey, trouble) is (_, var state, var told) && (state != good || told.Count > 0))
                faults.Add($"{trouble}:\n{string.Join('\n', state.Split('\n').Except(good.Split('\n')).Concat(told))}\nin place of\n{string.Join('\n', good.Split('\n').Except(state.Split('\n')))}");
        Assert.True(faults.Count == 0, string.Join("\n\n", faults));
    }

    /// <summary>The calls that were made, how everything stands at the end, and what the player complains of.</summary>
    static async Task<(IReadOnlyDictionary<string, int> Calls, string State, List<string> Complaints)> Go(Journey journey, (string, int, Harm)? trouble)
    {
        using var visit = Visit.Begin(journey, trouble);
        var state = await visit.Go(journey);
        return (visit.Calls, state, visit.Complaints);
    }
}
