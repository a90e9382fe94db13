/*
 * Each button hands its amount to both clash features through the call for earned golden currency,
 * and a feature that isn't found is skipped.
 */
namespace Game;

/// <summary>Crowns for whichever clash goes on.</summary>
public sealed class Tweakpages_CrownClash : FeaturePage<Tweakpages_CrownClash, GameEventsManager>
{
    [Option("+5000 crowns", Group = "Crown clash")] public void Add5000Crowns() => Add(5_000);
    [Option("+50k crowns")] public void Add50kCrowns() => Add(50_000);

    static void Add(int crowns)
    {
        Features.Get<ClubClashEvent>()?.OnGoldenEarned(crowns);
        Features.Get<PvpCrownClashEvent>()?.OnGoldenEarned(crowns);
    }
}
