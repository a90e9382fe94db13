namespace Content.Words;

/// <summary>How well players know a word. Common ones are answers, the others count as extra words.</summary>
public enum Band
{
    Common,
    Uncommon,
    Rare,
}
