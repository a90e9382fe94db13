/*
 * Names the backgrounds and the logo of one title and connects them with their painters. Each
 * stage ground is the same Stage painting with another Curtain of three colours, the one place is
 * painted by Front, and the logo is a Brass sign with the name set on it. Painters are made afresh
 * for each painting, so they share no state.
 */
using SkiaSharp;

namespace Content.Art.Titles.Quizmoor;

/// <summary>A small old theatre: its stage with curtains of another colour for each chapter, its front at night, and the name in lights.</summary>
public sealed class QuizmoorArt : TitleArt
{
    protected override IReadOnlyList<Ground> Grounds =>
    [
        Stage("violet", new("#1D0A3C", "#4B1B86", "#8B46D2")),
        Stage("sapphire", new("#081A44", "#17468E", "#3E86DA")),
        Stage("emerald", new("#04261E", "#0E5A48", "#2E9C7A")),
        Stage("rose", new("#3A0A34", "#86206E", "#D254A8")),
        Stage("teal", new("#06282E", "#0F5E6C", "#38A4B4")),
        Stage("amber", new("#381804", "#8A4A0E", "#D88A2C")),
    ];

    protected override IReadOnlyList<Ground> Places => [new("orlinde-front", (canvas, room) => new Front(canvas, room).Paint(), "#001B0828")];

    protected override IReadOnlyList<Picture> Pictures => [Logo(960, 330, PaintLogo)];

    /// <summary>Nothing lies over it: the letters stand on boards and keys.</summary>
    static Ground Stage(string name, Curtain curtain) => new($"orlinde-{name}", (canvas, room) => new Stage(canvas, room, curtain).Paint(), "#001B0828");

    void PaintLogo(SKCanvas canvas)
    {
        new Brass(canvas).Sign(SKRect.Create(14, 10, 932, 290), litEvery: 3);
        using var font = new SKFont(Face("limelight/400Regular/Limelight_400Regular.ttf"), 200);
        using var name = font.GetTextPath("ORLINDE");
        var box = name.TightBounds;
        // The font size only sets the precision of the outline, because the letters are scaled to
        // a width of 770 whatever it is.
        var scale = 770 / box.Width;
        // Scaling comes first and the move after it, so the middle of the box lands on 480, 155,
        // which is the middle of the sign.
        name.Transform(SKMatrix.CreateScaleTranslation(scale, scale, 480 - box.MidX * scale, 155 - box.MidY * scale));
        canvas.DrawPath(name, Brush.Line("#C0FF58E0", 26).Blurred(18));
        // The darker copy lies 9 lower and makes the letters look thick; the move is taken back
        // before the face is drawn.
        canvas.Translate(0, 9);
        canvas.DrawPath(name, Brush.Fill("#8A1D7C"));
        canvas.Translate(0, -9);
        canvas.DrawPath(name, Brush.Down(name.Bounds.Top, name.Bounds.Bottom, "#FFFFFF", "#FFE9AE", "#FFC24A"));
    }
}
