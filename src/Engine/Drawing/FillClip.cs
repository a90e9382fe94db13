using SkiaSharp;

namespace Engine;

/// <summary>How a partly shown picture grows with <see cref="Image.Amount"/>.</summary>
public enum ImageFill { Whole, Right, Left, Up, Down, Clockwise, CounterClockwise }

/// <summary>Limits drawing to a part of a rectangle that grows in one direction or around its middle.</summary>
sealed class FillClip
{
    SKPath? sector;
    (SKRect, ImageFill, float) sectorOf;

    public void Apply(SKCanvas canvas, SKRect whole, ImageFill fill, float amount)
    {
        if (fill is ImageFill.Clockwise or ImageFill.CounterClockwise)
        {
            if (sector == null || sectorOf != (whole, fill, amount))
            {
                sector?.Dispose();
                sector = Sector(whole, fill == ImageFill.Clockwise ? 360 * amount : -360 * amount);
                sectorOf = (whole, fill, amount);
            }
            canvas.ClipPath(sector, antialias: true);
            return;
        }
        canvas.ClipRect(fill switch
        {
            ImageFill.Right => whole with { Right = whole.Left + whole.Width * amount },
            ImageFill.Left => whole with { Left = whole.Right - whole.Width * amount },
            ImageFill.Up => whole with { Top = whole.Bottom - whole.Height * amount },
            ImageFill.Down => whole with { Bottom = whole.Top + whole.Height * amount },
            _ => whole,
        }, antialias: true);
    }

    /// <summary>From the top, as wide as the corners are away from the middle.</summary>
    static SKPath Sector(SKRect whole, float degrees)
    {
        var radius = MathF.Sqrt(whole.Width * whole.Width + whole.Height * whole.Height) / 2;
        using var path = new SKPathBuilder();
        path.MoveTo(whole.MidX, whole.MidY);
        path.ArcTo(new(whole.MidX - radius, whole.MidY - radius, whole.MidX + radius, whole.MidY + radius), -90, degrees, false);
        path.Close();
        return path.Detach();
    }
}
