namespace Content.Sound;

/// <summary>What one voice plays.</summary>
public sealed record Part(Voice Voice, IReadOnlyList<Note> Notes);
