/*
 * Sets the colours and shapes that the minigame frame wears, by filling in what Skin leaves to its
 * heirs. The constructor is private, so the one Instance serves every user, and views are built in
 * it through Skin.Wear. Bar and Inked recolour finished controls whose usual colours don't suit
 * light surfaces.
 */
using Game;
using SkiaSharp;

namespace QMB.Minigames;

/// <summary>A box of parlour games that travels from title to title: ivory and ink, so that it sits on any ground.</summary>
public sealed class MinigameSkin : Skin
{
    static readonly SKColor edge = Palette.Hex("#BDB7D0"), shadow = Palette.Hex("#101430");

    /// <summary>
    /// Has to stay below edge and shadow: static fields are set in the order of the text, and the
    /// constructor reads both.
    /// </summary>
    public static readonly MinigameSkin Instance = new();

    MinigameSkin()
    {
        (Ink, SoftInk, Night, Deep) = (Palette.Hex("#262B4F"), Palette.Hex("#5C6188"), Palette.Hex("#161038"), shadow);
        (Cream, Sand, SandEdge, Mist, MistEdge) = (Palette.Hex("#FFFDF7"), Palette.Hex("#ECE9F3"), edge, Palette.Hex("#E3E0EC"), edge);
        (Accent, DeepAccent, Green) = (Palette.Hex("#6C5CE0"), Palette.Hex("#4E3EC0"), Palette.Hex("#1FA97C"));
        (PanelFace, TileFace, DiscFace) = (new(Cream), new(Cream), new(SKColors.White, Palette.Hex("#ECE9F8")));
        BarFace = new(Palette.Hex("#7462E2"), Palette.Hex("#4E3EC0"));
        Action = Forward = Tone.Of("#7462E2", "#4E3EC0", "#3E2FA8");
        Calm = Tone.Of("#5C6188", "#3D4268", "#262B4F");
        Quiet = new(new(SKColors.White, Palette.Hex("#ECE9F8")), Palette.Hex("#A79FD2"), Ink);
    }

    /// <summary>A bar whose numbers can be read on its light track.</summary>
    public static Meter Bar(string name, float width, float height)
    {
        var meter = Meter.View(name, width, height);
        meter.Object.Find("amount")!.Get<Label>()!.Color = Palette.Ink;
        return meter;
    }

    /// <summary>White glyphs on light buttons turn to ink.</summary>
    public static PushButton Inked(PushButton button)
    {
        // Hidden glyphs are included, so that one shown later has the right colour too.
        foreach (var glyph in button.Object.GetAllBelow<Image>(includeInactive: true))
            glyph.Color = Instance.Ink;
        return button;
    }

    public override Shape Card(float radius) => new() { Fill = Cream, Radius = radius, Lip = new(12, edge), Shadow = new(20, 24, shadow.Fade(0.45f)) };

    public override Shape BarTrack() => new() { Fill = Mist, Radius = Shape.Round };

    /// <summary>
    /// All measures grow with the tile: a size of 100 gives a radius of 20, a lip of 7 and a shadow
    /// of 5.
    /// </summary>
    public override Shape Tile(float size) => new()
    {
        Fill = Cream, Radius = size * 0.2f, Lip = new(size * 0.07f, Palette.Hex("#C9C3D8")), Shadow = new(size * 0.05f, size * 0.05f, shadow.Fade(0.3f)),
    };

    /// <summary>
    /// Half transparent, so the ground shows through; the radius is the same share as a tile's, so
    /// their corners match.
    /// </summary>
    public override Shape Cell(float size) => new() { Fill = shadow.Fade(0.34f), Radius = size * 0.2f };
}
