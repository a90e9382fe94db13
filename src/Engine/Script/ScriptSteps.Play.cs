using System.Collections;

namespace Engine;

/// <summary>Plays what stands on the screen by the moves that it names itself.</summary>
partial class ScriptSteps
{
    const double LongestPlay = 600;
    const int MostRefusals = 5;

    /// <summary>The game's own step that puts away what stands before the play: a lesson, a gift or an offer.</summary>
    const string ClearsWay = "dismiss";

    /// <summary>Moves that couldn't be made since it began.</summary>
    int refusals;

    /// <summary>Makes one move after the other until it is won, or lost.</summary>
    IEnumerator Play(bool wins)
    {
        refusals = 0;
        foreach (var _ in FindWayIn())
            yield return null;
        for (var end = script.Time + LongestPlay; FindOpen() is { } played;)
        {
            if (script.Time > end)
                throw new ScriptException($"it isn't over after {LongestPlay / 60} minutes");
            string[] move = [];
            foreach (var _ in Patiently(LongestWait, () => !played.IsOpen || (move = [.. played.NextMove(wins)]).Length > 0 ? null : "there is no move"))
                yield return null;
            foreach (var _ in Make(move))
                yield return null;
        }
    }

    IEnumerable FindWayIn()
    {
        var lost = script.Time + Patience;
        foreach (var _ in Patiently(LongestWait, () => FindOpen() == null ? "there is nothing to play" : null))
        {
            yield return null;
            if (script.Time < lost)
                continue;
            foreach (var frame in ClearWay())
                yield return null;
            lost = script.Time + Patience;
        }
    }

    /// <summary>Something may come in between, such as an explanation: then the next move is another one.</summary>
    IEnumerable Make(string[] move)
    {
        foreach (var line in move)
        {
            var step = Begin(line);
            bool isRefused;
            while (Continues(step, out isRefused))
                yield return null;
            if (isRefused)
            {
                foreach (var _ in ClearWay())
                    yield return null;
                yield break;
            }
            if (line.StartsWith("swipe ", StringComparison.Ordinal) && line[6..] is var word)
                foreach (var _ in Patiently(Patience, () => IsLeftOpen(word) ? $"{word} isn't taken" : null))
                    yield return null;
        }
    }

    bool Continues(IEnumerator step, out bool isRefused)
    {
        isRefused = false;
        try
        {
            return step.MoveNext();
        }
        catch (ScriptException) when (refusals++ < MostRefusals)
        {
            isRefused = true;
            return false;
        }
    }

    IEnumerable ClearWay()
    {
        for (var step = steps.TryGetValue(ClearsWay, out var clear) ? clear("") : null; step?.MoveNext() == true;)
            yield return null;
    }

    static bool IsLeftOpen(string word) => Scenes.FindAll<ISwipeTarget>().Any(target => target.OpenWords.Contains(word));

    /// <summary>None while something stands before what is played.</summary>
    static string[] NextMove() => FindOpen()?.NextMove(wins: true).ToArray() is [var first, ..] move && first.Split(' ', 2) switch
    {
        ["swipe", var letters] => FindPath(letters) != null,
        ["tap", var name] => Elements.WhyOutOfReach(name, out _) == null,
        _ => true,
    } ? move : [];

    static IPlayable? FindOpen() => Scenes.FindAll<IPlayable>().FirstOrDefault(one => one.IsOpen);
}
