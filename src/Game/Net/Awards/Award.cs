using System.Globalization;

namespace Game;

/// <summary>Something granted to the player, kept until its message is shown.</summary>
/// <param name="text">The new name of a name change.</param>
public sealed record Award(string id, string kind, decimal amount, string text = "")
{
    public Award(string kind, decimal amount, string text = "") : this(NewId(), kind, amount, text) { }

    public Award(ConsumableAmountPair pair) : this(pair.Key ?? "", pair.Value) { }

    static string NewId()
    {
        var now = DateTimeCheat.Now;
        return $"{now.ToString("yyyy-MM-dd", CultureInfo.InvariantCulture)}_{now.Millisecond}-{Random.Shared.Next(999_999_999)}";
    }
}

public static class AwardType
{
    public const string CREDITS = "credits", GEMS = "gems", NO_ADS = "no_ads", LEVEL = "level", NAME_CHANGE = "name_change",
        PETS_FOOD = "pets_food", PETS_POTIONS = "pets_potions", TOTAL_PURCHASE = "total_purchase";
}
