/*
 * Builds the wheel, its rim and the buttons, and fills the fields that spinning and collecting
 * work on. Wedges, bulbs and icons are placed by angle, clockwise from the top. Only the wheel
 * object turns; the rim, highlight, hub and pointer stay still on the stage around it. ShowPrize
 * comes last, called from Stop once the winning wedge is at the top.
 */
using SkiaSharp;
using static Game.Look;

namespace Game;

/// <summary>A gilded wheel, as on a fair.</summary>
partial class BonusGameWheelPopup
{
    const float Size = 820, Rim = 62, Hub = 150, IconRadius = 288, PrizeSize = 430;
    const int Bulbs = 24;

    static readonly SKColor[] colors = [Palette.Hex("#FF8A4C"), Palette.Hex("#FFD25E"), Palette.Hex("#6CC5F0"), Palette.Hex("#8ED47A")];

    protected override SceneObject View()
    {
        wheel = new SceneObject("Wheel") { new Wedges { Colors = colors, Count = WheelPrizes.Wedges } };
        wheel.Size = new(Size);
        // The angles come from Step, so the prizes fill the wheel only if there are as many as
        // WheelPrizes.Wedges.
        for (var i = 0; i < prizes.Count; i++)
            wheel.Add(Wedge(prizes[i], i));
        // A single wedge that doesn't turn with the wheel: the prize always stops at the top, so
        // the highlight can wait there, hidden until Stop.
        winner = new SceneObject("winner") { new Wedges { Colors = [SKColors.White.Fade(0.55f)], Count = 1, Sweep = Step } };
        winner.Size = new(Size);
        winner.Active = false;
        var hub = new SceneObject("hub") { new Shape { IsOval = true, Fill = Palette.DiscFace, Outline = new(10, Palette.Gold), Lip = new(12, Palette.Hex("#B06A12")), Shadow = Shade(14) }, Icon("star", 92) };
        hub.Size = new(Hub);
        var light = new SceneObject("light") { new Shape { IsOval = true, Fill = SKColors.White.Fade(0), Gloss = 0.22f, Touchable = false } };
        light.Size = new(Size);
        pointer = new SceneObject("pointer") { new Shape { Form = Pin, Fill = new(Palette.Hex("#FF7A6B"), Palette.Hex("#D2304A")), Outline = new(8, Palette.Cream), Shadow = Shade(12) } };
        (pointer.Size, pointer.Pivot) = (new(96, 132), new(0.5f, 0.8f));
        stage = new SceneObject("Stage") { RimOf(Size + 2 * Rim), wheel, winner, light, hub, pointer.At(0, 16, Anchors.Top) };
        stage.Size = new(Size + 2 * Rim);
        return new SceneObject("content")
        {
            (title = Caption(Localization.Localize("bonus_wheel_upper", "BONUS WHEEL"), 104).Object.At(0, 730)),
            stage.At(0, 130),
            (spin = Push("Spin", Localization.Localize("spin_upper", "SPIN"), Tone.Action, Spin)).Object.At(0, -620),
            (collect = Push("Collect", Localization.Localize("collect_upper", "COLLECT"), Tone.Forward, Collect)).Object.At(0, -620),
        }.Fill();
    }

    /// <summary>Gilded, with bulbs all round.</summary>
    static SceneObject RimOf(float size)
    {
        var groove = new SceneObject("groove") { new Shape { IsOval = true, Fill = Palette.Hex("#8A4B12") } };
        groove.Size = new(Size + 16);
        var rim = new SceneObject("rim") { new Shape { IsOval = true, Fill = new(Palette.Hex("#FFDF7E"), Palette.Hex("#E08C1A")), Outline = new(8, Palette.Hex("#FFF0B8")), Lip = new(18, Palette.Hex("#A85F10")), Shadow = Shade(30) }, groove };
        rim.Size = new(size);
        for (var i = 0; i < Bulbs; i++)
        {
            // The half step puts the 24 bulbs at 7.5, 22.5 degrees and so on, leaving the very top
            // free for the pointer. Sine for x and cosine for y make the angles run clockwise from
            // there.
            var (sin, cos) = MathF.SinCos((i + 0.5f) * MathF.Tau / Bulbs);
            // With a size of 944 the radius is 441, midway between the wheel's edge at 410 and the
            // rim's at 472.
            rim.Add(FairBulb.View(i).At((size - Rim) / 2 * sin, (size - Rim) / 2 * cos));
        }
        return rim;
    }

    /// <summary>Round above and pointed below.</summary>
    static SKPath Pin(SKRect box)
    {
        using var path = new SKPathBuilder();
        path.MoveTo(box.MidX, box.Bottom);
        // From the tip up the left side to the middle of the round head; the arc then goes over
        // the top, and the last curve mirrors this one. The head is a circle as wide as the box,
        // so the box must be taller than wide.
        path.CubicTo(box.MidX - box.Width * 0.1f, box.Bottom - box.Height * 0.3f, box.Left, box.Top + box.Width * 0.8f, box.Left, box.Top + box.Width / 2);
        path.ArcTo(SKRect.Create(box.Left, box.Top, box.Width, box.Width), 180, 180, false);
        path.CubicTo(box.Right, box.Top + box.Width * 0.8f, box.MidX + box.Width * 0.1f, box.Bottom - box.Height * 0.3f, box.MidX, box.Bottom);
        path.Close();
        return path.Detach();
    }

    /// <summary>Clockwise from the top.</summary>
    static SceneObject Wedge(Prize prize, int index)
    {
        var (sin, cos) = MathF.SinCos(index * Step * MathF.PI / 180);
        var amount = Caption(LocalNumbers.Show(prize.Amount), 62);
        var wedge = new SceneObject($"Wedge{index + 1}") { new Column { Spacing = 0, Align = Align.Center }, Icon(prize.Currency.Icon, 110), amount };
        // Turned by its own angle, so that the icon's top faces outwards and stands upright when
        // Spin brings the wedge to the top.
        wedge.Rotation = -index * Step;
        return wedge.At(IconRadius * sin, IconRadius * cos);
    }

    /// <summary>Large, in the middle of the wheel.</summary>
    void ShowPrize()
    {
        var prize = new SceneObject("Prize")
        {
            new Shape { IsOval = true, Fill = Palette.DiscFace, Outline = new(12, Palette.Gold), Shadow = Shade(30) },
            Icon(won.Currency.Icon, 210).Object.At(0, 44),
            Heading($"+{LocalNumbers.Show(won.Amount)}", 96, Palette.DeepAccent).Object.At(0, -112),
        };
        prize.Size = new(PrizeSize);
        prize.Scale = Vector2.Zero;
        stage.Add(Rays(900, Palette.Cream.Fade(0.5f), 12).Named("PrizeRays"));
        // From here on winner is the badge, and Collect lets the prize fly from it. Stop must have
        // started the highlight's fading before, since the badge has no Wedges to fade. The rays
        // are added first and so lie behind it.
        stage.Add(winner = prize);
        prize.ScaleTo(1, 0.45f).Ease(Ease.OutBack).After(0.35f);
    }
}
