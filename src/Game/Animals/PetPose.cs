namespace Animals;

/// <summary>All that can move on a pet, zero at rest. Lengths are in the pet's units, angles in degrees, clockwise.</summary>
readonly record struct PetPose()
{
    /// <summary>Of its shadow, 0 where there is no ground below.</summary>
    public float Shadow { get; init; } = 1;

    /// <summary>Above the ground.</summary>
    public float Up { get; init; }

    /// <summary>Of the whole pet about its feet.</summary>
    public float Lean { get; init; }

    /// <summary>Higher and slimmer, or below zero flatter and wider.</summary>
    public float Stretch { get; init; }

    public float HeadTurn { get; init; }
    public float HeadDown { get; init; }

    /// <summary>Of the face on the head, to where the pet looks.</summary>
    public float LookAhead { get; init; }
    public float LookDown { get; init; }

    public float Ears { get; init; }
    public float Tail { get; init; }
    public float Wings { get; init; }

    /// <summary>Of the near front leg; the others follow from the gait.</summary>
    public float Step { get; init; }

    /// <summary>Front legs forwards, hind legs backwards.</summary>
    public float Spread { get; init; }

    /// <summary>1 open, 0 closed, above 1 wide with surprise.</summary>
    public float Eyes { get; init; } = 1;

    /// <summary>How high the thing flies that it usually has in its mouth.</summary>
    public float Toss { get; init; }

    /// <summary>1 laughs, 0 smiles, -1 pouts.</summary>
    public float Mood { get; init; }
}
