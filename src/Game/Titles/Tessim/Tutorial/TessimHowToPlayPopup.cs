/*
 * Shows the rules as a small book of pages that are all built when the popup is created. OpenPage
 * is the one place that changes the page: it activates a single page and brings both buttons in
 * line with it. The back and forward buttons only work out the next index, and on the last page
 * forward closes the popup instead.
 */
using Game;
using static Game.Look;

namespace Tessim;

/// <summary>The rules on three pages, each with a picture of the game's own tiles.</summary>
public sealed class TessimHowToPlayPopup : Popup
{
    const float Width = 760, PictureHeight = 470, TextHeight = 190, Cell = 84;

    readonly SceneObject[] pages =
    [
        Page("how_to_play_place", "Drag pieces onto the board. A full row or column breaks and makes room.", "yyyy.", "bb.rr", "....."),
        Page("how_to_play_turn", "Tap a piece to turn it.", "g..gg", "g..g.", "gg.g."),
        Page("how_to_play_goals", "Reach the goals above the board. When nothing fits any more, the trash and other helpers get you on.", "ttt.p", ".t..p", "...pp"),
    ];
    readonly PushButton backButton = Push("Back", Localization.Localize("back_upper", "BACK"), Tone.Quiet, 260, 120), forwardButton = Push("Forward", "", Tone.Forward, 440, 120);
    int currentIndex;

    protected override SceneObject View()
    {
        (backButton.Clicked, forwardButton.Clicked) = (() => OpenPage(currentIndex - 1), OnForwardPressed);
        var stack = new SceneObject("pages") { new Column() };
        foreach (var page in pages)
            stack.Add(page);
        // Must run before the card is shown: until then no page has been hidden and the forward
        // button has no text.
        OpenPage(0);
        return Card(Width + 2 * CardPadding, Heading().Localize("how_to_play_upper", "HOW TO PLAY", isTitle: true), stack, InRow(30, backButton, forwardButton), Closer(Close));
    }

    void OpenPage(int index)
    {
        // Only the lower end is held here. OnForwardPressed guards the upper end by closing on the
        // last page.
        currentIndex = Math.Max(0, index);
        foreach (var (i, page) in pages.Index())
            page.Active = i == currentIndex;
        backButton.Interactable = currentIndex > 0;
        // The index counts from 0 and the label from 1, so the three pages read "NEXT (1/3)",
        // "NEXT (2/3)" and "CLOSE (3/3)".
        var isLast = currentIndex == pages.Length - 1;
        LabelOf(forwardButton).Text = $"{(isLast ? Localization.Localize("close_upper", "CLOSE") : Localization.Localize("next_upper", "NEXT"))} ({currentIndex + 1}/{pages.Length})";
    }

    void OnForwardPressed()
    {
        if (currentIndex == pages.Length - 1)
            Close();
        else
            OpenPage(currentIndex + 1);
    }

    /// <param name="rows">Tiles by the first letter of their colour.</param>
    static SceneObject Page(string key, string text, params string[] rows)
    {
        var picture = Box("picture", Width, PictureHeight);
        picture.Add(new Shape { Fill = Palette.Hex("#DCE5F2"), Radius = 44, Touchable = false });
        // Each character is looked up among the standard colours by the first letter of its word.
        // One that matches none, such as the dot, leaves its cell empty.
        for (var row = 0; row < rows.Length; row++)
            for (var column = 0; column < rows[row].Length; column++)
                if (BlockColor.STANDARD_REGULAR_COLORS.FirstOrDefault(color => Tile.ColorOf(color).Word[0] == rows[row][column]) is not BlockColorType.None and var color)
                {
                    var tile = new SceneObject("tile") { new Image(Resources.Sprite(Tile.PathOf(color))) { Touchable = false } };
                    // Tile.Reach scales the picture alone. The distance between tiles stays at
                    // Cell + 4.
                    tile.Size = new(Cell * Tile.Reach);
                    // Centres the grid on the picture. With five columns and three rows the first
                    // tile is at (-176, 88) and the last at (176, -88). The first row's length
                    // serves for all, so the rows must be equally long.
                    picture.Add(tile.At((column - (rows[0].Length - 1) / 2f) * (Cell + 4), ((rows.Length - 1) / 2f - row) * (Cell + 4)));
                }
        var sentence = Paragraph(size: 50).Localize(key, text);
        sentence.Object.Size = new(Width, TextHeight);
        return new SceneObject(key) { new Column { Spacing = 24 }, picture, sentence };
    }
}
