/*
 * Builds one row of the feature menu from a lobby entrance. View first settles whether it is open
 * and has news, which decide the face, the colours and what is added. An open row gets a button
 * that calls back to the menu; a locked one gets a lock and its level instead.
 */
using SkiaSharp;
using static Game.Look;

namespace Game;

/// <summary>A feature's place in the menu. One with news shines; a locked one says at which level it opens, and ignores taps.</summary>
static class FeatureMenuItem
{
    const float IconSize = 84, Padding = 26;

    public static SceneObject View(LobbyButton entrance, Action chosen)
    {
        // News is asked for only when the entrance is open, and a missing HasNews counts as none.
        var (isOpen, hasNews) = (entrance.IsOpen, entrance.IsOpen && entrance.HasNews?.Invoke() == true);
        var picture = Icon(entrance.Icon, IconSize, isOpen ? null : Palette.SoftInk.Fade(0.5f));
        picture.Sprite = entrance.Shown;
        var icon = picture.Object;
        var name = Paragraph(entrance.Title, color: isOpen ? Palette.Ink : Palette.SoftInk, name: "name");
        (name.Size, name.MaxSize, name.MinSize, name.MaxLines, name.Align) = (0, 38, 22, 2, Align.Left);
        var item = new SceneObject(entrance.Name) { Face(isOpen, hasNews), icon.At(Padding + IconSize / 2, 0, Anchors.Left) };
        // A locked row keeps 50 free instead of 8, which leaves room for the level's line under
        // the name.
        item.Add(name.Object.Fill(IconSize + 2 * Padding, 8, 16, isOpen ? 8 : 50));
        if (isOpen)
        {
            item.Add(new PushButton { Clicked = chosen });
            item.Add(new ButtonSound());
            if (hasNews)
                icon.Add(NewsMark(46));
            return item;
        }
        icon.Add(Icon("lock", 50).Object.At(0, 8, Anchors.BottomRight));
        var level = Paragraph(string.Format(Localization.Localize("level_#_upper", "LEVEL {0}"), entrance.UnlockLevel), 30, name: "level");
        level.Align = Align.Left;
        item.Add(level.Object.Fill(IconSize + 2 * Padding, 76, 16, 8));
        return item;
    }

    /// <summary>
    /// News is checked first, as it implies an open entrance; a locked one has a fully transparent
    /// fill.
    /// </summary>
    static Shape Face(bool isOpen, bool hasNews) => new()
    {
        Fill = hasNews ? new Gradient(Palette.Cream, Palette.Gold) : isOpen ? Palette.Sand.Fade(0.6f) : Palette.Sand.Fade(0), Radius = 36,
        Outline = hasNews ? new(5, Palette.Gold) : null, Lip = hasNews ? new(8, Palette.Gold.Toward(SKColors.Black, 0.25f)) : null,
    };
}
