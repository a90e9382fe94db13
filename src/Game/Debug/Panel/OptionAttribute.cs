namespace Game;

/// <summary>How a page's property or method is shown in the debug panel. Without it, it is shown by its own name.</summary>
[AttributeUsage(AttributeTargets.Property | AttributeTargets.Method)]
public sealed class OptionAttribute(string label = "") : Attribute
{
    public string Label => label;

    /// <summary>The heading above it and above those that follow, until the next one.</summary>
    public string? Group { get; init; }
}
