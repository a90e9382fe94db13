using SkiaSharp;

namespace Content.Art.Titles.Caskel;

/// <summary>
/// Builds a picture from panes of coloured glass with lead between them. The point 0, 0 is the middle of the castle's foot;
/// Room is what can be seen, so that sky and ground run on to the edges of any window.
/// </summary>
sealed partial class Glass(SKCanvas canvas, SKRect room)
{
    public static readonly SKColor Lead = Hue.Of("#10163A");

    readonly SKRect Room = room;
    readonly Random random = new(7);
    readonly List<SKPath> seams = [];
    SKColor wall, shade, roof, lamp;

    static SKPath Path(Action<SKPathBuilder> draw) { using var path = new SKPathBuilder(); draw(path); return path.Detach(); }
    static SKPath Path(FormattableString path) => SKPath.ParseSvgPathData(FormattableString.Invariant(path));
    static SKPath Disc(float x, float y, float r) => Path(path => path.AddCircle(x, y, r));

    /// <summary>One piece of glass, a little uneven in its colour.</summary>
    void Pane(SKPath path, SKColor tone, float uneven = .12f)
    {
        var (b, light, turn) = (path.Bounds, 1 + (random.NextSingle() - .4f) * uneven * 1.5f, random.NextSingle());
        using var paint = Brush.Fill(tone);
        paint.Shader = SKShader.CreateLinearGradient(new(b.Left + b.Width * turn, b.Top), new(b.Right - b.Width * turn, b.Bottom),
            [tone.Lit(light + uneven), tone.Lit(light), tone.Lit(light - uneven)], SKShaderTileMode.Clamp);
        canvas.DrawPath(path, paint);
        seams.Add(path);
    }

    void Pane(FormattableString path, SKColor tone) => Pane(Path(path), tone);
    void Pane(FormattableString path, string tone) => Pane(Path(path), Hue.Of(tone));

    /// <summary>Lead round all panes that were laid since the last time, with a thin light on it.</summary>
    void Solder(float width = 7)
    {
        using var lead = Brush.Line(Lead, width);
        using var light = Brush.Line(Hue.Of("#A9B6F0").WithAlpha(80), width * .2f);
        foreach (var seam in seams) canvas.DrawPath(seam, lead);
        canvas.Save();
        canvas.Translate(-1, -1.5f);
        foreach (var seam in seams) canvas.DrawPath(seam, light);
        canvas.Restore();
        seams.Clear();
    }

    void Wire(string path, string tone, float width)
    {
        using var line = SKPath.ParseSvgPathData(path);
        canvas.DrawPath(line, Brush.Line(Lead, width + 8));
        canvas.DrawPath(line, Brush.Line(tone, width));
    }

    void Dot(float x, float y, float r, string tone = "#10163A") => canvas.DrawCircle(x, y, r, Brush.Fill(tone));

    /// <summary>A part with a measure of its own, set down somewhere.</summary>
    void At(float x, float y, float size, Action paint, float turn = 0, bool mirror = false)
    {
        canvas.Save();
        canvas.Translate(x, y);
        canvas.RotateDegrees(turn);
        canvas.Scale(mirror ? -size : size, size);
        paint();
        canvas.Restore();
    }

    /// <summary>The same thing again and again from edge to edge, but not nearer to the castle than "clear".</summary>
    void Along(float step, float clear, Action<float, int> paint)
    {
        for (var i = (int)MathF.Floor(Room.Left / step); i * step < Room.Right + step; i++)
            if (MathF.Abs(i * step) >= clear) paint(i * step + (random.NextSingle() - .5f) * step * .35f, i & 1);
    }
}
