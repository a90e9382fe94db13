using System.Collections;

namespace Game;

/// <summary>A level that a quick player needn't play. Times are in milliseconds.</summary>
/// <param name="skipTriggerCompletionTime">How fast the level before it was finished.</param>
public sealed record SkippedLevel(string word, int index, int avgCompletionTime, int skipTriggerCompletionTime)
{
    public override string ToString() => Json.Write(new OrderedDictionary<string, object>
    {
        [nameof(word)] = word,
        [nameof(index)] = index,
        [nameof(avgCompletionTime)] = avgCompletionTime,
        [nameof(skipTriggerCompletionTime)] = skipTriggerCompletionTime,
    });

    /// <summary>Null for a text that holds none.</summary>
    public static SkippedLevel? Decode(string encoded) =>
        Json.Read(encoded) is not IDictionary stored ? null
        : new(LooseValue.TextOf(stored[nameof(word)]), LooseValue.Read(stored[nameof(index)], 0),
            LooseValue.Read(stored[nameof(avgCompletionTime)], 0), LooseValue.Read(stored[nameof(skipTriggerCompletionTime)], 0));

    public string ToDebugString() =>
        $"{index}: {word}\t\t{avgCompletionTime / 1000.0:##,###.00}sec\t\tSkip Trigger: {skipTriggerCompletionTime / 1000.0:##,###.00}sec";
}
