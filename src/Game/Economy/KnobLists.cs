using System.Collections;

namespace Game;

/// <summary>Reads knobs that are lists. Null means: nothing usable, keep what is there.</summary>
static class KnobLists
{
    /// <summary>What isn't a number counts as 0.</summary>
    public static List<int>? Integers(object? value) => (value as IList)?.Cast<object?>().Select(item => LooseValue.Read(item, 0)).ToList();

    /// <summary>What isn't a number is left out.</summary>
    public static List<int>? ValidIntegers(object value) =>
        (value as IList)?.Cast<object?>().Where(item => LooseValue.TryRead<int>(item, out _)).Select(item => LooseValue.Read(item, 0)).ToList();

    public static List<float>? Milestones(object value) =>
        (value as IList)?.Cast<object?>().Select(item => LooseValue.Read(item, 0f)).Where(milestone => milestone > -1).ToList() is { Count: > 0 } given
            ? given : null;

    public static List<List<string>>? Texts(object value) =>
        (value as IList)?.Cast<object?>().Select(LooseValue.TextsOf).OfType<List<string>>().ToList() is { Count: > 0 } given
            ? given : null;
}
