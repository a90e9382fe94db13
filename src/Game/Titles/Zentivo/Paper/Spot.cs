using SkiaSharp;

namespace Zentivo;

enum SpotRole { Tree, Dig, Find }

/// <summary>A place on the ground, for a tree, for digging, or for something that lies about.</summary>
/// <param name="half">Half the width of what stands there, as a part of its height.</param>
sealed class Spot(SpotRole role, int order, float half)
{
    const float DigSize = .34f, FindSize = .44f, DigReach = .1f;

    public SpotRole Role => role;
    public int Order => order;

    public float X { get; private set; }
    public float Y { get; private set; }
    public float Size { get; private set; }

    /// <summary>What stands there.</summary>
    public SKRect Body { get; private set; }

    /// <summary>The ground that it needs.</summary>
    public SKRect Foot { get; private set; }

    /// <summary>A finger needs this much around a place to dig.</summary>
    public SKRect Reach { get; private set; }

    public SKRect Whole => SKRect.Union(Body, Foot);

    /// <summary>Here, or as near as the safe area allows.</summary>
    public void Put(float x, float y, float size, SKRect safe)
    {
        Size = size * (role switch { SpotRole.Tree => 1, SpotRole.Dig => DigSize, _ => FindSize });
        var (wide, reach) = (Size * half, role == SpotRole.Dig ? safe.Height * DigReach : 0);
        var margin = Math.Max(wide, reach) + 1;
        X = x = Math.Clamp(x, safe.Left + margin, Math.Max(safe.Left + margin, safe.Right - margin));
        Y = y = Math.Min(y, safe.Bottom - Size * .12f);
        Body = new(x - wide, y - Size * (role == SpotRole.Dig ? .4f : 1), x + wide, y + Size * (role == SpotRole.Tree ? -.2f : .1f));
        Reach = new(x - reach, y - reach * .7f, x + reach, y + reach * .7f);
        Foot = role == SpotRole.Tree ? new(x - Size * .2f, y - Size * .12f, x + Size * .2f, y + Size * .07f) : Body;
    }
}
