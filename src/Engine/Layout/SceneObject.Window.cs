using System.Numerics;

namespace Engine;

public sealed partial class SceneObject
{
    /// <summary>What the object's graphics cover. In a window of another shape, what fills the picture fills all of the window: landscapes, the dark behind popups.</summary>
    internal Box Cover
    {
        get
        {
            var box = Box;
            if (!Screen.HasMargins || !FillsPicture)
                return box;
            var beyond = (Screen.WindowPoints - Screen.Points) / 2;
            return new(box.Min - beyond, box.Max + beyond);
        }
    }

    bool FillsPicture => anchors == Anchors.Stretch && sizeDelta == Vector2.Zero && (Parent == null || Parent.FillsPicture);
}
