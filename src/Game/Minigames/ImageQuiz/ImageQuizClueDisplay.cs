/*
 * Builds a framed picture that hangs from a nail and moves it as the quiz goes on. View has to run
 * first, because it puts the parts together and sets Object. Show then brings in each new picture,
 * Creak stirs it, and Straighten or Tip ends the round. All of them turn the one hanger, whose
 * origin lies at the nail, so cord and frame swing together.
 */
using Game;
using SkiaSharp;

namespace QMB.Minigames.ImageQuiz;

/// <summary>A picture in a golden frame on its nail.</summary>
sealed class ImageQuizClueDisplay
{
    const float Width = 660, Height = 560, Cord = 190, Crooked = -5, Tipped = -13, Nail = 34;

    readonly SceneObject hanger = new("Hanger"), content = new("Wall");
    readonly Image image = new() { Fit = ImageFit.Contain, Touchable = false };
    readonly Shape light = new() { Form = Beam, Fill = new(Palette.Hex("#FFF2C0").Fade(0.42f), Palette.Hex("#FFF2C0").Fade(0.06f)), Touchable = false };

    public SceneObject Object { get; private set; } = null!;

    public SceneObject View()
    {
        var cord = new Polyline { Width = 8, Color = Palette.Hex("#123A2C") };
        cord.SetPoints([new(-Width * 0.33f, -Cord), new(0, 0), new(Width * 0.33f, -Cord)]);
        var picture = new SceneObject("Picture") { image };
        picture.Size = new(Height * 0.72f);
        var frame = new SceneObject("Frame")
        {
            new Shape { Fill = new(Palette.Hex("#FFE08A"), Palette.Hex("#D9A032"), Palette.Hex("#FFE9A8"), Palette.Hex("#C0821E")), Radius = 26, Lip = new(16, Palette.Hex("#7A4C0C")), Shadow = new(30, 22, Palette.Hex("#081C14").Fade(0.5f)), Touchable = false },
            new SceneObject("Paper") { new Shape { Fill = Palette.Hex("#FFF8E6"), Radius = 10, Outline = new(7, Palette.Hex("#A06A14").Fade(0.5f)), Touchable = false } }.Fill(54, 54, 54, 54),
            picture,
        };
        frame.Size = new(Width, Height);
        hanger.Add(cord);
        // The frame's centre is at -450 and its upper edge at -170, 20 above the ends of the cord,
        // so that they meet without a gap.
        hanger.Add(frame.At(0, -Cord - Height / 2 + 20));
        hanger.Rotation = Crooked;
        var nail = new SceneObject("nail") { new Shape { IsOval = true, Fill = Palette.Hex("#F2D48A"), Touchable = false } };
        nail.Size = new(Nail);
        // Wider than the frame by 140, which leaves room for its corners when it hangs askew.
        content.Size = new(Width + 140, Cord + Height + 60);
        content.Add(new SceneObject("Light") { light }.Fill());
        content.Add(hanger.At(0, -Nail, Anchors.Top));
        content.Add(nail.At(0, -Nail, Anchors.Top));
        return Object = Fitting.View(content, largest: 1.15f);
    }

    public void Show(Sprite picture)
    {
        image.Sprite = picture;
        // Takes back the brighter light that Straighten leaves.
        light.Alpha = 0.6f;
        hanger.KillTweens();
        // Starts at -9 degrees, so that the new picture swings into its place at -5.
        hanger.Rotation = Crooked - 4;
        Turn(Crooked, 0.7f);
    }

    /// <summary>
    /// Up to 1.2 degrees either way around the resting angle, not the present one, so that many
    /// nudges don't add up.
    /// </summary>
    public void Creak() => Turn(Crooked + (Random.Shared.NextSingle() - 0.5f) * 2.4f, 0.2f);

    /// <summary>It has its name, and the lamp grows warmer.</summary>
    public void Straighten()
    {
        Turn(0, 0.5f);
        light.FadeTo(1, 0.5f);
    }

    public void Tip() => Turn(Tipped, 0.6f);

    void Turn(float degrees, float seconds)
    {
        // An earlier turn may still run and would pull the hanger towards its own angle.
        hanger.KillTweens();
        hanger.TurnTo(degrees, seconds).Ease(Ease.OutBack);
    }

    static SKPath Beam(SKRect bounds)
    {
        // A beam 140 wide at the top that spreads to 60 beyond the bounds on both sides. Detach
        // hands the path to the caller; only the builder is disposed of here.
        using var beam = new SKPathBuilder();
        beam.MoveTo(bounds.MidX - 70, bounds.Top);
        beam.LineTo(bounds.MidX + 70, bounds.Top);
        beam.LineTo(bounds.Right + 60, bounds.Bottom);
        beam.LineTo(bounds.Left - 60, bounds.Bottom);
        beam.Close();
        return beam.Detach();
    }
}
