/*
 * Turns a named picture from the minigames' resources into a scene object of fitting size.
 */
using Game;

namespace QMB.Minigames;

static class MinigamePictures
{
    /// <summary>In points, as it was drawn; untouchable.</summary>
    public static SceneObject View(string name, float scale = 1)
    {
        const float pixelsPerPoint = 2;
        var sprite = Resources.Sprite($"minigames/pictures/{name}");
        var view = new SceneObject(name) { new Image(sprite) { Touchable = false } };
        // At scale 1.5, 200 pixels become 150 points; a missing sprite gives size zero.
        view.Size = (sprite?.Size ?? Vector2.Zero) / pixelsPerPoint * scale;
        return view;
    }
}
