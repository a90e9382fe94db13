/*
 * Paints a cut stone as nine flat triangles over a dark outline. The triangles share corners and
 * together tile the outline exactly, so moving one corner means changing it in each facet that
 * uses it and, if it lies on the rim, in Outline.
 */
using SkiaSharp;

namespace Content.Art;

/// <summary>A brilliant-cut stone seen from its side, in the colours of its kind: lightest to darkest.</summary>
sealed record Gem(string Gleam, string Light, string Middle, string Deep, string Dark)
{
    static readonly string[] Outline = ["26,12", "74,12", "96,39", "50,92", "4,39"];

    public void Paint(SKCanvas canvas)
    {
        using var outline = Facet(Outline);
        canvas.DrawPath(outline, Brush.Fill(Dark));
        // The strokes are centred on the edge, so Dark reaches 3.5 units out and Deep 2, which
        // leaves two nested rims around the facets.
        canvas.DrawPath(outline, Brush.Line(Dark, 7));
        canvas.DrawPath(outline, Brush.Line(Deep, 4));

        // Tones run from light on the left to deep on the right, as if lit from the upper left.
        Facet(canvas, Light, "26,12", "4,39", "30,39");
        Facet(canvas, Gleam, "26,12", "50,12", "30,39");
        Facet(canvas, Light, "50,12", "30,39", "70,39");
        Facet(canvas, Middle, "50,12", "74,12", "70,39");
        Facet(canvas, Deep, "74,12", "96,39", "70,39");
        Facet(canvas, Middle, "4,39", "30,39", "50,92");
        Facet(canvas, Light, "30,39", "50,39", "50,92");
        Facet(canvas, Middle, "50,39", "70,39", "50,92");
        Facet(canvas, Deep, "70,39", "96,39", "50,92");

        canvas.DrawLine(28, 13, 70, 13, Brush.Line("#E0FFFFFF", 2.6f).Blurred(.4f));
        canvas.DrawLine(8, 39, 28, 39, Brush.Line("#90FFFFFF", 1.6f));
        Sparkle.Paint(canvas, 30, 27, 13);
    }

    static void Facet(SKCanvas canvas, string colour, params string[] corners)
    {
        using var facet = Facet(corners);
        canvas.DrawPath(facet, Brush.Fill(colour));
    }

    /// <summary>
    /// Joins corners into a closed path: "26,12" and "74,12" become "M26,12 L74,12 Z". The caller
    /// disposes of it.
    /// </summary>
    static SKPath Facet(string[] corners) => SKPath.ParseSvgPathData($"M{string.Join(" L", corners)} Z");
}
