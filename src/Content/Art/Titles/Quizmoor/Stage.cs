/*
 * Paints a theatre stage from back to front: glowing wall, two spotlights, boards, a pool of
 * light, then curtains and valance over them. Paint sets the order, and Drape draws one curtain in
 * left-hand coordinates, then runs again on a mirrored canvas for the right. The helpers share
 * width, height and room, and those that move or scale the canvas restore it before the next one
 * draws. Heights count from 0 to room.Height, so the picture fits a room whose top is 0.
 */
using SkiaSharp;

namespace Content.Art.Titles.Quizmoor;

/// <summary>The colours of velvet: in its folds, in the light, and on its edges.</summary>
sealed record Curtain(string Dark, string Middle, string Light);

/// <summary>The stage as the player stands on it: boards, lights, and curtains gathered by cords.</summary>
sealed class Stage(SKCanvas canvas, SKRect room, Curtain curtain)
{
    /// <summary>
    /// Gathered folds on each side. Fold divides by this number, so a change makes the folds finer
    /// or coarser but leaves the curtain as wide.
    /// </summary>
    const int Folds = 54;

    /// <summary>
    /// Width is the picture's own measure, not the room's: 1920 if the room is wider than high,
    /// otherwise 1080, a square included.
    /// </summary>
    readonly float width = room.Width > room.Height ? 1920 : 1080, height = room.Height;

    public void Paint()
    {
        var (middle, floor) = (width / 2, height * .854f);
        canvas.DrawRect(room, Brush.Glow(middle, height / 3, MathF.Max(width, 1200) * .8f, Mix("#8A3C8E", .35f), Mix("#4A1A5E", .45f), "#1B0828"));
        // A positive turn is clockwise and swings a hanging beam to the left, so the right lamp
        // gets 21 and the left one -21, and both lean inwards.
        foreach (var side in new[] { -1, 1 })
            Spotlight(middle + side * width * .36f, side * 21);
        canvas.DrawRect(SKRect.Create(room.Left, floor, room.Width, height - floor), Brush.Down(floor, height, "#7A3A4E", "#2E1024"));
        for (var i = -24; i <= 24; i++)
            canvas.DrawLine(middle + i * 62, floor, middle + i * 130, height, Brush.Line("#40150614", 5));
        canvas.DrawOval(middle, floor + 60, width * .52f, 110, Brush.Glow(middle, floor + 60, width * .52f, "#60FFDFA0", "#00FFDFA0"));

        Drape();
        canvas.Save();
        // With the scale below, x becomes width - x. The mirrored curtain still takes its extra
        // folds from room.Left, so both overhangs count as equal.
        canvas.Translate(width, 0);
        canvas.Scale(-1, 1);
        Drape();
        canvas.Restore();
        Valance();
    }

    string Mix(string colour, float part) => $"{Hue.Of(colour).To(Hue.Of(curtain.Middle), part)}";

    void Spotlight(float x, float turn)
    {
        canvas.Save();
        canvas.Translate(x, -60);
        canvas.RotateDegrees(turn);
        // The beam is 1500 long but its light runs out at 1400, so the cut end does not show.
        using var beam = SKPath.ParseSvgPathData("M-30 0 L30 0 L330 1500 L-330 1500 Z");
        canvas.DrawPath(beam, Brush.Down(0, 1400, "#66FFE9B8", "#00FFE9B8").Blurred(24));
        canvas.Restore();
    }

    /// <summary>The left one. Folds run from the rail through the cord to the floor; beyond the phone's edge more of them hang straight.</summary>
    void Drape()
    {
        canvas.Save();
        canvas.Scale(1, height / 1920);
        canvas.DrawOval(40, 1764, 190, 34, Brush.Fill("#A0100418").Blurred(16));
        // One straight fold for every 6 units left of 0: a room.Left of -100 gives 17, and 0 gives
        // none.
        var straight = (int)MathF.Ceiling(-room.Left / 6);
        for (var i = -straight; i < Folds; i++)
        {
            // Folds start 1 apart but are 1.25 wide, so each covers the edge of the one before and
            // no gap opens.
            var (left, right) = (Fold(i), Fold(i + 1.25f));
            using var builder = new SKPathBuilder();
            builder.MoveTo(left[0]);
            builder.CubicTo(left[1], left[2], left[3]);
            builder.QuadTo(left[4], left[5]);
            builder.LineTo(right[5]);
            builder.QuadTo(right[4], right[3]);
            builder.CubicTo(right[2], right[1], right[0]);
            builder.Close();
            using var path = builder.Detach();
            // The first factor waves between 0 and 1; the second rises from .55 at the outer edge
            // to nearly 1 at the innermost fold. Fold 0 gets .5 * .55 = .275.
            var light = (.5f + .5f * MathF.Sin(i * .86f) * (.75f + .25f * MathF.Sin(i * 2.1f))) * (.55f + .45f * Math.Max(0, i) / Folds);
            var tone = Hue.Ramp(light, curtain.Dark, curtain.Middle, curtain.Light);
            canvas.DrawPath(path, Brush.Along(new(0, 90), new(0, 1760), tone, tone.Lit(.85f), tone.Lit(.55f)));
        }
        using var cord = new SKPathBuilder();
        cord.AddRoundRect(new SKRoundRect(SKRect.Create(-30, 1058, 112, 34), 17));
        using var rope = cord.Detach();
        new Brass(canvas).Solid(rope, Brush.Down(1058, 1092, "#FFE6A0", "#D99A36"), 5, "#8A5418");
        canvas.Restore();
    }

    static SKPoint[] Fold(float i)
    {
        // At most one of the two differs from 0: part runs from 0 to about 1 over the gathered
        // folds, while beyond shifts copies of fold 0 to the left by 6 each.
        var (part, beyond) = (Math.Max(0, i) / Folds, Math.Min(0, i) * 6);
        return [new(part * 330 - 30 + beyond, 90), new(part * 300 - 30 + beyond, 620), new(part * 96 - 26 + beyond, 1000), new(part * 88 - 22 + beyond, 1090), new(part * 150 - 30 + beyond, 1300), new(part * 205 - 30 + beyond, 1760)];
    }

    /// <summary>Scallops with a fringe along the upper edge.</summary>
    void Valance()
    {
        const float step = 216;
        canvas.Save();
        canvas.Scale(1, width > height ? .66f : 1);
        // The casts are needed because a collection expression has no type of its own for var to
        // take.
        var (light, dark) = ((string[])[$"{Hue.Of(curtain.Light).Lit(1.1f)}", $"{Hue.Of(curtain.Middle).Lit(1.15f)}"], (string[])[$"{Hue.Of(curtain.Middle).Lit(1.3f)}", $"{Hue.Of(curtain.Middle).Lit(.8f)}"]);
        // The scallops keep to a grid of 216 whatever the room: a room.Left of -100 starts them at
        // -108.
        for (var x = step / 2 + MathF.Floor(room.Left / step) * step; x < room.Right + step; x += step)
        {
            // Largest first, because each smaller oval must lie on the one before. The largest is
            // 252 wide on a step of 216, so neighbours overlap by 36.
            for (var row = 9; row >= 0; row--)
                canvas.DrawOval(x, 60, 126 * (.55f + row * .05f), 40 + row * 17, Brush.Glow(x, 20, 230, row % 2 == 0 ? light : dark));
            for (var angle = 6; angle <= 174; angle += 4)
            {
                var (sin, cos) = MathF.SinCos(angle * MathF.PI / 180);
                canvas.DrawLine(x + 120 * cos, 60 + 190 * sin, x + 120 * cos, 86 + 190 * sin, Brush.Line(angle % 8 == 0 ? "#E9AE4A" : "#FFD98A", 6));
            }
        }
        // Painted after the scallops to hide the upper halves of their ovals, which are centred on
        // y = 60.
        canvas.DrawRect(SKRect.Create(room.Left, 0, room.Width, 66), Brush.Down(0, 66, $"{Hue.Of(curtain.Middle).Lit(.75f)}", $"{Hue.Of(curtain.Middle).Lit(1.15f)}"));
        canvas.DrawRect(SKRect.Create(room.Left, 60, room.Width, 12), Brush.Down(60, 72, "#FFE6A0", "#C98A2E"));
        canvas.Restore();
    }
}
