/*
 * Connects the collection to the screens around it: a lobby button, a popup at the start, an offer
 * after a level, and the opening of the box. OpenBox serves a full box and OpenLoose the letters
 * in Loose, and both hold back while a box popup is open. Loose letters are tried again after the
 * store closes and when no window is open any more. The letter offered for a video is drawn once
 * and stays in videoLetter until CollectVideoLetter hands it to Add.
 */
namespace Game;

/// <summary>The ways to the collection, and what it opens by itself.</summary>
public sealed partial class Alphabet2Manager
{
    const float CalmSeconds = 0.6f;

    /// <summary>Offered for a video until it is taken.</summary>
    string videoLetter = "";

    /// <summary>For the debug panel: after every level.</summary>
    internal bool OffersAlways;

    public override IEnumerable<LobbyButton> LobbyButtons => [new("Alphabet", "letters", "alphabet_upper", "ALPHABET", () => Popups.Open(new AlphabetCollectionPopup()))
    {
        Place = LobbyPlace.Right,
        UnlockLevel = Econ.ab_unlockLevel,
        DisplayLevel = Econ.alphButtonDisplayLevel,
        HasNews = () => IsComplete || IsBoxFull,
        Teaser = new(1, 7, 12, Localization.Localize("reminder_alphabet", "Keep playing! ABC Collections unlock soon!")),
    }];

    public override IEnumerable<StartPopup> StartPopups => [new(StartStep.Alphabet, StartKind.Due, visit =>
    {
        if (!IsAvailable)
            return;
        if (visit.IsInLevel && CanHaveTile && IsBoxFull)
            OpenBox();
        OpenLoose();
    })];

    internal void OpenBox()
    {
        if (!Popups.IsOpen<AlphabetCollectionBoxPopup>())
            Popups.OpenNext(new AlphabetCollectionBoxPopup());
    }

    void OpenLoose()
    {
        // Holding back loses nothing: the letters stay in Loose, and OnWindowsChanged tries again.
        if (Loose.Count > 0 && FeatureScreens.Current == null && !Popups.IsOpen<AlphabetCollectionBoxPopup>())
            Popups.Open(new AlphabetCollectionBoxPopup { AreLoose = true });
    }

    /// <summary>When nothing of the purchase is on the screen any more.</summary>
    public override void OnStoreClosed(bool hasBought, bool lackedCoins) => After(CalmSeconds, OpenLoose);

    public override void OnWindowsChanged(bool anyOpen)
    {
        if (!anyOpen && Loose.Count > 0)
            After(CalmSeconds, OpenLoose);
    }

    /// <summary>From the tile on the board: first what it is, then what the player has.</summary>
    static void OpenInfo() => Popups.Open(new AlphabetInfoPopup { Closed = () => Popups.OpenNext(new AlphabetCollectionPopup()) });

    /// <summary>
    /// Drawn at the first read and then stored, so that the offer and the reward name the same
    /// letter. An empty draw doesn't count, and the next read draws again.
    /// </summary>
    public string VideoLetter => videoLetter.Length > 0 ? videoLetter : videoLetter = Data.Draw(Words);

    /// <summary>
    /// The roll is made anew at each read: a modulo of 4 gives the offer one time in four, a modulo
    /// of 1 each time.
    /// </summary>
    public override IEnumerable<LevelOffer> LevelOffers =>
        IsAvailable && !IsFirstTime && !IsBoxFull && VideoLetter.Length > 0 && GameEcon.IsEnabledAndLevelMet(App.Meta.PlayerLevel - 1, Econ.postLevelRewardedVideo_Level)
        && (OffersAlways || Random.Shared.Next(Econ.ab_postLevelTileFreq_Modulo) == 0) ? [new(OffersAlways ? 1000 : Econ.postLevelCollectionTile_freq, FreeTilePopup.View)] : [];

    internal void CollectVideoLetter()
    {
        // Read before the field is cleared, as the getter would then draw another letter.
        var won = VideoLetter;
        videoLetter = "";
        Add(won);
        App.Player.TrackNonCoinReward(Events.WG_ALPHABET_TILE_VID_REW, "", additionalParams: new() { ["Alphabet Tile Rarity"] = $"{RarityOf(won)}" });
        App.Player.SaveState();
    }
}
