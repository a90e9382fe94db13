using SkiaSharp;

namespace Zentivo;

/// <summary>Colours of paper, and how a sheet lies on another.</summary>
static class Sheets
{
    const byte ShadowAlpha = 0x70;

    /// <summary>The colour at a place between the first and the last.</summary>
    public static SKColor At(this SKColor[] colors, float share)
    {
        var place = share * (colors.Length - 1);
        var index = Math.Clamp((int)place, 0, colors.Length - 2);
        return colors[index].Toward(colors[index + 1], Math.Clamp(place - index, 0, 1));
    }

    public static SKColor[] Colors(string text) => [.. text.Split(' ').Select(SKColor.Parse)];

    public static void Fill(this SKCanvas canvas, SKPath path, SKColor color, float blur = 0)
    {
        using var paint = Brush.Fill(color);
        canvas.DrawPath(path, blur > 0 ? paint.Blurred(blur) : paint);
    }

    public static void Line(this SKCanvas canvas, SKPath path, SKColor color, float width, float blur = 0)
    {
        using var paint = Brush.Line(color, width);
        canvas.DrawPath(path, blur > 0 ? paint.Blurred(blur) : paint);
    }

    /// <summary>Lays a sheet down: its shadow on what lies below, one flat colour, a bright cut edge.</summary>
    /// <param name="lift">How far it stands off.</param>
    /// <param name="drop">How far down its shadow falls, as a part of that.</param>
    public static void Lay(this SKCanvas canvas, SKPath path, SKColor color, SKColor shade, float lift, float edge = .3f, float drop = 1)
    {
        canvas.Save();
        canvas.Translate(0, lift * drop);
        canvas.Fill(path, shade.WithAlpha(ShadowAlpha), lift * .9f);
        canvas.Restore();
        canvas.Fill(path, color);
        if (edge <= 0)
            return;
        canvas.Save();
        canvas.ClipPath(path, antialias: true);
        canvas.Translate(0, lift * .12f);
        canvas.Line(path, SKColors.White.WithAlpha((byte)(edge * 255)), lift * .42f);
        canvas.Restore();
    }
}
