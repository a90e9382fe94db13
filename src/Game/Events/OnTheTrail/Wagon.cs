/*
 * Draws a wagon from plain shapes and moves it along a road. View makes the component first, since
 * AddWheel records each wheel in it, and DriveTo later turns these wheels while it moves the whole
 * object. InRow puts the same view at half size on a progress meter, where it stands still at its
 * share of the way.
 */
using SkiaSharp;
using static Game.Look;

namespace Game;

/// <summary>A covered wagon whose wheels turn as it moves.</summary>
public sealed class Wagon : Component
{
    /// <summary>
    /// A wheel of 66 points rolls about 207 points in one turn, which makes some 1.74 degrees for
    /// each point of the way.
    /// </summary>
    const float Width = 190, Height = 150, Wheel = 66, Spokes = 4, DegreesPerPoint = 360 / (Wheel * MathF.PI), Tilt = -10;

    static readonly SKColor wood = Palette.Hex("#9C5F2B"), darkWood = Palette.Hex("#5E3716"), canvas = Palette.Hex("#E6D3AE");

    readonly List<SceneObject> wheels = [];

    public static SceneObject View(bool isBroken)
    {
        var wagon = new Wagon();
        var cover = Part(148, 104, 20, new() { Fill = new(SKColors.White, canvas), Radius = 50, Outline = new(4, Palette.Hex("#B79B6B")), Shadow = Shade(6) });
        for (var i = -1; i <= 1; i++)
            cover.Add(Part(4, 92, 0, new() { Fill = Palette.Hex("#C9B083"), Radius = 2 }).At(i * 38, 0));
        // A broken wagon is the same one tilted by 10 degrees, with its second wheel moved
        // outwards and down.
        var view = new SceneObject("wagon")
        {
            wagon, cover,
            Part(176, 44, -28, new() { Fill = new(Palette.Hex("#C98A4C"), wood), Radius = 10, Lip = new(6, darkWood), Outline = new(3, darkWood) }),
            wagon.AddWheel(-50, -50), wagon.AddWheel(isBroken ? 64 : 50, isBroken ? -62 : -50),
        };
        view.Size = new(Width, Height);
        view.Rotation = isBroken ? Tilt : 0;
        return view;
    }

    /// <summary>On a short road to a mark at its end, with the levels beside it.</summary>
    public static SceneObject InRow(int levels, int goal, bool isBroken, float width, float height)
    {
        const float size = 0.5f, room = 150;
        var (road, share) = (width - room, Math.Clamp((float)levels / goal, 0, 1));
        var meter = Meter.View("progress", road, height * 0.5f);
        meter.Share = share;
        var bar = meter.Object;
        // Places the left edge so that the middle of the wagon, 95 points wide at this scale, lies
        // at the share. On a road of 500, half the way gives 250 - 47.5 = 202.5. The maximum keeps
        // it from sticking out on the left near 0.
        var wagon = View(isBroken).At(MathF.Max(Width * size / 2, road * share) - Width * size / 2, 14, Anchors.Left);
        wagon.Pivot = new(0, 0.5f);
        wagon.Scale = new(size);
        bar.Add(wagon);
        bar.Add(isBroken ? Icon("close", 40, Tone.Danger.Edge) : Icon("check-sign", 44));
        // Means the icon added just before, so nothing may be added to the bar in between.
        bar.Children[^1].At(8, 0, Anchors.Right);
        var text = Paragraph($"{levels}/{goal}\n{Localization.Localize("levels_upper", "LEVELS")}", 30, Palette.Ink, "amount");
        var row = new SceneObject("trail") { bar.At(road / 2, 0, Anchors.Left), text.Object.At(-room / 2 + 14, 0, Anchors.Right) };
        row.Size = new(width, height);
        return row;
    }

    /// <summary>To there, in points, with its wheels turning.</summary>
    public void DriveTo(float x, float seconds)
    {
        // Measured before the move begins, as the wheels need the whole distance. They share its
        // duration and easing, or they would seem to slip.
        var way = x - Object.X;
        Object.MoveXTo(x, seconds).Ease(Ease.InOutSine);
        foreach (var wheel in wheels)
            wheel.TurnBy(-way * DegreesPerPoint, seconds).Ease(Ease.InOutSine);
    }

    SceneObject AddWheel(float x, float y)
    {
        var wheel = Part(Wheel, Wheel, 0, new() { Fill = SKColors.Transparent, IsOval = true, Outline = new(9, darkWood) });
        for (var i = 0; i < Spokes; i++)
        {
            var spoke = Part(6, Wheel - 10, 0, new() { Fill = wood, Radius = 3 });
            // Each bar spans the wheel, so half a turn is shared out: 0, 45, 90 and 135 degrees
            // look like eight spokes. Spokes is a float, which keeps fractions for other counts.
            spoke.Rotation = i * 180 / Spokes;
            wheel.Add(spoke);
        }
        wheel.Add(Part(18, 18, 0, new() { Fill = Palette.Gold, IsOval = true }));
        wheels.Add(wheel);
        return wheel.At(x, y);
    }

    static SceneObject Part(float width, float height, float y, Shape shape)
    {
        shape.Touchable = false;
        var part = new SceneObject("part") { shape };
        part.Size = new(width, height);
        return part.At(0, y);
    }
}
