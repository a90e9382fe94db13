/*
 * Shows one of two cards for a level that has stopped: one for an escaped pet, the other for a
 * lack of words and for a player who asked to retry. Each offers ways to play on, a retry that
 * costs a life, and a video that brings one. The level's state stays in the current game mode and
 * the board, so both must exist while this is open. Closing the card isn't neutral: unless the
 * player asked for it, it counts as a retry.
 */
using Animals;
using Game;
using static Game.Look;

namespace Ferrix;

/// <summary>The level has stopped: says why, and how to go on. Nothing of it is lost before the player chooses another try.</summary>
public sealed class FerrixGameOverPopup : Popup
{
    /// <summary>
    /// Two buttons of this width and the gap of 28 that LastRow puts between them fill the card
    /// inside its padding.
    /// </summary>
    const float Width = 920, Half = (Width - 2 * CardPadding - 28) / 2;

    public LoseCondition Condition { get; init; } = LoseCondition.NoMoreWords;

    static FerrixGameEcon Econ => FerrixGameEcon.Instance;
    static FerrixGameUIController Board => FerrixGameUIController.Instance!;
    static FerrixGameMode Game => FerrixController.Instance!.currentGame;

    protected override SceneObject View() => Condition == LoseCondition.PetEscaped ? EscapedPet() : NoMoreWords();

    /// <summary>It waves from above, and would like to be fetched.</summary>
    SceneObject EscapedPet()
    {
        // Only the first that escaped is shown, though bringing back fetches all of them. With an
        // empty list the card has no balloon and no such button, and speaks of a pet without a
        // name.
        var pet = Game.PetsEscapedList.Count > 0 ? FerrixShelterController.GetPet(Game.PetsEscapedList[0]) : null;
        return Card(Width,
            pet == null ? null : Balloon(pet),
            Heading(string.Format(Localization.Localize("pet_got_away", "{0} got away!"), pet?.Name ?? Localization.Localize("a_pet", "A pet")), 78),
            Paragraph(Localization.Localize("rescue_all_pets", "Rescue all pets to complete the level")),
            Game.PetsEscapedList.Count == 0 ? null : Push("BringBack", $"{Localization.Localize("bring_back_upper", "BRING BACK")}   {LocalNumbers.Show(Econ.BringBackPetCost)}", Tone.Action, OnBringBackClicked, 780, 160, "coin"),
            LastRow(),
            Closer(OnRetryClicked));
    }

    static SceneObject Balloon(Pellix pet)
    {
        var flying = new PetFigure(pet) { Touchable = false };
        var figure = new SceneObject(pet.Name) { flying };
        figure.Size = new(240);
        var balloon = new SceneObject("balloon") { Pictures.Image("balloon") };
        balloon.Size = new(150, 237);
        var group = new SceneObject("Flying") { Width = 300, Height = 380, Content = { balloon.At(0, 40), figure.At(0, -70) } };
        // Figure and balloon hang in one group, so they sway together, 16 down and back.
        group.MoveBy(new(0, 16), 1.1f).Ease(Ease.InOutSine).Yoyo();
        return new SceneObject("Escaped") { Width = 300, Height = 360, Content = { group } };
    }

    SceneObject NoMoreWords()
    {
        // A player who only asked may still have words on the board, so a hint is offered in that
        // case alone.
        var isAsked = Condition == LoseCondition.VoluntaryFail;
        // New letters and hints need enough tiles to choose from; below MIN_LETTERS neither is
        // offered, and a new column may be the only way on.
        var canShuffle = Board.GetTilesWithSelectableLetters().Count() >= FerrixGameUIController.MIN_LETTERS;
        return Card(Width,
            Heading(isAsked ? Localization.Localize("retry_question_upper", "RETRY?") : Localization.Localize("no_more_words_upper", "NO MORE WORDS"), 88),
            Paragraph(isAsked
                ? Localization.Localize("retry_explanation", "Are you sure you want to retry? You can also use a Powerup to keep playing.")
                : Localization.Localize("no_more_words_explanation", "There are no more words to make with the current letters! Use a powerup or retry the level!")),
            canShuffle ? Offer("OfferShuffle", "shuffle", Localization.Localize("new_letters_upper", "NEW LETTERS"), Game.RefreshPrice, Tone.Forward, () => Board.OnRefreshHintClicked()) : null,
            Board.currentColumns.Count < FerrixGameUIController.MAX_COLUMNS ? Offer("OfferColumn", "plus", Localization.Localize("new_column_upper", "NEW COLUMN"), Econ.PowerupCostAddColumn, Tone.Calm, () => Board.OnAddColumnClicked()) : null,
            isAsked && canShuffle ? Offer("OfferHint", "bulb", Localization.Localize("show_word_upper", "SHOW A WORD"), Econ.PowerupCostWordHint, Tone.Calm, () => Board.OnHintClicked()) : null,
            LastRow(),
            Closer(OnCloseButtonClicked));
    }

    /// <summary>Who lacks the coins comes back here from the store.</summary>
    SceneObject Offer(string name, string icon, string text, decimal price, Tone tone, Action use) =>
        Push(name, $"{text}   {(price > 0 ? LocalNumbers.Show(price) : Localization.Localize("free_upper", "FREE"))}", tone, () =>
        {
            // Only looks at the balance, and leads to the store if it is too small; the card then
            // stays open. Nothing is charged here. The price is the one read when the card was
            // built, and 0 passes with any balance that isn't negative.
            if (!FerrixGameMode.CanPay(price))
                return;
            Close();
            use();
        }, 780, 140, icon).Object;

    SceneObject LastRow()
    {
        var retry = Push("RetryLevel", Localization.Localize("retry_upper", "RETRY"), Condition == LoseCondition.PetEscaped ? Tone.Forward : Tone.Quiet, OnRetryClicked, Half, 130, "heart-broken");
        var video = Push("WatchVideo", Localization.Localize("plus_life_upper", "+1 LIFE"), Tone.Quiet, OnWatchVideoClicked, Half, 130, "video");
        // Without video ads the button stays in its place but can't be pressed.
        video.Interactable = AdsUIController.VideoAdsAllowed;
        return Choices(28, retry, video);
    }

    /// <summary>
    /// Same as the closing button, so the back key too costs a life unless the player had asked to
    /// retry.
    /// </summary>
    protected internal override void OnBackKey() => OnCloseButtonClicked();

    void OnRetryClicked()
    {
        // A second tap while the card closes would take another life and restart once more.
        if (IsClosing)
            return;
        // Comes before RestartLevel, which sets the level's powerup counts back to 0.
        TrackLevelFail();
        FerrixPlayer.Instance!.DebitLife(1);
        Game.RestartLevel();
        Close();
    }

    void OnCloseButtonClicked()
    {
        // A level that has stopped can't simply go on, so leaving the card means another try. Only
        // a player who asked to retry gets the same board back.
        if (Condition != LoseCondition.VoluntaryFail)
        {
            OnRetryClicked();
            return;
        }
        Board.ResumePlay();
        Close();
    }

    void OnBringBackClicked()
    {
        // CanPay comes first because it leads to the store when coins are lacking, which
        // BringBackPets doesn't. BringBackPets takes the coins, puts the pets back in the queue
        // and resumes play, so only closing is left. If either says no, the card stays.
        if (FerrixGameMode.CanPay(Econ.BringBackPetCost, TrackerPurchasePoints.Pet_Return_OOC) && Game.BringBackPets())
            Close();
    }

    void OnWatchVideoClicked()
    {
        // A voluntary retry has no placement of its own and falls to unknown, with an empty
        // source.
        var (tag, source) = Condition switch
        {
            LoseCondition.NoMoreWords => (AdPlacementTag.rewarded_ads_out_of_words, "Out of Words Ads"),
            LoseCondition.PetEscaped => (AdPlacementTag.rewarded_ads_pet_escaped, "Pet Escaped Ads"),
            _ => (AdPlacementTag.unknown, ""),
        };
        // The life comes in the callback, not with the tap. The card stays open, and the level
        // isn't resumed by it.
        Features.Tell(feature => feature.ShowVideo(tag.ToString(), () => FerrixPlayer.Instance!.CreditLife(1, source)));
    }

    /// <summary>
    /// Failures go out under the same event name as wins would suggest; the entry Level Failed
    /// tells the reason, such as Balloon Escape for an escaped pet.
    /// </summary>
    void TrackLevelFail() => App.Tracker.track("Level Complete", new()
    {
        ["Level Failed"] = Condition switch { LoseCondition.PetEscaped => "Balloon Escape", LoseCondition.VoluntaryFail => "Retried Level", _ => "Out of Words" },
        ["Total Hints Used"] = FerrixGameUIController.HintsUsed,
        ["Total New Columns Used"] = FerrixGameUIController.NewColumnsUsed,
        ["Total Shuffles Used"] = FerrixGameUIController.ShufflesUsed,
    });
}
