using System.Collections;
using Game;

namespace Quizmoor;

public sealed record QuizmoorReward(Currency Currency, int Amount)
{
    public EventReward ForEvent => Currency == Currency.Coins ? new(Coins: Amount) : new(Gems: Amount);

    /// <param name="served">With "c" for coins or "g" for gems.</param>
    /// <param name="first">Counts when both are there.</param>
    public static QuizmoorReward Read(object? served, Currency first, QuizmoorReward otherwise)
    {
        var (coins, gems) = ((served as IDictionary)?["c"], (served as IDictionary)?["g"]);
        return coins != null && (gems == null || first == Currency.Coins) ? new(Currency.Coins, LooseValue.Read(coins, 0))
            : gems != null ? new(Currency.Gems, LooseValue.Read(gems, 0))
            : otherwise;
    }
}
