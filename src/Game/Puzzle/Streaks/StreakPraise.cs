namespace Game;

/// <summary>Praises each word of a run and shows what it has earned.</summary>
static class StreakPraise
{
    /// <summary>For a run of two words, of three, and so on; the last three come again and again.</summary>
    static readonly (string Key, string Default)[] praises =
    [
        ("awesome_upper", "AWESOME"), ("fantastic_upper", "FANTASTIC"), ("amazing_upper", "AMAZING"), ("spectacular_upper", "SPECTACULAR"), ("incredible_upper", "INCREDIBLE"),
    ];

    const int FirstRun = 2, Repeated = 3;

    /// <param name="isPaid">It flies to the player's golden currency, where it is already.</param>
    public static void Show(int streak, int earned, bool isPaid)
    {
        if (AnswerBoard.instance?.compliment.OrNone() is not { } display)
            return;
        var icon = display.Show(PraiseFor(streak), streak, earned, Currency.Golden);
        if (!isPaid)
            return;
        // The icon finds its place with the next layout.
        Currency.Golden.HoldBack(earned, until: display);
        display.After(0, () => Currency.Golden.Fly(icon, earned, departure: Departure.Direct));
    }

    internal static string PraiseFor(int streak)
    {
        var index = streak - FirstRun;
        var (key, text) = praises[index < praises.Length ? index : praises.Length - Repeated + (index - praises.Length) % Repeated];
        return Localization.Localize(key, text);
    }
}
