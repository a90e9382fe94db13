using System.Numerics;

namespace Engine;

/// <summary>Where particles begin, around the object's pivot unless said otherwise.</summary>
public sealed class BirthPlace
{
    readonly Func<Box, float, Vector2> pick;

    /// <param name="pick">From the object's rectangle and a share, 0 to 1, that spreads evenly over the particles.</param>
    BirthPlace(Func<Box, float, Vector2> pick) => this.pick = pick;

    public static readonly BirthPlace Point = new((_, _) => Vector2.Zero);

    /// <summary>Anywhere in the object's own rectangle, or along its upper edge.</summary>
    public static readonly BirthPlace Inside = new((box, share) => box.At(new(share, Roll())));
    public static readonly BirthPlace TopEdge = new((box, share) => box.At(new(share, 1)));

    /// <summary>On all four edges of the object's own rectangle.</summary>
    public static readonly BirthPlace Outline = new((box, _) => AlongOutline(box, Roll() * 2 * (box.Width + box.Height)));

    public static BirthPlace Box(float width, float height) => new((_, share) => new((share - .5f) * width, (Roll() - .5f) * height));
    public static BirthPlace Edge(float width) => Box(width, 0);
    public static BirthPlace Circle(float radius) => new((_, share) => Around(share, radius * MathF.Sqrt(Roll())));
    public static BirthPlace Ring(float radius) => new((_, share) => Around(share, radius));

    internal Vector2 Pick(Box box, float share) => pick(box, share);

    static float Roll() => Random.Shared.NextSingle();

    static Vector2 AlongOutline(Box box, float way) =>
        way < box.Width ? box.Min + new Vector2(way, 0)
        : way < box.Width + box.Height ? new(box.Max.X, box.Min.Y + way - box.Width)
        : way < 2 * box.Width + box.Height ? new(box.Max.X - (way - box.Width - box.Height), box.Max.Y)
        : new(box.Min.X, box.Max.Y - (way - 2 * box.Width - box.Height));

    static Vector2 Around(float share, float radius)
    {
        var (sin, cos) = MathF.SinCos(share * MathF.Tau);
        return new(cos * radius, sin * radius);
    }
}
