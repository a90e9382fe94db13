/*
 * The numbers matter: Stars draws one star more than the value, and BookInfo.Read casts
 * BookRarityShorthand to this enum, so both must keep the same order.
 */
namespace Game;

public enum BookRarity
{
    Common = 0,
    Uncommon = 1,
    Rare = 2,
    SuperRare = 3,
}
