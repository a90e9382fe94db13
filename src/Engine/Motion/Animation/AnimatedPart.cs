/*
 * Keeps one optional curve per channel and a list of timed sprites for a single part; Animation
 * fills them, and Puppet samples them through At and SpriteAt.
 */
using System.Numerics;

namespace Engine;

/// <summary>What an animation does to one part.</summary>
sealed class AnimatedPart(string name)
{
    readonly Curve?[] curves = new Curve?[Enum.GetValues<Channel>().Length];

    public string Name => name;

    /// <summary>Pictures by the time from which they are shown.</summary>
    public List<(float Time, Sprite Sprite)> Sprites { get; } = [];

    public Curve? this[Channel channel]
    {
        get => curves[(int)channel];
        set => curves[(int)channel] = value;
    }

    /// <summary>
    /// A channel without a curve gives 0 for offset and turn or 1 for scales and alpha, which
    /// changes nothing. Scale multiplies both axes: ScaleX 2 with Scale 1.5 gives 3.
    /// </summary>
    public Pose At(float time) => new(
        new(Value(Channel.X, time, 0), Value(Channel.Y, time, 0)),
        Value(Channel.Rotation, time, 0),
        new Vector2(Value(Channel.ScaleX, time, 1), Value(Channel.ScaleY, time, 1)) * Value(Channel.Scale, time, 1),
        Value(Channel.Alpha, time, 1),
        this[Channel.Active] is { } active ? active.At(time) >= .5f : null);

    /// <summary>
    /// The last entry in list order that has begun wins, so add them in order of time.
    /// </summary>
    public Sprite? SpriteAt(float time)
    {
        Sprite? shown = null;
        foreach (var (start, sprite) in Sprites)
            if (start <= time)
                shown = sprite;
        return shown;
    }

    float Value(Channel channel, float time, float atRest) => curves[(int)channel]?.At(time) ?? atRest;
}
