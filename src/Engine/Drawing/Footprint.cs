using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>How and where a graphic was drawn last.</summary>
sealed class Footprint
{
    /// <summary>All that its picture depends on.</summary>
    /// <param name="Changes">Counts those of its own properties.</param>
    /// <param name="Around">The fading, clipping and recolouring of all that it is in.</param>
    public readonly record struct State(Matrix3x2 Place, Box Cover, int Changes, int Around);

    /// <summary>In pixels of the window; several for what is scattered.</summary>
    public readonly List<SKRectI> Areas = [];

    /// <summary>The frame in which it was drawn last, and its turn there.</summary>
    public long Frame;
    public int Turn;
    public State Last;

    public bool Touches(Damage damage)
    {
        foreach (var area in Areas)
            if (damage.Touches(area))
                return true;
        return false;
    }

    public void MarkIn(Damage damage)
    {
        foreach (var area in Areas)
            damage.Mark(area);
    }
}
