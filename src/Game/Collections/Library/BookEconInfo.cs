namespace Game;

/// <summary>What a book of one rarity is worth, costs, and how likely it is to be drawn.</summary>
public sealed class BookEconInfo(BookRarity rarity, int libraryValue, int goldenCost, int freeBookChance)
{
    public readonly BookRarity Rarity = rarity;
    public int LibraryValue = libraryValue;
    public int GoldenCost = goldenCost;
    public int FreeBookChance = freeBookChance;
}
