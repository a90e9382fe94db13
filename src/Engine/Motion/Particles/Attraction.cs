using System.Numerics;

namespace Engine;

/// <summary>Draws particles to a goal, so that each arrives there exactly as its life ends.</summary>
public sealed class Attraction(SceneObject goal)
{
    public SceneObject Goal => goal;

    /// <summary>How the pull grows over a life: late, so that a burst spreads before it is drawn in.</summary>
    public Ease Pull { get; init; } = Ease.InCubic;

    /// <summary>Called for each particle that arrives.</summary>
    public Action? Arrived { get; init; }

    /// <summary>Called once, when the last one has arrived.</summary>
    public Action? AllArrived { get; init; }

    /// <summary>What is left of the way shrinks by the same factors, however the particle moves by itself.</summary>
    internal Vector2 Draw(Vector2 position, Vector2 target, float ageBefore, float age)
    {
        var left = 1 - Pull.At(ageBefore);
        return left <= 0 ? target : target + (position - target) * Math.Max(0, (1 - Pull.At(age)) / left);
    }
}
