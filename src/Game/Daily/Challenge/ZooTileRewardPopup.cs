/*
 * Presents an animal just won, with its picture, name and fact, and greets it with a sound and
 * confetti; collecting only closes the popup, and nothing is granted here.
 */
using static Game.Look;

namespace Game;

/// <summary>The animal of the month is the player's.</summary>
public sealed class ZooTileRewardPopup : Popup
{
    /// <summary>
    /// Has to be set at creation, as View takes icon, title and fact from it.
    /// </summary>
    public required ZooTile Tile;

    public static ZooTileRewardPopup Example() => new() { Tile = ZooTilePool.Monthly[0] };

    protected override SceneObject View() => Card(880,
        Shining(Tile.Icon, 320),
        Heading(Tile.Title, 90, name: "title"),
        Paragraph(string.Format(Localization.Localize("zoo_tile_reward_description", "You earned enough Stars to unlock the {0} Zoo Tile!"), Tile.Title)),
        Paragraph(Tile.Fact, 42, Palette.Ink, "fact"),
        Push("Collect", Localization.Localize("collect_upper", "COLLECT"), Tone.Forward, Close));

    protected override void OnStarted()
    {
        AudioController.Sounds?.PlayNewItem();
        ThrowConfetti(Object);
    }
}
