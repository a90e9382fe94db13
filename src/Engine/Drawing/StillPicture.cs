using SkiaSharp;

namespace Engine;

/// <summary>
/// The pixels of a graphic that takes long to draw, such as one with a soft shadow. As long as it neither changes nor moves by parts of a
/// pixel, drawing it is a plain copy.
/// </summary>
sealed class StillPicture : IDisposable
{
    const float SamePlace = 1 / 64f;

    SKImage? picture;
    SKRectI area;
    SKMatrix matrix;
    SKRect bounds;
    int changes = -1;
    bool isCut;

    public void Draw(Graphic graphic, SKCanvas canvas, SKRect bounds)
    {
        var (now, x, y) = (canvas.TotalMatrix, 0, 0);
        if (graphic.Changes != changes || this.bounds != bounds || !IsMovedByPixels(now, out x, out y) || isCut && (x, y) != (0, 0))
        {
            // What moves in every frame would be kept for nothing.
            var movesInSteps = picture != null;
            Dispose();
            (matrix, this.bounds, changes) = (now, bounds, graphic.Changes);
            (x, y) = (0, 0);
            if (!movesInSteps)
            {
                graphic.Draw(canvas, bounds);
                return;
            }
        }
        picture ??= Take(graphic);
        if (picture == null)
            return;
        canvas.Save();
        canvas.ResetMatrix();
        canvas.DrawImage(picture, area.Left + x, area.Top + y, default(SKSamplingOptions), Ink.Fill(SKColors.White));
        canvas.Restore();
    }

    public void Dispose()
    {
        picture?.Dispose();
        (picture, changes, isCut) = (null, -1, false);
    }

    bool IsMovedByPixels(in SKMatrix now, out int x, out int y)
    {
        var (across, down) = (now.TransX - matrix.TransX, now.TransY - matrix.TransY);
        (x, y) = ((int)MathF.Round(across), (int)MathF.Round(down));
        return (now.ScaleX, now.ScaleY, now.SkewX, now.SkewY) == (matrix.ScaleX, matrix.ScaleY, matrix.SkewX, matrix.SkewY)
            && MathF.Abs(across - x) < SamePlace && MathF.Abs(down - y) < SamePlace
            // The soft edges of what is turned are rounded differently in each place.
            && ((x, y) == (0, 0) || (now.SkewX, now.SkewY) == (0, 0));
    }

    /// <summary>Null when nothing of it is to be seen.</summary>
    SKImage? Take(Graphic graphic)
    {
        var window = new SKRectI(0, 0, (int)Screen.WindowPixels.X, (int)Screen.WindowPixels.Y);
        var whole = SKRectI.Ceiling(matrix.MapRect(graphic.Reach(bounds) ?? bounds), outwards: true);
        area = SKRectI.Intersect(whole, window);
        isCut = area != whole;
        if (area.Width <= 0 || area.Height <= 0)
            return null;
        // In its own place of the window, so that not one soft edge is rounded differently.
        using var surface = SKSurface.Create(new SKImageInfo(window.Width, window.Height));
        surface.Canvas.SetMatrix(matrix);
        graphic.Draw(surface.Canvas, bounds);
        return surface.Snapshot(area);
    }
}
