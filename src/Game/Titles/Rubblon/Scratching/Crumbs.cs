/*
 * Keeps loose bits of foil in a list and moves them by the frame. Take turns lost pixels into
 * crumbs and empties the list it was given, Fall moves them and removes those that have lain long
 * enough, and Draw paints what is left. Take divides by the scale, so that all later steps work in
 * points of the card, with y growing downwards.
 */
using SkiaSharp;

namespace Rubblon;

/// <summary>Bits of foil jump from the coin, fall onto the counter below the card, and stay there for a moment.</summary>
sealed class Crumbs
{
    struct Crumb
    {
        /// <summary>
        /// Speeds are in points for each second, Turn in radians; Rest counts the seconds since
        /// landing.
        /// </summary>
        public float X, Y, SpeedX, SpeedY, Turn, Spin, Size, Floor, Rest;
        public SKColor Colour;
    }

    const int Most = 240, MostAtOnce = 24;
    /// <summary>
    /// Fade is the end of Stay and not added to it: a crumb lies opaque for 1.1 seconds and fades
    /// in the last 0.5.
    /// </summary>
    const float CounterDepth = 44, Gravity = 2600, Stay = 1.6f, Fade = 0.5f;

    readonly List<Crumb> crumbs = [];
    readonly Random random = new();
    readonly SKPaint paint = new() { IsAntialias = false };

    public bool IsEmpty => crumbs.Count == 0;

    /// <summary>Takes what the foil has lost; the stroke gives the crumbs their push.</summary>
    /// <param name="scale">Pixels for each point.</param>
    /// <param name="counter">How far down they come to rest.</param>
    public void Take(List<(SKPoint At, SKColor Colour)> lost, Vector2 push, float scale, float counter)
    {
        // Thins out long lists evenly: 240 points give a step of 10 and 24 crumbs, while 47 give a
        // step of 1 and all 47.
        var step = Math.Max(1, lost.Count / MostAtOnce);
        for (var i = 0; i < lost.Count && crumbs.Count < Most; i += step)
            crumbs.Add(new()
            {
                X = lost[i].At.X / scale,
                Y = lost[i].At.Y / scale,
                Colour = lost[i].Colour,
                Size = 4 + random.NextSingle() * random.NextSingle() * 12,
                Floor = counter + random.NextSingle() * CounterDepth,
                SpeedX = Math.Clamp(push.X * 9, -420, 420) + random.Next(-220, 220),
                SpeedY = Math.Clamp(push.Y * 6, -260, 260) - random.Next(60, 420),
                Turn = random.Next(7),
                Spin = random.Next(-14, 14),
            });
        // Also drops the points that were skipped, or they would come again with the next stroke.
        lost.Clear();
    }

    public void Fall(float seconds)
    {
        // Runs backwards, because a removed crumb is replaced by the last one, which has then had
        // its turn in this frame.
        for (var i = crumbs.Count - 1; i >= 0; i--)
        {
            // A copy, as Crumb is a struct: without writing it back below, the movement would be
            // lost.
            var crumb = crumbs[i];
            if (crumb.Y >= crumb.Floor)
                crumb.Rest += seconds;
            else
            {
                crumb.SpeedY += Gravity * seconds;
                crumb.X += crumb.SpeedX * seconds;
                // Stops exactly at the floor, so that the next frame counts it as resting.
                crumb.Y = MathF.Min(crumb.Floor, crumb.Y + crumb.SpeedY * seconds);
                crumb.Turn += crumb.Spin * seconds;
            }
            if (crumb.Rest < Stay)
                crumbs[i] = crumb;
            else
            {
                crumbs[i] = crumbs[^1];
                crumbs.RemoveAt(crumbs.Count - 1);
            }
        }
    }

    public void Draw(SKCanvas canvas)
    {
        foreach (var crumb in crumbs)
        {
            // An uneven four-cornered flake: with Size 10 and Turn 0 its corners lie 10 right, 5
            // below, 8 left and 4 above the middle.
            var (sin, cos) = (MathF.Sin(crumb.Turn) * crumb.Size, MathF.Cos(crumb.Turn) * crumb.Size);
            ReadOnlySpan<SKPoint> corners = [new(crumb.X + cos, crumb.Y + sin), new(crumb.X - sin * .5f, crumb.Y + cos * .5f), new(crumb.X - cos * .8f, crumb.Y - sin * .8f), new(crumb.X + sin * .4f, crumb.Y - cos * .4f)];
            using var flake = new SKPathBuilder();
            flake.AddPoly(corners, close: true);
            using var outline = flake.Detach();
            paint.Color = crumb.Colour.WithAlpha((byte)(255 * Math.Clamp((Stay - crumb.Rest) / Fade, 0, 1)));
            canvas.DrawPath(outline, paint);
        }
    }
}
