/*
 * Builds the card from the manager's word history each time View runs, and keeps no state of its
 * own. Lengths without a found word get no row, and with no words at all a short text stands in
 * for the rows. A row or the info button leads on through LeadTo, which is also handed a way to
 * make a new menu, whose counts are then read afresh.
 */
using static Game.Look;

namespace Game;

/// <summary>The score, and how many words of each length the player has found. A length opens its words.</summary>
public sealed class WordIQFoundWordsMenu : Popup
{
    const float Width = 900, Inside = Width - 2 * CardPadding;

    const int Thousand = 1000;

    static readonly int[] lengths = [7, 6, 5, 4, 3, 2];

    static WordIQManager Manager => WordIQManager.Instance!;

    protected override SceneObject View()
    {
        // Integer division cuts the total to whole thousands: 12,345 possible words are given as
        // 12000.
        var (found, possible) = (Manager.History.Count, LevelLibrary.Instance.GetAllPossibleWordsCount() / Thousand * Thousand);
        var bar = Meter.View("WordsFound", Inside, 60);
        bar.Show(found, possible);
        var rows = new SceneObject("lengths") { new Column { Spacing = 16 } };
        foreach (var length in lengths.Where(length => Manager.History.OfLength(length).Count > 0))
            rows.Add(Row(length));
        var info = Disc("Info", "question-mark", 56);
        info.Clicked = Explain;
        return FoldedCard(Width,
            [Shining("graduation", 170), Heading(WordIQManager.FormatPoints(WordIQManager.PlayerIQ), 120, Palette.DeepAccent, "iq"), Heading(Localization.Localize("word_iq_upper", "Word IQ").ToUpperInvariant(), 56), bar],
            [found > 0 ? rows : Paragraph(Localization.Localize("word_iq_none_yet", "Finish a level, and its words are listed here.")), InRow(28, info, Ok(Close))],
            Closer(Close));
    }

    void Explain() => LeadTo(new WordIQInfoPopup(), () => new WordIQFoundWordsMenu());

    SceneObject Row(int length)
    {
        var text = string.Format(Localization.Localize("x_letter_words", "{0} Letter Words"), length);
        // The second number can't be below the first, since GetPossibleWordsCount takes the larger
        // of the library's count and the found one.
        return Push($"Words{length}", $"{text}   {Manager.History.OfLength(length).Count}/{Manager.GetPossibleWordsCount(length)}", Tone.Quiet,
            () => LeadTo(new WordIQFoundWordsScreen { Letters = length }, () => new WordIQFoundWordsMenu()), Inside, 104).Object;
    }
}
