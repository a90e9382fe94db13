using System.Numerics;
using System.Runtime.InteropServices;
using SkiaSharp;

namespace Engine;

/// <summary>
/// The window's picture on a surface that keeps it from frame to frame: only what has changed is drawn again, pixel for pixel as if all were drawn.
/// </summary>
public sealed class KeptPicture
{
    /// <summary>Around what is neither faded nor clipped.</summary>
    static readonly int plain = HashCode.Combine(1f);

    static long frames;

    readonly SKSurface surface;
    readonly Damage damage;
    readonly Layers layers = new();
    readonly SKRegion region = new();
    readonly List<SKRect> parts = [];

    /// <summary>All that is to be seen in this frame, in the order in which it is drawn.</summary>
    readonly List<Sight> sights = [];

    List<Graphic> drawn = [], before = [];
    SKColor background;
    long frame;
    int turn, latestTurn;

    readonly record struct Sight(Graphic Graphic, Footprint.State State, SKRectI Room);

    public KeptPicture(SKSurface surface)
    {
        this.surface = surface;
        var size = surface.Canvas.DeviceClipBounds;
        damage = new(size.Width, size.Height);
    }

    /// <summary>Draws the present frame and gives the areas that may look different now, in pixels.</summary>
    public ReadOnlySpan<SKRectI> Draw()
    {
        Survey();
        if (damage.IsAll)
        {
            damage.Mark(damage.Whole);
            damage.Find(drawn);
            Painter.Draw(surface, damage);
        }
        else
        {
            // Shapes are cut to the clip's outermost edges before they are filled, which moves soft edges by a hair: let these be the whole picture's.
            var whole = damage.Whole;
            damage.Mark(new(0, 0, 1, 1));
            damage.Mark(new(whole.Right - 1, whole.Bottom - 1, whole.Right, whole.Bottom));
            damage.Find(drawn);
            region.SetRects(damage.Areas().ToArray());
            var canvas = surface.Canvas;
            var saved = canvas.Save();
            canvas.ClipRegion(region);
            Painter.Draw(surface, damage);
            canvas.RestoreToCount(saved);
        }
        return damage.Areas();
    }

    /// <summary>Compares all that is to be seen with the frame before.</summary>
    void Survey()
    {
        var last = frame;
        frame = ++frames;
        (drawn, before) = (before, drawn);
        drawn.Clear();
        damage.Clear();
        if (background != Painter.Background || last == 0)
            damage.Mark(damage.Whole);
        background = Painter.Background;

        sights.Clear();
        layers.Begin();
        while (layers.TakeNext(out var layer))
            Survey(layer.Root, layer.Alpha, HashCode.Combine(layer.Alpha), damage.Whole, isLayerRoot: true);
        (turn, latestTurn) = (0, 0);
        foreach (ref readonly var sight in CollectionsMarshal.AsSpan(sights))
            Compare(sight.Graphic, sight.State, sight.Room, last);
        foreach (var graphic in before)
            if (graphic.Footprint!.Frame == last)
                graphic.Footprint.MarkIn(damage);
    }

    void Survey(SceneObject seen, float alpha, int around, SKRectI room, bool isLayerRoot)
    {
        var look = new ObjectLook(seen);
        if (look.Canvas is { Visible: false } || look.Alpha * alpha <= 0)
            return;
        if (look.Canvas != null && !isLayerRoot)
        {
            layers.Add(seen, look.Canvas.Order, alpha);
            return;
        }
        if (look.Alpha < 1 || look.Saturation < 1)
            around = HashCode.Combine(around, seen, look.Alpha, look.Saturation);
        foreach (var component in seen.Components)
            if (component is Graphic { IsRunning: true } graphic)
            {
                // Nothing before it shows.
                if (around == plain && !look.IsModified && room == damage.Whole && FillsWindow(seen) && graphic.IsSolid)
                    sights.Clear();
                sights.Add(new(graphic, new(seen.ToScreen, seen.Cover, graphic.Changes, look.IsModified ? ~around : around), room));
            }
        if (look.Clip != null)
        {
            around = HashCode.Combine(around, seen.ToScreen, seen.Cover, look.Clip.Radius);
            room = SKRectI.Intersect(room, PixelsOf(seen, BoundsOf(seen.Cover)));
        }
        for (var i = 0; i < seen.Children.Count; i++)
            if (seen.Children[i] is { IsActive: true } child)
                Survey(child, alpha * look.Alpha, around, room, isLayerRoot: false);
    }

    void Compare(Graphic graphic, in Footprint.State state, SKRectI room, long last)
    {
        var print = graphic.Footprint ??= new();
        var wasDrawn = last != 0 && print.Frame == last;
        drawn.Add(graphic);
        turn++;
        // What keeps its turn among the others needs no new drawing; what others have passed does.
        var isSame = wasDrawn && print.Last == state && print.Turn > latestTurn;
        if (isSame)
            latestTurn = print.Turn;
        else
        {
            if (wasDrawn)
                print.MarkIn(damage);
            FindAreas(graphic, room, print.Areas);
            print.MarkIn(damage);
            if (graphic.ShowsWhatIsBelow)
                damage.Mark(damage.Whole);
        }
        (print.Frame, print.Turn, print.Last) = (frame, turn, state);
    }

    void FindAreas(Graphic graphic, SKRectI room, List<SKRectI> areas)
    {
        areas.Clear();
        if (graphic.Color.Alpha == 0)
            return;
        parts.Clear();
        graphic.AddParts(BoundsOf(graphic.Object.Cover), parts);
        foreach (var part in parts)
            if (SKRectI.Intersect(room, PixelsOf(graphic.Object, part)) is { IsEmpty: false } area)
                areas.Add(area);
    }

    bool FillsWindow(SceneObject seen)
    {
        const float edge = 0.01f;
        if (seen.ToScreen is not { M12: 0, M21: 0 } place)
            return false;
        var (one, other) = (Screen.ToWindow(Vector2.Transform(seen.Cover.Min, place)), Screen.ToWindow(Vector2.Transform(seen.Cover.Max, place)));
        var (min, max) = (Vector2.Min(one, other), Vector2.Max(one, other));
        return min.X <= edge && min.Y <= edge && max.X >= damage.Whole.Right - edge && max.Y >= damage.Whole.Bottom - edge;
    }

    static SKRect BoundsOf(Box cover) => new(cover.Min.X, -cover.Max.Y, cover.Max.X, -cover.Min.Y);

    /// <summary>All pixels of the window that a part of an object touches, with room for soft edges.</summary>
    static SKRectI PixelsOf(SceneObject at, SKRect part)
    {
        const int edge = 2, farthest = 1 << 20;
        Span<Vector2> corners = [new(part.Left, -part.Top), new(part.Right, -part.Top), new(part.Left, -part.Bottom), new(part.Right, -part.Bottom)];
        var (min, max) = (new Vector2(float.PositiveInfinity), new Vector2(float.NegativeInfinity));
        foreach (var corner in corners)
        {
            var pixel = Screen.ToWindow(Vector2.Transform(corner, at.ToScreen));
            (min, max) = (Vector2.Min(min, pixel), Vector2.Max(max, pixel));
        }
        (min, max) = (Vector2.Max(min, new(-farthest)), Vector2.Min(max, new(farthest)));
        return new((int)MathF.Floor(min.X) - edge, (int)MathF.Floor(min.Y) - edge, (int)MathF.Ceiling(max.X) + edge, (int)MathF.Ceiling(max.Y) + edge);
    }
}
