namespace Game;

/// <summary>Something that the player earned in a level, for the card at its end.</summary>
/// <param name="Icon">Of the icons folder.</param>
/// <param name="Text">A few characters, such as "+25".</param>
public sealed record LevelResult(string Icon, string Text)
{
    const int ShortestRun = 2;

    /// <summary>The run of right words stands in the middle of the card, what else there is beside it.</summary>
    public static List<LevelResult> Of(AnswerBoard board)
    {
        var (run, coins) = (board.longestChainCount, board.CoinsFound);
        return
        [
            new("star", run < ShortestRun ? "" : string.Format(Localization.Localize("#_in_a_row", "{0} in a row"), run)),
            .. coins > 0 ? [new LevelResult("coin", "+" + coins.ToString(App.getGameEcon.numberFormatInt))] : Array.Empty<LevelResult>(),
            .. Features.Collect(feature => feature.Results),
        ];
    }
}
