using static Game.Look;

namespace Game;

/// <summary>A feature's place in the menu. A locked one says at which level it opens, and ignores taps.</summary>
static class FeatureMenuItem
{
    const float IconSize = 84, Padding = 26;

    public static SceneObject View(LobbyButton entrance, Action chosen)
    {
        var isOpen = entrance.IsOpen;
        var picture = Icon(entrance.Icon, IconSize, isOpen ? null : Palette.SoftInk.Fade(0.5f));
        picture.Sprite = entrance.Shown;
        var icon = picture.Object;
        var name = Paragraph(entrance.Title, color: isOpen ? Palette.Ink : Palette.SoftInk, name: "name");
        (name.Size, name.MaxSize, name.MinSize, name.MaxLines, name.Align) = (0, 38, 22, 2, Align.Left);
        var item = new SceneObject(entrance.Name) { new Shape { Fill = isOpen ? Palette.Sand : Palette.Mist, Radius = 36 }, icon.At(Padding + IconSize / 2, 0, Anchors.Left) };
        item.Add(name.Object.Fill(IconSize + 2 * Padding, 8, 16, isOpen ? 8 : 50));
        if (isOpen)
        {
            item.Add(new PushButton { Clicked = chosen });
            item.Add(new ButtonSound());
            if (entrance.HasNews?.Invoke() == true)
                icon.Add(NewsMark(46));
            return item;
        }
        icon.Add(Icon("lock", 50).Object.At(0, 8, Anchors.BottomRight));
        var level = Paragraph(string.Format(Localization.Localize("level_#_upper", "LEVEL {0}"), entrance.UnlockLevel), 30, name: "level");
        level.Align = Align.Left;
        item.Add(level.Object.Fill(IconSize + 2 * Padding, 76, 16, 8));
        return item;
    }
}
