using System.Collections;

namespace Game;

/// <summary>Prices of the clubs' multipliers.</summary>
public static partial class LeaguesEconomy
{
    public static decimal MultiplierCostScale = 100;
    public static decimal[] MultiplierOptions = [0.1m, 0.2m, 0.5m, 1.0m];

    /// <summary>All options or none: one that isn't above zero leaves the old ones in place.</summary>
    public static void UpdateMultiplierOptions(object? list)
    {
        if (list is not IList given)
            return;
        var options = new decimal[given.Count];
        for (var i = 0; i < options.Length; i++)
            if (!LooseValue.TryRead(given[i], out options[i]) || options[i] <= 0)
                return;
        MultiplierOptions = options;
    }
}
