/*
 * Gives the shared Skin its colours in the constructor, then changes the shape of cards and
 * buttons and the logo through overrides. The constructor's order matters: Ink, Night and SandEdge
 * are set before the tones, veils and cards that are made from them.
 */
using Game;
using SkiaSharp;

namespace Tessim;

/// <summary>White plaster, cobalt letters, and lemon for what to do next.</summary>
public sealed class TessimSkin : Skin
{
    const float LogoWidth = 950;

    public TessimSkin()
    {
        (Ink, SoftInk) = (Palette.Hex("#16306E"), Palette.Hex("#4A68A8"));
        (Night, Deep) = (Palette.Hex("#1B46A8"), Palette.Hex("#0A1E50"));
        (Cream, Sand, SandEdge) = (Palette.Hex("#FFFEF9"), Palette.Hex("#E3EBF7"), Palette.Hex("#B4C4DC"));
        (Mist, MistEdge) = (Palette.Hex("#E8EFF9"), Palette.Hex("#9FB3D4"));
        (Accent, DeepAccent, Gold) = (Palette.Hex("#F5B51E"), Palette.Hex("#A86A06"), Palette.Hex("#F5B51E"));
        PanelFace = TileFace = new(SKColors.White, Palette.Hex("#EEF3FA"));
        Action = Tone.Of("#FFDC6A", "#F5B51E", "#A86A06", Ink);
        Forward = Tone.Of("#3E7CE8", "#1B46A8", "#0E2C74");
        Calm = Tone.Of("#5FD9DC", "#149BA8", "#0A616E");
        Danger = Tone.Of("#FF8674", "#DB3F36", "#931E20");
        FeatureVeil = Night.Fade(0.7f);
    }

    /// <summary>
    /// Corners are tighter than the caller asks for: a radius of 50 becomes 30.
    /// </summary>
    public override Shape Card(float radius) => new() { Fill = PanelFace, Radius = radius * 0.6f, Lip = new(14, SandEdge), Shadow = new(26, 34, Deep.Fade(0.5f)) };

    public override void PaintPush(Shape push, Tone tone, float height)
    {
        base.PaintPush(push, tone, height);
        // Set after the base has painted, which would otherwise have the last word. A height of
        // 120 gives 28.8, and from about 142 on the radius stays at 34.
        push.Radius = MathF.Min(height * 0.24f, 34);
    }

    public override SceneObject Logo(GameNames title, float delay = 0) => title == GameNames.Tessim ? TileLogo.View(LogoWidth, delay) : base.Logo(title, delay);
}
