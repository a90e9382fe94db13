/*
 * Plays out what a submitted word sets off. SubmitWord runs DoEndOfTurnGridResolution while
 * processingPetAnimation is held, and the steps follow in a fixed order: pets go home, victory is
 * checked, balloons rise, emptied columns are refilled, and waiting pets come in. Each step works
 * on the board as the one before left it, so the check for a remaining word comes only after the
 * refill. The lock is released at the end or on victory.
 */
using Animals;
using System.Collections;
using Game;

namespace Ferrix;

public sealed partial class FerrixGameUIController
{
    const float BalloonPause = 0.25f, BalloonSpeed = 700, PetPause = 0.8f;
    const string FirstRefill = "og";

    /// <summary>What follows each word. Nothing else is taken until it is over, and it may wait for what the player decides about escaped pets.</summary>
    IEnumerator DoEndOfTurnGridResolution()
    {
        yield return CheckPetCapture();
        if (CheckVictory())
        {
            processingPetAnimation = false;
            yield break;
        }
        yield return ProcessBalloons();
        // When an escape ends the level, the turn stops here, still locked, until the list of
        // escaped pets has been emptied from elsewhere.
        yield return Wait.For(() => !HACK_InstantFailEscape || gamemode.PetsEscapedList.Count == 0);
        yield return CheckColumns();
        yield return CheckAddPets();
        // CheckNoMorePets has already announced the loss when it returns true. Once the escaped
        // list is empty, pets that wait again are put on the board.
        if (CheckNoMorePets())
        {
            yield return Wait.For(() => gamemode.PetsEscapedList.Count == 0);
            yield return CheckAddPets();
        }
        else if (!FerrixRules.HasWord(currentData!))
        {
            yield return Wait.Seconds(PetPause);
            OnGameEnded(LoseCondition.NoMoreWords);
        }
        // A tutorial turn isn't saved; EndTutorial saves when the player goes on alone.
        if (!inTutorial)
            gamemode.SaveGame();
        processingPetAnimation = false;
        DoPlayerTurnComplete();
    }

    /// <summary>Pets without a cushion below them go home.</summary>
    IEnumerator CheckPetCapture()
    {
        var isAny = false;
        foreach (var column in columns.ToArray())
        {
            if (column.GetLetterHeight() > 0 || column.GetPetTile() is not { } pet)
                continue;
            isAny = true;
            column.RemoveTile(pet);
            pet.Object.MoveTo(View.Stage, keepWorldPlace: true);
            AudioController.Sounds?.PlayGeneralSound(AudioDefinition.GeneralClip.ExtraWordFound);
            gamemode.AddPetCaptured(pet.myPet.Type);
            // A copy for the callback, so that it shows who was home at this capture even if the
            // list has grown since.
            PellixType[] home = [.. gamemode.PetsCapturedList];
            yield return pet.AnimateCapture(View.Stage.FromScreen(View.Floor.ScreenPosition).Y, View.Home, () => View.ShowHome(home, currentData!.petsRequired, isTileRefillActive));
        }
        if (!isAny)
            AudioController.Sounds?.PlayGeneralSound(AudioDefinition.GeneralClip.WordFound);
    }

    bool CheckVictory()
    {
        if (gamemode.PetsCaptured < currentData!.petsRequired)
            return false;
        ClearPets();
        Win();
        return true;
    }

    /// <summary>Nothing lies on them: they float off one after the other, and take pets along.</summary>
    IEnumerator ProcessBalloons()
    {
        // All places are turned into tiles before anything is removed, because a place is a row
        // number and removing tiles would make it point elsewhere.
        var floating = columns.Select(column => (Column: column, Balloons: FerrixRules.Floating(currentData!, column.Id).Select(TileAt).ToList())).Where(found => found.Balloons.Count > 0).ToList();
        if (floating.Count == 0)
            yield break;
        yield return Wait.Seconds(BalloonPause);
        var isLost = false;
        foreach (var (column, balloons) in floating)
        {
            // One balloon carries the pet and the rest rise alone: of three balloons under a pet,
            // one takes it along and two follow by themselves.
            if (column.GetPetTile() is { } pet)
            {
                var carrier = balloons[0];
                balloons.RemoveAt(0);
                column.RemoveTile(carrier);
                column.RemoveTile(pet);
                pet.Object.MoveTo(View.Stage, keepWorldPlace: true);
                gamemode.AddPetEscaped(pet.myPet.Type);
                yield return pet.FlyAway(carrier.Object);
                pet.Object.Destroy();
                // Several pets may leave in one turn, but the loss is announced only for the
                // first.
                if (HACK_InstantFailEscape && !isLost)
                    OnGameEnded(LoseCondition.PetEscaped);
                isLost = true;
            }
            foreach (var balloon in balloons)
            {
                column.RemoveTile(balloon);
                balloon.Object.MoveTo(View.Stage, keepWorldPlace: true);
                var top = View.Stage.Box.Max.Y + balloon.Object.Height;
                // Distance over speed, so all rise equally fast: 1400 units take two seconds.
                yield return balloon.Object.MoveYTo(top, (top - balloon.Object.Y) / BalloonSpeed).Ease(Ease.InQuad);
                balloon.Object.Destroy();
            }
        }
    }

    /// <summary>Emptied columns are filled again, with what lay on their first letters.</summary>
    IEnumerator CheckColumns()
    {
        var empty = columns.Where(column => column.GetLetterHeight() == 0).ToList();
        if (empty.Count == 0)
            yield break;
        IReadOnlyList<char> batch;
        // The first refill of level 1 is always the letters o and g. Init resets the flag, so a
        // restarted level gets them again.
        if (currentData!.level == 1 && !doneItBefore)
        {
            doneItBefore = true;
            batch = [.. FirstRefill];
        }
        else
            batch = FerrixRules.DrawRefill(currentData, [.. empty.SelectMany(column => FerrixRules.FreeRows(column.myData, backupData))], UseEasyLetters);
        // The batch is dealt out in slices: for columns of height 5 and 4, the first gets letters
        // 0 to 4 and the second 5 to 8. A short batch leaves the later columns with fewer.
        foreach (var column in empty)
        {
            yield return AddLettersToColumn(column, batch.Take(column.myData.maxHeight), initialPopulation: false);
            batch = [.. batch.Skip(column.myData.maxHeight)];
        }
        if (!Player.IsExplained(TutorialId.ColumnRefill))
            yield return Wait.Seconds(empty.SelectMany(column => column.myTiles).Select(tile => tile.FallAnimationDuration).DefaultIfEmpty(0).Max());
    }

    /// <summary>As many pets as in the beginning are on the board while others wait. One looks at those that come, and otherwise plays on at once.</summary>
    IEnumerator CheckAddPets()
    {
        var waiting = gamemode.PetsSpawnList.Count;
        // GetNextPet comes last in the condition because it takes the pet off the list, which must
        // not happen without a column for it. With three initial pets, one on the board and one
        // waiting, one is added and the loop ends at two.
        while (columns.Count(column => column.HasPet) < currentData!.totalInitialPets && gamemode.PetsSpawnList.Count > 0
            && FerrixRules.ColumnForPet(currentData, inTutorial) is { } place && gamemode.GetNextPet() is { } next)
            yield return AddPetToColumn(columns[place], (int)next.Type, -1);
        UpdateTileRefillStatus();
        if (gamemode.PetsSpawnList.Count < waiting)
            yield return Wait.Seconds(PetPause);
    }

    void UpdateTileRefillStatus()
    {
        // Goes from true to false once per level, when the last waiting pet has come, so listeners
        // hear of it a single time.
        if (!isTileRefillActive || gamemode.PetsSpawnList.Count > 0)
            return;
        isTileRefillActive = false;
        UpdateProgressUI(skipAnimation: true);
        Guard.Tell(OnTileRefillStateChanged, static listener => listener(false));
    }

    /// <summary>
    /// More than a question: when it returns true, it has also ended the level.
    /// </summary>
    bool CheckNoMorePets()
    {
        if (gamemode.PetsSpawnList.Count > 0 || columns.Exists(column => column.HasPet))
            return false;
        OnGameEnded(LoseCondition.PetEscaped);
        return true;
    }
}
