/*
 * Builds the pages in a column over a row with two arrows, the dots and a page number, and stores
 * these parts in the display's fields. The row of dots starts empty, and PageDot is handed over as
 * the template for a single one. A dot's color follows its button's state, so disabling the button
 * is what marks a dot.
 */
using static Game.Look;

namespace Game;

public partial class PageDisplay
{
    const float Dot = 30, Touch = 64, Arrow = 50;

    /// <summary>The pages over the row that turns them.</summary>
    public static SceneObject View(PageDisplay display, params SceneObject[] pages)
    {
        display.pages = pages;
        display.pageDotTemplate = new(PageDot);
        // The row below takes these fields as its children, so they must be filled first.
        display.button_left = Turner("PageLeft", "arrow-left");
        display.button_right = Turner("PageRight", "arrow-right");
        display.pageNumbering = Paragraph(size: 44, name: "number");
        display.dotGridTransform = new SceneObject("dots") { new Row() };
        var view = new SceneObject("Pages") { display, new Column { Spacing = 30 } };
        view.Add(pages);
        view.Add(new SceneObject("turning") { new Row { Spacing = 26 }, display.button_left, display.dotGridTransform, display.pageNumbering, display.button_right });
        return view;
    }

    static SceneObject PageDot()
    {
        // The disc takes no touches itself; the larger object around it, 64 wide against 30,
        // carries the button.
        var disc = new Shape { IsOval = true, Touchable = false };
        var dot = new SceneObject("dot") { disc };
        dot.Size = new(Dot);
        var touch = new SceneObject { new DotButton(disc), new ButtonSound(), new TouchArea(), dot };
        touch.Size = new(Touch);
        return touch;
    }

    static Button Turner(string name, string arrow)
    {
        var turner = Disc(name, arrow, Arrow, 1.3f);
        turner.Object.Find(arrow)!.Get<Image>()!.Color = Palette.Ink;
        return turner;
    }

    /// <summary>The current page's can't be tapped, and shows by that which one it is.</summary>
    sealed class DotButton(Shape disc) : Button
    {
        protected override void Show(ButtonState state, bool instant)
        {
            // Any state but disabled gets the plain color, so a pressed dot looks like one at
            // rest.
            var color = state == ButtonState.Disabled ? Palette.Accent : Palette.SandEdge;
            if (instant)
                disc.Color = color;
            else
                disc.ColorTo(color, 0.2f);
        }
    }
}
