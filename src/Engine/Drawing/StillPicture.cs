using SkiaSharp;

namespace Engine;

/// <summary>
/// The pixels of a graphic that takes long to draw, such as one with a soft shadow. As long as it neither changes nor moves by parts of a
/// pixel, drawing it is a plain copy.
/// </summary>
sealed class StillPicture : IDisposable
{
    const float SamePlace = 1 / 64f;

    /// <summary>Slow things change in every second frame: only what is the same for longer is worth a picture.</summary>
    const int Patience = 2;

    static SKSurface? sheet;

    SKImage? picture;
    SKRectI area;
    SKMatrix matrix;
    SKRect bounds;
    int changes = -1;
    bool isCutAcross, isCutDown;

    /// <summary>How often it was drawn before there was a picture, and how many drawings that has spared.</summary>
    int drawn, spared;

    public void Draw(Graphic graphic, SKCanvas canvas, SKRect bounds)
    {
        var (now, x, y) = (canvas.TotalMatrix, 0, 0);
        if (graphic.Changes != changes || this.bounds != bounds || !IsMovedByPixels(now, out x, out y) || isCutAcross && x != 0 || isCutDown && y != 0)
        {
            // What moves in every frame would be kept for nothing, also when it once moved by whole pixels.
            var movesInSteps = spared >= Patience;
            Dispose();
            (matrix, this.bounds, changes, drawn) = (now, bounds, graphic.Changes, movesInSteps ? Patience : 0);
            (x, y) = (0, 0);
        }
        if (drawn < Patience)
        {
            drawn++;
            graphic.Draw(canvas, bounds);
            return;
        }
        if (picture != null)
            spared++;
        else
        {
            // It may have come in from outside since it was last asked for.
            (matrix, x, y) = (now, 0, 0);
            picture = Take(graphic);
        }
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
        (picture, changes, isCutAcross, isCutDown, spared) = (null, -1, false, false, 0);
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

    /// <summary>Null when nothing of it is to be seen. What lies partly outside may come in, unless it is larger than the window.</summary>
    SKImage? Take(Graphic graphic)
    {
        var window = new SKRectI(0, 0, (int)Screen.WindowPixels.X, (int)Screen.WindowPixels.Y);
        area = SKRectI.Ceiling(matrix.MapRect(graphic.Reach(bounds) ?? bounds), outwards: true);
        var seen = SKRectI.Intersect(area, window);
        if (seen.Width <= 0 || seen.Height <= 0)
            return null;
        (isCutAcross, isCutDown) = (area.Width > window.Width, area.Height > window.Height);
        if (isCutAcross)
            (area.Left, area.Right) = (seen.Left, seen.Right);
        if (isCutDown)
            (area.Top, area.Bottom) = (seen.Top, seen.Bottom);
        // Inside the window it is drawn in its own place, so that not one soft edge is rounded differently.
        var (left, top) = (Math.Min(area.Left, 0), Math.Min(area.Top, 0));
        var place = new SKRectI(area.Left - left, area.Top - top, area.Right - left, area.Bottom - top);
        var sheet = SheetFor(place);
        var canvas = sheet.Canvas;
        var saved = canvas.Save();
        canvas.ClipRect(place);
        canvas.Clear();
        canvas.RestoreToCount(saved);
        canvas.Save();
        canvas.Translate(-left, -top);
        canvas.Concat(matrix);
        graphic.Draw(canvas, bounds);
        canvas.RestoreToCount(saved);
        return sheet.Snapshot(place);
    }

    /// <summary>One for all: fresh memory of a window's size for each picture would take longer than drawing it.</summary>
    static SKSurface SheetFor(SKRectI place)
    {
        const int step = 256;
        var (width, height) = (sheet?.Canvas.DeviceClipBounds.Width ?? 0, sheet?.Canvas.DeviceClipBounds.Height ?? 0);
        if (sheet != null && place.Right <= width && place.Bottom <= height)
            return sheet;
        sheet?.Dispose();
        return sheet = SKSurface.Create(new SKImageInfo(Math.Max(width, (place.Right / step + 1) * step), Math.Max(height, (place.Bottom / step + 1) * step)));
    }
}
