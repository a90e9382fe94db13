/*
 * Shows the pages of HowToPlayPages in a card, in the order in which View passes them to the page
 * display, and lets the player close it.
 */
using static Game.Look;

namespace Game;

/// <summary>Explains the game on a few pages.</summary>
public sealed class HowToPlayPopup : Popup
{
    readonly PageDisplay pageDisplay = new() { refreshOnEnable = false };

    /// <summary>The page it opens with.</summary>
    public int Page;

    protected override SceneObject View() => Card(HowToPlayPages.Width + 2 * CardPadding,
        Heading().Localize("how_to_play_upper", "HOW TO PLAY", isTitle: true),
        PageDisplay.View(pageDisplay, HowToPlayPages.Swipe(), HowToPlayPages.Rows(), HowToPlayPages.Shuffle()),
        Closer(Close));

    /// <summary>
    /// Page is read only here, so it has to be set before the popup is created; later changes don't
    /// turn the page.
    /// </summary>
    protected override void OnCreated() => pageDisplay.SetToPage(Page, force: true);
}
