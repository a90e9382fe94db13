/*
 * Paints an app icon in a square of 100 by 100 units, which the caller scales to the size it
 * wants. Paint goes from back to front: sky, rays, two hills, the figure with its shadow, the
 * tilted letter tile and last the rim, so the order of the calls is the depth of the picture.
 */
using SkiaSharp;

namespace Content.Art;

/// <summary>One title's icon: its figure on a hill below a bright sky, with a letter tile that carries its initial.</summary>
sealed record AppIcon(string Figure, string Sky, string Ground)
{
    public void Paint(SKCanvas canvas, char initial, Action<SKCanvas> figure, SKTypeface letters)
    {
        var frame = new SKRoundRect(SKRect.Create(1, 1, 98, 98), 23);
        // Paint doesn't undo this clip, so it cuts all later steps and also what a caller draws on
        // the canvas afterwards.
        canvas.ClipRoundRect(frame, antialias: true);
        canvas.DrawRect(0, 0, 100, 100, Brush.Down(0, 100, Lighter(Sky, .25f), Sky, Ground));
        Rays(canvas);
        Hill(canvas, "M-5 66 C20 52 40 58 60 66 C78 73 92 66 105 58 L105 105 L-5 105 Z", .18f);
        Hill(canvas, "M-5 80 C18 70 40 74 62 82 C80 88 94 84 105 76 L105 105 L-5 105 Z", 0);

        using (var shadow = new SKPaint { ImageFilter = SKImageFilter.CreateDropShadow(0, 2.4f, 2, 2, SKColor.Parse("#80101C40")) })
        {
            // The layer gathers the whole figure, so Restore throws one shadow from its joint
            // outline and not one from each shape.
            canvas.SaveLayer(shadow);
            canvas.Translate(9, 7);
            canvas.Scale(.7f);
            figure(canvas);
            canvas.Restore();
        }

        canvas.Save();
        canvas.Translate(74, 73);
        canvas.RotateDegrees(9);
        Tile(canvas, initial, letters);
        canvas.Restore();

        // The stroke lies centred on the clip's edge, so only its inner half, 1.7 units, shows.
        canvas.DrawRoundRect(frame, Brush.Down(0, 100, "#B0FFFFFF", "#20FFFFFF", "#40000A30").Stroked(3.4f));
    }

    void Rays(SKCanvas canvas)
    {
        canvas.Save();
        canvas.Translate(45, 42);
        using var light = Brush.Glow(0, 0, 90, "#70FFFFFF", "#18FFFFFF", "#00FFFFFF");
        for (var ray = 0; ray < 10; ray++)
        {
            // The turns add up: ten of 36 degrees make the full circle.
            canvas.RotateDegrees(36);
            canvas.Shape(light, "M0 0 L-14 -100 L14 -100 Z");
        }
        canvas.Restore();
    }

    void Hill(SKCanvas canvas, string outline, float lighter) =>
        canvas.Shape(Brush.Down(50, 100, Lighter(Ground, lighter + .12f), Lighter(Ground, lighter)), outline);

    static void Tile(SKCanvas canvas, char letter, SKTypeface letters)
    {
        const float half = 18.5f;
        var face = SKRect.Create(-half, -half, half * 2, half * 2);
        canvas.DrawRoundRect(SKRect.Create(-half, -half + 6, half * 2, half * 2), 9, 9, Brush.Fill("#70101C40").Blurred(2.6f));
        canvas.DrawRoundRect(SKRect.Create(-half, -half + 3.4f, half * 2, half * 2), 9, 9, Brush.Fill("#DDB985"));
        canvas.DrawRoundRect(face, 9, 9, Brush.Down(-half, half, "#FFFFFF", "#FFF1D6"));
        using var font = new SKFont(letters, 33) { Subpixel = true, Hinting = SKFontHinting.None };
        // Text stands on its baseline, so half the capital height below the centre puts a capital
        // in the middle.
        canvas.DrawText(letter.ToString(), 0, font.Metrics.CapHeight / 2, SKTextAlign.Center, font, Brush.Fill("#1F2A52"));
    }

    /// <summary>
    /// An alpha in the given colour is lost, as Tone keeps only red, green and blue. Black with a
    /// part of .25 becomes 64 in each channel.
    /// </summary>
    static string Lighter(string colour, float part) =>
        System.Numerics.Vector3.Lerp(Tone.Of(colour), System.Numerics.Vector3.One, part).Ink().ToString();
}
