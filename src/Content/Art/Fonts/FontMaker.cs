/*
 * Fills fonts/ from the font packages in two ways. The fonts in Names are copied byte for byte;
 * those in Files must first contain each character of Letters and then go through SolidFont, which
 * joins the overlapping strokes of their glyphs. A lacking character ends the run with an
 * exception, when the fonts before it have already been handed to the workspace.
 */
using SkiaSharp;

namespace Content.Art;

/// <summary>The typefaces below fonts/: Baloo 2 for letters, numbers and headings, Nunito for all else, and one for the name of each title that has its own.</summary>
public sealed class FontMaker : Maker
{
    /// <summary>
    /// A character added here must be in all fonts of Files; those in Names aren't checked. The
    /// check goes char by char, so a character made of two chars, such as an emoji, can't be tested
    /// this way.
    /// </summary>
    const string Letters = "ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyzÁÉÍÓÚÜÑáéíóúüñ0123456789¿?¡!.,:;'\"“”’…–+−×%/&()#$€°";

    static readonly string[] Files =
    [
        "baloo-2/500Medium/Baloo2_500Medium.ttf",
        "baloo-2/600SemiBold/Baloo2_600SemiBold.ttf",
        "baloo-2/700Bold/Baloo2_700Bold.ttf",
        "baloo-2/800ExtraBold/Baloo2_800ExtraBold.ttf",
        "nunito/700Bold/Nunito_700Bold.ttf",
        "nunito/800ExtraBold/Nunito_800ExtraBold.ttf",
    ];

    /// <summary>For names and for single large words.</summary>
    static readonly string[] Names =
    [
        "caprasimo/400Regular/Caprasimo_400Regular.ttf",
        "cinzel-decorative/900Black/CinzelDecorative_900Black.ttf",
        "dynapuff/700Bold/DynaPuff_700Bold.ttf",
        "limelight/400Regular/Limelight_400Regular.ttf",
        "modak/400Regular/Modak_400Regular.ttf",
        "pacifico/400Regular/Pacifico_400Regular.ttf",
        "shrikhand/400Regular/Shrikhand_400Regular.ttf",
    ];

    public override void Make(Workspace workspace)
    {
        foreach (var file in Names)
            workspace.Write($"fonts/{Path.GetFileName(file)}", File.ReadAllBytes(workspace.Package("@expo-google-fonts", file)));
        foreach (var file in Files)
        {
            var bytes = File.ReadAllBytes(workspace.Package("@expo-google-fonts", file));
            using var font = new SKFont(SKTypeface.FromData(SKData.CreateCopy(bytes)));
            // Gathers all lacking characters first, so that one message names them together.
            if (Letters.Where(letter => !font.ContainsGlyph(letter)).ToArray() is { Length: > 0 } missing)
                throw new ContentException($"{Path.GetFileName(file)} lacks the letters {new string(missing)}");
            workspace.Write($"fonts/{Path.GetFileName(file)}", SolidFont.From(bytes));
        }
    }
}
