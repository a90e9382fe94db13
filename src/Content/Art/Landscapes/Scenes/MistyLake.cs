/*
 * Paints the picture from back to front: sky, sun and clouds, then hills, trees and mist through a
 * Stage, then the water, and last the boat, jetty, reeds and birches. Height and Colour describe
 * the land by x and depth z, and the tree planting asks Height too. The lake is ground below 0,
 * which Colour leaves open, and Mirror lays the reflection from Shore downwards. Mirror therefore
 * has to follow stage.Paint, and the things in the foreground have to follow Mirror.
 */
using System.Numerics;
using SkiaSharp;

namespace Content.Art;

/// <summary>A still lake at dawn: mist between wooded hills, a jetty and a rowing boat.</summary>
sealed class MistyLake : Scene
{
    /// <summary>
    /// Canvas row of the waterline. The reflection, the shore mist and the point where the jetty's
    /// edges meet depend on it, so they move together when it changes.
    /// </summary>
    const float Shore = 1120;

    static readonly View View = new(Eye: 6, Horizon: 1090, Zoom: 1500);
    static readonly Air Air = new("#C9D8DC", 950);
    static readonly Vector3 Sun = new(.5f, .5f, .45f);
    static readonly Vector3 Shade = Tone.Of("#1F4A56");
    static readonly Vector3 Light = Tone.Of("#8FA983");

    public override string Accent => "#FFB37A";
    public override string Drift => "Leaves";

    public override void Paint(Painting painting, IconPackage figures)
    {
        var canvas = painting.Canvas;
        Sky.Paint(canvas, 1120, "#5E8FB4", "#8DB5C8", "#C3D5D4", "#F3DBC0", "#FFD3A8");
        Sky.Shine(canvas, 980, 860, 950, "#FFE0B4", .95f);
        var clouds = new Clouds("#93AEC0", "#F0D9C8", "#FFF4DD", .5f, -.2f);
        clouds.Veil(canvas, SKRect.Create(0, 120, 1600, 420), 150, 44, .75f);
        clouds.Veil(canvas, SKRect.Create(0, 520, 1600, 300), 90, 45, .6f);
        Sky.Disc(canvas, 980, 860, 58, "#FFFEF4", "#FFF4D6");

        var stage = new Stage(View, new Terrain(View, 200, 5200, Sun, Height, Colour), Air);
        var pine = new Foliage("#143A46", "#39655E", "#DDBB84", "#33302F", .6f, .5f);
        using var forest = new Grove(12, 9, (tree, random) => Spruce.Paint(tree, pine, random));
        // Height is -2 on the lake, so asking for more than 1 keeps trees off the water and the
        // lowest strip of the bank.
        stage.Plant(forest, 9000, 215, 2300, 21, 3, (x, z) => Height(x, z) > 1 ? .75f : 0);
        // Mist gets thinner with depth, from about 187 pixels at z = 420 to 140 at z = 2000. It
        // goes to the stage with its depth instead of straight to the canvas, so it can lie
        // between the hills.
        foreach (var (z, seed) in new[] { (420f, 3), (760, 4), (1250, 5), (2000, 6) })
            stage.Add(z, _ => Mist(canvas, View.Top(0, z) - 3, 200 - z * .03f, seed));
        stage.Paint(canvas, 200, 5200);
        // Painted before Mirror, this mist belongs to the scene that is reflected; the band at
        // Shore + 60 comes after and lies over the water.
        Mist(canvas, Shore, 90, 8);
        painting.Mirror(Shore, "#5C8494", .9f, .55f);
        Mist(canvas, Shore + 60, 150, 9);
        Birds.Paint(canvas, 560, 640, 170, 6, "#5B7684", 3);

        canvas.Stand(640, 1560, 130, boat => PaintBoat(boat));
        PaintJetty(canvas);
        var reeds = new Foliage("#16353F", "#4A6A58", "#F2C689", "#33302F", .6f, .5f);
        canvas.Corners(620, (tuft, random) => Reeds.Paint(tuft, reeds, random));
        var birch = new Foliage("#3E6650", "#87A45C", "#FBE39A", "#E9E6DC", .6f, .5f);
        canvas.Stand(1400, 2360, 2150, tree => Birch.Paint(tree, birch, new Random(2), .02f));
        canvas.Stand(195, 2360, 1980, tree => Birch.Paint(tree, birch, new Random(5), -.03f));
        painting.Finish(.16f);
    }

    /// <summary>
    /// Puts 65% of the veil above top and 35% below: top 1120 with height 90 gives a box from
    /// 1061.5 to 1151.5.
    /// </summary>
    static void Mist(SKCanvas canvas, float top, float height, int seed) =>
        new Clouds("#D3E0E2", "#EFE9E0", "#FFF4E2", .5f, .5f).Veil(canvas, SKRect.Create(0, top - height * .65f, 1600, height), height * .55f, seed, .8f, 7, 1);

    static void PaintBoat(SKCanvas canvas)
    {
        // The dark shape on the water comes first, so that the hull covers its upper part.
        canvas.Shape("#8030525E", "M-1.05 .02 Q0 .3 1.05 .02 Q0 .1 -1.05 .02 Z");
        canvas.Shape("#6B3B32", "M-1.1 -.32 Q0 -.12 1.1 -.34 Q.95 .04 .6 .06 L-.6 .06 Q-.95 .04 -1.1 -.32 Z");
        canvas.Shape("#B8694A", "M-1.1 -.32 Q0 -.12 1.1 -.34 L1.06 -.25 Q0 -.02 -1.06 -.23 Z");
        canvas.Shape("#E9B98C", "M-.5 -.21 L-.3 -.18 L-.3 -.12 L-.5 -.15 Z M.3 -.18 L.5 -.21 L.5 -.15 L.3 -.12 Z");
    }

    /// <summary>
    /// Posts come before planks, so planks cover them where they overlap. Edge gives 860 for both
    /// sides at Shore, but 984 and 1281.6 at row 2360, which makes the jetty narrow towards the
    /// waterline.
    /// </summary>
    static void PaintJetty(SKCanvas canvas)
    {
        const float farEnd = 1700, nearEnd = 2360;
        foreach (var top in new[] { 1740f, 1860, 2040, 2300 })
        {
            // Scale by perspective: 0 at Shore and 1 at nearEnd. The post at 1740 gets .5 and is
            // 12 pixels wide and 75 high.
            var grown = (top - Shore) / (nearEnd - Shore);
            foreach (var x in new[] { Edge(top, -1), Edge(top, 1) })
            {
                using var post = Brush.Along(new(x - 14 * grown, 0), new(x + 14 * grown, 0), "#2C3B42", "#8A6C5C");
                canvas.DrawRect(x - 12 * grown, top - 46 * grown, 24 * grown, 150 * grown, post);
            }
        }
        for (var top = farEnd; top < nearEnd;)
        {
            // Planks deepen towards the viewer, starting with 19.7 pixels at row 1700. The loop
            // advances by this value alone, so farEnd must be greater than Shore; at Shore itself
            // the step would be 0 and the loop would not end.
            var deep = (top - Shore) * .034f;
            using var plank = Brush.Along(new(Edge(top, -1), 0), new(Edge(top, 1), 0), "#5C4F50", "#B58E74", "#8B6C60");
            using var path = new SKPathBuilder();
            path.MoveTo(Edge(top, -1), top);
            path.LineTo(Edge(top, 1), top);
            // The plank fills 86% of its step, and the remaining 14% is the gap before the next
            // one.
            path.LineTo(Edge(top + deep * .86f, 1), top + deep * .86f);
            path.LineTo(Edge(top + deep * .86f, -1), top + deep * .86f);
            using var shape = path.Detach();
            canvas.DrawPath(shape, plank);
            top += deep;
        }
    }

    /// <summary>The left or right edge of the jetty, which runs towards the middle of the shore.</summary>
    static float Edge(float top, int side) => 860 + (top - Shore) * (.22f + side * .12f);

    static float Height(float x, float z)
    {
        // The bank comes 12 units nearer for every 100 units to either side of x = 40, before
        // noise roughens it.
        var bank = 260 + Noise.Rough(x / 160, 3, 3, 4) * 90 + MathF.Abs(x - 40) * -.12f;
        // Water is a fixed -2. Behind the bank the hills rise over 900 units of depth, and a
        // higher range is added from z = 1600 on.
        return z < bank ? -2 : Tone.Step(bank, bank + 900, z) * (70 + Noise.Rough(x / 420, z / 420, 5, 8) * 190) + Tone.Step(1600, 4200, z) * (.35f + Noise.Rough(x / 1100, z / 1100, 4, 9)) * 620;
    }

    static Vector3 Colour(Ground ground) =>
        ground.Height < 0 ? Terrain.Open : Air.Over(Vector3.Lerp(Shade, Light, Tone.Step(-.2f, .9f, ground.Light)), ground.Z);
}
