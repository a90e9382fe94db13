/*
 * Shows a card that explains one helper, with icon, title and text looked up by the type given to
 * the constructor; Ok and the closer both call Close.
 */
using Game;
using static Game.Look;

namespace Tessim;

/// <summary>What a helper does.</summary>
public sealed class TessimPowerupInfoPopup(PowerUpType type) : Popup
{
    /// <summary>
    /// View indexes this without a fallback, so a PowerUpType without an entry here throws when its
    /// popup builds its view.
    /// </summary>
    static readonly Dictionary<PowerUpType, (string Icon, string Title, string Text)> pages = new()
    {
        [PowerUpType.Trash] = ("wastebasket", "TRASH CAN", "Use Trash to remove pieces you don't want to use. Drag pieces to the trash, or drag trash to a piece."),
        [PowerUpType.Bomb] = ("bomb", "BOMB BLOCK", "Drag and place a bomb block to clear all spaces around it."),
        [PowerUpType.Fill] = ("rainbow", "RAINBOW BLOCK", "Drag and place a Rainbow Block when you need a 1x1 block! It counts as all colors."),
    };

    protected override SceneObject View()
    {
        var (icon, title, text) = pages[type];
        return Card(800, Heading(title), Shining(icon, 260), Paragraph(text), Ok(Close), Closer(Close));
    }
}
