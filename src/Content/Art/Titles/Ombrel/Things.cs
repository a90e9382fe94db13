/*
 * Finds the picture for a name and can reduce it to one colour. The constructor reads two tables
 * from a json file, one for signs and one for emoji; Load asks the signs first, tints such an
 * outline through Lit, and otherwise takes an emoji. ColourOf paints what Load returns into a
 * small bitmap and averages it.
 */
using System.Text.Json;
using SkiaSharp;

namespace Content.Art.Titles.Ombrel;

/// <summary>What a board shows, as it stands in the street at the end.</summary>
sealed class Things
{
    const string Emoji = "fluent-emoji", Signs = "game-icons";

    static readonly JsonSerializerOptions format = new() { ReadCommentHandling = JsonCommentHandling.Skip };

    readonly Dictionary<string, Dictionary<string, string>> names;
    readonly IconPackage emoji, signs;

    public Things(Workspace workspace, string file)
    {
        names = JsonSerializer.Deserialize<Dictionary<string, Dictionary<string, string>>>(File.ReadAllText(workspace.Authored(file)), format)!;
        (emoji, signs) = (new(workspace, Emoji), new(workspace, Signs));
    }

    /// <summary>
    /// A name in neither table is itself taken, in lower case, as the emoji's name. Both tables
    /// must be in the file, or the lookup throws.
    /// </summary>
    public Action<SKCanvas> Load(string picture) =>
        names[Signs].TryGetValue(picture, out var sign) ? IconBox.Fit(picture, Lit(signs.Load(sign)))
        : IconBox.Fit(picture, emoji.Load(names[Emoji].GetValueOrDefault(picture) ?? picture.ToLowerInvariant()));

    /// <summary>An outline in warm light.</summary>
    static Action<SKCanvas> Lit(Action<SKCanvas> paint) => canvas =>
    {
        canvas.SaveLayer();
        canvas.Save();
        paint(canvas);
        canvas.Restore();
        using var light = Brush.Down(0, IconBox.Size, "#FFF0B0", "#FFC629", "#D98A0C");
        // SrcIn colours only what the sign has painted in this layer. The inner Save and Restore
        // first take back any move that the sign made, so the gradient runs over the whole box.
        light.BlendMode = SKBlendMode.SrcIn;
        canvas.DrawRect(-50, -50, IconBox.Size * 2, IconBox.Size * 2, light);
        canvas.Restore();
    };

    /// <summary>The colour that one remembers it by.</summary>
    public string ColourOf(string picture)
    {
        using var bitmap = new SKBitmap(new SKImageInfo((int)IconBox.Size, (int)IconBox.Size, SKColorType.Rgba8888, SKAlphaType.Premul));
        using (var canvas = new SKCanvas(bitmap))
            Load(picture)(canvas);
        // The tiny starting weight prevents a division by zero: a fully transparent picture gives
        // black.
        var (red, green, blue, weight) = (0f, 0f, 0f, 1e-3f);
        foreach (var pixel in bitmap.Pixels)
        {
            pixel.ToHsv(out _, out var saturation, out var value);
            // Vivid pixels lead: a pure, bright, opaque one weighs 1.05 and a grey one .05, so it
            // takes 21 greys to balance it.
            var share = pixel.Alpha / 255f * (.05f + saturation / 100 * value / 100);
            (red, green, blue, weight) = (red + pixel.Red * share, green + pixel.Green * share, blue + pixel.Blue * share, weight + share);
        }
        return $"{new SKColor((byte)(red / weight), (byte)(green / weight), (byte)(blue / weight))}";
    }
}
