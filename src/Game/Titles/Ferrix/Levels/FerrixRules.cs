using Game;

namespace Ferrix;

/// <summary>A tile's place: columns from the left, rows from the bottom.</summary>
public readonly record struct Place(int Column, int Row);

/// <summary>What happens on the board, worked out on the level's record alone. The board shows it, and players who think ahead try it out.</summary>
static class FerrixRules
{
    const int MostOfOneLetter = 3, Tries = 60;
    const float FewestVowels = 0.25f;

    public static bool IsFree(this FerrixLevelData level, Place place) =>
        place.Row < level.colData[place.Column].Height && level.colData[place.Column].IsTileFree(place.Row) && Letters.IsLetter(level.LetterAt(place));

    public static char LetterAt(this FerrixLevelData level, Place place) => level.colData[place.Column].letterData![place.Row];

    /// <summary>All tiles, column by column, the lowest first.</summary>
    public static IEnumerable<Place> Places(this FerrixLevelData level) =>
        level.colData.Index().SelectMany(column => Enumerable.Range(0, column.Item.Height).Select(row => new Place(column.Index, row)));

    public static int[] LettersOf(FerrixLevelData level, bool includeSpiderWebTiles = false) => Letters.CountOf(level.Places()
        .Where(place => level.colData[place.Column] is var column && !column.IsTileCrate(place.Row) && (includeSpiderWebTiles || !column.IsTileSpiderweb(place.Row))).Select(level.LetterAt));

    public static bool HasWord(FerrixLevelData level) => FerrixWordList.Instance!.TryFormWord(LettersOf(level)) != null;

    /// <summary>What touches these tiles at a side, each once.</summary>
    public static List<Place> Neighbours(FerrixLevelData level, IEnumerable<Place> tiles)
    {
        var found = new List<Place>();
        foreach (var (column, row) in tiles)
            foreach (var place in new Place[] { new(column - 1, row), new(column + 1, row), new(column, row + 1), new(column, row - 1) })
                if (place.Column >= 0 && place.Column < level.colData.Count && place.Row >= 0 && place.Row < level.colData[place.Column].Height && !found.Contains(place))
                    found.Add(place);
        return found;
    }

    /// <summary>Webs beside a word go. So do crates, and their tiles with them, which are returned; one below a web stays for this time.</summary>
    public static List<Place> ClearAround(FerrixLevelData level, IReadOnlyList<Place> word)
    {
        var broken = new List<Place>();
        foreach (var place in Neighbours(level, word))
        {
            var column = level.colData[place.Column];
            if (column.IsTileSpiderweb(place.Row))
                column.SetTileSpiderweb(place.Row, false);
            else if (column.IsTileCrate(place.Row))
            {
                column.SetTileCrate(place.Row, false);
                broken.Add(place);
            }
        }
        return broken;
    }

    public static void Remove(FerrixLevelData level, IEnumerable<Place> tiles)
    {
        foreach (var (column, row) in tiles.OrderByDescending(place => place.Row))
            level.colData[column].RemoveTile(row);
    }

    /// <summary>The balloons at the top of a column, the highest first: they fly off, and a pet on them too.</summary>
    public static List<Place> Floating(FerrixLevelData level, int column)
    {
        var (data, floating) = (level.colData[column], new List<Place>());
        for (var row = data.Height - 1; row >= 0 && data.IsTileBalloon(row) && !data.IsTileSpiderweb(row); row--)
            floating.Add(new(column, row));
        return floating;
    }

    /// <summary>For each row of a column that is to be filled, whether its letter will be free.</summary>
    /// <param name="start">The level as it began, whose crates and webs come again.</param>
    public static IEnumerable<bool> FreeRows(ColData column, FerrixLevelData? start) =>
        Enumerable.Range(0, column.maxHeight).Select(row => start?.colData.Find(other => other.Id == column.Id)?.IsTileFree(row) ?? true);

    /// <summary>New letters for emptied columns. The board is to have a word again, where chance allows it.</summary>
    /// <param name="isFree">One for each letter.</param>
    public static List<char> DrawRefill(FerrixLevelData level, IReadOnlyList<bool> isFree, bool useEasyLetters)
    {
        var batch = new List<char>();
        for (var i = 0; i < Tries; i++)
        {
            batch = DrawBatch(level, isFree.Count, useEasyLetters);
            var letters = LettersOf(level);
            foreach (var (letter, free) in batch.Zip(isFree))
                letters[Letters.IndexOf(letter)] += free ? 1 : 0;
            if (FerrixWordList.Instance!.TryFormWord(letters) != null)
                break;
        }
        return batch;
    }

    static List<char> DrawBatch(FerrixLevelData level, int count, bool useEasyLetters)
    {
        var (batch, there, onBoard) = (new List<char>(), Letters.CountOf(level.Places().Select(level.LetterAt)), LettersOf(level, includeSpiderWebTiles: true));
        while (batch.Count < count)
        {
            var isFirst = true;
            var letter = FerrixLevelData.DrawRare(there, MostOfOneLetter, () =>
            {
                var needsVowel = isFirst && VowelShare(level, batch) < FewestVowels;
                isFirst = false;
                return (needsVowel, useEasyLetters) switch
                {
                    (true, true) => LetterGetter.getEasyVowel(),
                    (true, false) => LetterGetter.getVowel(),
                    (false, true) => LetterGetter.getRandomEasyLetter(onBoard),
                    _ => LetterGetter.getRandomLetter(onBoard),
                };
            });
            there[Letters.IndexOf(letter)]++;
            batch.Add(letter);
        }
        LetterGetter.Dice.Shuffle(System.Runtime.InteropServices.CollectionsMarshal.AsSpan(batch));
        return batch;
    }

    /// <summary>Among all that stands on the board, pets included.</summary>
    static float VowelShare(FerrixLevelData level, List<char> batch)
    {
        var all = level.Places().Count() + level.colData.Count(column => column.initialPet) + batch.Count;
        var vowels = level.Places().Select(level.LetterAt).Concat(batch).Count(Letters.Vowels.Contains);
        return vowels >= all ? 1 : (float)vowels / all;
    }

    /// <summary>Where the next pet comes: on the highest column without one. Null when there is none.</summary>
    public static int? ColumnForPet(FerrixLevelData level, bool inTutorial)
    {
        if (level.level == 1 && level.colData.Count > 2)
            return level.colData[2].initialPet ? null : 2;
        int? best = null;
        var highest = 0;
        foreach (var (index, column) in level.colData.Index())
            if (!column.initialPet && (column.Height > highest || column.Height == highest && highest > 0 && !inTutorial && LetterGetter.Dice.Next(2) == 0))
                (best, highest) = (index, column.Height);
        return best;
    }
}
