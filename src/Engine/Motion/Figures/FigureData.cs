using System.Numerics;

namespace Engine;

/// <summary>A figure's parts and what they can do; shared by all figures that show it.</summary>
public sealed class FigureData
{
    readonly FigurePart[] parts;

    /// <param name="root">Its joint is the figure's origin: the point it stands on.</param>
    /// <param name="size">The picture that the figure fills, the origin in the middle of its lower edge.</param>
    public FigureData(FigurePart root, Vector2 size)
    {
        (Root, Size) = (root, size);
        parts = [.. root.All];
        for (var i = 0; i < parts.Length; i++)
            parts[i].Index = i;
    }

    public FigurePart Root { get; }
    public Vector2 Size { get; }
    public Dictionary<string, Animation> Animations { get; init; } = [];

    internal IReadOnlyList<FigurePart> Parts => parts;

    internal int IndexOf(string part) => Array.FindIndex(parts, found => found.Name == part);

    /// <summary>Seconds of a named animation, 0 when there is none.</summary>
    public float LengthOf(string animation) => Animations.GetValueOrDefault(animation)?.Length ?? 0;

    public bool IsValid => !Faults.Any();

    /// <summary>What is wrong with it, in words.</summary>
    public IEnumerable<string> Faults
    {
        get
        {
            if (Size.X <= 0 || Size.Y <= 0)
                yield return "it has no size";
            foreach (var twins in parts.GroupBy(part => part.Name).Where(group => group.Count() > 1))
                yield return $"{twins.Count()} parts are called '{twins.Key}'";
            foreach (var (name, animation) in Animations)
            {
                if (animation.Length <= 0)
                    yield return $"'{name}' has no length";
                foreach (var moved in animation.Parts.Where(part => IndexOf(part.Name) < 0))
                    yield return $"'{name}' moves '{moved.Name}', which it hasn't";
            }
        }
    }
}
