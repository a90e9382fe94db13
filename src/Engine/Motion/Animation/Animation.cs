using System.Collections;

namespace Engine;

/// <summary>
/// A short animation of named parts, as data:
/// <c>new Animation { { "Lid", Channel.Rotation, (0, 0), (0.3f, -110) }, { "Glow", Channel.Alpha, (0.2f, 0), (0.5f, 1) } }</c>.
/// Parts are children by name or path; "" is the object itself.
/// </summary>
public sealed class Animation : IEnumerable
{
    readonly List<AnimatedPart> parts = [];

    /// <summary>Seconds: until the last key point, or longer when set so.</summary>
    public float Length { get; set; }

    internal IReadOnlyList<AnimatedPart> Parts => parts;

    public void Add(string part, Channel channel, params (float Time, float Value)[] keys)
    {
        this[part][channel] = Curve.Smooth(keys);
        Length = Math.Max(Length, keys[^1].Time);
    }

    /// <summary>Pictures for the part's <see cref="Image"/>, each shown from its time on.</summary>
    public void Add(string part, params (float Time, Sprite Sprite)[] keys)
    {
        this[part].Sprites.AddRange(keys);
        Length = Math.Max(Length, keys[^1].Time);
    }

    /// <summary>Plays once, or as often as the tween is told to, and holds its last pose.</summary>
    public Tween PlayOn(SceneObject target) => new AnimationTween(this, target);

    AnimatedPart this[string name]
    {
        get
        {
            var found = parts.Find(part => part.Name == name);
            if (found == null)
                parts.Add(found = new(name));
            return found;
        }
    }

    IEnumerator IEnumerable.GetEnumerator() => parts.GetEnumerator();
}
