/*
 * Holds the glazes as unchanging records and paints one in layers: shadow, dark body, shaded face,
 * ornament, gloss. Paint builds its paths anew on each call and keeps nothing, so the shared
 * records in All and Gold can be painted from several threads. The static path builders at the end
 * also serve Courtyard, TessimArt and TileOddities.
 */
using SkiaSharp;

namespace Content.Art.Titles.Tessim;

/// <summary>A glazed tile of one colour, in a box from (0, 0) to (100, 100). Its ornament tells it from the others without colour.</summary>
sealed record GlazedTile(string Light, string Body, string Deep, Action<SKCanvas>? Ornament = null)
{
    /// <summary>
    /// How far ornaments reach from the middle of the tile; the corners have a radius of their own.
    /// </summary>
    const float Radius = 30;
    const string White = "#80FFFFFF", Line = "#90FFFFFF";

    /// <summary>
    /// The keys become file names in TessimArt, and its logo looks glazes up by them, so a renamed
    /// key changes both.
    /// </summary>
    public static readonly Dictionary<string, GlazedTile> All = new()
    {
        ["blue"] = new("#5C9BFF", "#1F5FD6", "#123C96", canvas => Petals(canvas, 0, .6f, .32f, .52f)),
        ["green"] = new("#62CF86", "#1F9A52", "#0E6234", canvas => Petals(canvas, 45, .62f, .24f, .6f)),
        ["purple"] = new("#B98AF0", "#7B45C6", "#4C2488", canvas => canvas.DrawPath(Star(Radius * 1.05f, Radius * .42f, 4), Brush.Fill(White))),
        ["red"] = new("#FF8674", "#DB3F36", "#931E20", canvas =>
        {
            canvas.DrawCircle(0, 0, Radius * .82f, Brush.Line(Line, 4.5f));
            canvas.DrawCircle(0, 0, Radius * .36f, Brush.Fill(White));
        }),
        ["teal"] = new("#5FD9DC", "#149BA8", "#0A616E", canvas =>
        {
            // Each wave is two arcs of 30; the t mirrors the first arc, so the line rises and then
            // dips.
            foreach (var height in new[] { -.5f, .1f, .7f })
                canvas.DrawPath(Path($"M{-Radius} {height * Radius} q{Radius / 2} {-Radius / 2} {Radius} 0 t{Radius} 0"), Brush.Line(Line, 4.5f));
        }),
        ["yellow"] = new("#FFDC6A", "#F2AE16", "#A86A06", canvas => canvas.DrawPath(Star(Radius * 1.02f, Radius * .62f, 8), Brush.Fill(White))),
    };

    /// <summary>The back of a tile, as it shines when it turns over.</summary>
    public static readonly GlazedTile Gold = new("#FFFBE0", "#FFD54A", "#C98A10");

    public void Paint(SKCanvas canvas)
    {
        // The face ends at 91.5 and the body under it at 97, which leaves 5.5 of the deep colour
        // in sight as the tile's thickness. The shadow goes past 100, so the picture needs a
        // margin.
        var face = Rounded(3, 3, 94, 88.5f, 13);
        canvas.DrawPath(Rounded(3, 8, 94, 94, 13), Brush.Fill("#60203050").Blurred(4));
        canvas.DrawPath(Rounded(3, 3, 94, 94, 13), Brush.Fill(Deep));
        PaintFace(canvas, face);
        // Ornaments draw around (0, 0) and may leave the canvas turned, as Petals does by 45
        // degrees for green; Restore undoes that before the gloss.
        canvas.Save();
        canvas.Translate(50, 48.5f);
        Ornament?.Invoke(canvas);
        canvas.Restore();
        Gloss(canvas, face);
    }

    void PaintFace(SKCanvas canvas, SKPath face) => canvas.DrawPath(face, Brush.Along(new(0, 0), new(100, 100), Light, Body, Body));

    public static void Gloss(SKCanvas canvas, SKPath face)
    {
        canvas.Save();
        canvas.ClipPath(face, antialias: true);
        // Starts outside the face and relies on the clip for its rounded corner.
        canvas.DrawPath(Path($"M0 0 H72 Q30 22 12 70 L0 80 Z"), Brush.Along(new(0, 0), new(50, 50), "#80FFFFFF", "#10FFFFFF"));
        canvas.Restore();
    }

    static void Petals(SKCanvas canvas, float turn, float away, float wide, float high)
    {
        canvas.RotateDegrees(turn);
        for (var petal = 0; petal < 4; petal++)
        {
            canvas.DrawOval(0, -Radius * away, Radius * wide, Radius * high, Brush.Fill(White));
            canvas.RotateDegrees(90);
        }
    }

    public static SKPath Rounded(float x, float y, float width, float height, float radius)
    {
        using var path = new SKPathBuilder();
        path.AddRoundRect(SKRect.Create(x, y, width, height), radius, radius);
        return path.Detach();
    }

    /// <summary>A ring of points around the middle, in and out by turns.</summary>
    public static SKPath Star(float outer, float inner, int points)
    {
        using var path = new SKPathBuilder();
        path.AddPoly([.. Enumerable.Range(0, 2 * points).Select(point =>
        {
            // Starts straight up and goes clockwise in steps of 180 / points degrees: 5 points
            // give ten corners 36 degrees apart, the even ones outside.
            var (sin, cos) = MathF.SinCos(point * MathF.PI / points);
            var reach = point % 2 == 0 ? outer : inner;
            return new SKPoint(reach * sin, -reach * cos);
        })], close: true);
        return path.Detach();
    }

    public static SKPath Moved(SKPath path, float x, float y)
    {
        var moved = new SKPath();
        path.Transform(SKMatrix.CreateTranslation(x, y), moved);
        return moved;
    }

    /// <summary>
    /// Takes the interpolated string unformatted, so that 22.5 keeps its point under every culture;
    /// a decimal comma would split it into two numbers of the path.
    /// </summary>
    public static SKPath Path(FormattableString data) => SKPath.ParseSvgPathData(FormattableString.Invariant(data));
}
