using static Game.Look;

namespace Game;

/// <summary>Explains the game on a few pages.</summary>
public class HowToPlayPopup : Component
{
    public PageDisplay? pageDisplay;

    [Template("ui/HowToPlayPopup")]
    static SceneObject View(HowToPlayPopup popup)
    {
        popup.pageDisplay = new() { refreshOnEnable = false };
        var closer = Closer();
        closer.Clicked = popup.CloseWindow;
        var view = Popup(popup, HowToPlayPages.Width + 2 * CardPadding,
            Heading(size: 84).Localize("how_to_play_upper", "HOW TO PLAY", isTitle: true).Object,
            PageDisplay.View(popup.pageDisplay, HowToPlayPages.Swipe(), HowToPlayPages.Rows(), HowToPlayPages.Shuffle()));
        view.Find("card")!.AtCorner(closer);
        return view;
    }

    public void OpenToPageIndex(int index) => pageDisplay?.SetToPage(index, force: false);

    public void CloseWindow() => Window.CloseWindow(Object);

    protected override void OnCreated() => pageDisplay?.SetToPage(pageDisplay.currentPageIndex, force: true);
}
