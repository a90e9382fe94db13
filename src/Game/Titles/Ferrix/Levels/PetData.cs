using Animals;

namespace Ferrix;

/// <summary>How many pets of one kind there are.</summary>
public sealed record PetData(PellixType type, int amount);

public static class PellixTypes
{
    /// <summary>A level may leave the kind of a pet open.</summary>
    public const int Open = -1;

    public static bool IsKind(int type) => type is >= 0 and < (int)PellixType.COUNT;
}
