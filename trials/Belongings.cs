using System.Globalization;

namespace Trials;

/// <summary>What the player has in any title: the level, every currency by its name, and how many words of the level are still to be found.</summary>
sealed record Belongings(int Level, IReadOnlyDictionary<string, decimal> Balances, int OpenWords)
{
    public static Belongings Read(PlayedGame game)
    {
        var balances = new Dictionary<string, decimal>();
        foreach (var (name, value) in game.Options("Player."))
            if (decimal.TryParse(value, CultureInfo.InvariantCulture, out var number))
                balances[name["Player.".Length..]] = number;
        balances.Remove(nameof(Level), out var level);
        return new((int)level, balances, game.Options(".OpenWords").Values.Sum(words => words.Split(' ', StringSplitOptions.RemoveEmptyEntries).Length));
    }

    /// <summary>What of the earlier ones is missing; null when nothing is.</summary>
    /// <param name="mayCost">What may have been paid meanwhile.</param>
    public string? Misses(Belongings earlier, IReadOnlyDictionary<string, decimal>? mayCost = null)
    {
        if (Level < earlier.Level)
            return $"level {earlier.Level} became {Level}";
        if (Level == earlier.Level && OpenWords > earlier.OpenWords && earlier.OpenWords > 0)
            return $"level {Level} had {earlier.OpenWords} open words, and has {OpenWords}";
        foreach (var (name, before) in earlier.Balances)
            if (Balances[name] < before - (mayCost?.GetValueOrDefault(name) ?? 0))
                return $"{name} {before} became {Balances[name]} in level {Level}";
        return null;
    }
}
