using Animals;
using Game;

namespace Ferrix;

/// <summary>A pet that came home in a level.</summary>
/// <param name="IsNew">The first of its kind.</param>
public sealed record Rescued(PellixType Kind, bool IsNew);

static class FerrixHomecoming
{
    /// <summary>All of them live in the shelter from now on.</summary>
    public static IReadOnlyList<Rescued> Welcome(IEnumerable<PellixType> pets)
    {
        var (shelter, welcomed) = (FerrixShelterController.Instance!, new List<Rescued>());
        foreach (var kind in pets)
        {
            welcomed.Add(new(kind, !shelter.Has(kind)));
            shelter.AddPet(kind);
        }
        return welcomed;
    }
}
