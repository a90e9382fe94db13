/*
 * Shows the goal of the level before play: portraits of the pets, how many to rescue, and a button
 * to begin. View reads the level from the board's controller, and Pets gathers the kinds from the
 * board and the running game. Begin closes the card only if a life is left, while the closer and
 * the back key both lead to the lobby.
 */
using Animals;
using Game;
using static Game.Look;

namespace Ferrix;

/// <summary>Who is to be brought home. Without a life the player can't begin yet.</summary>
public sealed class FerrixLevelIntroPopup : Popup
{
    const int MAX_PORTRAITS = 8, InRow = 4;
    const float Portrait = 170;

    static FerrixGameUIController? Board => FerrixGameUIController.Instance;

    protected override SceneObject View()
    {
        var level = Board?.currentData;
        var count = level?.petsRequired ?? 0;
        return Card(900,
            Heading(string.Format(Localization.Localize("level_#_upper", "LEVEL {0}"), App.Meta.PlayerLevel), 100),
            PetRow.View(Pets().Take(MAX_PORTRAITS), Portrait, InRow),
            Paragraph(string.Format(Localization.Localize("rescue_#_pets", "Rescue {0} {1} to complete the level!"), count, FerrixGameUIController.PetsWord(count)), 50),
            Push("PlayLevel", Localization.Localize("play_upper", "PLAY"), Tone.Action, Begin, 620, 170),
            Closer(GoHome));
    }

    /// <summary>Those on the board first, then those to come, then those at home.</summary>
    static IEnumerable<PellixType> Pets()
    {
        if (Board is not { currentData: { } level } || FerrixController.Instance?.currentGame is not { } game)
            return [];
        // The order matters, as View shows only the first eight. Columns are checked with IsKind
        // before their number is cast to a kind.
        return level.colData.Where(column => column.initialPet && PellixTypes.IsKind(column.petType)).Select(column => (PellixType)column.petType).Concat(game.PetsSpawnList).Concat(game.PetsCapturedList);
    }

    protected internal override void OnBackKey() => GoHome();

    void GoHome()
    {
        App.Meta.LoadScene(SceneType.Lobby, immediate: false);
        Close();
    }

    void Begin()
    {
        // Lives are brought up to date first, so the check below counts one that has come back
        // meanwhile.
        FerrixPlayer.Instance!.RefreshPlayerLives();
        if (FerrixPlayer.Instance.livesBalance < 1)
        {
            LeadTo(new FerrixOutOfLivesPopup(), () => new FerrixLevelIntroPopup());
            return;
        }
        App.Tracker.track("Level Start", new() { ["Coin Balance"] = Currency.Coins.Balance });
        Close();
    }
}
