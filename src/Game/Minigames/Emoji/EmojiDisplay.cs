using Game;

namespace QMB.Minigames;

/// <summary>A place that shows a picture by its name.</summary>
public sealed class EmojiDisplay : Component
{
    readonly Image image = new() { Fit = ImageFit.Contain, Touchable = false };

    public static SceneObject View(float size, out EmojiDisplay display)
    {
        display = new();
        var view = new SceneObject("Emoji") { display, display.image };
        view.Size = new(size);
        return view;
    }

    public static SceneObject View(float size, string emoji)
    {
        var view = View(size, out var display);
        display.DisplayEmoji(emoji);
        return view;
    }

    /// <summary>One that there is no picture of leaves the place empty.</summary>
    public void DisplayEmoji(string emojiID)
    {
        var name = emojiID.Trim().ToLowerInvariant();
        image.Sprite = Resources.Sprite($"minigames/emoji/{name}");
        image.Enabled = image.Sprite != null;
        if (image.Sprite == null)
            Log.Error($"There is no picture of \"{name}\"");
    }
}
