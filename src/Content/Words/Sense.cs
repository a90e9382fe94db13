namespace Content.Words;

/// <summary>One meaning of a word.</summary>
/// <param name="Uses">How often a small hand-sorted corpus uses the word in this meaning.</param>
/// <param name="IsName">The word is written with a capital in this meaning.</param>
/// <param name="Register">How the word sounds in this meaning, such as "slang" or "archaism".</param>
public sealed record Sense(WordClass Class, Topic Topic, int Uses, bool IsName, IReadOnlyList<string> Register, string Gloss);
