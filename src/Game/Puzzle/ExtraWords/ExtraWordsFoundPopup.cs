/*
 * Lists the level's extra words as chips that can be tapped for their meaning. View takes a sorted
 * snapshot from ExtraWord and marks the list as viewed, which ExtraWord reports once the level is
 * complete. Chips lays the words out in a grid and wraps it in a scrolling view when there are too
 * many rows.
 */
using static Game.Look;

namespace Game;

/// <summary>The extra words of this level. A tap on one tells what it means.</summary>
public sealed class ExtraWordsFoundPopup : Popup
{
    const int Columns = 3, MostRows = 6;
    const float Width = 900, ChipHeight = 96, Gap = 18;

    protected override SceneObject View()
    {
        // Sorting makes a new array, so the stored list keeps the order of finding.
        var words = ExtraWord.Instance?.extraWordsFound.Order(StringComparer.Ordinal).ToArray() ?? [];
        ExtraWord.Instance?.HasViewedWordList = true;
        var info = Disc("Info", "question-mark", 60);
        info.Clicked = Explain;
        return Card(Width,
            Icon("honey-pot", 190),
            Heading(Localization.Localize("extra_words_upper", "EXTRA WORDS"), 74),
            words.Length == 0
                ? Paragraph(Localization.Localize("no_extra_words_yet", "None in this level yet. Every real word that has no place on the board counts!"))
                : Chips(words),
            words.Length > 0 && DefinitionManager.IsKnownLanguage ? Paragraph(Localization.Localize("tap_word_meaning", "Tap a word to see what it means"), 38) : null,
            InRow(28, info, Ok(Close)));
    }

    void Explain()
    {
        // The way back opens a new popup, so View runs again and reads the words afresh.
        Popups.OpenNext(new ExtraWordsInfoPopup { Closed = () => Popups.OpenNext(new ExtraWordsFoundPopup()) });
        Close();
    }

    static SceneObject Chips(string[] words)
    {
        // Three columns have two gaps between them. Two words get two columns of this same width,
        // which keeps them centred.
        var width = (Width - 2 * CardPadding - (Columns - 1) * Gap) / Columns;
        var grid = new SceneObject("words") { new Grid { Columns = Math.Min(Columns, words.Length), CellSize = new(width, ChipHeight), Spacing = new(Gap), Align = Align.Center } };
        foreach (var word in words)
            grid.Add(Push("Word", word, Tone.Quiet, () => DefinitionManager.Instance?.Explain(word), width, ChipHeight));
        // Up to 18 words fill six rows and need no scrolling; the 19th starts a seventh.
        if (words.Length <= Columns * MostRows)
            return grid;
        var view = new SceneObject("scroll") { new ScrollView(), new Clip(), grid };
        view.Size = new(Width - 2 * CardPadding, MostRows * (ChipHeight + Gap));
        return view;
    }
}
