using SkiaSharp;

namespace Game;

/// <summary>Coloured glass, held by lead.</summary>
public sealed class CaskelSkin : Skin
{
    static readonly SKColor lead = Palette.Hex("#10163A");

    public CaskelSkin()
    {
        (Ink, SoftInk, Night, Deep) = (Palette.Hex("#1B1F52"), Palette.Hex("#5A5F92"), Palette.Hex("#131A46"), Palette.Hex("#060A24"));
        (Accent, DeepAccent) = (Palette.Hex("#C4244A"), Palette.Hex("#A81E44"));
        Action = Tone.Of("#EE4A66", "#B2183E", "#5E0820");
        NameFont = new("Cinzel Decorative", 900);
    }

    public override Shape Card(float radius) => Sheet(new(Palette.Hex("#FFFDF2"), Palette.Hex("#FFEBBE")));

    public override void PaintPush(Shape push, Tone tone, float height)
    {
        base.PaintPush(push, tone, height);
        (push.Radius, push.Outline) = (18, new(10, lead));
    }

    static Shape Sheet(Gradient glass) => new() { Fill = glass, Radius = 18, Outline = new(10, lead), Shadow = new(12, 16, Palette.Hex("#A0060A24")) };
}
