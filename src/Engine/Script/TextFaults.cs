using System.Numerics;

namespace Engine;

/// <summary>A text that a player can't read as it stands on the screen.</summary>
public readonly record struct TextFault(Label Label, string Why)
{
    public override string ToString() => $"\"{Label.Text}\" {Why} ({Label.Object.Path})";
}

/// <summary>Looks at the picture as it is drawn for texts that are cut, covered, too small, or drawn through one another.</summary>
public sealed class TextFaults
{
    /// <summary>Points that letters may lean out of where they belong.</summary>
    const float Tolerance = 6;

    /// <summary>Points that a text keeps from the left and right edges of the screen.</summary>
    const float Margin = 16;

    /// <summary>In points: about 11 pixels in a window that is 720 high.</summary>
    const float SmallestLetters = 28;

    /// <summary>Sine times cosine.</summary>
    const float LeastTurned = 0.15f;

    /// <summary>From this on, nothing is read through a surface.</summary>
    const float Dense = 0.7f;

    readonly record struct Seen(Graphic Graphic, Box Box, Box Window, bool IsDense, int Order);

    readonly Layers layers = new();
    readonly List<Seen> seen = [];
    int order;

    public static IReadOnlyList<TextFault> Find()
    {
        var faults = new TextFaults();
        faults.layers.Begin();
        while (faults.layers.TakeNext(out var next))
        {
            faults.order = next.Order;
            faults.Collect(next.Root, next.Alpha, Box.Around(Vector2.Zero, Screen.Room), isLayerRoot: true);
        }
        return [.. faults.Judge()];
    }

    /// <param name="window">The part of the screen in which the object's children are seen.</param>
    void Collect(SceneObject at, float alpha, Box window, bool isLayerRoot)
    {
        var clips = false;
        foreach (var component in at.Components)
            switch (component)
            {
                case Canvas { Visible: false, Enabled: true }:
                    return;
                case Canvas { Enabled: true } own when !isLayerRoot:
                    layers.Add(at, own.Order, alpha);
                    return;
                case OpacityGroup { Enabled: true } group:
                    alpha *= group.Alpha;
                    break;
                case Clip { Enabled: true }:
                    clips = true;
                    break;
            }
        if (alpha < 0.5f)
            return;
        foreach (var component in at.Components)
            if (component is Graphic { IsRunning: true } graphic)
                Add(graphic, alpha, window);
        if (clips)
            window = window.Intersect(at.ScreenBox);
        foreach (var child in at.Children)
            if (child.IsActive)
                Collect(child, alpha, window, isLayerRoot: false);
    }

    void Add(Graphic graphic, float alpha, Box window)
    {
        if (graphic is not Label label)
            seen.Add(new(graphic, graphic.Object.ScreenBox, window, DensityOf(graphic) * alpha >= Dense, order));
        else if (label.LetterBox is { } ink && label.Alpha * alpha >= 0.5f)
            seen.Add(new(label, OnScreen(label.Object, ink), window, false, order));
    }

    static float DensityOf(Graphic graphic) => graphic switch
    {
        Shape shape => shape.Alpha * shape.Fill.Colors.Min(color => color.Alpha) / 255,
        Image { Sprite: null } => graphic.Alpha,
        // Pictures have holes, but for those that fill the screen.
        Image when Holds(graphic.Object.ScreenBox, Box.Around(Vector2.Zero, Screen.Points)) => graphic.Alpha,
        _ => 0,
    };

    static Box OnScreen(SceneObject owner, Box box)
    {
        var matrix = owner.ToScreen;
        // A turned text leaves the corners of its box free: its middle stands for it.
        if (MathF.Abs(matrix.M11 * matrix.M12) > LeastTurned * matrix.GetDeterminant())
            box = Box.Around(box.Center, new(MathF.Min(box.Width, box.Height)));
        var (a, b) = (Vector2.Transform(box.Min, matrix), Vector2.Transform(box.Max, matrix));
        return new(Vector2.Min(a, b), Vector2.Max(a, b));
    }

    IEnumerable<TextFault> Judge()
    {
        for (var i = 0; i < seen.Count; i++)
            if (seen[i].Graphic is Label label && Shown(seen[i]) is { } shown)
                if (i + 1 < seen.Count && seen[i + 1] is { IsDense: true } over && over.Graphic.Object == label.Object)
                    yield return new(label, "lies below its own plate");
                else if (!IsHidden(shown, i + 1, seen.Count) && WhyUnreadable(label, seen[i], shown, i) is { } why)
                    yield return new(label, why);
    }

    string? WhyUnreadable(Label label, Seen text, Box shown, int place)
    {
        if (label.IsCut)
            return "is cut";
        if (SizeOnScreen(label) < SmallestLetters && !label.IsOrnament)
            return "is too small";
        if (!Holds(Box.Around(Vector2.Zero, Screen.Room - new Vector2(2 * Margin, 0)), Scrolls(label.Object) ? shown : text.Box))
            return "comes too near to the screen's edge";
        if (!Holds(text.Window, text.Box) && !Scrolls(label.Object))
            return "is cut at an edge";
        if (PlateOf(label.Object) is { } plate && plate.Contains(text.Box.Center) && !Holds(plate, text.Box))
            return "is larger than what it stands on";
        for (var i = place + 1; i < seen.Count; i++)
        {
            var other = seen[i];
            if (!Meet(shown, other.Box.Intersect(other.Window)))
                continue;
            if (other.IsDense && other.Order == text.Order && Meet(shown, CoveredBy(other)) && !IsHidden(shown.Intersect(other.Box), i + 1, seen.Count))
                return $"is partly covered by {other.Graphic.Object.Path}";
            if (other.Graphic is Label over && !IsHidden(shown.Intersect(other.Box), place + 1, i))
                return $"overlaps \"{over.Text}\" ({over.Object.Path})";
        }
        return null;
    }

    /// <summary>What is round, turned or not, doesn't reach into the corners of its box.</summary>
    static Box CoveredBy(Seen surface) =>
        surface.Graphic is Shape { IsOval: true, Object: var round } ? Box.Around(surface.Box.Center, round.Size * round.ScreenScale * MathF.Sqrt(0.5f)) : surface.Box;

    static float SizeOnScreen(Label label) => MathF.Round(Vector2.TransformNormal(new(0, label.FittedSize), label.Object.ToScreen).Length());

    static Box? Shown(Seen text) => text.Box.Intersect(text.Window) is { Width: > Tolerance, Height: > Tolerance } shown ? shown : null;

    /// <summary>One surface drawn in this stretch covers all of the box.</summary>
    bool IsHidden(Box box, int first, int end)
    {
        for (var i = first; i < end; i++)
            if (seen[i].IsDense && Holds(seen[i].Box.Intersect(seen[i].Window), box))
                return true;
        return false;
    }

    /// <summary>What lies beyond the view's edge can be brought in.</summary>
    static bool Scrolls(SceneObject at) => at.Parent is { } above && (above.Has<ScrollView>() || above.Has<TextInput>() || Scrolls(above));

    /// <summary>The panel or button on which the text is written; none where it moves through a field or a list.</summary>
    static Box? PlateOf(SceneObject at) =>
        at.Has<TextInput>() || at.Has<ScrollView>() ? null : at.Get<Shape>() is { IsActive: true, Alpha: > 0 } ? at.ScreenBox : at.Parent is { } above && !at.Has<Canvas>() ? PlateOf(above) : null;

    static bool Holds(Box outer, Box inner) =>
        inner.Min.X >= outer.Min.X - Tolerance && inner.Min.Y >= outer.Min.Y - Tolerance && inner.Max.X <= outer.Max.X + Tolerance && inner.Max.Y <= outer.Max.Y + Tolerance;

    static bool Meet(Box a, Box b) => a.Intersect(b) is { Width: > Tolerance, Height: > Tolerance };
}
