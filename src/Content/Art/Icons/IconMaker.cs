/*
 * Gathers icons from three sources into one list, checks their names and writes each as a PNG.
 * Make reads both JSON files, and an Icon holds just a name and a function that loads its drawing.
 * Loading therefore waits until Write runs, after the checks and in parallel. Package icons and
 * own drawings go through IconBox.Fit, while glyphs keep their place on their grid.
 */
using System.Text.Json;
using SkiaSharp;

namespace Content.Art;

/// <summary>
/// The pictures below icons/: those named in icons.json from the installed packages, the white signs of glyphs.json
/// and the ones drawn here.
/// </summary>
public sealed class IconMaker : Maker
{
    const string Large = "large";
    const int Pixels = 192;
    const int LargePixels = 384;

    public override IEnumerable<string> Inputs => ["icons.json", "glyphs.json"];

    public override void Make(Workspace workspace)
    {
        var list = JsonElement.Parse(File.ReadAllBytes(workspace.Authored("icons.json")));
        var glyphs = JsonElement.Parse(File.ReadAllBytes(workspace.Authored("glyphs.json")));
        // Each property of icons.json except "large" names a package, whose file is read once here
        // and shared by all its icons.
        Icon[] icons =
        [
            .. list.EnumerateObject().Where(part => part.Name != Large).SelectMany(part => FromPackage(new(workspace, part.Name), part.Value)),
            .. DrawnIcons.All.Select(icon => new Icon(icon.Key, () => IconBox.Fit(icon.Key, icon.Value))),
            .. glyphs.EnumerateObject().Select(glyph => new Icon(glyph.Name, () => Glyph.Read(glyph.Value.GetString()!))),
        ];

        // Names become file names, so twins would write to the same picture.
        if (icons.GroupBy(icon => icon.Name).FirstOrDefault(icon => icon.Count() > 1) is { } twins)
            throw new ContentException($"two icons are called \"{twins.Key}\"");
        // The "large" list must be present, even if empty, because GetProperty throws without it.
        var large = list.GetProperty(Large).EnumerateArray().Select(name => name.GetString()!).ToHashSet();
        if (large.Except(icons.Select(icon => icon.Name)).FirstOrDefault() is { } unknown)
            throw new ContentException($"icons.json: no icon is called \"{unknown}\"");

        // An exception in one icon, such as Fit's for an empty drawing, leaves ForAll wrapped in
        // an AggregateException.
        icons.AsParallel().ForAll(icon => Write(workspace, icon, large.Contains(icon.Name) ? LargePixels : Pixels));
    }

    /// <summary>
    /// Each property maps the name of our picture to the icon's id within the package.
    /// </summary>
    static IEnumerable<Icon> FromPackage(IconPackage package, JsonElement names) =>
        names.EnumerateObject().Select(icon => new Icon(icon.Name, () => IconBox.Fit(icon.Name, package.Load(icon.Value.GetString()!))));

    static void Write(Workspace workspace, Icon icon, int pixels)
    {
        var paint = icon.Load();
        using var picture = Raster.Draw(pixels, pixels, canvas =>
        {
            // Drawings use a box of 100 units, so 192 pixels mean a scale of 1.92.
            canvas.Scale(pixels / IconBox.Size);
            paint(canvas);
        });
        workspace.Write($"icons/{icon.Name}.png", picture.ToPng());
    }

    readonly record struct Icon(string Name, Func<Action<SKCanvas>> Load);
}
