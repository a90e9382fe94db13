/*
 * Keeps the numbers of the pets' economy. They have to stay writable fields, because petKnobs
 * takes refs to several of them.
 */
namespace Pets;

public static class PetsEcon
{
    public static int FeedCost = 1;
    public static int FedDurationHours = 4;
    public static int PotionsEarnedPerRequiredWord = 1;
    public static int DefaultFoodQuantity = 2;
    public static int DefaultPotionsQuantity = 500;
    public static int DailyBonusFoodAmount = 1;
    public static int DailyBonusFoodTimerHours = 24;
}
