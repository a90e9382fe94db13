/*
 * Gives the title its colours, its emblem and its cards. The constructor fills in the colours that
 * the base skin declares, from plain inks up to the tones of the buttons. Emblem and Card then
 * build what can't be told by a colour alone.
 */
using SkiaSharp;
using Game;

namespace Cadrelles;

/// <summary>Rubber, cloth and foil above pink clouds.</summary>
public sealed class CadrellesSkin : Skin
{
    /// <summary>
    /// Shared by the edge of the mist and the lip of the cards, so the two change together.
    /// </summary>
    static readonly SKColor rose = Palette.Hex("#D58BB0");

    public CadrellesSkin()
    {
        (Ink, SoftInk, Night, Deep) = (Palette.Hex("#5B2382"), Palette.Hex("#8A6298"), Palette.Hex("#4A1C70"), Palette.Hex("#3A1450"));
        (Accent, DeepAccent) = (Palette.Hex("#FFB81C"), Palette.Hex("#A8500A"));
        (Green, Gold) = (Palette.Hex("#107C5A"), Palette.Hex("#FFB81C"));
        (Cream, Sand, SandEdge) = (Palette.Hex("#FFF6EE"), Palette.Hex("#FFE4EA"), Palette.Hex("#EDB6CC"));
        (Mist, MistEdge) = (Palette.Hex("#FFE9EE"), rose);
        PanelFace = new(SKColors.White, Palette.Hex("#FFEDE4"));
        Action = new(new(Palette.Hex("#FFE27A"), Palette.Hex("#FFAA20")), Palette.Hex("#B96A10"), Palette.Hex("#5B2382"));
        Forward = Tone.Of("#189A70", "#0C6248", "#063C2C");
        Calm = Tone.Of("#8A50D6", "#6632B0", "#3C1880");
        Dim = Tone.Of("#7A4A98", "#5E3480", "#3E1C5C");
        NameFont = new("Modak", 400);
        // Made from Night, so it has to come after Night is set above.
        FeatureVeil = Night.Fade(0.35f);
    }

    public override SceneObject Emblem()
    {
        // The picture takes no touches, so it doesn't catch those meant for what lies beneath it.
        // It comes in from 700 above its place.
        var bunch = new SceneObject("bunch") { new Image(Resources.Sprite("game/Cadrelles/bunch")) { Touchable = false }, new Arrival(0.2f, fromY: -700), new Breeze() };
        bunch.Size = new(600, 765);
        return bunch;
    }

    public override Shape Card(float radius)
    {
        // Starts from the base card and replaces only its lip, so other changes to the base show
        // here too.
        var card = base.Card(radius);
        card.Lip = new(14, rose);
        return card;
    }
}
