using Game;

namespace Ferrix;

/// <summary>Plays as a good player does: finds a number of well-known words, thinks one turn ahead, and takes the one that brings the pets down best.</summary>
static class FerrixSolver
{
    const int WordsOfEachLength = 14, ManyLetters = 8;
    const double Home = 30, Escape = 1000, Step = 3, Blocked = 2, Danger = 4;

    /// <summary>The letters of the best word in their order; null when there is none.</summary>
    public static IReadOnlyList<Place>? Choose(FerrixLevelData level)
    {
        var words = FerrixWordList.Instance!.FormedBy(FerrixRules.LettersOf(level)).GroupBy(word => word.Length).SelectMany(length => length.Take(WordsOfEachLength));
        return words.SelectMany(word => Spellings(level, word)).MaxBy(word => Worth(level, word));
    }

    /// <summary>Two ways to take the letters of a word: first from low columns under pets, or first from the others.</summary>
    static IEnumerable<List<Place>> Spellings(FerrixLevelData level, string word)
    {
        var free = level.Places().Where(level.IsFree).ToList();
        foreach (var rushes in new[] { true, false })
        {
            var order = free.OrderBy(place => level.colData[place.Column].initialPet == rushes ? 0 : 1).ThenBy(place => level.colData[place.Column].Height).ToList();
            var taken = new List<Place>();
            foreach (var letter in word.ToLowerInvariant())
                taken.Add(order.First(place => level.LetterAt(place) == letter && !taken.Contains(place)));
            yield return taken;
        }
    }

    /// <summary>Pets at home are best, then low stacks under pets; a balloon close to a pet is a danger, and so is a board with few letters.</summary>
    static double Worth(FerrixLevelData level, IReadOnlyList<Place> word)
    {
        var after = level.Copy();
        var broken = FerrixRules.ClearAround(after, word);
        FerrixRules.Remove(after, word.Union(broken));
        var worth = 0d;
        var letters = 0;
        foreach (var (index, column) in after.colData.Index())
        {
            letters += column.Height == 0 ? Math.Min(column.maxHeight, ManyLetters / 2) : Enumerable.Range(0, column.Height).Count(column.IsTileFree);
            if (!column.initialPet)
                continue;
            if (column.Height == 0)
                worth += Home;
            else if (FerrixRules.Floating(after, index).Count > 0)
                worth -= Escape;
            else
                worth -= Step * column.Height + Blocked * Enumerable.Range(0, column.Height).Count(row => !column.IsTileFree(row)) + (column.IsTileBalloon(column.Height - 2) ? Danger : 0);
        }
        return worth - Step * Math.Max(0, ManyLetters - letters);
    }
}
