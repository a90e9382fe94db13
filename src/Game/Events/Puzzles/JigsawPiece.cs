/*
 * Draws one piece of a square puzzle, with its place taken from Index. Draw walks the four edges
 * clockwise, asks Knob which way each one bulges and lets Edge add it to the path, which is then
 * filled and outlined. Neighbours agree without knowing each other, because both ask Knob about
 * the same line and read its sign from opposite sides.
 */
using SkiaSharp;

namespace Game;

/// <summary>The back of a puzzle piece. Its knobs fit into its neighbours.</summary>
public sealed class JigsawPiece : Graphic
{
    public const int Side = 4;

    static readonly SKColor[] colors = [Palette.Hex("#6C8DF0"), Palette.Hex("#5A7BE0")];

    public required int Index { get; init; }

    protected override void Draw(SKCanvas canvas, SKRect bounds)
    {
        var (column, row) = (Index % Side, Index / Side);
        using var line = new SKPathBuilder();
        line.MoveTo(bounds.Left, bounds.Top);
        // Top and left take the opposite sign, since a knob pointing down or right there goes into
        // this piece. Between pieces 0 and 1 Knob gives -1: a hollow in piece 0, a knob on piece
        // 1.
        Edge(line, new(bounds.Left, bounds.Top), new(bounds.Right, bounds.Top), -Knob(column, row, isBelow: true));
        Edge(line, new(bounds.Right, bounds.Top), new(bounds.Right, bounds.Bottom), Knob(column + 1, row, isBelow: false));
        Edge(line, new(bounds.Right, bounds.Bottom), new(bounds.Left, bounds.Bottom), Knob(column, row + 1, isBelow: true));
        Edge(line, new(bounds.Left, bounds.Bottom), new(bounds.Left, bounds.Top), -Knob(column, row, isBelow: false));
        line.Close();
        using var path = line.Detach();
        using var paint = new SKPaint { IsAntialias = true, Color = colors[(column + row) % colors.Length] };
        canvas.DrawPath(path, paint);
        (paint.IsStroke, paint.StrokeWidth, paint.Color) = (true, bounds.Width * 0.018f, SKColors.White.Fade(0.75f));
        canvas.DrawPath(path, paint);
    }

    /// <summary>Of the line above or to the left of a place: 1 where the knob points down or right, 0 at the rim.</summary>
    static int Knob(int column, int row, bool isBelow) => (isBelow ? row : column) is 0 or Side ? 0 : (column * 3 + row * 5 + (isBelow ? 1 : 0)) % 2 == 0 ? 1 : -1;

    /// <param name="knob">1 out of the piece, −1 into it.</param>
    static void Edge(SKPathBuilder path, SKPoint from, SKPoint to, int knob)
    {
        var way = to - from;
        // Points out of the piece only if the edges run clockwise. Its length is that of the edge,
        // so a knob sticks out by 0.22 of the side, beyond the bounds.
        var outwards = new SKPoint(way.Y * knob, -way.X * knob);
        if (knob != 0)
        {
            path.LineTo(At(0.38f, 0));
            path.CubicTo(At(0.46f, 0.02f), At(0.3f, 0.22f), At(0.5f, 0.22f));
            path.CubicTo(At(0.7f, 0.22f), At(0.54f, 0.02f), At(0.62f, 0));
        }
        path.LineTo(to);

        SKPoint At(float along, float aside) => new(from.X + way.X * along + outwards.X * aside, from.Y + way.Y * along + outwards.Y * aside);
    }
}
