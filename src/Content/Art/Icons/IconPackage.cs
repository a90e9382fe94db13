using System.Globalization;
using System.Text.Json;
using System.Text.RegularExpressions;
using SkiaSharp;
using Svg.Skia;

namespace Content.Art;

/// <summary>An installed package of vector icons.</summary>
sealed partial class IconPackage(Workspace workspace, string name)
{
    readonly JsonElement file = JsonElement.Parse(File.ReadAllBytes(workspace.Package($"@iconify-json/{name}", "icons.json")));

    /// <summary>The icon as a drawing in the icon box; single-colour icons come out white.</summary>
    public Action<SKCanvas> Load(string id)
    {
        if (!file.GetProperty("icons").TryGetProperty(id, out var icon))
            throw new ContentException($"{name} has no icon \"{id}\"");

        var box = file.GetProperty("width").GetInt32();
        var body = EdgeTint().Replace(icon.GetProperty("body").GetString()!.Replace("currentColor", "#fff"), FloodEdge);
        var picture = new SKSvg().FromSvg($"""
            <svg xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink" viewBox="0 0 {box} {box}" width="{box}" height="{box}">{body}</svg>
            """);
        return canvas =>
        {
            canvas.Scale(IconBox.Size / box);
            canvas.DrawPicture(picture);
        };
    }

    /// <summary>The renderer takes the constant colour of such a matrix for white. The same tint as a flood comes out right.</summary>
    static string FloodEdge(Match tint)
    {
        var colour = Enumerable.Range(1, 3).Select(group => Math.Round(float.Parse(tint.Groups[group].Value, CultureInfo.InvariantCulture) * 255));
        return $"""
            operator="arithmetic" result="edge"/><feFlood flood-color="rgb({string.Join(',', colour)})" flood-opacity="{tint.Groups[4]}"/><feComposite in2="edge" operator="in"/>
            """;
    }

    [GeneratedRegex("""operator="arithmetic"/><feColorMatrix values="0 0 0 0 ([\d.]+) 0 0 0 0 ([\d.]+) 0 0 0 0 ([\d.]+) 0 0 0 ([\d.]+) 0"/>""")]
    private static partial Regex EdgeTint();
}
