using Game;

namespace Zentivo;

/// <summary>What grows a forest, and how it is called.</summary>
/// <param name="level">Its number, from 1.</param>
/// <param name="costIncrease">Acorns by which each tree costs more than the one before.</param>
/// <param name="stages">Its trees.</param>
public readonly record struct ZentivoForestData(int level, int costIncrease, int initialCost, string forestName, int stages)
{
    const int FirstForest = 1, MostInFirst = 5;

    /// <summary>In the player's language.</summary>
    public string Title => Localization.Localize($"forest_{level}", forestName);

    /// <param name="toStage">The trees that have grown already.</param>
    public int GetGrowthCost(int toStage)
    {
        var cost = initialCost + toStage * costIncrease;
        return level == FirstForest ? Math.Min(cost, MostInFirst) : cost;
    }
}

/// <summary>Waits at the start of a forest for whoever has finished the one before.</summary>
public readonly record struct ZentivoForestChestData(int forestLevel, decimal coins, int acorns);
