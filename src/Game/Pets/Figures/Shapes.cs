/*
 * Draws the parts and accessories that pets share, as extension methods on SKCanvas that take
 * their colours from the caller. The path constants are SVG data in each part's own coordinates,
 * where y grows downwards: Head reaches from -202 to 8, so its origin lies near the chin. Later
 * strokes cover earlier ones, so the order of calls within a method decides what is seen.
 */
using SkiaSharp;

namespace Pets;

/// <summary>What several pets have alike, in their own colours.</summary>
static class Shapes
{
    public const string Head = "M-122-90C-122-160-70-202 0-202C70-202 122-160 122-90C122-28 68 8 0 8C-68 8-122-28-122-90Z";
    public const string Body = "M-60-158C-82-122-106-74-102-32C-99 0-60 8 0 8C60 8 99 0 102-32C106-74 82-122 60-158C40-174-40-174-60-158Z";
    public const string PointedEar = "M-36 26C-48-14-46-52-34-72C-30-78-24-77-19-73C8-54 30-26 40 12Z", InsideEar = "M-22 20C-32-10-32-34-27-50C-8-38 10-16 20 10Z";

    static readonly SKColor shade = SKColor.Parse("#301828");

    /// <summary>With a lighter belly, and the head's shadow on what it wears.</summary>
    public static void Torso(this SKCanvas canvas, Coat coat, SKColor belly, Action? clothes = null) => canvas.Round(Body, coat, () =>
    {
        // Clothes go over the belly, and the head's shadow comes last so that it darkens both.
        // Without clothes only the middle step falls away.
        canvas.Soft(0, -56, 70, 84, belly, 0.72f);
        clothes?.Invoke();
        canvas.Soft(0, -140, 96, 30, shade.WithAlpha(110));
    });

    public static void Arm(this SKCanvas canvas, Coat coat, Coat paw)
    {
        canvas.Round("M-19-8C-28 22-28 52-24 74C-18 94 16 94 21 74C26 50 22 18 17-8C8-20-10-20-19-8Z", coat, () => canvas.Soft(-1, 76, 26, 26, paw.Mid, 0.6f));
        canvas.Line("M-9 76L-8 86M6 76L6 86", paw.Dark.WithAlpha(190), 4);
    }

    public static void Foot(this SKCanvas canvas, Coat coat)
    {
        // The shadow on the ground comes first, so that the foot covers its middle and the toes go
        // on top.
        canvas.Soft(0, -4, 48, 18, shade.WithAlpha(70));
        canvas.RoundOval(-2, -15, 42, 23, coat);
        canvas.Line("M-18-8L-18 3M-3-6L-3 6M12-8L12 3", coat.Dark.WithAlpha(190), 4.5f);
    }

    public static void Nose(this SKCanvas canvas, float y, Coat coat, float size = 1)
    {
        // Scaling happens after the move, so the nose grows around its own centre at y. Restoring
        // to the saved count undoes both, or whatever the caller draws next would be shifted and
        // resized.
        var saved = canvas.Save();
        canvas.Translate(0, y);
        canvas.Scale(size);
        canvas.Round("M-19-7C-18-15 18-15 19-7C19 4 7 13 0 13C-7 13-19 4-19-7Z", coat);
        canvas.Soft(-5, -6, 9, 4, SKColors.White.WithAlpha(190), 0.2f);
        canvas.RestoreToCount(saved);
    }

    public static void Blush(this SKCanvas canvas, float x, float y)
    {
        // One spot on each side of the middle: x = 62 paints at -62 and 62.
        foreach (var side in new[] { -x, x })
            canvas.Soft(side, y, 25, 16, SKColor.Parse("#FF7A8C").WithAlpha(120));
    }

    /// <summary>Around the neck, below the chin.</summary>
    public static void Collar(this SKCanvas canvas, Coat coat)
    {
        canvas.Round("M-72-146C-40-112 40-112 72-146L77-124C44-88-44-88-77-124Z", coat);
        canvas.Line("M-68-138C-38-108 38-108 68-138", SKColors.White.WithAlpha(60), 3);
    }

    /// <summary>Knotted at the side, its corner on the chest.</summary>
    public static void Scarf(this SKCanvas canvas, Coat coat)
    {
        // The hanging corner is drawn before the band, which then covers its upper edge.
        canvas.Round("M-52-116L52-116L10-50C4-42-4-42-10-50Z", coat);
        canvas.Round("M-78-148C-42-108 42-108 78-148L82-120C46-84-46-84-82-120Z", coat);
        canvas.Line("M-70-136C-38-104 38-104 70-136", SKColors.White.WithAlpha(60), 3);
    }
}
