/*
 * Ties the names of the pets' knobs to static fields of PetsEcon. Each entry returns a ref, so a
 * value that passes its rule can be written straight into the field.
 */
using Pets;
using static Game.KnobRule;

namespace Game;

/// <summary>What pets cost and bring.</summary>
public partial class GameEcon
{
    static readonly KnobTable<GameEcon> petKnobs = new()
    {
        { "pets.f_cst", _ => ref PetsEcon.FeedCost, KeepUnlessValid },
        { "pets.f_dur", _ => ref PetsEcon.FedDurationHours, Positive },
        { "pets.pep_rqw", _ => ref PetsEcon.PotionsEarnedPerRequiredWord, KeepUnlessValid },
        { "pets.db_fa", _ => ref PetsEcon.DailyBonusFoodAmount, KeepUnlessValid },
        { "pets.db_ft", _ => ref PetsEcon.DailyBonusFoodTimerHours, Positive },
    };
}
