/*
 * Draws a board of tiles and a letter wheel straight onto a Skia canvas, with paints and text
 * blobs that are made once and used again in each frame. The constructor turns each letter into a
 * blob centred on its own origin. Draw then moves the canvas to the place of each tile, so that
 * one set of rectangles around the origin serves them all. Places, sizes and colours come from
 * Palette, which EngineBoard uses too, so that both show the same board.
 */
using SkiaSharp;
using static Benchmark.Palette;

namespace Benchmark;

/// <summary>The same board by plain Skia calls, with everything made once that can be.</summary>
sealed class BareBoard
{
    static readonly SKRect tileRect = SKRect.Create(-TileSize / 2f, -TileSize / 2f, TileSize, TileSize);
    static readonly SKRect wheelRect = SKRect.Create(-WheelRadius, -WheelRadius, WheelRadius * 2, WheelRadius * 2);

    readonly SKPaint shadow = new() { IsAntialias = true, Color = ShadowColor, MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, ShadowBlur) };
    readonly SKPaint lip = new() { IsAntialias = true, Color = LipColor }, ink = new() { IsAntialias = true, Color = Navy };
    /// <summary>
    /// A gradient keeps the coordinates of the rectangle it was made from, so these paints fit only
    /// shapes drawn around the origin, after the canvas was moved.
    /// </summary>
    readonly SKPaint face = Shade(tileRect), wheelFace = Shade(wheelRect);
    readonly SKTextBlob[] letters, wheelLetters;

    public BareBoard(SKTypeface typeface)
    {
        letters = [.. Enumerable.Range(0, Tiles).Select(i => Blob(Letter(i), typeface, LetterSize))];
        wheelLetters = [.. WheelLetters.Select(letter => Blob(letter.ToString(), typeface, WheelLetterSize))];
    }

    public void Draw(SKCanvas canvas, float scale, int frame)
    {
        canvas.Clear(Night);
        canvas.Save();
        canvas.Scale(scale);
        // Comes after the scaling and so counts in units of the board: at a scale of 720 / 1080
        // the origin lands on pixel (360, 640).
        canvas.Translate(540, 960);
        for (var i = 0; i < Tiles; i++)
        {
            var (x, y) = Place(i, frame);
            canvas.Save();
            // Place counts y upwards and Skia downwards, hence the minus.
            canvas.Translate(x, -y);
            // From back to front: the face has to come after the shadow and the lip, which it
            // covers but for their lower edges.
            DrawTile(canvas, tileRect with { Top = tileRect.Top + ShadowDown, Bottom = tileRect.Bottom + ShadowDown }, shadow);
            DrawTile(canvas, tileRect with { Top = tileRect.Top + LipHeight, Bottom = tileRect.Bottom + LipHeight }, lip);
            DrawTile(canvas, tileRect, face);
            canvas.DrawText(letters[i], 0, 0, ink);
            canvas.Restore();
        }
        canvas.Translate(0, -WheelY);
        canvas.DrawOval(wheelRect with { Top = wheelRect.Top + ShadowDown, Bottom = wheelRect.Bottom + ShadowDown }, shadow);
        canvas.DrawOval(wheelRect, wheelFace);
        for (var i = 0; i < wheelLetters.Length; i++)
        {
            var (x, y) = WheelPlace(i);
            canvas.DrawText(wheelLetters[i], x, -y, ink);
        }
        canvas.Restore();
    }

    static void DrawTile(SKCanvas canvas, SKRect rect, SKPaint paint) => canvas.DrawRoundRect(rect, TileRadius, TileRadius, paint);

    static SKPaint Shade(SKRect rect) =>
        new() { IsAntialias = true, Shader = SKShader.CreateLinearGradient(new(0, rect.Top), new(0, rect.Bottom), Cream, SKShaderTileMode.Clamp) };

    /// <summary>Centred, by the height of its capitals.</summary>
    static SKTextBlob Blob(string text, SKTypeface typeface, float size)
    {
        using var font = new SKFont(typeface, size) { Subpixel = true, Hinting = SKFontHinting.None };
        font.GetFontMetrics(out var metrics);
        // The baseline lies half a capital's height below the origin: capitals 40 high reach from
        // -20 to 20.
        return SKTextBlob.Create(text, font, new(-font.MeasureText(text) / 2, metrics.CapHeight / 2))!;
    }
}
