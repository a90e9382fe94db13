/*
 * Fills the colours, faces, tones and name font of the shared Skin once, in the constructor, and
 * builds the shapes from them on request. Each shape method returns a new Shape, except PaintPush,
 * which changes the one it is given. Outlines and lips are drawn in the same dark ink, whatever
 * the face, and that makes the hard edge.
 */
using Game;
using SkiaSharp;

namespace Rubblon;

/// <summary>Flat inks with a hard edge below: the counter of a cheerful old printer.</summary>
public sealed class RubblonSkin : Skin
{
    static readonly SKColor ink = Palette.Hex("#2B1520"), paper = Palette.Hex("#FFF1D2"), red = Palette.Hex("#E23B26"), deepRed = Palette.Hex("#A81E18"), teal = Palette.Hex("#0E666A"), gold = Palette.Hex("#FFC02E");

    public RubblonSkin()
    {
        (Ink, SoftInk, Night, Deep) = (ink, Palette.Hex("#6B4650"), ink, ink);
        (Accent, DeepAccent, Gold, Green) = (red, deepRed, gold, Palette.Hex("#127C80"));
        (Cream, Sand, SandEdge) = (paper, Palette.Hex("#FFFDF6"), ink);
        (Mist, MistEdge) = (Palette.Hex("#FFFDF6"), Palette.Hex("#B98F72"));
        PanelFace = TileFace = DiscFace = paper;
        BarFace = gold;
        Action = new(gold, ink, deepRed);
        (Forward, Calm) = (new(teal, ink, SKColors.White), new(teal, ink, SKColors.White));
        Danger = new(red, ink, SKColors.White);
        Quiet = new(Palette.Hex("#FFFDF6"), ink, ink);
        Dim = new(Palette.Hex("#7A4A4E"), ink, SKColors.White);
        NameFont = new("Shrikhand");
    }

    /// <summary>
    /// Corners are half as round as asked: a radius of 40 becomes 20.
    /// </summary>
    public override Shape Card(float radius) => new() { Fill = paper, Radius = radius * 0.5f, Outline = new(8, ink), Lip = new(18, ink) };

    public override Shape Field(float radius) => new() { Fill = Sand, Radius = radius * 0.8f, Outline = new(6, ink), Lip = new(7, ink) };

    public override Shape Plate(float alpha) => new() { Fill = ink.Fade(alpha), Radius = Shape.Round };

    /// <summary>
    /// Gloss and shadow are cleared, as the given shape may bring its own. Lip and corner grow with
    /// the height: 100 gives a lip of 9 and a radius of 24, and from 175 on the radius stays at 42.
    /// </summary>
    public override void PaintPush(Shape push, Tone tone, float height) =>
        (push.Fill, push.Lip, push.Outline, push.Gloss, push.Radius, push.Shadow) = (tone.Face, new(height * 0.09f, ink), new(7, ink), 0, MathF.Min(height * 0.24f, 42), null);

    public override Shape Knob(float radius, Tone tone) => new() { Fill = tone.Face, IsOval = true, Outline = new(radius * 0.12f, ink), Lip = new(radius * 0.14f, ink) };

    public override Shape BarTrack() => new() { Fill = ink, Radius = Shape.Round };
    public override Shape BarFill() => new() { Fill = gold, Radius = Shape.Round };
}
