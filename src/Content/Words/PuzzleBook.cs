namespace Content.Words;

/// <summary>Every puzzle that a vocabulary makes.</summary>
public sealed class PuzzleBook
{
    readonly Vocabulary vocabulary;
    readonly ILookup<(int Letters, int Answers), Puzzle> varied;

    public PuzzleBook(Vocabulary vocabulary)
    {
        this.vocabulary = vocabulary;
        All = [.. vocabulary.Words
            .Where(word => word is { Band: Band.Common, EndsInAddedS: false, Text.Length: >= 3 and <= 7 })
            .DistinctBy(word => word.Letters)
            .AsParallel().AsOrdered()
            .Select(word => Puzzle.Of(word.Text, vocabulary))];
        varied = All.Where(puzzle => puzzle.HasVariety).ToLookup(puzzle => (puzzle.Letters.Length, puzzle.Answers.Count));
    }

    public IReadOnlyList<Puzzle> All { get; }

    /// <summary>Those that are worth playing, with so many answers more or less than asked for.</summary>
    public IEnumerable<Puzzle> OfSize(int letters, int answers, int tolerance) =>
        Enumerable.Range(answers - tolerance, 2 * tolerance + 1).SelectMany(count => varied[(letters, count)]);

    public Puzzle Fixed(string letters, string[] answers) => Puzzle.Fixed(letters, answers, vocabulary);
}
