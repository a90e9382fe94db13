/*
 * Collects coloured quads with y up and draws them through Skia, where y points down. Vertices are
 * filled in and recoloured first; the first Draw then turns them into indexed triangles, which
 * later calls use again.
 */
using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <param name="Position">In the object's own coordinates.</param>
/// <param name="Texture">In the picture, from (0, 0) bottom left to (1, 1).</param>
public record struct Vertex(Vector2 Position, SKColor Color, Vector2 Texture = default);

/// <summary>Coloured quads, each of four vertices in a row. Later ones cover earlier ones.</summary>
public sealed class Mesh
{
    /// <summary>
    /// Made by the first Draw and kept: vertices changed after that no longer show, and the
    /// texture's size is worked in too.
    /// </summary>
    SKVertices? drawn;

    public List<Vertex> Vertices { get; } = [];

    public void AddQuad(Vertex a, Vertex b, Vertex c, Vertex d) => Vertices.AddRange([a, b, c, d]);

    /// <summary>An upright quad: top left, top right, bottom right, bottom left.</summary>
    public void AddBox(Box box, SKColor color) =>
        AddQuad(new(new(box.Min.X, box.Max.Y), color, new(0, 1)), new(box.Max, color, new(1, 1)), new(new(box.Max.X, box.Min.Y), color, new(1, 0)), new(box.Min, color));

    internal SKRect Extent => Vertices.Count == 0 ? SKRect.Empty : new(Vertices.Min(vertex => vertex.Position.X), -Vertices.Max(vertex => vertex.Position.Y),
        Vertices.Max(vertex => vertex.Position.X), -Vertices.Min(vertex => vertex.Position.Y));

    internal void Draw(SKCanvas canvas, SKBlendMode onto, SKImage? texture = null)
    {
        if (Vertices.Count < 4)
            return;
        var paint = Ink.Fill(SKColors.White);
        paint.BlendMode = onto;
        paint.Shader = texture?.ToShader(SKShaderTileMode.Repeat, SKShaderTileMode.Repeat, new SKSamplingOptions(SKFilterMode.Linear));
        canvas.DrawVertices(drawn ??= ToSkia(texture), SKBlendMode.Modulate, paint);
        // The paint is shared by the other graphics, so blend mode and shader go back to what they
        // expect.
        paint.BlendMode = SKBlendMode.SrcOver;
        paint.Shader = null;
    }

    SKVertices ToSkia(SKImage? texture)
    {
        var quads = Vertices.Count / 4;
        var indices = new ushort[quads * 6];
        // Two triangles share the diagonal of a quad: corners 0 to 5 give 0, 1, 2, 2, 3, 0, and
        // for the second quad 4, 5, 6, 6, 7, 4. Indices of 16 bits reach 16384 quads.
        for (var i = 0; i < quads; i++)
            for (var corner = 0; corner < 6; corner++)
                indices[i * 6 + corner] = (ushort)(i * 4 + (corner < 3 ? corner : (corner - 1) % 4));
        // Skia wants texture points in image pixels, counted from the top.
        var size = new Vector2(texture?.Width ?? 1, texture?.Height ?? 1);
        return SKVertices.CreateCopy(SKVertexMode.Triangles,
            [.. Vertices.Select(vertex => new SKPoint(vertex.Position.X, -vertex.Position.Y))],
            [.. Vertices.Select(vertex => new SKPoint(vertex.Texture.X * size.X, (1 - vertex.Texture.Y) * size.Y))],
            [.. Vertices.Select(vertex => vertex.Color)], indices);
    }
}
