/*
 * Sets the title's colours, faces and font, and draws what colours alone can't give: the painted
 * ground, the sewn button and the logo. The constructor fills the values that the shared look
 * reads. Ground keeps its last picture along with the window size and pixel density it was made
 * for. PaintPush hands Sew to the button as its finish, to be drawn on the button's face.
 */
using Game;
using SkiaSharp;
using static Game.Palette;

namespace Ferrix;

/// <summary>Plump cloth with a dashed seam, and cream paper in the sun.</summary>
public sealed class FerrixSkin : Skin
{
    static readonly float[] stitches = [16, 12];

    Task<Sprite>? ground;
    (Vector2 Size, float Fineness) groundFor;

    public FerrixSkin()
    {
        (Ink, SoftInk, Light) = (Hex("#5A2A14"), Hex("#8A5A3C"), Hex("#5A2A14"));
        (Night, Deep) = (Hex("#5A2440"), Hex("#3A1430"));
        (Cream, Sand, SandEdge, Mist, MistEdge) = (Hex("#FFF9E6"), Hex("#FFE9B8"), Hex("#E0A24A"), Hex("#FFF1D0"), Hex("#D9A058"));
        (Accent, DeepAccent, Gold) = (Hex("#C92836"), Hex("#B0202E"), Hex("#FFC93A"));
        PanelFace = new(Hex("#FFFEF8"), Hex("#FFF1D2"));
        TileFace = new(SKColors.White, Hex("#FFF3D6"));
        DiscFace = new(Hex("#FFFDF2"), Hex("#FFEBC2"));
        BarFace = new(Hex("#15858E"), Hex("#0C6E7B"));
        Action = Tone.Of("#DE4A44", "#C92836", "#8E1A2E");
        Forward = Tone.Of("#2E9E62", "#147044", "#0A4428");
        Calm = Tone.Of("#1A939C", "#0C6E7B", "#07505E");
        Dim = Tone.Of("#8A5A78", "#6E4060", "#4A2440");
        // Alpha 1 of 255: all but invisible, yet not zero.
        Veil = SKColors.Transparent.WithAlpha(1);
        NameFont = new("DynaPuff", 700);
    }

    /// <summary>Painted for the window's shape.</summary>
    public override Task<Sprite> Ground
    {
        get
        {
            var (size, fineness) = (Screen.WindowPoints, Screen.PixelsPerPoint);
            // Painted on a worker thread, and again when size or density differ from the last
            // time. Until then callers share one task, so the picture is not painted for each of
            // them.
            if (ground == null || groundFor != (size, fineness))
                (ground, groundFor) = (Task.Run(() => Yard.Picture(size, fineness)), (size, fineness));
            return ground;
        }
    }

    /// <summary>Cream, as paper in the sun.</summary>
    public override Shape Plate(float alpha) => new() { Fill = Cream.Fade(MathF.Max(0.9f, alpha)), Radius = Shape.Round, Shadow = Look.Shade(6) };

    /// <summary>The one thing to do is sewn like a cushion.</summary>
    public override void PaintPush(Shape push, Tone tone, float height)
    {
        base.PaintPush(push, tone, height);
        // Fully round up to a height of 152, then fixed: 96 gives 48, and 200 gives 76 instead of
        // 100.
        push.Radius = MathF.Min(height / 2, 76);
        // Null for other tones also takes the seam off a button that is painted again in another
        // tone.
        push.Finish = tone == Action ? new(Sew) : null;
    }

    static void Sew(SKCanvas canvas, SKRect face)
    {
        const float inset = 17, corner = 58;
        using var effect = SKPathEffect.CreateDash(stitches, 0);
        using var thread = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = 4, Color = SKColors.White.Fade(0.56f), PathEffect = effect };
        // A negative amount shrinks the face by 17 on each side. The rectangle is a value, so the
        // caller's own is not changed.
        face.Inflate(-inset, -inset);
        // The cap keeps the seam's ends round on low buttons: a face 96 high leaves 62 inside, so
        // the radius is 31, which is the button's own 48 less the inset.
        canvas.DrawRoundRect(face, MathF.Min(corner, face.Height / 2), MathF.Min(corner, face.Height / 2), thread);
    }

    /// <summary>The name on cushions, teal and coral by turns.</summary>
    public override SceneObject Logo(GameNames title, float delay = 0)
    {
        const float step = 164, curve = 7;
        var (logo, name) = (Look.Box("logo", 1000, 220), $"{title}".ToUpperInvariant());
        for (var i = 0; i < name.Length; i++)
        {
            // Distance from the middle in letters: for six letters it runs from -2.5 to 2.5.
            // Squared below, it lowers the outer cushions into an arch, the first by 2.5 * 2.5 * 7
            // = 43.75, and it also sets their tilt.
            var (fromMiddle, isCoral) = (i - (name.Length - 1) / 2f, i % 2 != 0);
            var letter = new Label(name[i..(i + 1)]) { Font = NameFont, Size = 132, Color = SKColors.White, Lip = new(8, Pictures.Ink(isCoral)), Wraps = false, Touchable = false };
            // Each cushion starts 0.06 after the one before, so they arrive from left to right.
            var cushion = new SceneObject("cushion " + name[i]) { Pictures.Image(isCoral ? "cushion-chosen" : "cushion"), new SceneObject("letter") { letter }, new Arrival(delay + 0.06f * i, fromY: 260) };
            cushion.Size = new(220, 226);
            cushion.Rotation = -fromMiddle * 4;
            logo.Add(cushion.At(fromMiddle * step, -fromMiddle * fromMiddle * curve));
        }
        logo.Add(new Wave());
        return logo;
    }
}
