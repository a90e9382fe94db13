/*
 * Holds the built-in numbers of the forests and derives from them one chest for each forest after
 * the first. ZentivoGameEcon reads both lists when it is constructed and keeps them, so costs,
 * chests and the reward tables built from the chests follow from these rows.
 */
namespace Zentivo;

/// <summary>All forests in their order, and the chests before them.</summary>
static class ForestTable
{
    const decimal ChestCoins = 25;

    /// <summary>
    /// Builds a new list at each access. A row gives number, cost increase, first cost, name and
    /// trees: in forest 2 the trees cost 20, 30 and so on up to 160 for the fifteenth.
    /// </summary>
    public static List<ZentivoForestData> Forests =>
    [
        new(1, 1, 1, "Summer Lake", 10),
        new(2, 10, 20, "Southwestern Desert", 15),
        new(3, 15, 40, "Snowy Mountain", 20),
        new(4, 20, 70, "Amazon Rainforest", 20),
        new(5, 25, 100, "Autumn Woods", 20),
        new(6, 30, 140, "Tropical Island", 20),
        new(7, 35, 190, "Aussie Outback", 20),
        new(8, 40, 240, "Bengal Jungle", 20),
        new(9, 45, 300, "Bamboo Forest", 20),
        new(10, 50, 360, "Under the Stars", 20),
        new(11, 55, 420, "Carnival", 20),
        new(12, 60, 490, "China", 20),
        new(13, 65, 570, "Murder Mystery", 20),
        new(14, 70, 650, "North Pole", 20),
        new(15, 75, 740, "Angel & Devil", 20),
        new(16, 80, 830, "Deep Freeze", 20),
        new(17, 85, 920, "Animal Safari", 20),
        new(18, 90, 1020, "Amazon", 20),
        new(19, 95, 1120, "Rabbit Hole", 20),
        new(20, 100, 1230, "Broadway", 20),
        new(21, 105, 1350, "Enchanted Forest", 20),
        new(22, 110, 1460, "Film Awards", 20),
        new(23, 115, 1590, "Vegas", 20),
        new(24, 120, 1710, "Tropical Beach", 20),
        new(25, 125, 1840, "Summertime", 20),
        new(26, 130, 1980, "Movie Set", 20),
        new(27, 135, 2110, "Circus & Funfair", 20),
        new(28, 140, 2260, "Dark Night", 20),
        new(29, 145, 2400, "Villain Lair", 20),
        new(30, 150, 2560, "Winter Wonderland", 20),
        new(31, 155, 2710, "Egypt", 20),
        new(32, 160, 2870, "Party Mansion", 20),
        new(33, 165, 3030, "Superhero", 20),
        new(34, 170, 3200, "Gangsters", 20),
        new(35, 175, 3370, "Pink", 20),
        new(36, 180, 3550, "Canada", 20),
        new(37, 185, 3730, "Springtime", 20),
        new(38, 190, 3910, "New York", 20),
        new(39, 195, 4100, "Sweet Valley", 20),
        new(40, 200, 4290, "Japan", 20),
        new(41, 205, 4480, "Bollywood", 20),
        new(42, 210, 4680, "Wild West", 20),
        new(43, 215, 4880, "Secret Mission", 20),
        new(44, 220, 5090, "Hawaii", 20),
        new(45, 225, 5300, "Arabian Nights", 20),
        new(46, 230, 5510, "Roaring Twenties", 20),
        new(47, 235, 5730, "Pirates Shipwreck", 20),
        new(48, 240, 5950, "Wizards Tale", 20),
        new(49, 245, 6180, "Fire & Ice", 20),
        new(50, 250, 6410, "Masquerade Ball", 20),
    ];

    /// <summary>
    /// Fifty forests give the numbers 2 to 50, as no forest comes before the first. This counts
    /// rows instead of reading their numbers, so they must run from 1 without gaps.
    /// </summary>
    public static List<ZentivoForestChestData> Chests => [.. Enumerable.Range(2, Forests.Count - 1).Select(forest => new ZentivoForestChestData(forest, ChestCoins, AcornsBefore(forest)))];

    /// <summary>
    /// The first arm that fits wins, so the limits must stay in rising order. Forest 5 gives 30,
    /// forest 7 gives 10 * 4 = 40 and forest 12 gives 90, just below the flat 100 from 13 on.
    /// </summary>
    static int AcornsBefore(int forest) => forest switch
    {
        <= 3 => 10,
        4 => 20,
        <= 6 => 30,
        <= 12 => 10 * (forest - 3),
        <= 20 => 100,
        <= 27 => 200,
        <= 34 => 300,
        <= 40 => 400,
        <= 46 => 500,
        _ => 600,
    };
}
