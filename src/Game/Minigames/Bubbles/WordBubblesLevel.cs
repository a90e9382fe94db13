using Game;

namespace QMB.Minigames.Bubbles;

/// <param name="LevelIndex">In a visit.</param>
/// <param name="TimeLength">In seconds; 0 for no end.</param>
public sealed record WordBubblesLevelData(int LevelIndex, int FragmentsCount, float TimeLength);

/// <summary>Words of one theme, cut into the pieces that the bubbles hold.</summary>
public sealed class WordBubblesLevel
{
    const int Tries = 60, LongestWhole = 3, LongestHalved = 5;

    readonly List<string> words = [];
    readonly List<string> elements = [];

    public string Category { get; }

    /// <summary>Still to be spelt.</summary>
    public IReadOnlyList<string> RequiredWords => words;

    /// <summary>One for each bubble.</summary>
    public IReadOnlyList<string> Elements => elements;

    public bool IsComplete => words.Count == 0;

    /// <summary>The first one of all, always the same.</summary>
    public static WordBubblesLevel Lesson => new("Colors", [["GR", "EEN"], ["BL", "UE"]]);

    WordBubblesLevel(string category, IEnumerable<IReadOnlyList<string>> cut)
    {
        Category = category;
        foreach (var pieces in cut)
        {
            words.Add(string.Concat(pieces));
            elements.AddRange(pieces);
        }
    }

    /// <summary>Any words of the theme that make so many pieces, or as near to it as they come.</summary>
    public static WordBubblesLevel Deal(string category, IReadOnlyList<string> words, int fragments)
    {
        WordBubblesLevel? best = null;
        for (var i = 0; i < Tries && best?.elements.Count != fragments; i++)
        {
            var (cut, room) = (new List<IReadOnlyList<string>>(), fragments);
            foreach (var pieces in words.OrderBy(_ => Random.Shared.Next()).Select(Cut))
                if (pieces.Count <= room && (pieces.Count > 1 || room == 1))
                {
                    cut.Add(pieces);
                    room -= pieces.Count;
                }
            var level = new WordBubblesLevel(category, cut);
            if (level.IsClear && level.elements.Count > (best?.elements.Count ?? 0))
                best = level;
        }
        best ??= Lesson;
        best.elements.Shuffle();
        return best;
    }

    /// <summary>True when this was one of the words; it is done then.</summary>
    public bool SubmitWords(string word) => words.Remove(word);

    /// <summary>In two halves, or in pieces of two and three letters; only the shortest words stay whole.</summary>
    static List<string> Cut(string word)
    {
        if (word.Length <= LongestWhole)
            return [word];
        if (word.Length <= LongestHalved)
            return [word[..(word.Length / 2)], word[(word.Length / 2)..]];
        var pieces = new List<string>();
        for (var at = 0; at < word.Length;)
        {
            var left = word.Length - at;
            // One letter alone says nothing.
            var length = left switch { <= 3 => left, 4 => 2, _ => 2 + Random.Shared.Next(2) };
            pieces.Add(word.Substring(at, length));
            at += length;
        }
        return pieces;
    }

    /// <summary>No word can be spelt with pieces of another one, which would then lack them.</summary>
    bool IsClear => words.TrueForAll(word => Ways(word) == 1);

    int Ways(string word) => word.Length == 0 ? 1 : elements.Distinct().Where(word.StartsWith).Sum(piece => Ways(word[piece.Length..]));
}
