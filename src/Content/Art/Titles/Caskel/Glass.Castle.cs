/*
 * Builds towers, walls and gates out of panes, with the left half of towers and gates bright and
 * the right half darker. Stone has to be called first: it sets the four colours that Tower, Wall,
 * Lamp and Flag read, and they hold until the next call. Tower lays walls, roof, snow, window and
 * flag in that order and solders between them, so each covers the lead of the one before. Upwards
 * is negative, so "top" is a smaller number than "foot".
 */
using SkiaSharp;

namespace Content.Art.Titles.Caskel;

/// <summary>What castles are built of.</summary>
sealed partial class Glass
{
    void Stone(string walls, string shades, string roofs, string windows) =>
        (wall, shade, roof, lamp) = (Hue.Of(walls), Hue.Of(shades), Hue.Of(roofs), Hue.Of(windows));

    /// <summary>A tower. Its roof: A pointed, S with snow, O a dome, M battlements, V broken off.</summary>
    void Tower(float x, float foot, float width, float top, float rise, char kind = 'A', bool flag = false, bool window = true)
    {
        var (half, l, r, tip) = (width / 2, x - width / 2, x + width / 2, top - rise);
        // The upper edge from the middle out to each side. For V the rise is not a roof but the
        // depth of the break: the edge drops below "top" by parts of it, and by all of it at the
        // far right.
        var (left, right) = kind == 'V'
            ? ($"L{x - half * .3f} {top + rise * .5f} L{x - half * .6f} {top + rise * .2f} L{l} {top + rise * .4f}",
                $"L{x + half * .3f} {top + rise * .6f} L{x + half * .6f} {top + rise * .5f} L{r} {top + rise}")
            : ($"H{l}", $"H{r}");
        Pane($"M{x} {foot} V{top} {left} V{foot} Z", wall);
        Pane($"M{x} {foot} V{top} {right} V{foot} Z", shade);
        Solder();
        // Joints between the stones, left and right in turn, starting below the window and ending
        // 30 above the foot. From -330 to -110 there are two: -210 on the left and -146 on the
        // right.
        for (var (y, i) = (top + 120, 0); y < foot - 30; y += 64, i++) canvas.DrawLine(i % 2 == 0 ? l : x, y, i % 2 == 0 ? x : r, y, Brush.Line(Lead, 6));
        if (kind is 'A' or 'S')
        {
            Pane($"M{l - 14} {top} Q{x - half * .3f} {top - rise * .5f} {x} {tip} V{top} Z", roof);
            Pane($"M{r + 14} {top} Q{x + half * .3f} {top - rise * .5f} {x} {tip} V{top} Z", roof.Lit(.76f));
        }
        if (kind == 'O')
        {
            Pane($"M{x} {top} H{l - 4} C{l - half * .45f} {top - rise * .5f} {x - half * .16f} {top - rise * .62f} {x} {tip} Z", roof);
            Pane($"M{x} {top} H{r + 4} C{r + half * .45f} {top - rise * .5f} {x + half * .16f} {top - rise * .62f} {x} {tip} Z", roof.Lit(.76f));
        }
        // Five equal parts, three up and two down, which together overhang the tower by 14 on each
        // side.
        if (kind == 'M') { var w = (width + 28) / 5; Pane($"M{l - 14} {top + 26} V{top - 34} h{w} v26 h{w} v-26 h{w} v26 h{w} v-26 h{w} V{top + 26} Z", wall); }
        // The roof gets its lead before the snow, which then hides the seam down the middle.
        Solder();
        if (kind == 'S')
        {
            // the edge of the snow in parts of the roof's half width and height
            var edge = new[] { (.3f, .5f), (.8f, .2f), (.5f, .42f), (.2f, .22f), (-.1f, .4f), (-.4f, .14f), (-.6f, .3f), (-.85f, .2f), (-.3f, .5f), (0, 1) }
                .Select(p => new SKPoint(x + half * p.Item1, top - rise * p.Item2)).ToArray();
            // The points go in pairs, a control point and then an end, so their number must stay
            // even. The last pair ends at 0, 1, which is the tip again and closes the outline.
            Pane(Path(path => { path.MoveTo(x, tip); for (var i = 0; i < edge.Length; i += 2) path.QuadTo(edge[i], edge[i + 1]); }), Hue.Of("#F8FCFF"));
            Solder(6);
        }
        if (window) Lamp(x, top + 94, width * .27f);
        if (flag) Flag(x, tip);
    }

    /// <summary>
    /// The height is fixed and only the width varies. The arch reaches halfway to its control
    /// point, 61 above the foot.
    /// </summary>
    void Lamp(float x, float foot, float width) { Pane($"M{x - width / 2} {foot} v-42 Q{x} {foot - 80} {x + width / 2} {foot - 42} v42 Z", lamp); Solder(6); }

    void Flag(float x, float y)
    {
        Pane($"M{x} {y - 58} Q{x + 30} {y - 66} {x + 66} {y - 42} Q{x + 30} {y - 38} {x} {y - 18} Z", lamp);
        Solder(5);
        canvas.DrawLine(x, y + 4, x, y - 62, Brush.Line(Lead, 6));
    }

    /// <summary>A wall with battlements.</summary>
    void Wall(float left, float right, float top, float foot)
    {
        // Panes are as near to 74 wide as fits: 274 gives 4 of 68.5. A wall of 37 or less rounds
        // to none, and nothing is drawn.
        var panes = (int)MathF.Round((right - left) / 74);
        var w = (right - left) / panes;
        for (var i = 0; i < panes; i++)
            Pane($"M{left + i * w} {top} h{w / 4} v-24 h{w / 2} v24 h{w / 4} V{foot} h{-w} Z", wall.To(shade, i % 2 == 0 ? .25f : .6f));
        Solder();
    }

    void Gate(float x, float foot, float width, float height, string tone)
    {
        // The sides rise straight for six tenths of the height, then bend to the point where both
        // leaves meet.
        Pane($"M{x - width / 2} {foot} v{-height * .6f} Q{x - width * .4f} {foot - height * .9f} {x} {foot - height} V{foot} Z", tone);
        Pane($"M{x + width / 2} {foot} v{-height * .6f} Q{x + width * .4f} {foot - height * .9f} {x} {foot - height} V{foot} Z", Hue.Of(tone).Lit(.78f));
        Solder();
    }
}
