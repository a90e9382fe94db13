/*
 * Explains pets in three lines, each an icon beside a text, and closes by either button. The hours
 * in the feeding line are read from PetsEcon, so the text follows the value there.
 */
using static Game.Look;

namespace Game;

/// <summary>How pets come, eat and grow.</summary>
public sealed class PetsInfoPopup : Popup
{
    protected override SceneObject View() => Card(940,
        Heading(Localization.Localize("pets_upper", "PETS"), 84),
        Line("lock", Localization.Localize("pets_info_unlock", "Each pet has a goal. Reach it, and the pet comes to you.")),
        Line("pet-food", string.Format(Localization.Localize("pets_info_feed", "A fed pet helps you for {0} hours."), Pets.PetsEcon.FedDurationHours)),
        Line("potion", Localization.Localize("pets_info_potions", "Every word you find earns potions. Use them to make your pets better at what they do.")),
        Ok(Close),
        Closer(Close));

    static SceneObject Line(string icon, string text)
    {
        var label = Paragraph(text, 44, Palette.Ink);
        label.Align = Align.Left;
        // With one text width and icons of one size, the rows come out equally wide and line up.
        label.Object.Width = 640;
        return InRow(34, Icon(icon, 130), label);
    }
}
