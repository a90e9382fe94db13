using SkiaSharp;

namespace Game;

/// <summary>
/// The parts that all screens are composed of, for <c>using static</c>. Each comes finished: a view decides what stands where, not how it looks.
/// </summary>
public static partial class Look
{
    public static readonly Font Display = new("Baloo 2", 800), Body = new("Nunito", 800);

    /// <summary>How far below the screen's upper edge the middle of everything stands that lines up there.</summary>
    public const float TopLine = 112;

    /// <summary>Soft light from above.</summary>
    public static Shadow Shade(float depth) => new(depth, depth * 1.05f, Palette.Deep.Fade(0.34f));

    /// <summary>An empty box for grouping.</summary>
    public static SceneObject Box(string name, float? width = null, float? height = null)
    {
        var box = new SceneObject(name);
        if (width is { } wide)
            box.Width = wide;
        if (height is { } high)
            box.Height = high;
        return box;
    }

    public static SceneObject At(this SceneObject part, float x, float y, Anchors? anchors = null)
    {
        part.Anchors = anchors ?? part.Anchors;
        part.Position = new(x, y);
        return part;
    }

    public static SceneObject Named(this SceneObject part, string name)
    {
        part.Name = name;
        return part;
    }

    /// <summary>Beams of light that turn slowly behind something, until they come to rest.</summary>
    public static SceneObject Rays(float size, SKColor color, float degreesPerSecond)
    {
        var rays = new SceneObject("rays") { new Image(Resources.Sprite("textures/rays")) { Color = color, Touchable = false }, new ComingToRest(degreesPerSecond) };
        rays.Size = new(size);
        return rays;
    }

    /// <summary>An icon with golden rays behind it, for what a popup is about: something new, won or given.</summary>
    public static SceneObject Shining(string icon, float size, SKColor? color = null)
    {
        var light = color ?? Palette.Gold;
        var rays = new SceneObject("rays") { new UIRadialRays { innerColor = light.Fade(0.6f), outerColor = light.Fade(0), innerGlowColor = light.Fade(0.6f), rayCount = 12 }, new ComingToRest(9) };
        rays.Size = new(size * 1.9f);
        return new SceneObject("shining") { Width = size, Height = size, Content = { rays, Icon(icon, size) } };
    }

    public static Image Icon(string name, float size, SKColor? tint = null)
    {
        var image = new Image(Resources.Sprite("icons/" + name)) { Fit = ImageFit.Contain, Touchable = false, Color = tint ?? SKColors.White };
        new SceneObject(name) { image }.Size = new(size);
        return image;
    }
}
