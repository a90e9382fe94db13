/*
 * Reads each theme once and writes it in three forms: words for cards, words within a range of
 * lengths, and those same words grouped by length. Theme names become dictionary keys, so a name
 * that comes twice stops the run.
 */
namespace Content.Minigames;

/// <summary>The themes of the balloon title, as the small games read them: all words of a theme, and the same by their length.</summary>
public sealed class ThemeTableMaker : Maker
{
    const string Themes = "titles/Cadrelles/themes.txt";
    const int LongestOnCard = 9, FewestOnCards = 10, Shortest = 3, Longest = 8;

    public override IEnumerable<string> Inputs => [Themes];

    public override void Make(Workspace workspace)
    {
        // The last ": " parts name and words, so a name may hold one itself. Words are put in
        // capitals before Distinct, which makes "Cat" and "cat" one word.
        var themes = File.ReadLines(workspace.Authored(Themes)).Where(line => line.Length > 0 && !line.StartsWith('#')).Select(line => line.LastIndexOf(": ", StringComparison.Ordinal) is var end
            ? (Name: line[..end], Words: line[(end + 2)..].ToUpperInvariant().Split(' ').Distinct().ToArray()) : default).ToList();
        // Counted after the long words are gone: a theme of 12 words, three of them over 9
        // letters, keeps 9 and is left out.
        workspace.Write("minigames/WordMemory/word_categories.json", JsonFile.Bytes(themes
            .Select(theme => (theme.Name, Words: theme.Words.Where(word => word.Length <= LongestOnCard).ToArray()))
            .Where(theme => theme.Words.Length >= FewestOnCards).ToDictionary(theme => theme.Name, theme => theme.Words)));
        workspace.Write("minigames/WordBubbles/themes.json", JsonFile.Bytes(themes
            .ToDictionary(theme => theme.Name, theme => theme.Words.Where(word => word.Length is >= Shortest and <= Longest).ToArray())));
        // CAT, DOG and LION become "3": "CAT-DOG" and "4": "LION".
        workspace.Write("minigames/themes.json", JsonFile.Bytes(themes.ToDictionary(theme => theme.Name, theme => theme.Words
            .Where(word => word.Length is >= Shortest and <= Longest).GroupBy(word => word.Length).ToDictionary(same => $"{same.Key}", same => string.Join('-', same)))));
    }
}
