using System.Numerics;

namespace Engine;

/// <summary>
/// The object's place: a rectangle in points, y up, held to its parent's by <see cref="Anchors"/>; top-level objects are held to the picture.
/// </summary>
public sealed partial class SceneObject
{
    Anchors anchors = Anchors.Center;
    Vector2 pivot = new(.5f), position, sizeDelta = new(UnsetLength), scale = Vector2.One;
    float rotation;
    Jolt jolt;
    Matrix3x2 toScreen;
    bool toScreenIsCurrent;

    public Anchors Anchors
    {
        get => anchors;
        set
        {
            if (anchors == value)
                return;
            for (var axis = 0; axis < 2; axis++)
                if (Fits(axis) && value.Stretches(axis) != anchors.Stretches(axis))
                    sizeDelta[axis] = value.Stretches(axis) ? 0 : UnsetLength;
            anchors = value;
            PlaceChanged();
            SizeChanged();
        }
    }

    /// <summary>The point of the rectangle, as a fraction, that <see cref="Position"/> places and about which the object turns and grows.</summary>
    public Vector2 Pivot { get => pivot; set => Place(ref pivot, value); }

    /// <summary>From the anchors to the pivot.</summary>
    public Vector2 Position { get => position; set => Place(ref position, value); }

    /// <summary>Size beyond the distance of the anchors: the size itself where they coincide, negative margins where they stretch.</summary>
    public Vector2 SizeDelta
    {
        get => sizeDelta;
        set
        {
            SetLength(0, value.X);
            SetLength(1, value.Y);
        }
    }

    public Vector2 Scale { get => scale; set => Place(ref scale, value); }

    /// <summary>Degrees, counter-clockwise.</summary>
    public float Rotation { get => rotation; set => Place(ref rotation, value); }

    public float X { get => position.X; set => Position = position with { X = value }; }
    public float Y { get => position.Y; set => Position = position with { Y = value }; }

    public Vector2 Size
    {
        get => anchors.Min == anchors.Max ? sizeDelta : AnchorBox.Size + sizeDelta;
        set => SizeDelta = anchors.Min == anchors.Max ? value : value - AnchorBox.Size;
    }

    public float Width { get => Size.X; set => SetLength(0, value - AnchorBox.Size.X); }
    public float Height { get => Size.Y; set => SetLength(1, value - AnchorBox.Size.Y); }

    /// <summary>The rectangle in the object's own coordinates, the pivot at the origin.</summary>
    public Box Box
    {
        get
        {
            var size = Size;
            return new(-pivot * size, (Vector2.One - pivot) * size);
        }
    }

    /// <summary>Fills the parent, less these margins.</summary>
    public SceneObject Fill(float left = 0, float top = 0, float right = 0, float bottom = 0)
    {
        Anchors = Anchors.Stretch;
        Position = new((left - right) / 2, (bottom - top) / 2);
        SizeDelta = new(-left - right, -top - bottom);
        return this;
    }

    Box AnchorBox
    {
        get
        {
            var outer = Parent?.Box ?? Box.Around(Vector2.Zero, Screen.Points);
            return new(outer.At(anchors.Min), outer.At(anchors.Max));
        }
    }

    /// <summary>The pivot in the parent's coordinates.</summary>
    public Vector2 LocalPosition
    {
        get => AnchorBox.At(pivot) + position;
        set => Position = value - AnchorBox.At(pivot);
    }

    /// <summary>What shakes, punches and jumps add for the moment. Layout, tweens and game code never see it in the place itself.</summary>
    internal Jolt Jolt { get => jolt; set => Place(ref jolt, value); }

    /// <summary>From own coordinates to the parent's, as drawn now.</summary>
    internal Matrix3x2 DrawnInParent => ToParent(jolt);

    Matrix3x2 ToParent(Jolt jolt)
    {
        var (size, turn, at) = (scale + jolt.Swell, rotation + jolt.Turn, LocalPosition + jolt.Offset);
        var (sin, cos) = turn == 0 ? (0, 1) : MathF.SinCos(turn * MathF.PI / 180);
        (sin, cos) = (Exact(sin), Exact(cos));
        return new(size.X * cos, size.X * sin, -size.Y * sin, size.Y * cos, at.X, at.Y);
    }

    /// <summary>A shake or a full turn ends a millionth of a degree off. What isn't quite upright has soft edges that depend on how much is drawn anew.</summary>
    static float Exact(float part) => MathF.Abs(part) < 1e-6f ? 0 : part;

    Matrix3x2 AtRest => Parent == null ? ToParent(default) : ToParent(default) * Parent.AtRest;

    /// <summary>How large the object's own points are on the screen.</summary>
    public float ScreenScale => new Vector2(ToScreen.M11, ToScreen.M12).Length();

    /// <summary>From own coordinates to points from the picture's centre.</summary>
    public Matrix3x2 ToScreen
    {
        get
        {
            if (toScreenIsCurrent)
                return toScreen;
            toScreen = ToParent(jolt);
            if (Parent != null)
                toScreen *= Parent.ToScreen;
            toScreenIsCurrent = true;
            return toScreen;
        }
    }

    /// <summary>The pivot in points from the picture's centre.</summary>
    public Vector2 ScreenPosition
    {
        get => Parent == null ? LocalPosition : Vector2.Transform(LocalPosition, Parent.ToScreen);
        set => LocalPosition = Parent == null ? value : Parent.FromScreen(value);
    }

    /// <summary>The pivot in world units: the picture is ten high, its centre the origin.</summary>
    public Vector2 WorldPosition
    {
        get => ScreenPosition / Screen.PointsPerUnit;
        set => ScreenPosition = value * Screen.PointsPerUnit;
    }

    /// <summary>A point of the screen in the object's own coordinates.</summary>
    public Vector2 FromScreen(Vector2 point) => Matrix3x2.Invert(ToScreen, out var back) ? Vector2.Transform(point, back) : Vector2.Zero;

    /// <summary>The smallest upright rectangle on the screen that holds the object.</summary>
    public Box ScreenBox
    {
        get
        {
            var (box, matrix) = (Box, ToScreen);
            Vector2 a = Vector2.Transform(box.Min, matrix), b = Vector2.Transform(box.Max, matrix);
            Vector2 c = Vector2.Transform(new(box.Min.X, box.Max.Y), matrix), d = Vector2.Transform(new(box.Max.X, box.Min.Y), matrix);
            return new(Vector2.Min(Vector2.Min(a, b), Vector2.Min(c, d)), Vector2.Max(Vector2.Max(a, b), Vector2.Max(c, d)));
        }
    }

    public bool ContainsScreenPoint(Vector2 point) => Box.Contains(FromScreen(point));

    /// <summary>Position, turn and scale on the screen, for moving between parents without a visible jump.</summary>
    (Vector2 Position, float Rotation, Vector2 Scale, Vector2 Size) WorldPlace
    {
        get
        {
            var matrix = AtRest;
            var turn = MathF.Atan2(matrix.M12, matrix.M11);
            return (ScreenPosition, turn * 180 / MathF.PI, new(new Vector2(matrix.M11, matrix.M12).Length(), new Vector2(matrix.M21, matrix.M22).Length()), Size);
        }
        set
        {
            var above = Parent?.WorldPlace ?? (default, 0, Vector2.One, default);
            HoldSize(value.Size);
            Rotation = value.Rotation - above.Rotation;
            Scale = new(above.Scale.X == 0 ? 1 : value.Scale.X / above.Scale.X, above.Scale.Y == 0 ? 1 : value.Scale.Y / above.Scale.Y);
            ScreenPosition = value.Position;
        }
    }

    void Place<T>(ref T field, T value) where T : IEquatable<T>
    {
        if (field.Equals(value))
            return;
        field = value;
        PlaceChanged();
    }

    internal void PlaceChanged()
    {
        Screen.Redraw();
        ForgetToScreen();
    }

    /// <summary>Whoever knows its place made its parents find theirs first, so below an unknown place there is no known one.</summary>
    void ForgetToScreen()
    {
        if (!toScreenIsCurrent)
            return;
        toScreenIsCurrent = false;
        foreach (var child in children)
            child.ForgetToScreen();
    }
}
