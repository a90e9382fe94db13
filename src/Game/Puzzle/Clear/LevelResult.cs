namespace Game;

/// <summary>Something that the player earned in a level, for the card at its end.</summary>
/// <param name="Icon">Of the icons folder.</param>
/// <param name="Text">A few characters, such as "+25".</param>
public sealed record LevelResult(string Icon, string Text)
{
    const int ShortestRun = 2;

    /// <summary>So much of something that several features may have brought: it is shown as one.</summary>
    decimal amount;

    public static LevelResult Gain(Currency currency, decimal amount) => new(currency.Icon, "") { amount = amount };

    /// <summary>The run of right words stands in the middle of the card, what else there is beside it.</summary>
    public static List<LevelResult> Of(AnswerBoard? board)
    {
        var (run, coins) = board == null ? default : (Math.Max(board.longestChainCount, board.gameLevel?.highestWordStreak ?? 0), board.CoinsFound);
        var brought = Features.Collect(feature => feature.Results);
        return
        [
            new("star", run < ShortestRun ? "" : string.Format(Localization.Localize("#_in_a_row", "{0} in a row"), run)),
            .. brought.Prepend(Gain(Currency.Coins, coins)).Where(result => result.amount > 0).GroupBy(gain => gain.Icon, gain => gain.amount)
                .Select(gains => new LevelResult(gains.Key, "+" + LocalNumbers.Show(gains.Sum()))),
            .. brought.Where(result => result.Text.Length > 0),
        ];
    }
}
