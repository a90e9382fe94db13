/*
 * Fills the room behind and below the castle; each method works out from Room how many panes it
 * needs. Sky goes outwards in rings, while Hill, Scales, Water and Crags lay pieces from left to
 * right. These start beyond the left edge, since shifts and slants would otherwise leave a gap
 * there. Sky, and every row or line of ground, is soldered when done, so a later call can cover
 * its lead.
 */
using SkiaSharp;

namespace Content.Art.Titles.Caskel;

/// <summary>Sky and ground, up to the edges of any window.</summary>
sealed partial class Glass
{
    /// <summary>Rings of panes round a sun or a moon, its colour first; with "rays" the seams between them run on outwards.</summary>
    void Sky(float x, float y, float sun, int rays, params string[] tones)
    {
        static SKRect Square(float x, float y, float r) => new(x - r, y - r, x + r, y + r);
        // The distance to the farther of the two upper corners. The lower ones are not measured;
        // ground has to cover what the rings do not reach.
        var far = new SKPoint(MathF.Max(x - Room.Left, Room.Right - x), y - Room.Top).Length;
        Pane(Disc(x, y, sun), Hue.Of(tones[0]), .04f);
        for (var (inner, ring) = (sun, 1); inner < far; ring++)
        {
            var (from, to) = (inner, inner + (rays > 0 ? 130 + inner * .2f : 90 + inner * .13f));
            // Without rays a pane is about one and a half times as long as its ring is wide. A sun
            // of 92 has a first ring out to 194, which gives 7 panes.
            var panes = rays > 0 ? rays : (int)(MathF.Tau * to / (to - from) / 1.5f);
            var tone = Hue.Ramp((from - sun * .4f) / 1150, tones[1..]);
            for (var i = 0; i < panes; i++)
            {
                // With rays each ring starts at the same angle, so the seams line up. Without them
                // every other ring is turned by half a pane, like bricks.
                var (start, sweep) = ((i + (rays > 0 ? .5f : ring % 2 / 2f)) * 360 / panes, 360f / panes);
                var pane = Path(path =>
                {
                    // Out along the far arc and back along the near one; the negative sweep keeps
                    // the outline from crossing itself.
                    path.ArcTo(Square(x, y, to), start, sweep, true); path.ArcTo(Square(x, y, from), start + sweep, -sweep, false); path.Close();
                });
                if (pane.Bounds.IntersectsWith(Room)) Pane(pane, rays > 0 && i % 2 == 0 ? tone.Lit(1.09f) : tone, .07f);
            }
            inner = to;
        }
        Solder(6);
        // Laid after the lead, so the glow brightens the seams near the sun as well.
        using var glow = new SKPaint { BlendMode = SKBlendMode.Screen };
        glow.Shader = SKShader.CreateRadialGradient(new(x, y), sun * 3.2f, [Hue.Of(tones[0]).WithAlpha(120), Hue.Of(tones[0]).WithAlpha(0)],
            SKShaderTileMode.Clamp);
        canvas.DrawCircle(x, y, sun * 3.2f, glow);
    }

    /// <summary>A line of ground that rises and falls, cut into fields.</summary>
    void Hill(float top, float swell, float shift, string a, string b, float step = 250)
    {
        float Line(float x) => top - swell * MathF.Sin(x / 310 + shift) - swell * .4f * MathF.Sin(x / 127 + shift * 2);
        // One field extra on the left, because shift moves all of them right by 40 times its
        // value. That must stay well below step, as 5 does with 200 against 420.
        for (var i = (int)MathF.Floor(Room.Left / step) - 1; i * step < Room.Right; i++)
        {
            var x = i * step + shift * 40;
            Pane(Path(path =>
            {
                // The sides slant by .16 of a step. Fields end 330 below "top" and not at the edge
                // of the room, so nearer ground has to cover the rest.
                path.MoveTo(x + step * .16f, top + 330);
                // Neighbours take their shared point from the same Line, so the ridge has no
                // breaks.
                for (var j = 0; j <= 10; j++) path.LineTo(x + j * step / 10, Line(x + j * step / 10));
                path.LineTo(x + step * 1.16f, top + 330);
                path.Close();
            }), Hue.Of((i & 1) == 0 ? a : b));
        }
        Solder();
    }

    /// <summary>Rows of scales, higher towards the front: waves, bushes, clouds.</summary>
    void Scales(float top, float width, float height, params string[] tones)
    {
        for (var (row, y) = (0, top); y < Room.Bottom; y += height, row++, height *= 1.09f)
        {
            for (var i = (int)MathF.Floor(Room.Left / width) - 1; i * width < Room.Right; i++)
            {
                var x = (i + row % 2 / 2f) * width;
                // A scale hangs down two heights, well below the upper edge of the next row, which
                // covers the surplus. Odd rows are moved by half a width.
                Pane($"M{x} {y + height * .45f} Q{x + width / 2} {y - height * .45f} {x + width} {y + height * .45f} V{y + height * 2} H{x} Z",
                    Hue.Ramp((y - top) / 700, tones).Lit(i % 2 == 0 ? 1.04f : .96f));
            }
            Solder();
        }
    }

    /// <summary>Still water in long panes; what shines at "lane" lies on it as broken light.</summary>
    void Water(float top, float lane, string? light, params string[] tones)
    {
        for (var (row, y, height) = (0, top, 30f); y < Room.Bottom; y += height, row++, height *= 1.2f)
        {
            var w = 50 + height * .5f;
            for (var i = (int)MathF.Floor((Room.Left - lane) / w / 4) - 1; lane + (i * 4 - 2) * w < Room.Right; i++)
            {
                // In even rows pane 0 has its middle on the lane; odd rows lie one w further
                // right. Rows 1, 5, 9 and so on also light the pane to its left, which breaks up
                // the edge.
                var lit = i == 0 || (i == -1 && row % 4 == 1);
                Pane($"M{lane + (i * 4 - 2 + row % 2) * w} {y} q{w} {-height * .24f} {2 * w} 0 t{2 * w} 0 v{height * 2} h{-4 * w} Z",
                    lit && light != null ? Hue.Of(light).Lit(1 - row * .03f) : Hue.Ramp((y - top) / 800, tones));
            }
            Solder(6);
        }
    }

    /// <summary>A row of jagged rocks, each with a bright and a dark side.</summary>
    void Crags(float top, float height, string tone) => Along(height * 1.3f, 0, (x, i) =>
    {
        // The second value from Along is 0 or 1, so peaks take turns: with top -190 and height 190
        // they lie at -133 and -190. Rocks are wider than their spacing, so each covers part of
        // the last.
        var (tip, foot, w) = (top + height * (.3f - .3f * i), top + height * 1.1f, height * 1.05f);
        Pane($"M{x} {tip} L{x - w} {foot} V{foot + 300} H{x + w * .3f} L{x + w * .06f} {top + height * .7f} Z", Hue.Of(tone));
        Pane($"M{x} {tip} L{x + w} {foot} V{foot + 300} H{x + w * .3f} L{x + w * .06f} {top + height * .7f} Z", Hue.Of(tone).Lit(.82f));
        Solder();
    });
}
