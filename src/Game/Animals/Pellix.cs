using SkiaSharp;

namespace Animals;

/// <summary>The near leg of a pair, from the hip to the ground.</summary>
/// <param name="Haunch">The thigh's radius when it sits.</param>
sealed record Leg(float X, float Y, float Girth = 11, float Haunch = 0)
{
    public Coat? Sock { get; init; }
}

/// <summary>A roll that starts at its root on the body.</summary>
sealed record Tail(float X, float Y, string Line, params float[] Girth)
{
    public float Fur { get; init; }
    public Coat? Coat { get; init; }
    public Action<Pen>? Markings { get; init; }
}

/// <summary>The near one, an outline around its root; the other one is its mirror image.</summary>
sealed record Ear(float X, float Y, string Outline, string? Inside = null)
{
    public Coat? Coat { get; init; }
    public Coat Lining { get; init; } = "#F7A8A0";

    /// <summary>Over the head, and moves the other way.</summary>
    public bool Hangs { get; init; }
    public float Turn { get; init; }

    /// <summary>How much further the other one is turned.</summary>
    public float OtherTurn { get; init; }
    public float Size { get; init; } = 1;
}

/// <summary>One character: a roll of a body, a head, and what hangs on them. It looks to the right and stands on the origin.</summary>
sealed record Pellix(string Name, string Kind, PellixRarity Rarity, Coat Coat)
{
    /// <summary>Its place in the catalogue.</summary>
    public PellixType Type { get; internal set; }

    /// <summary>In points a second.</summary>
    public float FallSpeed { get; init; } = 1400;

    /// <summary>From the hind end to the chest, with its radii.</summary>
    public string Spine { get; init; } = "M-30-50L26-54";
    public float[] Girth { get; init; } = [32, 32];

    /// <summary>The length of its locks.</summary>
    public float Fur { get; init; }
    public bool HasSpikes { get; init; }
    public Coat? Chest { get; init; }
    public Leg[] Legs { get; init; } = [];
    public Tail? Tail { get; init; }

    public SKPoint Head { get; init; } = new(28, -112);
    public SKPoint HeadSize { get; init; } = new(50, 43);
    public Coat? HeadCoat { get; init; }
    public float HeadFur { get; init; }

    /// <summary>How far below its middle the head is widest.</summary>
    public float Cheeks { get; init; } = 8;

    /// <summary>Of the head, at rest.</summary>
    public float Tilt { get; init; }
    public Ear? Ear { get; init; }

    public float Eye { get; init; } = 13;

    /// <summary>How far each is from the middle of the face; by itself it follows from the head's width.</summary>
    public float? EyesApart { get; init; }
    public float EyesDown { get; init; } = 4;
    public SKColor Iris { get; init; } = SKColor.Parse("#8A4A22");

    /// <summary>How far the lids hang, 0 to 1, and how much further towards the nose: it frowns, or below zero dreams.</summary>
    public float Lids { get; init; }
    public float Frown { get; init; }

    /// <summary>The eyes stand out from the head, with this radius.</summary>
    public float Bulge { get; init; }

    /// <summary>How far the face is turned to the side.</summary>
    public float Profile => HeadSize.X * 0.17f;

    /// <summary>Nose and mouth, around the point between and below the eyes.</summary>
    public Action<Pen> Snout { get; init; } = pen => PetParts.Mouth(pen, 4, 12, lips: false);

    /// <summary>Seen only on the body and on the head.</summary>
    public Action<Pen>? BodyMarkings { get; init; }
    public Action<Pen>? HeadMarkings { get; init; }

    /// <summary>What it wears or carries, behind and in front of all, on its body and on its head.</summary>
    public Action<Pen>? Behind { get; init; }
    public Action<Pen>? InFront { get; init; }
    public Action<Pen>? OnBody { get; init; }
    public Action<Pen>? OnHead { get; init; }

    /// <summary>Moves with its eyes, as glasses do.</summary>
    public Action<Pen>? OnFace { get; init; }

    /// <summary>Makes it stand on its four feet, where it usually sits or lies.</summary>
    public Func<Pellix, Pellix>? Rise { get; init; }

    /// <summary>As it walks.</summary>
    public Pellix Afoot => field ??= Rise?.Invoke(this) ?? this;

    /// <summary>Of the whole, so that all look equally big.</summary>
    public float Size { get; init; } = 1;

    /// <summary>Shifts it, so that its middle stands on the origin.</summary>
    public float Middle { get; init; }

    /// <summary>Goes with both feet at once, like all that sit.</summary>
    public bool Hops { get => field || Legs.Any(leg => leg.Haunch > 0); init; }
}
