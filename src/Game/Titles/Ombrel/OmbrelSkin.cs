/*
 * Gives the shared screens this title's colours, emblem, card and cell. The constructor sets the
 * palette once, while the emblem and the cells are built anew at each call.
 */
using SkiaSharp;
using Game;

namespace Ombrel;

/// <summary>Wet glass in the light of yellow lamps.</summary>
public sealed class OmbrelSkin : Skin
{
    /// <summary>
    /// Static, so both are ready before the constructor reads them. The slate serves as ink and as
    /// night; the lip edges sand, mist and cards, so a change to either shows in several places.
    /// </summary>
    static readonly SKColor slate = Palette.Hex("#16313D"), lip = Palette.Hex("#86A6B0");

    public OmbrelSkin()
    {
        (Ink, SoftInk, Night, Deep) = (slate, Palette.Hex("#4E6E7A"), slate, Palette.Hex("#081C26"));
        (Accent, DeepAccent, Gold) = (Palette.Hex("#FFC629"), Palette.Hex("#A06200"), Palette.Hex("#FFC629"));
        (Cream, Sand, SandEdge) = (Palette.Hex("#F6FBFC"), Palette.Hex("#DCECEF"), lip);
        (Mist, MistEdge) = (Palette.Hex("#DDECEF"), lip);
        (PanelFace, TileFace) = (new(SKColors.White, Palette.Hex("#E4F0F2")), new(SKColors.White, Palette.Hex("#DDECEF")));
        // The first part here is a pair of colours, where the tones below are given as three
        // single ones.
        Action = new(new(Palette.Hex("#FFE27A"), Palette.Hex("#FFC01E")), Palette.Hex("#B87708"), Palette.Hex("#4A2C00"));
        Forward = Tone.Of("#2F8EA6", "#1E6E78", "#0E4450");
        Calm = Tone.Of("#4A8496", "#2F6474", "#183C48");
        Dim = Tone.Of("#4A6874", "#35525E", "#1E3640");
    }

    /// <summary>The cat, waiting under its umbrella for the rain to end.</summary>
    public override SceneObject Emblem()
    {
        var umbrella = new SceneObject("umbrella") { new Image(Resources.Sprite("game/Ombrel/umbrella")) { Touchable = false }, new Breeze() };
        var cat = new SceneObject("cat") { new Image(Resources.Sprite("game/Ombrel/cat")) { Touchable = false } };
        (umbrella.Size, umbrella.Rotation, cat.Size) = (new(600), -14, new(240, 202));
        // The arrival sits on the parent, so umbrella and cat come in as one, each keeping its
        // place relative to the other.
        var emblem = new SceneObject("emblem") { umbrella.At(-10, 30), cat.At(70, -190), new Arrival(0.2f, fromY: -200) };
        emblem.Size = new(600, 590);
        return emblem;
    }

    /// <summary>
    /// Radius and all else come from the shared card; only the lip is replaced.
    /// </summary>
    public override Shape Card(float radius)
    {
        var card = base.Card(radius);
        card.Lip = new(12, lip);
        return card;
    }

    /// <summary>A misted place on the dark plate.</summary>
    public override Shape Cell(float size) => new() { Fill = Palette.Hex("#E9F4F6").Fade(0.19f), Radius = size * 0.24f, Outline = new(size * 0.03f, SKColors.White.Fade(0.28f)) };
}
