/*
 * Builds the view of a word list in two columns, with an optional heading for the theme. View
 * sorts and splits the words, Row makes a line of tiles for each, and Letter draws one tile, where
 * an empty string stands for a letter not yet found.
 */
using SkiaSharp;
using static Game.Look;

namespace Game;

/// <summary>The hunted words, short ones first: those found can be read, the others are empty tiles.</summary>
static class WordHuntList
{
    const float Tile = 46, Gap = 5;
    const int InColumns = 2;

    public static SceneObject View(string theme, IReadOnlyList<string> words, List<string> found, SKColor color)
    {
        var ordered = words.OrderBy(word => word.Length).ThenBy(word => word, StringComparer.Ordinal).ToList();
        // Rounded up, so 7 words split into 4 and 3. With no words it is 0, which Chunk would
        // reject, hence the minimum of 1 below.
        var half = (ordered.Count + InColumns - 1) / InColumns;
        return InColumn(24,
            theme.Length > 0 ? Heading(theme, 54, name: "theme") : null,
            InRow(50, [.. ordered.Chunk(Math.Max(1, half)).Select(part => (SceneObject?)InColumn(10, [.. part.Select(word => (SceneObject?)Row(word, found.Contains(word), color))]))]));
    }

    static SceneObject Row(string word, bool isFound, SKColor color)
    {
        // An unfound word still gets one tile per letter, so its length shows.
        var row = InRow(Gap, [.. word.Select(letter => (SceneObject?)Letter(isFound ? $"{letter}" : "", color))]);
        return row.Named(word);
    }

    static SceneObject Letter(string letter, SKColor color)
    {
        var tile = new SceneObject("tile") { new Shape { Radius = 10, Fill = letter.Length > 0 ? color : Palette.Sand, Outline = new(3, color) } };
        if (letter.Length > 0)
            tile.Add(Heading(letter, Tile * 0.8f, name: "letter"));
        tile.Size = new(Tile);
        return tile;
    }
}
