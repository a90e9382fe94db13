/*
 * Draws a sprite, or a plain rectangle where there is none, fitted, tinted and partly shown. Draw
 * first works out the target rectangle from the fit, then clips if the fit or the amount calls for
 * it, and last picks a route: nine-patch for sliced sprites, a repeating shader for a changed
 * area, a plain image otherwise. The tint filter and the fill clip are kept between frames, while
 * the paint is the one shared through Ink and has to be handed back without filter or shader.
 */
using System.Numerics;
using SkiaSharp;

namespace Engine;

public enum ImageFit
{
    /// <summary>Fills the rectangle, whatever its shape.</summary>
    Stretch,
    /// <summary>Keeps its aspect, as large as there is room.</summary>
    Contain,
    /// <summary>Keeps its aspect and fills the rectangle; what is beyond it is cut off.</summary>
    Cover,
}

/// <summary>A picture, or a plain rectangle in <see cref="Graphic.Color"/> as long as it has none. Sprites with a border are sliced.</summary>
public sealed class Image(Sprite? sprite = null) : Graphic, ISized
{
    static readonly SKSamplingOptions smooth = new(SKFilterMode.Linear);

    Sprite? sprite = sprite;
    ImageFit fit;
    ImageFill fill;
    Align align = Align.Center;
    float amount = 1;
    SKColorFilter? tint;
    SKColor tintColor = SKColors.White;
    FillClip? clip;
    Box area = new(Vector2.Zero, Vector2.One);

    public Sprite? Sprite
    {
        get => sprite;
        set
        {
            // Checked here as well as in Set, so that an equal sprite doesn't cause a new layout.
            if (sprite == value)
                return;
            Set(ref sprite, value);
            // The preferred size comes from the sprite. Without an object there is nothing to lay
            // out yet; OnEnabled catches up later.
            if (HasObject)
                Object.LayoutChanged();
        }
    }

    public ImageFit Fit { get => fit; set => Set(ref fit, value); }

    /// <summary>Where the picture sits when it keeps its aspect.</summary>
    public Align Align { get => align; set => Set(ref align, value); }

    public ImageFill Fill { get => fill; set => Set(ref fill, value); }

    /// <summary>How much is shown, 0 to 1, when <see cref="Fill"/> has a direction. Radial ones begin at the top.</summary>
    public float Amount { get => amount; set => Set(ref amount, Math.Clamp(value, 0, 1)); }

    /// <summary>The part of the picture that fills the rectangle, from (0, 0) bottom left to (1, 1). Beyond its edges the picture repeats.</summary>
    public Box Area { get => area; set => Set(ref area, value); }

    public float PreferredWidth => Preferred(0);
    public float PreferredHeight => Preferred(1);

    /// <summary>
    /// Axis 0 is the width, 1 the height. A sliced sprite asks only for its two borders along the
    /// axis, since its middle can stretch from nothing.
    /// </summary>
    float Preferred(int axis) => sprite == null ? SceneObject.UnsetLength : sprite.IsSliced ? sprite.Border.Sum(axis) : sprite.Size[axis];

    protected internal override void OnEnabled() => Object.LayoutChanged();

    protected internal override void Draw(SKCanvas canvas, SKRect bounds)
    {
        if (Color.Alpha == 0 || fill != ImageFill.Whole && amount == 0)
            return;
        var target = Target(bounds);
        // A full amount needs no clip, whatever the direction, so the canvas is saved and restored
        // only where a clip is really set.
        var clips = fill != ImageFill.Whole && amount < 1 || fit == ImageFit.Cover;
        var saved = clips ? canvas.Save() : 0;
        if (fit == ImageFit.Cover)
            canvas.ClipRect(bounds);
        // The amount counts from the fitted picture, not from the object's rectangle: one fitted
        // to 100 wide inside 200 shows 50 at an amount of 0.5. With Cover this clip comes on top
        // of the one to the bounds.
        if (fill != ImageFill.Whole && amount < 1)
            (clip ??= new()).Apply(canvas, target, fill, amount);

        if (sprite == null)
            canvas.DrawRect(target, Ink.Fill(Color));
        else
            DrawSprite(canvas, sprite, target);
        if (clips)
            canvas.RestoreToCount(saved);
    }

    protected internal override SKRect? Reach(SKRect bounds) => bounds;

    /// <summary>
    /// KeptPicture drops what was drawn before a solid graphic that fills the window, so this may
    /// be true only if no pixel lets anything through. Contain can leave bare strips beside the
    /// picture.
    /// </summary>
    internal override bool IsSolid => Color.Alpha == 255 && (fill == ImageFill.Whole || amount == 1) && (sprite == null || fit != ImageFit.Contain && sprite.IsOpaque);

    /// <summary>Hardly ever are its pixels those of the window.</summary>
    protected internal override bool IsCostly => sprite != null;

    void DrawSprite(SKCanvas canvas, Sprite sprite, SKRect target)
    {
        // Opacity goes through the paint and the colour through the filter, so neither is applied
        // twice.
        var paint = Ink.Fill(SKColors.White.WithAlpha(Color.Alpha));
        paint.ColorFilter = FindTint();
        if (sprite.IsSliced)
            DrawSliced(canvas, sprite, target, paint);
        else if (area != new Box(Vector2.Zero, Vector2.One))
            DrawArea(canvas, sprite.At(target.Width / area.Width * canvas.PixelsPerUnit()), target, paint);
        else
            canvas.DrawImage(sprite.At(target.Width * canvas.PixelsPerUnit()), target, smooth, paint);
        paint.ColorFilter = null;
    }

    void DrawArea(SKCanvas canvas, SKImage image, SKRect target, SKPaint paint)
    {
        var (across, down) = (target.Width / (area.Width * image.Width), target.Height / (area.Height * image.Height));
        // Moves the picture so that the area's top left corner meets the target's. With an image
        // 200 wide, a target of 100 and an area from 0.25 to 0.75, across is 1 and the picture
        // starts 50 left of the target. The area counts upwards and the image downwards, hence 1 -
        // Max.Y.
        var matrix = SKMatrix.CreateScaleTranslation(across, down, target.Left - area.Min.X * image.Width * across, target.Top - (1 - area.Max.Y) * image.Height * down);
        using var shader = image.ToShader(SKShaderTileMode.Repeat, SKShaderTileMode.Repeat, smooth, matrix);
        paint.Shader = shader;
        canvas.DrawRect(target, paint);
        paint.Shader = null;
    }

    static void DrawSliced(SKCanvas canvas, Sprite sprite, SKRect target, SKPaint paint)
    {
        var (border, fine, image) = (sprite.Border, sprite.PixelsPerPoint, sprite.Image);
        var center = new SKRectI((int)(border.Left * fine), (int)(border.Top * fine), image.Width - (int)(border.Right * fine), image.Height - (int)(border.Bottom * fine));
        var saved = canvas.Save();
        canvas.Translate(target.Left, target.Top);
        // Borders are given in points but cut in image pixels, so the drawing is done in pixels
        // and scaled back by the same factor.
        canvas.Scale(1 / fine);
        canvas.DrawImageNinePatch(image, center, SKRect.Create(target.Width * fine, target.Height * fine), SKFilterMode.Linear, paint);
        canvas.RestoreToCount(saved);
    }

    SKRect Target(SKRect bounds)
    {
        if (fit == ImageFit.Stretch || sprite == null)
            return bounds;
        var (across, down) = (bounds.Width / sprite.Size.X, bounds.Height / sprite.Size.Y);
        // A picture of 100 by 50 in 200 by 200 has the ratios 2 and 4: Contain takes 2 and gives
        // 200 by 100, Cover takes 4 and gives 400 by 200.
        var scale = fit == ImageFit.Contain ? MathF.Min(across, down) : MathF.Max(across, down);
        var size = sprite.Size * scale;
        return SKRect.Create(bounds.Left + (bounds.Width - size.X) * align.X, bounds.Top + (bounds.Height - size.Y) * (1 - align.Y), size.X, size.Y);
    }

    SKColorFilter? FindTint()
    {
        var wanted = Color.WithAlpha(255);
        // White with no filter is the starting pair, so an untinted image never makes one.
        if (wanted == tintColor)
            return tint;
        tint?.Dispose();
        tintColor = wanted;
        return tint = wanted == SKColors.White ? null : SKColorFilter.CreateBlendMode(wanted, SKBlendMode.Modulate);
    }
}
