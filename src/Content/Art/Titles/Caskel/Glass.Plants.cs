/*
 * Draws plants and clouds from overlapping pieces, laid so that the nearer ones come later and
 * each is soldered before the next. Fir, Tree and Palm measure upwards from a foot; most of their
 * sizes are parts of the height. Leaf and Cloud are drawn in a measure of their own and enlarged
 * by At, so they divide the lead by size to keep its width.
 */
using SkiaSharp;

namespace Content.Art.Titles.Caskel;

/// <summary>Trees, leaves and clouds.</summary>
sealed partial class Glass
{
    void Fir(float x, float foot, float height, string tone, string snow)
    {
        Pane($"M{x - height * .05f} {foot} v{-height * .2f} h{height * .1f} v{height * .2f} Z", "#6A4038");
        Solder(5);
        for (var i = 0; i < 3; i++)
        {
            // Three tiers from the bottom up, each narrower. At height 100 their tips are at 54,
            // 77 and 100, so the last one ends exactly at the full height.
            var (y, w, h) = (foot - height * (.12f + i * .26f), height * (.3f - i * .07f), height * (.42f - i * .03f));
            Pane($"M{x} {y - h} L{x - w} {y} Q{x - w / 2} {y + 14} {x} {y} Z", tone);
            Pane($"M{x} {y - h} L{x + w} {y} Q{x + w / 2} {y + 14} {x} {y} Z", Hue.Of(tone).Lit(.8f));
            Solder(6);
            // Snow follows the Solder of its tier, so it hides the seam in the middle.
            Pane($"M{x} {y - h} L{x - w * .6f} {y - h * .4f} Q{x - w * .3f} {y - h * .55f} {x - w * .1f} {y - h * .35f} Q{x + w * .2f} {y - h * .5f} {x + w * .6f} {y - h * .4f} Z", snow);
            Solder(5);
        }
    }

    /// <summary>A tree with a round crown.</summary>
    void Tree(float x, float foot, float height, params string[] tones)
    {
        Pane($"M{x - height * .06f} {foot} L{x - height * .03f} {foot - height * .5f} h{height * .06f} L{x + height * .06f} {foot} Z", "#6A4038");
        Solder(6);
        // Tone, place and radius in parts of the height; the last disc closes the middle. With
        // fewer than three tones the index wraps round, but there must be at least one.
        foreach (var (i, dx, dy, r) in new[] { (0, -.2f, .5f, .17f), (1, .21f, .52f, .17f), (1, -.13f, .74f, .18f), (2, .14f, .76f, .17f), (0, 0, .6f, .2f) })
        {
            Pane(Disc(x + dx * height, foot - dy * height, r * height), Hue.Of(tones[i % tones.Length]));
            Solder(6);
        }
    }

    void Palm(float x, float foot, float height, float lean)
    {
        Pane($"M{x - 13} {foot} Q{x - 8} {foot - height / 2} {x + lean - 7} {foot - height} h14 Q{x + 14} {foot - height / 2} {x + 14} {foot} Z", "#8A4A2C");
        Solder(6);
        // The hanging leaves come first and the upright ones last, on top. Only -84 and -12 divide
        // by 4 and take the darker green.
        foreach (var turn in new[] { -118, 122, -84, 94, -46, 58, -12, 22 })
            At(x + lean, foot - height, 1, () =>
            {
                // The Solder belongs inside At: afterwards the same outlines would be drawn
                // unturned at the canvas's own 0, 0.
                Pane($"M0 0 C-34 -30 -30 -84 0 -122 C14 -84 22 -36 0 0 Z", turn % 4 == 0 ? "#2C8C5C" : "#3CA468"); Solder(5);
            }, turn);
    }

    void Leaf(float x, float y, float size, float turn, string tone) => At(x, y, size, () =>
    {
        Pane($"M0 0 C-.55 -.3 -.45 -.8 0 -1.1 C.45 -.8 .55 -.3 0 0 Z", tone); Solder(5 / size);
    }, turn);

    void Blossom(float x, float y, float r, string tone)
    {
        using var petals = Path(path =>
        {
            for (var i = 0; i < 5; i++) path.AddCircle(x + r * .58f * MathF.Sin(i * MathF.Tau / 5), y - r * .58f * MathF.Cos(i * MathF.Tau / 5), r * .5f);
        });
        // Simplify joins the five overlapping circles into one outline, so no lead runs through
        // the petals. The joined path is a separate one and stays in the seams after "petals" is
        // disposed.
        Pane(petals.Simplify(), Hue.Of(tone));
        Solder(5);
        Dot(x, y, r * .2f, "#E8A32C");
    }

    void Cloud(float x, float y, float size, string a, string b) => At(x, y, size, () =>
    {
        foreach (var (dx, dy, r, tone) in new[] { (-150f, 10f, 62f, a), (150, 12, 60, b), (-84, -30, 74, b), (88, -26, 72, a), (0, -50, 90, a),
            (-40, 26, 70, b), (52, 28, 70, a) })
        {
            Pane(Disc(dx, dy, r), Hue.Of(tone));
            Solder(6 / size);
        }
    });
}
