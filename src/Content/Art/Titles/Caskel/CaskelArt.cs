/*
 * Builds the twelve chapter backgrounds and the logo of the Caskel title. Castle turns a name, a
 * veil colour and one scene method of Glass into a Ground. Its callback clears the canvas to lead,
 * has a new Glass paint the scene and lays grain over it last. Since each painting gets its own
 * Glass, no scene inherits state from another.
 */
using SkiaSharp;

namespace Content.Art.Titles.Caskel;

/// <summary>A castle in a window of coloured glass for each chapter, and the name in amber and lead.</summary>
public sealed class CaskelArt : TitleArt
{
    protected override IReadOnlyList<Ground> Grounds =>
    [
        Castle("sea", "#005A70", glass => glass.Sea()),
        Castle("snow", "#0C3C90", glass => glass.Snow()),
        Castle("night", "#1B1C66", glass => glass.Night()),
        Castle("rock", "#74124E", glass => glass.Rock()),
        Castle("lake", "#84206C", glass => glass.Lake()),
        Castle("forest", "#00582C", glass => glass.Forest()),
        Castle("autumn", "#8C1C14", glass => glass.Autumn()),
        Castle("blossom", "#006A5C", glass => glass.Spring()),
        Castle("desert", "#8C3000", glass => glass.Desert()),
        Castle("northern-lights", "#122C5A", glass => glass.NorthernLights()),
        Castle("clouds", "#6A2C9C", glass => glass.Clouds()),
        Castle("ruins", "#5A2C8C", glass => glass.Ruins()),
    ];

    protected override IReadOnlyList<Picture> Pictures => [Logo(1000, 330, PaintLogo)];

    /// <param name="veil">Leads the chapter's colours behind letters.</param>
    static Ground Castle(string name, string veil, Action<Glass> build) => new($"caskel-{name}", (canvas, room) =>
    {
        // Whatever no pane covers later keeps this colour.
        canvas.Clear(Glass.Lead);
        build(new(canvas, Ground.Stand(canvas, room)));
        canvas.Grain(140, .26f);
        canvas.Grain(16, .15f);
    }, veil);

    void PaintLogo(SKCanvas canvas)
    {
        using var font = new SKFont(Face("cinzel-decorative/900Black/CinzelDecorative_900Black.ttf"), 200);
        using var name = font.GetTextPath("CASKEL");
        var box = name.TightBounds;
        // Fits the width to 930, whatever the font's measures: a box 1240 wide is scaled by .75.
        var scale = 930 / box.Width;
        // Scales and moves in one step, so the middle of the box lands on 500, 165, the middle of
        // the logo.
        name.Transform(SKMatrix.CreateScaleTranslation(scale, scale, 500 - box.MidX * scale, 165 - box.MidY * scale));
        canvas.DrawPath(name, Brush.Line("#C0060A24", 50).Blurred(14));
        // The fill below covers the inner half of this line, which leaves a dark edge of 18 around
        // the letters.
        canvas.DrawPath(name, Brush.Line("#10163A", 36));
        canvas.DrawPath(name, Brush.Down(name.Bounds.Top, name.Bounds.Bottom, "#FFFBE6", "#FFD766", "#F0942A"));
    }
}
