using System.Collections;
using Game;
using SkiaSharp;

namespace Rubblon;

/// <summary>
/// The foil over a card, and the coin that rubs it off. A touch opens a cell: what is left of its foil crumbles at once. Strokes are followed from point to point, so that
/// no cell is missed, however fast they are.
/// </summary>
public sealed class ScratchCard(CardPrint print, Sprite picture, Sprite coin) : Graphic, IPointerDown, IPointerUp, IPointerEnter, IDrag, IEndDrag
{
    /// <summary>Half the width of a track, how soon an opened cell is bare, and how far inside its edge a stroke must come.</summary>
    const float Track = 44, CrumbleSeconds = 0.175f, Inset = 8, CoinSize = 200, CoinLead = 34;

    /// <summary>The light passes over the foil once.</summary>
    const float ShineSeconds = 0.9f, ShineWay = 700;

    sealed class Opening(SKPoint from, float radius)
    {
        public readonly SKPoint From = from;
        public readonly float Radius = radius;
        public float Progress;
    }

    readonly Dictionary<int, Opening> openings = [];
    readonly Crumbs crumbs = new();
    Foil? foil;
    Vector2? finger;
    float scale, shone;
    bool isBare;

    /// <summary>A coin touched this cell for the first time.</summary>
    public event Action<int>? Scratched;

    /// <summary>Just below the whole card.</summary>
    float Counter => Object.Parent!.Height + 24;

    /// <summary>Nothing can be rubbed off any more.</summary>
    public bool IsClosed { get; set; }

    public bool IsOpen(int cell) => openings.ContainsKey(cell);

    /// <summary>All of its foil comes off.</summary>
    /// <param name="from">Where it begins, in points from the card's upper left corner; its middle without it.</param>
    public void Open(int cell, Vector2? from = null, bool instant = false)
    {
        var area = print.Cells[cell].Bounds;
        var start = from is { } touched ? new SKPoint(Math.Clamp(touched.X, area.Left, area.Right), Math.Clamp(touched.Y, area.Top, area.Bottom)) : new(area.MidX, area.MidY);
        var (across, down) = (MathF.Max(start.X - area.Left, area.Right - start.X), MathF.Max(start.Y - area.Top, area.Bottom - start.Y));
        if (!openings.TryAdd(cell, new(start, MathF.Sqrt(across * across + down * down) + Track) { Progress = instant ? 1 : 0 }))
            return;
        if (instant && foil != null)
            Crumble(cell, openings[cell]);
        Redraw();
        Scratched?.Invoke(cell);
    }

    /// <summary>A coin rubs to and fro over a cell by itself.</summary>
    public IEnumerator RubOut(int cell, float seconds)
    {
        const int strokes = 3;
        var area = print.Cells[cell].Bounds;
        area.Inflate(-area.Width * 0.2f, -area.Height * 0.2f);
        for (var time = 0f; time < seconds; time += Clock.Delta)
        {
            var (way, down) = (time / seconds * strokes, time / seconds);
            var across = (int)way % 2 == 0 ? way % 1 : 1 - way % 1;
            Rub(new Vector2(area.Left + area.Width * across, area.Top + area.Height * down));
            yield return null;
        }
    }

    /// <summary>The coin is put away.</summary>
    public void LetGo()
    {
        finger = null;
        Redraw();
    }

    void IPointerDown.OnPointerDown(PointerEvent e)
    {
        finger = null;
        Rub(OnCard(e.Position));
    }

    /// <summary>A stroke may begin beside the card.</summary>
    void IPointerEnter.OnPointerEnter(PointerEvent e)
    {
        if (!Pointer.IsPressed || finger != null)
            return;
        e.Dragged = Object;
        finger = OnCard(e.Position - e.Delta);
        Rub(OnCard(e.Position));
    }

    void IDrag.OnDrag(PointerEvent e) => Rub(OnCard(e.Position));

    void IPointerUp.OnPointerUp(PointerEvent e) => LetGo();
    void IEndDrag.OnEndDrag(PointerEvent e) => LetGo();

    /// <param name="to">On the card.</param>
    void Rub(Vector2 to)
    {
        if (IsClosed)
            return;
        var from = finger ?? to;
        finger = to;
        foil?.Rub(InPixels(from), InPixels(to), Track * scale);
        for (var cell = 0; cell < print.Cells.Length; cell++)
            if (!openings.ContainsKey(cell) && Crosses(from, to, print.Cells[cell].Bounds, out var entry))
                Open(cell, entry);
        if (foil != null)
            crumbs.Take(foil.Crumbs, to - from, scale, Counter);
        Redraw();
    }

    /// <summary>From its upper left corner.</summary>
    Vector2 OnCard(Vector2 onScreen)
    {
        var (local, box) = (Object.FromScreen(onScreen), Object.Box);
        return new(local.X - box.Min.X, box.Max.Y - local.Y);
    }

    SKPoint InPixels(Vector2 point) => new(point.X * scale, point.Y * scale);

    /// <summary>Whether a stroke leads through an area, and where it comes in.</summary>
    static bool Crosses(Vector2 from, Vector2 to, SKRect area, out Vector2 entry)
    {
        area.Inflate(-Inset, -Inset);
        var (way, begin, end) = (to - from, 0f, 1f);
        entry = from;
        if (!Cut(-way.X, from.X - area.Left) || !Cut(way.X, area.Right - from.X) || !Cut(-way.Y, from.Y - area.Top) || !Cut(way.Y, area.Bottom - from.Y))
            return false;
        entry = from + begin * way;
        return true;

        bool Cut(float outwards, float room)
        {
            if (outwards == 0)
                return room >= 0;
            if (outwards < 0)
                begin = MathF.Max(begin, room / outwards);
            else
                end = MathF.Min(end, room / outwards);
            return begin <= end;
        }
    }

    protected override void OnFrame()
    {
        if (!isBare)
            Prepare();
        var isMoving = !crumbs.IsEmpty;
        if (foil != null)
            isMoving |= Change(foil);
        crumbs.Fall(Clock.Delta);
        if (isMoving)
            Redraw();
    }

    /// <summary>The light on it, and what comes off by itself. Once nothing is left, there is nothing to draw any more.</summary>
    /// <returns>Whether it looks different now.</returns>
    bool Change(Foil foil)
    {
        var isMoving = false;
        if (shone < 1 && openings.Count == 0)
        {
            shone = MathF.Min(1, shone + Clock.Delta / ShineSeconds);
            foil.Tilt((int)(-shone * ShineWay * scale));
            isMoving = true;
        }
        foreach (var (cell, opening) in openings)
            if (opening.Progress < 1)
            {
                opening.Progress = MathF.Min(1, opening.Progress + Clock.Delta / CrumbleSeconds);
                Crumble(cell, opening);
                crumbs.Take(foil.Crumbs, default, scale, Counter);
                isMoving = true;
            }
        isBare = !isMoving && openings.Count == print.Cells.Length;
        if (isBare)
            this.foil = null;
        return isMoving || isBare;
    }

    void Crumble(int cell, Opening opening)
    {
        var from = new SKPoint(opening.From.X * scale, opening.From.Y * scale);
        foil!.Rub(from, from, opening.Progress * opening.Radius * scale, cell);
    }

    /// <summary>The foil has the window's own pixels. In a window of another size there is another one, with the same cells open.</summary>
    void Prepare()
    {
        var (before, now) = (scale, Object.ScreenScale * Screen.PixelsPerPoint);
        scale = now;
        // While the card changes its size, it is drawn as it is.
        if (foil != null && (foil.Scale == now || before != now))
        {
            scale = foil.Scale;
            return;
        }
        foil = new(picture.Image, print, now);
        foreach (var (cell, opening) in openings)
            Crumble(cell, opening);
        foil.Crumbs.Clear();
        Redraw();
    }

    protected override void Draw(SKCanvas canvas, SKRect bounds)
    {
        if (foil != null)
            DrawFoil(canvas, foil, bounds);
        canvas.Save();
        canvas.Translate(bounds.Left, bounds.Top);
        crumbs.Draw(canvas);
        // The coin rubs with its upper left rim, so that neither it nor the finger hides what comes out.
        if (finger is { } at)
            canvas.DrawImage(coin.Image, SKRect.Create(at.X - CoinLead, at.Y - CoinLead, CoinSize, CoinSize * coin.Size.Y / coin.Size.X), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
        canvas.Restore();
    }

    static void DrawFoil(SKCanvas canvas, Foil foil, SKRect bounds)
    {
        using var image = foil.Take();
        var matrix = canvas.TotalMatrix;
        canvas.Save();
        if (matrix.SkewX == 0 && matrix.SkewY == 0 && MathF.Abs(matrix.ScaleX - foil.Scale) < 1e-4f)
        {
            var corner = matrix.MapPoint(bounds.Left, bounds.Top);
            canvas.ResetMatrix();
            canvas.DrawImage(image, MathF.Round(corner.X), MathF.Round(corner.Y), default(SKSamplingOptions));
        }
        else
            canvas.DrawImage(image, SKRect.Create(bounds.Left, bounds.Top, image.Width / foil.Scale, image.Height / foil.Scale), new SKSamplingOptions(SKFilterMode.Linear));
        canvas.Restore();
    }

    protected override SKRect? Reach(SKRect bounds) => new(bounds.Left - CoinSize, bounds.Top - CoinSize, bounds.Right + CoinSize, bounds.Bottom + CoinSize);
}
