/*
 * Layers a dawn sky, a stage of rock cones, trees and mist, and then balloons and corner grass on
 * top. Height derives the cones from hashed grid cells, with no stored list, so the terrain and
 * the planting rules can query points in any order and get the same landscape. Colour reads the
 * resulting height and steepness to tell rock from meadow.
 */
using System.Numerics;
using SkiaSharp;

namespace Content.Art;

/// <summary>Hot-air balloons rise over a valley of rock cones while the mist still lies in it.</summary>
sealed class BalloonMorning : Scene
{
    static readonly View View = new(Eye: 110, Horizon: 1180, Zoom: 1500);
    static readonly Air Air = new("#F7C9B0", 2300);
    static readonly Vector3 Sun = new(.72f, .4f, .15f);

    static readonly Vector3 RockShade = Tone.Of("#8A5C78");
    static readonly Vector3 RockLight = Tone.Of("#FFD9A8");
    static readonly Vector3 MeadowShade = Tone.Of("#7E8468");
    static readonly Vector3 MeadowLight = Tone.Of("#E6CF86");

    /// <summary>
    /// X, Foot and Height are on the sheet, not in the terrain. The balloons are painted in this
    /// order, so where two overlap the later entry is in front.
    /// </summary>
    static readonly (float X, float Foot, float Height, string[] Stripes)[] Balloons =
    [
        (1010, 1000, 120, ["#F2A93C", "#FFF3DC"]), (700, 930, 150, ["#4FA8D8", "#FFFFFF"]), (1290, 880, 190, ["#E8574A", "#FFD98A", "#FFFFFF"]),
        (330, 860, 250, ["#7A5CC8", "#F6C6E0", "#FFFFFF"]), (930, 700, 280, ["#F0603C", "#FFC24A", "#FFF0C8"]), (1420, 520, 400, ["#2F9FA0", "#FFE9B0", "#F58A4C"]),
        (380, 480, 330, ["#E84C70", "#FFFFFF", "#FFB25A"]), (820, 350, 170, ["#5CB46A", "#FFF3C0"]),
    ];

    public override string Accent => "#F2704A";

    public override void Paint(Painting painting, IconPackage figures)
    {
        var canvas = painting.Canvas;
        Sky.Paint(canvas, 1180, "#4C8CCB", "#86B8E2", "#CFCFE4", "#FBD0B8", "#FFDFAE");
        Sky.Shine(canvas, 1330, 1060, 1200, "#FFD9A0", 1);
        var clouds = new Clouds("#A6A4CC", "#F8D3C6", "#FFF6E2", .6f, 0);
        clouds.Veil(canvas, SKRect.Create(0, 60, 1600, 400), 130, 131, .6f);
        clouds.Veil(canvas, SKRect.Create(0, 720, 1600, 300), 90, 132, .7f, 7);
        Sky.Disc(canvas, 1330, 1060, 66, "#FFFEF2", "#FFF2CC");

        var stage = new Stage(View, new Terrain(View, 75, 8000, Sun, Height, Colour), Air);
        var poplar = new Foliage("#66745E", "#A3A866", "#FFE59C", "#5A4038", .7f, .5f);
        using var poplars = new Grove(10, 4, (tree, random) => new LeafTree(.3f, .06f, 40, .4f).Paint(tree, poplar, random));
        // Limiting trees to ground below 16 keeps them on the valley floor and off the cones.
        stage.Plant(poplars, 4200, 110, 1700, 12, 8, (x, z) => Height(x, z) < 16 ? Tone.Step(.1f, .24f, Noise.Rough(x / 90, z / 90, 3, 5)) : 0);
        using var bushes = new Grove(8, 14, (bush, random) => new LeafTree(1.4f, -.1f, 14).Paint(bush, poplar, random));
        stage.Plant(bushes, 4200, 85, 900, 2.8f, 9, (x, z) => Height(x, z) < 20 ? .25f + Tone.Step(-.1f, .3f, Noise.Rough(x / 60, z / 60, 3, 6)) * .6f : 0);
        var mist = new Clouds("#E9CFD0", "#FBE6D6", "#FFF6E4", .5f, .5f);
        foreach (var (z, height, seed) in new[] { (2300f, 90f, 1), (1300, 110, 2), (760, 120, 3) })
            stage.Add(z, _ => mist.Veil(canvas, SKRect.Create(0, View.Top(0, z) - height * .7f, 1600, height), height * .6f, seed, .75f, 7, 1));
        stage.Paint(canvas, 75, 8000);

        foreach (var (x, foot, height, stripes) in Balloons)
            canvas.Stand(x, foot, height, Air, 2300 * MathF.Exp(-height / 130), balloon => Balloon.Paint(balloon, 1, stripes));
        var grass = new Foliage("#4A4A52", "#8E8A5C", "#FFE59A", "#5A4038", .7f, .5f);
        canvas.Corners(400, (tuft, random) => Grass.Paint(tuft, grass, random, 60, 1, "#FF8A70", "#FFFFFF"));
        painting.Finish(.14f);
    }

    /// <summary>Rows of cones with small caps, worn out of a plateau.</summary>
    static float Height(float x, float z)
    {
        var plain = Noise.Rough(x / 170, z / 170, 3, 3) * 22 + 4;
        // The cones are faded in from exactly this distance, so the early return leaves no edge.
        if (z < 150)
            return plain;
        var cones = 0f;
        // Floor, unlike a plain cast, rounds down left of the middle too: x -10 belongs to column
        // -1. A cast would merge the two columns around zero.
        var (column, row) = ((int)MathF.Floor(x / 62), (int)MathF.Floor(z / 74));
        // A cone can spill over the border of its cell, so the neighbours are searched as well.
        // One ring is enough: the widest reaches about 45, less than the 74 to a cone two columns
        // off. Larger cones or smaller cells would need more.
        for (var nextColumn = column - 1; nextColumn <= column + 1; nextColumn++)
        {
            for (var nextRow = row - 1; nextRow <= row + 1; nextRow++)
            {
                // The first test drops single cells; the second uses slowly varying noise to clear
                // whole groups, which opens glades between the cones.
                if (Noise.Pick(nextColumn, nextRow, 4) < .45f || Noise.At(nextColumn / 5f, nextRow / 5f, 8) < -.05f)
                    continue;
                var (middleX, middleZ) = ((nextColumn + .2f + .6f * Noise.Pick(nextColumn, nextRow, 5)) * 62, (nextRow + .2f + .6f * Noise.Pick(nextColumn, nextRow, 6)) * 74);
                var tall = 26 + 50 * Noise.Pick(nextColumn, nextRow, 7);
                var far = MathF.Sqrt(MathF.Pow(x - middleX, 2) + MathF.Pow(z - middleZ, 2)) / (tall * .46f) + Noise.Rough(x / 12, z / 12, 2, 9) * .16f;
                // Inside .22 the cone has its full height; just outside it falls to .9 * .88,
                // about 79%. For a cone of 50 that is a drop from 50 to 39.6, the ledge below the
                // cap.
                cones = MathF.Max(cones, far < .22f ? tall : tall * MathF.Max(0, 1.12f - far) * .88f);
            }
        }
        return plain + cones * Tone.Step(150, 260, z) + Tone.Step(1800, 3600, z) * (Noise.Rough(x / 1200, z / 1200, 5, 11) + .5f) * 420;
    }

    static Vector3 Colour(Ground ground)
    {
        var light = Tone.Step(-.15f, .8f, ground.Light);
        // The noise varies with height alone, so the tint forms level bands across neighbouring
        // cones.
        var layers = 1 + .09f * Noise.Rough(ground.Height / 7, 1, 3, 6);
        var rock = Vector3.Lerp(RockShade, RockLight, light) * layers;
        var meadow = Vector3.Lerp(MeadowShade, MeadowLight, light) * (1 + Noise.Rough(ground.X / 8, ground.Z / 8, 3, 2) * .2f);
        // Meadow needs level ground and a low place together; the edges 30 and 14 are reversed so
        // that the value grows downhill.
        var grown = Tone.Step(.72f, .92f, ground.Level) * Tone.Step(30, 14, ground.Height);
        return Air.Over(Vector3.Lerp(rock, meadow, grown * (.6f + .5f * Noise.Rough(ground.X / 50, ground.Z / 50, 3, 4))), ground.Z);
    }
}
