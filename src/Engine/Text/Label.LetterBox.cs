using System.Numerics;

namespace Engine;

/// <summary>What is really seen of the text.</summary>
public sealed partial class Label
{
    /// <summary>The end is missing, for lack of room.</summary>
    public bool IsCut { get; private set; }

    /// <summary>What the letters cover, in the object's own coordinates; null where there are none.</summary>
    public Box? LetterBox
    {
        get
        {
            if (text.Length == 0 || Color.Alpha == 0)
                return null;
            var box = Object.Box;
            var (block, x, y) = Place(new(box.Min.X, -box.Max.Y, box.Max.X, -box.Min.Y));
            Box? ink = null;
            foreach (var letter in block.LetterBounds())
            {
                var (low, high) = (new Vector2(x + letter.Left, -y - letter.Bottom), new Vector2(x + letter.Right, -y - letter.Top));
                ink = ink is { } known ? new(Vector2.Min(known.Min, low), Vector2.Max(known.Max, high)) : new(low, high);
            }
            return ink;
        }
    }
}
