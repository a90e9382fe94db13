/*
 * Builds the view of a LobbyButton in two shapes. Round puts a disc above its caption, while both
 * bar variants end in the private InBar with their own widths and sizes. Each shape gets its
 * UnlockableUIElement from Element, which ties button, icon, caption, lock and news mark together.
 * Callers receive that component and reach the whole place through its Object; caption text, icon
 * colour and visibility come from its Refresh.
 */
using static Game.Look;

namespace Game;

/// <summary>How a way into a feature looks: a disc over the landscape, or a place in the bar.</summary>
static class EntranceView
{
    /// <summary>
    /// The disc's 128 and the caption's 50 make 178.
    /// </summary>
    public const float RoundHeight = 2 * Radius + CaptionHeight, BarHeight = 176;

    const float Radius = 64, CaptionWidth = 196, CaptionHeight = 50, TwoLines = 70, BarIcon = 92;

    public static UnlockableUIElement Round(LobbyButton entrance, float arrivesFrom, float delay)
    {
        var disc = Disc(entrance.Name, entrance.Icon, Radius);
        var caption = Caption(size: 33);
        caption.Outline = new(5, Palette.Night.Fade(0.8f));
        var element = Element(entrance, disc, disc.Object.Find(entrance.Icon)!, caption);
        // Fitted gives the caption a height of 50, so it has to run before the assignment below
        // raises that to 70.
        var face = new SceneObject("face") { new Arrival(delay, arrivesFrom), disc.Object.At(0, -Radius, Anchors.Top), Fitted(caption, 33, CaptionWidth, CaptionHeight) }.Fill();
        // A long name takes a second line, which reaches into the gap below.
        (caption.Wraps, caption.Balances, caption.MinSize, caption.Object.Height) = (true, true, 20, TwoLines);
        // The element sits on the outer object, so hiding it takes the face along and frees the
        // place in the row or column.
        var view = new SceneObject(entrance.Name + "Place") { element, face };
        view.Size = new(CaptionWidth, RoundHeight);
        return element;
    }

    public static UnlockableUIElement InBar(LobbyButton entrance, float width) => InBar(entrance, width, 33, BarIcon, iconY: 22, captionY: 38);

    /// <summary>As wide as it takes to read each word of its name, or the level that opens it.</summary>
    public static UnlockableUIElement InWideBar(LobbyButton entrance)
    {
        const float size = 28, icon = 82;
        // The level text stays one piece, so a locked entrance is measured by the whole of it, an
        // open one by its widest word.
        IEnumerable<string> words = entrance.StateInLobby == UiLockedState.Locked ? [UnlockableUIElement.LevelOf(entrance)] : entrance.Title.Split(' ');
        // A widest word of 120 gives a place of 136; words narrower than the icon give 82 + 16 =
        // 98.
        return InBar(entrance, MathF.Max(icon, words.Max(word => Paragraph(word, size).PreferredWidth)) + 16, size, icon, iconY: 30, captionY: 48);
    }

    static UnlockableUIElement InBar(LobbyButton entrance, float width, float size, float iconSize, float iconY, float captionY)
    {
        var icon = Icon(entrance.Icon, iconSize);
        var caption = Paragraph(size: size, color: Palette.Ink);
        var push = new PushButton();
        var button = new SceneObject(entrance.Name) { new TouchArea(), push, new ButtonSound(), icon.Object.At(0, iconY) }.Fill();
        // Such as a club's name.
        (caption.LineSpacing, caption.Balances) = (0.95f, true);
        button.Add(Fitted(caption, size, width - 4, 58).At(0, captionY, Anchors.Bottom));
        // Comes after Fitted, which sets the caption up for a single line.
        caption.Wraps = true;
        var element = Element(entrance, push, icon, caption);
        var view = new SceneObject(entrance.Name + "Place") { element, button };
        view.Size = new(width, BarHeight);
        return element;
    }

    static UnlockableUIElement Element(LobbyButton entrance, Button button, SceneObject icon, Label caption)
    {
        var (closed, news) = (Icon("lock", 56).Object.At(0, 14, Anchors.BottomRight), NewsMark(50));
        news.Add(new Shaking(icon));
        // Lock and mark are children of the icon, so they move and scale with it.
        icon.Add(closed);
        icon.Add(news);
        return new() { Entrance = entrance, button = button, icon = icon.Get<Image>()!, caption = caption, lockImage = closed, newsMark = news };
    }

    /// <summary>One line that shrinks with its text.</summary>
    static SceneObject Fitted(Label caption, float size, float width, float height)
    {
        caption.FitLine(size, size / 2);
        caption.Object.Size = new(width, height);
        return caption.Object.At(0, height / 2, Anchors.Bottom);
    }
}
