/*
 * Explains tiles, box and spare letters on one card, taking the gems, the box size and the coins
 * from the manager's own values, so that the text follows the rules of the game.
 */
using static Game.Alphabet2Manager;
using static Game.Look;

namespace Game;

/// <summary>Where letters come from, and what they are for.</summary>
public sealed class AlphabetInfoPopup : Popup
{
    const float Width = 920, GemSize = 104;

    /// <summary>
    /// The sample letters come from the number of the rarity: COMMON is 0 and shows A, SUPER is 3
    /// and shows D.
    /// </summary>
    protected override SceneObject View() => Card(Width,
        InRow(14, [.. Enum.GetValues<Rarity>().Select(rarity => LetterGem.View(rarity, 132, $"{(char)('A' + (int)rarity)}"))]),
        Heading(Localization.Localize("alphabet_upper", "ALPHABET"), 80),
        Paragraph(string.Format(Localization.Localize("alphabet_info_1", "Find the word below a letter tile to collect it. {0} letters fill your box."), BoxSize), 44),
        Paragraph(Localization.Localize("alphabet_info_2", "Their letters take their places in the words of your collection. Complete them all to win the reward!"), 44),
        Paragraph(Localization.Localize("alphabet_info_3", "A letter that you already have makes the reward larger:"), 44),
        InRow(6, [.. Enum.GetValues<Rarity>().Select(Worth)]),
        Ok(Close));

    /// <summary>
    /// Used for each rarity in turn. The name is fitted into a fixed size, so the columns keep the
    /// same width however long it is in the player's language.
    /// </summary>
    static SceneObject Worth(Rarity rarity)
    {
        var name = Paragraph(LetterGem.NameOf(rarity), 30);
        name.FitLine(30, 14);
        name.Object.Size = new(206, 42);
        return InColumn(8, LetterGem.View(rarity, GemSize), name.Object, InRow(6, Icon("coin", 46), Heading("+" + LocalNumbers.Show(RewardFor(rarity)), 46)));
    }
}
