namespace CrosswordCreator.Crossword;

/// <summary>Where a word begins, and its direction: 0 across, 1 down.</summary>
public record struct WordTuple(string word, int x, int y, int dir);
