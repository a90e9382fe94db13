/*
 * Renders a PNG for each title in app-icons.json, several at a time. An entry's key gives the
 * folder and the tile's letter, its value the colours and the figure, which is taken from
 * DrawnIcons or, if that lacks it, from the emoji package.
 */
using SkiaSharp;

namespace Content.Art;

/// <summary>game/TITLE/icon.png for every title, for its window and for its sisters' recommendations.</summary>
public sealed class AppIconMaker : Maker
{
    const int Pixels = 256;

    public override IEnumerable<string> Inputs => ["app-icons.json"];

    public override void Make(Workspace workspace)
    {
        var figures = new IconPackage(workspace, "fluent-emoji");
        // The parallel tasks share this typeface. ForAll returns only when they have ended, so it
        // outlives them.
        using var letters = SKTypeface.FromFile(workspace.Package("@expo-google-fonts", "baloo-2/800ExtraBold/Baloo2_800ExtraBold.ttf"));
        JsonFile.Read<Dictionary<string, AppIcon>>(workspace.Authored("app-icons.json")).AsParallel().ForAll(title =>
        {
            var name = title.Value.Figure;
            var figure = IconBox.Fit(name, DrawnIcons.All.GetValueOrDefault(name) ?? figures.Load(name));
            using var picture = Raster.Draw(Pixels, Pixels, canvas =>
            {
                canvas.Scale(Pixels / IconBox.Size);
                title.Value.Paint(canvas, title.Key[0], figure, letters);
            });
            workspace.Write($"game/{title.Key}/icon.png", picture.ToPng());
        });
    }
}
