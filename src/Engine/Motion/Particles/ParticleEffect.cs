using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>What an effect looks like and how it moves. Lengths are in points, times in seconds, angles in degrees counter-clockwise from the right.</summary>
public sealed record ParticleEffect
{
    public required ParticleSheet Pictures { get; init; }

    /// <summary>Particles that come all at once when it starts, and again in each round of a loop.</summary>
    public int Burst { get; init; }

    /// <summary>Particles a second while it plays.</summary>
    public float Rate { get; init; }

    public float Duration { get; init; }
    public bool Loop { get; init; }

    /// <summary>Starts as if it had been playing for a while: for snow that is already falling.</summary>
    public bool Prewarmed { get; init; }

    public BirthPlace From { get; init; } = BirthPlace.Point;
    public Spread Lifetime { get; init; } = 1;
    public Spread Speed { get; init; }
    public Spread Direction { get; init; } = (0, 360);

    /// <summary>Flies away from the object's pivot, whatever <see cref="Direction"/> says.</summary>
    public bool Outward { get; init; }

    public Vector2 Gravity { get; init; }

    /// <summary>The share of its speed that a particle loses in a second, roughly; 4 stops nearly at once.</summary>
    public float Drag { get; init; }

    public Spread Size { get; init; } = 20;
    public Spread Rotation { get; init; }
    public Spread Spin { get; init; }

    /// <summary>Turns its upper side with the way it flies.</summary>
    public bool FacesAhead { get; init; }

    /// <summary>Turns a second about its own width, as paper does.</summary>
    public float Tumble { get; init; }

    /// <summary>How fast it swings from side to side, in points a second, and how many times a second.</summary>
    public float Sway { get; init; }
    public float SwayRate { get; init; } = 0.5f;

    /// <summary>Degrees a second by which it strays from its way.</summary>
    public float Wander { get; init; }

    /// <summary>Flickers so many times a second.</summary>
    public float Twinkle { get; init; }

    /// <summary>Each particle takes one.</summary>
    public SKColor[] Colors { get; init; } = [SKColors.White];

    /// <summary>Passed through from birth to end, on top of the particle's own colour.</summary>
    public SKColor[] ColorOverLife { get; init; } = [];

    public Curve SizeOverLife { get; init; } = Curve.One;
    public Curve AlphaOverLife { get; init; } = Curve.One;

    /// <summary>Adds its light to what lies below.</summary>
    public bool Glows { get; init; }

    /// <summary>Particles stay where they are when the object moves, as a trail does.</summary>
    public bool Detached { get; init; }

    public bool RealTime { get; init; }

    /// <summary>Further effects that belong to this one, drawn below it.</summary>
    public ParticleEffect[] Below { get; init; } = [];

    /// <summary>It drifts, and nobody sees whether it moves 60 or 30 times a second.</summary>
    internal bool IsSlow => Loop && Speed.Max + Sway < SlowestFast && Gravity.Length() < SlowestFast;

    /// <summary>Points a second.</summary>
    const float SlowestFast = 400;

    /// <summary>Plays once at a point of the parent's own coordinates, and cleans up after itself.</summary>
    public Particles PlayOn(SceneObject parent, Vector2 at = default)
    {
        var place = new SceneObject("Particles") { Size = Vector2.Zero };
        parent.Add(place);
        place.LocalPosition = at;
        var particles = AddTo(place);
        particles.EndsObject = true;
        particles.Play();
        return particles;
    }

    /// <summary>One component for this effect and each that belongs to it. Play the one returned: it takes the others along.</summary>
    public Particles AddTo(SceneObject target)
    {
        foreach (var effect in Below)
            effect.AddTo(target);
        return target.Add(new Particles(this));
    }
}
