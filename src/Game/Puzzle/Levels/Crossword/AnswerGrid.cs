using CrosswordCreator.Crossword;

namespace Game;

/// <summary>Lays the answers of a level out as a crossword. Those with a star stand to its right, each in a column of its own.</summary>
static class AnswerGrid
{
    const int LargestSize = 12, ColumnStep = 2;

    /// <summary>An answer that doesn't fit becomes an extra word.</summary>
    /// <param name="tries">The more, the denser the crossword, and the larger its cells on the screen.</param>
    public static void LayOut(GameLevel level, CrosswordGenerator generator, int tries)
    {
        var answers = GameLevel.WordsOf(level.answers).ToLookup(answer => answer.StartsWith('*'));
        var (plain, starred, extraWords) = (answers[false].ToList(), answers[true].ToList(), GameLevel.WordsOf(level.extraWords));
        Crossword? grid;
        while ((grid = FindDensest(plain, generator, tries)) == null)
        {
            var least = plain.MinBy(answer => answer.Length)!;
            plain.Remove(least);
            extraWords.Add(least);
        }

        var (width, height) = (grid.Width, grid.Height);
        var places = plain.ConvertAll(answer => grid.WordTuples[answer]);
        foreach (var answer in starred)
        {
            places.Add(new(answer, width + 1, 0, 1));
            (width, height) = (width + ColumnStep, Math.Max(height, answer.Length - 1));
        }
        level.answers = string.Join('|', plain.Concat(starred));
        level.extraWords = string.Join('|', extraWords);
        level.coords = string.Join('|', places.Select(place => $"{place.y},{place.x},{place.dir}"));
        level.gridSize = $"{height}|{width}";
    }

    static Crossword? FindDensest(List<string> words, CrosswordGenerator generator, int tries)
    {
        Crossword? densest = null;
        var shuffled = words.ToList();
        for (var i = 0; i < tries; i++)
        {
            generator.Generate(shuffled, LargestSize, LargestSize);
            if (generator.usedAllWords && (densest == null || SizeOf(generator.GetBoard()).CompareTo(SizeOf(densest)) < 0))
                densest = generator.GetBoard();
        }
        return densest;
    }

    static (int Width, int Height) SizeOf(Crossword grid) => (grid.Width, grid.Height);
}
