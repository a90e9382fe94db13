using System.Collections;

namespace Game;

/// <summary>How a goal grows each time it is collected.</summary>
/// <param name="OfferedDays">With <paramref name="RestDays"/>, for goals that come and go: without both these are never offered.</param>
public sealed record GoalRule(int First, int Step, int Most, int? OfferedDays = null, int? RestDays = null)
{
    /// <summary>Null unless it says how the goal grows. No target is below one, or collecting would never end.</summary>
    public static GoalRule? Read(IDictionary? rule)
    {
        return Whole("init") is { } first && Whole("inc") is { } step && Whole("max") is { } most
            ? new(Math.Max(1, first), Math.Max(0, step), Math.Max(1, most), Whole("m_d"), Whole("d"))
            : null;

        int? Whole(string key) => rule?[key] is { } value && LooseValue.TryRead<int>(value, out var number) ? number : null;
    }
}
