namespace Game;

public enum PromptType
{
    OK = 0,
    CLOSE = 1,
    OK_CLOSE = 2,
}

/// <summary>A notice from the server.</summary>
/// <param name="Localize">The text is a key of the language tables.</param>
public sealed record MessageParams(string Message, PromptType Prompt, bool Localize);
