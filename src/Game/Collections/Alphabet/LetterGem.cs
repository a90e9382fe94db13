/*
 * Draws the letters of the collection as stones, and the empty places between them. The rarity
 * picks the colours and the displayed name; the size given by the caller scales all the rest, so a
 * gem and a gap of equal size line up in one row.
 */
using static Game.Alphabet2Manager;
using static Game.Look;

namespace Game;

/// <summary>A letter of the collection as a coloured stone; each rarity has its colour.</summary>
static class LetterGem
{
    /// <summary>What stands on one whose letter isn't known yet.</summary>
    const string Hidden = "ABC";

    /// <summary>
    /// Indexed by the number of the rarity, so the order here must follow the enum's values. A
    /// rarity added without a tone would throw in ToneOf.
    /// </summary>
    static readonly Tone[] tones = [Of("#6FEB8C", "#1FBF45", "#0F8A2E"), Of("#6DB6FF", "#0674FC", "#0450B4"), Of("#D584FF", "#A800FF", "#7400B3"), Of("#FFCB5C", "#FF9C00", "#C56A00")];

    public static Tone ToneOf(Rarity rarity) => tones[(int)rarity];

    /// <summary>
    /// The last arm takes whatever isn't named above it, so a further rarity would also read SUPER
    /// RARE until it gets its own arm.
    /// </summary>
    public static string NameOf(Rarity rarity) => rarity switch
    {
        Rarity.COMMON => Localization.Localize("common_upper", "COMMON"),
        Rarity.UNCOMMON => Localization.Localize("uncommon_upper", "UNCOMMON"),
        Rarity.RARE => Localization.Localize("rare_upper", "RARE"),
        _ => Localization.Localize("super_rare_upper", "SUPER RARE"),
    };

    public static SceneObject View(Rarity rarity, float size, string text = Hidden)
    {
        // Measures are shares of the size: at 84 the inset is 8.4 on each side and the letter
        // starts at about 64, from where FitLine may shrink a longer text down to 8.
        var (tone, inset) = (ToneOf(rarity), size * 0.1f);
        var label = Caption(text, size * 0.76f, "letter");
        label.FitLine(size * 0.76f, 8);
        label.Lip = new(size * 0.03f, tone.Edge.Fade(0.7f));
        var gem = new SceneObject($"{rarity}")
        {
            new Shape { Fill = tone.Face, Radius = size * 0.22f, Lip = new(size * 0.07f, tone.Edge), Gloss = 0.5f, Outline = new(size * 0.045f, SkiaSharp.SKColors.White.Fade(0.55f)), Shadow = Shade(size * 0.08f), Touchable = false },
            label.Object.Fill(inset, inset, inset, inset),
        };
        gem.Size = new(size);
        return gem;
    }

    /// <summary>Where one belongs that isn't there yet.</summary>
    public static SceneObject Gap(float size)
    {
        // The corner radius has the same share of the size as in View, so the outline matches the
        // stone that will fill the place.
        var gap = new SceneObject("gap") { new Shape { Fill = Palette.Night.Fade(0.13f), Radius = size * 0.22f, Outline = new(size * 0.04f, Palette.Night.Fade(0.2f)), Touchable = false } };
        gap.Size = new(size);
        return gap;
    }

    static Tone Of(string top, string bottom, string edge) => new(new(Palette.Hex(top), Palette.Hex(bottom)), Palette.Hex(edge), SkiaSharp.SKColors.White);
}
