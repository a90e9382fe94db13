namespace Game;

/// <summary>Something that the player earned in a level, for the card at its end.</summary>
/// <param name="Icon">Of the icons folder.</param>
/// <param name="Text">A few characters, such as "+25".</param>
public sealed record LevelResult(string Icon, string Text)
{
    /// <summary>So much of something that several features may have brought: it is shown as one.</summary>
    decimal amount;

    /// <summary>What it deserves; any praise when that is left open.</summary>
    public string? Praise { get; init; }

    /// <summary>Rare enough for confetti.</summary>
    public bool IsFeast { get; init; }

    /// <summary>What a multiplier has added to it, and how many times over it pays.</summary>
    public (decimal Added, float Times)? Multiplied { get; init; }

    /// <summary>The text before it was multiplied.</summary>
    public string? Before { get; private init; }

    public static LevelResult Gain(Currency currency, decimal amount) => new(currency.Icon, "") { amount = amount };

    static LevelResult Sum(IGrouping<string, LevelResult> gains)
    {
        var (sum, multiplied) = (gains.Sum(gain => gain.amount), gains.FirstOrDefault(gain => gain.Multiplied is { Added: > 0 })?.Multiplied);
        return new(gains.Key, "+" + LocalNumbers.Show(sum)) { Multiplied = multiplied, Before = multiplied is { } one ? "+" + LocalNumbers.Show(sum - one.Added) : null };
    }

    /// <summary>What the title itself has to say stands in the middle of the card, what else there is beside it.</summary>
    public static List<LevelResult> All
    {
        get
        {
            var brought = Features.Collect(feature => feature.Results);
            brought.InsertRange(0, PlayMode.Current.Gains);
            return
            [
                PlayMode.Current.Feat,
                .. brought.Where(result => result.amount > 0).GroupBy(gain => gain.Icon).Select(Sum),
                .. brought.Where(result => result.Text.Length > 0),
            ];
        }
    }
}
