/*
 * Carries out the player's helpers: a word spelled out, new letters, and one more column. The
 * click handlers refuse while the board is locked or the tutorial runs, and otherwise ask the game
 * mode. RefreshHint and DoAddColumnHint change the board itself; their routines hold
 * processingPetAnimation until EndHelper lets go of it and checks whether the level is lost. Both
 * draw with GetSolvableRandomLetters. RenewAnswerReminder belongs to the end of a turn, where
 * DoPlayerTurnComplete calls it.
 */
using System.Collections;
using Game;

namespace Ferrix;

public sealed partial class FerrixGameUIController
{
    const float RefreshSeconds = 1, NewColumnSeconds = 1.5f;
    const int Tries = 101;

    bool CanUseHelper => AllowUserInput() && !inTutorial;

    IEnumerable<FerrixGameColumn> EmptiedColumns => columns.Where(column => column.myData.Height == 0);

    /// <summary>
    /// A full board still takes one when a column is empty, since AddColumnHint swaps that one out
    /// and the count stays the same.
    /// </summary>
    bool CanAddColumn => columns.Count < MAX_COLUMNS || EmptiedColumns.Any();

    /// <summary>Spells a word, if possible with what is chosen already. The player still has to send it.</summary>
    public void OnHintClicked()
    {
        if (!CanUseHelper || isValidWordSelected)
            return;
        ResumePlay();
        // Copied, because DeselectAllTiles empties the selection, and Spell needs these tiles to
        // prefer them over others with the same letter.
        var chosen = selection.ToList();
        if (!gamemode.OnHintClicked(Letters.CountOf(chosen.Select(tile => tile.myCharacter)), out var word))
            return;
        DeselectAllTiles();
        gamemode.SaveGame();
        Spell(word!, first: chosen);
        DoPlayerTurnComplete();
    }

    public void OnRefreshHintClicked()
    {
        if (!CanUseHelper)
            return;
        DeselectAllTiles();
        gamemode.OnRefreshHintClicked();
    }

    public void OnAddColumnClicked()
    {
        if (!CanUseHelper)
            return;
        DeselectAllTiles();
        gamemode.OnAddColumnClicked();
    }

    /// <summary>New letters for all that can be chosen.</summary>
    public IEnumerator RefreshHint()
    {
        ResumePlay();
        processingPetAnimation = true;
        var tiles = GetTilesWithSelectableLetters().ToList();
        // The board is ignored because all selectable letters are replaced. Record and tile both
        // change: the rules read the record, the player sees the tile.
        foreach (var (tile, letter) in tiles.Zip(GetSolvableRandomLetters(tiles.Count, ignoreBoard: true)))
        {
            tile.column!.myData.ModifyTileLetter(tile.RowIndex, letter);
            tile.SwapChar(letter);
        }
        gamemode.SaveGame();
        yield return Wait.Seconds(RefreshSeconds);
        EndHelper();
    }

    /// <returns>False when there is no room for one.</returns>
    public bool DoAddColumnHint()
    {
        if (!CanAddColumn)
            return false;
        StartRoutine(AddColumnHint());
        return true;
    }

    /// <summary>In place of an emptied one, or after the last.</summary>
    IEnumerator AddColumnHint()
    {
        ResumePlay();
        processingPetAnimation = true;
        // With columns 0 to 4 and number 2 emptied, the new one gets place 2; with none emptied it
        // gets 5.
        var place = columns.Count;
        if (EmptiedColumns.ToArray() is { Length: > 0 } emptied)
        {
            var old = emptied[LetterGetter.Dice.Next(emptied.Length)];
            place = old.Id;
            currentData!.colData.Remove(old.myData);
            columns.Remove(old);
            old.Object.Destroy();
        }
        // Read after the old record is gone: remaining heights of 5, 6 and 4 give six letters.
        var height = currentData!.colData.Select(column => column.maxHeight).DefaultIfEmpty(0).Max();
        var letters = string.Concat(GetSolvableRandomLetters(height, ignoreBoard: false));
        var record = new ColData(place, new Dictionary<string, object> { ["mch"] = height, ["ldt"] = letters });
        currentData.AddColumn(record);
        Renumber();
        var column = AddNewCol(record);
        View.Resizer.Recalculate();
        Player.powerupUsageNewColumnCurrentLevel++;
        Player.powerupUsageNewColumn++;
        Player.powerupUsageLifetime++;
        gamemode.SaveGame();
        yield return AddLettersToColumn(column, letters, initialPopulation: true);
        yield return Wait.Seconds(NewColumnSeconds);
        EndHelper();
    }

    void EndHelper()
    {
        processingPetAnimation = false;
        // The draw may have given up without finding a word, so a helper can still end in a lost
        // level.
        if (!FerrixRules.HasWord(currentData!))
            OnGameEnded(LoseCondition.NoMoreWords);
        DoPlayerTurnComplete();
    }

    /// <param name="ignoreBoard">They must have a word among themselves.</param>
    List<char> GetSolvableRandomLetters(int count, bool ignoreBoard)
    {
        var there = ignoreBoard ? new int[Letters.Count] : FerrixRules.LettersOf(currentData!);
        List<char> drawn;
        var tries = 0;
        // At most 101 draws: the first 100 are tested, the last is returned untested, so callers
        // can't count on a word. Counts are added per letter: two on the board and one drawn make
        // three.
        do
            drawn = [.. Enumerable.Range(0, count).Select(_ => UseEasyLetters ? LetterGetter.getRandomEasyLetter(there) : LetterGetter.getRandomLetter(there))];
        while (++tries < Tries && FerrixWordList.Instance!.TryFormWord([.. there.Zip(Letters.CountOf(drawn), (board, added) => board + added)]) == null);
        return drawn;
    }

    /// <summary>Who leaves now may be told later how the pet that is nearest to the ground gets there.</summary>
    void RenewAnswerReminder()
    {
        LocalNotificationsPlugin.KillNotification(NotificationType.LEVEL_ANSWER);
        if (columns.Where(column => column.HasPet).MinBy(column => column.GetLetterHeight()) is not { } lowest)
            return;
        var below = lowest.GetLetterTiles().Where(tile => tile.IsSelectable).Select(tile => tile.myCharacter).ToList();
        // Only a word that uses a letter under that pet is told; otherwise no reminder is left, as
        // the old one is already gone.
        if (FerrixWordList.Instance!.TryWordHint(Letters.CountOf(below), FerrixRules.LettersOf(currentData!)) is { } word && word.ToLowerInvariant().Any(below.Contains))
            GenericNotificationsManager.Instance?.RemindOf(word);
    }
}
