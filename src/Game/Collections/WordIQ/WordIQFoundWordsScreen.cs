/*
 * Shows the words as a grid of buttons that are made once and filled again for each page. View
 * takes a sorted copy of the history's words, makes the buttons blank and hands ShowPage to the
 * pager, which calls it with a page index from 0. Letters has to be set before View runs, as it
 * chooses the words.
 */
using static Game.Look;

namespace Game;

/// <summary>The found words of one length, page by page. A tap on one tells what it means.</summary>
public sealed class WordIQFoundWordsScreen : Popup
{
    const int Columns = 3, Rows = 7, PageSize = Columns * Rows;
    const float Width = 920, Gap = 18, ChipHeight = 96, ChipWidth = (Width - 2 * CardPadding - (Columns - 1) * Gap) / Columns;

    public required int Letters;

    readonly List<PushButton> gridTexts = [];
    List<string> foundWords = [];

    public static WordIQFoundWordsScreen Example() => new() { Letters = 4 };

    protected override SceneObject View()
    {
        foundWords = [.. WordIQManager.Instance!.History.OfLength(Letters).Order(StringComparer.Ordinal)];
        var grid = new SceneObject("words") { new Grid { Columns = Columns, CellSize = new(ChipWidth, ChipHeight), Spacing = new(Gap) } };
        // A single short page gets only as many buttons as it has words; more than 21 words share
        // 21 buttons.
        for (var i = 0; i < Math.Min(PageSize, foundWords.Count); i++)
        {
            gridTexts.Add(Push("Word", "", Tone.Quiet, ChipWidth, ChipHeight));
            grid.Add(gridTexts[i]);
        }
        // Rounds up: 21 words make one page, 22 make (22 + 20) / 21 = 2.
        var pager = new PageDisplay { numPages = (foundWords.Count + PageSize - 1) / PageSize, maxPageDots = 0, PageIndexChanged = ShowPage };
        return Card(Width,
            Heading(string.Format(Localization.Localize("x_letter_words", "{0} Letter Words"), Letters).ToUpperInvariant(), 72),
            Paragraph($"{foundWords.Count} / {WordIQManager.Instance!.GetPossibleWordsCount(Letters)}"),
            PageDisplay.View(pager, grid),
            Ok(Close),
            Closer(Close));
    }

    void ShowPage(int page)
    {
        for (var i = 0; i < gridTexts.Count; i++)
        {
            // Past the last word this is null and the button is hidden. With 22 words, page 1
            // shows index 21 and hides the other 20 buttons.
            var word = foundWords.ElementAtOrDefault(page * PageSize + i);
            gridTexts[i].Object.Active = word != null;
            LabelOf(gridTexts[i].Object).Text = word ?? "";
            gridTexts[i].Clicked = () => DefinitionManager.Instance?.Explain(word!);
        }
    }
}
