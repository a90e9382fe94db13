/*
 * Checks the corners that UIRadialRays and BasicRay put into their mesh. Watch sits beside the
 * graphic as a mesh modifier and copies the vertices, so Quads has to paint onto a surface before
 * it can return them. Four vertices in a row make one quad.
 */
using System.Numerics;
using Engine;
using SkiaSharp;

namespace Game.Tests;

public sealed class RayTests : GameWorld
{
    sealed class Watch : Component, IMeshModifier
    {
        public List<Vertex> Seen = [];
        public void Modify(Mesh mesh) => Seen = [.. mesh.Vertices];
    }

    static List<Vertex> Quads(MeshGraphic graphic)
    {
        var watch = new Watch();
        Scenes.Create("graphic", watch, graphic).Size = new(200, 100);
        if (graphic is UIRadialRays)
            graphic.Object.Size = new(200);
        Frame();
        using var surface = SKSurface.Create(new SKImageInfo(200, 200));
        Painter.Draw(surface);
        return watch.Seen;
    }

    [Fact]
    public void A_ring_of_rays_lies_over_its_glow()
    {
        var quads = Quads(new UIRadialRays { Color = new(128, 128, 128) });
        Assert.Equal((17 + 16) * 4, quads.Count);
        Assert.Equal(75, quads[4].Position.Length(), 0.01);
        // The 17 quads of the glow come first and the 16 rays after them, so vertices 68 to 71 are
        // the first ray.
        var ray = quads[(17 * 4)..(18 * 4)];
        Assert.Equal([100, 100, 5, 5], ray.Select(corner => MathF.Round(corner.Position.Length(), 2)));
        Assert.Equal(-100, (ray[0].Position + ray[1].Position).X / 2, 0.5);
        // The angle follows from the chord at radius 100 as 2 * asin(chord / 200). Sixteen rays
        // have 22.5 degrees each, and a ray fills half of that.
        Assert.Equal(11.25, 2 * MathF.Asin(Vector2.Distance(ray[0].Position, ray[1].Position) / 200) * 180 / MathF.PI, 0.01);
        Assert.InRange(ray[0].Color.Red, 63, 65);
    }

    [Theory]
    [InlineData(0.5f, 100)]
    [InlineData(1, 0)]
    [InlineData(0, 200)]
    public void A_ray_widens_from_its_source(float shrink, float width)
    {
        var quad = Quads(new BasicRay { shrinkSource = shrink });
        // The source edge is 200 * (1 - shrinkSource) wide, so 0.5 gives 100; the far edge keeps
        // 200.
        Assert.Equal((width, 200), (quad[1].Position.X - quad[0].Position.X, quad[2].Position.X - quad[3].Position.X));
        Assert.Equal((-50, 50), (quad[0].Position.Y, quad[2].Position.Y));
    }
}
