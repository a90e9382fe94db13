namespace Content.Sound;

/// <summary>One word of a line, with its start and length in beats.</summary>
sealed record Word(string Text, double Start, double Length);
