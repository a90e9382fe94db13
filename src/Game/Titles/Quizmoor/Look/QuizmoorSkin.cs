/*
 * Gives the widgets of the game their theatre look: the constructor fills in the colours, tones
 * and font of Skin, and the overrides shape cards, buttons, knobs and plates from them. Ticket
 * outlines and the sign font come from Theatre, which in turn reads the static colours here. Those
 * are set before the constructor runs, so it can build on them.
 */
using Game;
using SkiaSharp;
using static Game.Palette;

namespace Quizmoor;

/// <summary>A small old theatre at night: tickets with bitten corners, brass, lit paper.</summary>
public sealed class QuizmoorSkin : Skin
{
    public static readonly SKColor Plum = Hex("#2A0C38"), Violet = Hex("#4A1660"), Brass = Hex("#F0B650"), BrassEdge = Hex("#7A4516"), Magenta = Hex("#A832CC");

    public QuizmoorSkin()
    {
        (Ink, SoftInk, Night, Deep) = (Plum, Hex("#6E4A80"), Plum, Hex("#12041C"));
        (Accent, DeepAccent, Gold) = (Magenta, Hex("#8E1FAC"), Hex("#FFD47A"));
        (Cream, Sand, SandEdge, Mist, MistEdge) = (Hex("#FFF4DF"), Hex("#FFE6BE"), Hex("#D9A85C"), Hex("#F3E4F7"), Hex("#D3B6DE"));
        // Theatre.Board writes out the same two colours for its paper, so change both together if
        // cards and boards are to match.
        PanelFace = new(Hex("#FFFDF6"), Hex("#FFF0D2"));
        DiscFace = new(Hex("#FFF3CF"), Hex("#FFD27A"));
        Action = new(new(Hex("#FFF0BE"), Hex("#FFC24A")), Hex("#A8661E"), Violet);
        // An answer that is right, one that nobody knows about yet, and a wrong one.
        Forward = Tone.Of("#178A66", "#0C6248", "#063C2C");
        Calm = Tone.Of("#B63CD4", "#8E1FAC", "#4E0F6C");
        Danger = Tone.Of("#DE4468", "#C8244F", "#6E0F2A");
        Quiet = new(new(Hex("#FFFDF6"), Hex("#F3E4F7")), Hex("#BFA2CE"), Violet);
        Dim = Tone.Of("#6A31AC", "#431880", "#230A48");
        Veil = SKColors.Transparent;
        NameFont = Theatre.Sign;
    }

    public override Shape Card(float radius) => new()
    {
        Form = Theatre.Ticket(radius * 0.6f), Fill = PanelFace, Outline = new(7, Brass), Lip = new(14, Hex("#B9792A")), Shadow = new(26, 34, Deep.Fade(0.6f)),
    };

    public override void PaintPush(Shape push, Tone tone, float height)
    {
        // On a wide button 100 high the bite is 19. The inner line lies 10 inside, in a box 80
        // high, and a third of that is still above 19, so Ticket cuts both outlines with the same
        // bite.
        var bite = height * 0.19f;
        (push.Form, push.Fill, push.Lip, push.Gloss) = (Theatre.Ticket(bite), tone.Face, new(height * 0.085f, tone.Edge), 0);
        (push.Shadow, push.Finish) = (new(height * 0.12f, height * 0.14f, Deep.Fade(0.5f)), Theatre.InnerLine(height * 0.1f, bite, tone.IsBright ? SKColors.White.Fade(0.32f) : tone.Edge.Fade(0.5f)));
    }

    public override Shape Knob(float radius, Tone tone) => new()
    {
        Fill = tone == Tone.Quiet ? DiscFace : tone.Face, IsOval = true, Lip = new(radius * 0.15f, tone == Tone.Quiet ? Hex("#A8661E") : tone.Edge), Shadow = Look.Shade(radius * 0.2f),
    };

    public override Shape Plate(float alpha) => new() { Fill = Night.Fade(alpha), Radius = Shape.Round, Shadow = Look.Shade(6) };
}
