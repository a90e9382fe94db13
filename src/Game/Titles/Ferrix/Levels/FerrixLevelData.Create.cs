/*
 * Makes levels by chance and puts the starting letters on any level. CreateRandom repeats Draft
 * until enough tiles are free; Draft settles pets and column heights, adds the columns, then has
 * DrawTiles mark crates, balloons and webs. Such a level has no letters until InitializeLetterData
 * runs, which also fills the gaps of a predefined one.
 */
using Game;

namespace Ferrix;

public sealed partial class FerrixLevelData
{
    const int MostOfOneLetter = 3, Attempts = 101, Redraws = 100;

    static FerrixGameEcon Econ => FerrixGameEcon.Instance;

    static Random Dice => LetterGetter.Dice;

    /// <summary>Puts letters on the tiles that have none by design, so that there is a word at the beginning.</summary>
    public void InitializeLetterData(bool useEasyLetters)
    {
        var open = new List<(ColData Column, int Row)>();
        foreach (var column in colData)
        {
            // Starts again from the design, so letters already in letterData are replaced. The
            // flag filler serves as blank letters because TILE_PROP_NULL and NoLetter are the same
            // character.
            column.letterData = string.IsNullOrEmpty(column.letters) ? ColData.InitializeTilePropertyData(column.maxHeight) : column.letters;
            open.AddRange(Enumerable.Range(0, column.Height).Where(row => column.letterData[row] == ColData.NoLetter && !column.IsTileCrate(row)).Select(row => (column, row)));
        }
        if (open.Count == 0)
            return;

        List<char> chosen;
        var attempt = 0;
        // After 101 draws the last one stands, even without a word.
        do
            chosen = DrawLetters(open.Count, useEasyLetters);
        while (++attempt < Attempts && !HasWord());
        for (var i = 0; i < open.Count; i++)
            open[i].Column.ModifyTileLetter(open[i].Row, chosen[i]);

        // Counts the drawn letters alone, without those under webs, which can't be chosen yet.
        bool HasWord() => FerrixWordList.Instance!.TryFormWord(Letters.CountOf(chosen.Where((_, i) => !open[i].Column.IsTileSpiderweb(open[i].Row)))) != null;
    }

    static List<char> DrawLetters(int count, bool useEasyLetters)
    {
        var (drawn, tally) = (new List<char>(), new int[Letters.Count]);
        while (drawn.Count < count)
        {
            var letter = DrawRare(tally, MostOfOneLetter, () => useEasyLetters ? LetterGetter.getRandomEasyLetter(tally) : LetterGetter.getRandomLetter(tally));
            tally[Letters.IndexOf(letter)]++;
            drawn.Add(letter);
        }
        return drawn;
    }

    /// <summary>A letter that isn't there that often yet; on a very large board, in the end, the rarest one.</summary>
    internal static char DrawRare(int[] there, int most, Func<char> draw)
    {
        // The limit gives way after 100 tries. Each try must call draw afresh: FerrixRules asks
        // for a vowel on the first call only, so later calls can get past a vowel that is used up.
        for (var i = 0; i < Redraws; i++)
            if (draw() is var letter && there[Letters.IndexOf(letter)] < most)
                return letter;
        return Enumerable.Range(0, Redraws).Select(_ => draw()).MinBy(letter => there[Letters.IndexOf(letter)]);
    }

    /// <summary>A level of its own for each number.</summary>
    public static FerrixLevelData CreateRandom(int level)
    {
        // Ends only with enough tiles free of crates and webs, so the values in Econ must make
        // that reachable.
        while (true)
            if (Draft(level) is var drawn && drawn.colData.Sum(column => Enumerable.Range(0, column.maxHeight).Count(column.IsTileFree)) >= Econ.MinimumUsableTiles)
                return drawn;
    }

    static FerrixLevelData Draft(int level)
    {
        var drawn = new FerrixLevelData
        {
            level = level,
            totalInitialPets = Between(Econ.PetsInPlayMin, Econ.PetsInPlayMax),
            petsExtra = Between(Econ.AdditionalPetsMin, Econ.AdditionalPetsMax),
            crateChance = Econ.TileChanceCrate,
            spiderWebChance = Econ.TileChanceSpiderweb,
            balloonChance = Econ.TileChanceBalloon,
        };
        var count = Between(Econ.LevelColumnCountMin, Econ.LevelColumnCountMax);
        var isSymmetric = Percent() <= Econ.ForcedSymmetryPercentage;
        var heights = GetColumnHeights(count, isSymmetric);
        var places = new RandomSet(random: Dice);
        places.addIntRange(0, count - 1);
        var withPets = Enumerable.Range(0, drawn.totalInitialPets).Select(_ => places.roll()).ToHashSet();
        // Missing keys read as null, which leaves the letters empty and gives flags as long as the
        // column is high. DrawTiles needs that length, as setting a flag past the end does
        // nothing.
        for (var i = 0; i < count; i++)
            drawn.AddColumn(new(i, new Dictionary<string, object> { ["mch"] = heights[i], ["ip"] = withPets.Contains(i) }));
        drawn.DrawTiles(isSymmetric);
        return drawn;
    }

    /// <summary>Crates, balloons and webs. No balloon lies on top, from where it would fly at once.</summary>
    void DrawTiles(bool isSymmetric)
    {
        // Weights are hundredths of a percent, so 12.5 becomes 1250. Tile kinds share their own
        // sum: with 80 normal, 10 crate and 10 balloon, a crate has 1000 of 10000 below, but 1000
        // of 9000 on top.
        const int crate = 1, balloon = 2, web = 1, percent = 100, all = 100 * percent;
        var (lower, top, webs) = (new RandomSet(replacement: true, Dice), new RandomSet(replacement: true, Dice), new RandomSet(replacement: true, Dice));
        foreach (var set in new[] { lower, top })
        {
            set.add(0, (int)(Econ.TileChanceNormal * percent));
            set.add(crate, (int)(Econ.TileChanceCrate * percent));
        }
        lower.add(balloon, (int)(Econ.TileChanceBalloon * percent));
        webs.add(0, all - (int)(Econ.TileChanceSpiderweb * percent));
        webs.add(web, (int)(Econ.TileChanceSpiderweb * percent));

        var half = isSymmetric ? (colData.Count + 1) / 2 : colData.Count;
        for (var i = 0; i < half; i++)
            for (var row = 0; row < colData[i].maxHeight; row++)
            {
                var (kind, hasWeb) = ((row == colData[i].maxHeight - 1 ? top : lower).roll(), webs.roll() == web);
                // Mirrored columns are equally high, so one row count fits both. Of 5 columns the
                // third is its own mirror and gets the same values twice.
                foreach (var column in isSymmetric ? new[] { colData[i], colData[^(i + 1)] } : [colData[i]])
                {
                    column.SetTileCrate(row, kind == crate);
                    column.SetTileBalloon(row, kind == balloon);
                    column.SetTileSpiderweb(row, hasWeb);
                }
            }
    }

    /// <summary>With symmetry a valley or a ridge.</summary>
    public static List<int> GetColumnHeights(int count, bool forcedSymmetry)
    {
        var (min, max) = (Econ.ColumnHeightMin, Econ.ColumnHeightMax);
        if (!forcedSymmetry)
            return [.. Enumerable.Range(0, count).Select(_ => Between(min, max))];
        var (isValley, peak, slope) = (Percent() <= 50, Between(min, max), (count + 1) / 2 - 1);
        // Keeps the lowest column at min or above, even if the peak then exceeds max. With 5
        // columns slope is 2, so a peak of 6 gives the valley 6 5 4 5 6 or the ridge 4 5 6 5 4.
        peak = Math.Max(peak, min + slope);
        return [.. Enumerable.Range(0, count).Select(i => Math.Min(Math.Abs(slope - i), Math.Abs(count - 1 - slope - i))).Select(fromMiddle => isValley ? peak - slope + fromMiddle : peak - fromMiddle)];
    }

    /// <summary>
    /// Both ends are included, as Next leaves out its upper bound.
    /// </summary>
    static int Between(int least, int most) => Dice.Next(least, most + 1);

    /// <summary>From 1 to 100.</summary>
    static float Percent() => 1 + Dice.NextSingle() * 99;
}
