namespace Game;

public sealed partial class WordIQManager
{
    /// <summary>Beginners have enough to look at.</summary>
    const int SeenFromLevel = 9;

    public override IEnumerable<LobbyButton> LobbyButtons => [new("WordIQ", "graduation", "word_iq_upper", "Word IQ", () => Open(isInFront: false))
    {
        Place = LobbyPlace.None,
        Row = MenuRow.WordIQ,
    }];

    /// <summary>The first time, the player is told what it is.</summary>
    /// <param name="isInFront">Of the popup that is shown.</param>
    internal static void Open(bool isInFront)
    {
        if (IsTutorialSeen)
            Popups.Open(new WordIQFoundWordsMenu { IsInFront = isInFront });
        else
            Popups.Open(new WordIQInfoPopup { IsInFront = isInFront, Closed = () => Popups.OpenNext(new WordIQFoundWordsMenu { IsInFront = isInFront }) });
        IsTutorialSeen = true;
    }

    /// <summary>Cut to hundredths, never rounded up to what isn't reached.</summary>
    public static string FormatPoints(float iqPoints) => (decimal.Floor((decimal)iqPoints * 100) / 100).ToString("#0.00", LocalNumbers.Format);

    public override string? Novelty => Counts && App.Player.level == SeenFromLevel + 1
        ? Localization.Localize("novelty_iq", "New: your Word IQ grows with every word you find!") : null;

    public override void AddTo(LevelCompletePopup popup)
    {
        if (IQPointsGainedLastLevel != null && Counts && App.Player.level > SeenFromLevel)
            popup.lower.Add(WordIQLevelCompleteDisplay.View(this));
    }
}
