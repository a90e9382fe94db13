namespace Content.Words;

/// <summary>What players read about a word.</summary>
public sealed record Meaning(string Category, string Definition);
