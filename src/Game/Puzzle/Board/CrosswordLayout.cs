using System.Globalization;

namespace Game;

/// <summary>Where the answers of a crossword stand, read from a level's texts. Words without a place are left out.</summary>
sealed class CrosswordLayout
{
    const int LargestSmall = 7, MostSquares = 40;

    public readonly record struct Word(string Answer, int X, int Y, bool IsDown)
    {
        public int Length => AnswerBoard.ScrubStar(Answer).Length;
        public int Right => X + (IsDown ? 1 : Length);
        public int Bottom => Y + (IsDown ? Length : 1);
    }

    readonly Dictionary<(int X, int Y), List<(int Word, int Letter)>> squares = [];

    /// <param name="coords">Row, column and direction for each answer.</param>
    /// <param name="gridSize">Rows and columns.</param>
    public CrosswordLayout(string coords, string gridSize, IReadOnlyList<string> answers)
    {
        Words = [.. Parse(coords).Zip(answers, (start, answer) => new Word(answer, start.X, start.Y, start.IsDown))];
        if (Words.Count < answers.Count)
            Log.Error($"{answers.Count - Words.Count} answers have no place on the board");
        var size = Tools.BuildListFromString<int>(gridSize);
        Height = Words.Select(word => word.Bottom).Append(size.ElementAtOrDefault(0)).Max();
        Width = Words.Select(word => word.Right).Append(size.ElementAtOrDefault(1)).Max();
        for (var word = 0; word < Words.Count; word++)
            for (var letter = 0; letter < Words[word].Length; letter++)
            {
                var (x, y) = Words[word].IsDown ? (Words[word].X, Words[word].Y + letter) : (Words[word].X + letter, Words[word].Y);
                if (!squares.TryGetValue((x, y), out var letters))
                    squares[(x, y)] = letters = [];
                letters.Add((word, letter));
            }
    }

    public IReadOnlyList<Word> Words { get; }
    public int Width { get; }
    public int Height { get; }

    /// <summary>The letters that lie on this square, in the order of the answers.</summary>
    public IReadOnlyList<(int Word, int Letter)> At(int x, int y) => squares.GetValueOrDefault((x, y)) ?? [];

    public static bool IsLarge(int width, int height) => width > LargestSmall || height > LargestSmall;

    /// <summary>Every answer has its place, and where two cross they have the same letter.</summary>
    public static bool IsSound(string coords, IReadOnlyList<string> answers)
    {
        var starts = Tools.BuildListFromString<string>(coords).ConvertAll(Start);
        if (starts.Count != answers.Count || !starts.TrueForAll(start => start is { X: < MostSquares, Y: < MostSquares }))
            return false;
        var letters = new Dictionary<(int, int), char>();
        return answers.Zip(starts.OfType<(int X, int Y, bool IsDown)>()).All(word => word.First.Index().All(letter =>
        {
            var (x, y, isDown) = word.Second;
            var square = isDown ? (x, y + letter.Index) : (x + letter.Index, y);
            return letters.TryAdd(square, letter.Item) || letters[square] == letter.Item;
        }));
    }

    static IEnumerable<(int X, int Y, bool IsDown)> Parse(string coords)
    {
        foreach (var entry in Tools.BuildListFromString<string>(coords))
            if (Start(entry) is { } start)
                yield return start;
            else
                Log.Error("not able to parse " + entry);
    }

    static (int X, int Y, bool IsDown)? Start(string entry) =>
        entry.Split(',') is [var row, var column, ..] parts && TryRead(row, out var y) && TryRead(column, out var x)
            ? (x, y, parts.ElementAtOrDefault(2)?.Trim() != "0")
            : null;

    static bool TryRead(string text, out int number) => int.TryParse(text, NumberStyles.Integer, CultureInfo.InvariantCulture, out number) && number >= 0;
}
