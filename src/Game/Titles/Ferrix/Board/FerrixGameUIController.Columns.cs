/*
 * Fills the board's columns: AddNewCol makes an empty one for a record, and the two coroutines
 * then drop letters and a pet into it, pausing before each tile. A pet must come after the
 * letters, since a column looks for it only on top. Tiles and records have to stay in step, which
 * leaveRecord governs.
 */
using Animals;
using System.Collections;
using Game;

namespace Ferrix;

public sealed partial class FerrixGameUIController
{
    const float BetweenLetters = 0.05f, BeforePet = 0.02f;

    /// <summary>At the place that its record names.</summary>
    public FerrixGameColumn AddNewCol(ColData record)
    {
        var column = new FerrixGameColumn { myData = record };
        var view = new SceneObject("Column") { Size = Vector2.Zero, Content = { column } };
        // An Id out of range goes to the nearest end, so 9 among four columns comes last. List and
        // siblings use the same place.
        var place = Math.Clamp(record.Id, 0, columns.Count);
        columns.Insert(place, column);
        View.Stacks.Add(view);
        view.SiblingIndex = place;
        return column;
    }

    /// <summary>They drop in one after the other, the lowest first.</summary>
    public IEnumerator AddLettersToColumn(FerrixGameColumn column, IEnumerable<char> letters, bool initialPopulation)
    {
        var record = column.myData;
        var first = gamemode.BackupLevelData?.colData.Find(other => other.Id == record.Id);
        foreach (var (index, letter) in letters.ToArray().Index())
        {
            yield return Wait.Seconds(BetweenLetters);
            var tile = FerrixLetterTile.View(ClickTile);
            tile.SetLetter(letter);
            column.Object.Add(tile);
            tile.SetDimension(View.Resizer.CurrentTileSize);
            column.AddTile(tile, leaveRecord: initialPopulation);
            if (!initialPopulation && first != null)
            {
                var row = tile.RowIndex;
                // index counts the new letters and row is where the tile now stands, so the first
                // new letter takes the flags of row 0 in the backup, even if it lands in row 3.
                record.SetTileCrate(row, first.IsTileCrate(index));
                record.SetTileBalloon(row, first.IsTileBalloon(index));
                record.SetTileSpiderweb(row, first.IsTileSpiderweb(index));
            }
            tile.ShowFlags();
        }
        yield return Wait.FixedStep;
    }

    public IEnumerator AddPetToColumn(FerrixGameColumn column, int kind, int timer)
    {
        // A number that is no kind of pet ends the routine with no pause and no tile.
        if (!PellixTypes.IsKind(kind))
            yield break;
        yield return Wait.Seconds(BeforePet);
        var pet = FerrixPetTile.View(FerrixShelterController.GetPet((PellixType)kind));
        column.Object.Add(pet);
        pet.SetDimension(View.Resizer.CurrentTileSize);
        column.AddTile(pet, leaveRecord: true);
        pet.DisplayPet(timer);
        // Pets look towards the middle: of four columns, 0 and 1 face right, 2 and 3 left.
        pet.Face(right: column.Id < columns.Count / 2f);
    }

    public void ClearPets()
    {
        foreach (var column in columns)
            column.DestroyPet();
    }

    /// <summary>The records count their places anew.</summary>
    void Renumber()
    {
        // Ids must match the list again after it changes, because AddNewCol places by Id and
        // AddLettersToColumn finds the backup by it.
        for (var i = 0; i < currentData!.colData.Count; i++)
            currentData.colData[i].Id = i;
    }
}
