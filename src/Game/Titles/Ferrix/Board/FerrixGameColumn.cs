using Game;

namespace Ferrix;

/// <summary>A stack of cushions, the lowest first, with at most one pet on top. It is bound to its record, which changes with it.</summary>
public sealed class FerrixGameColumn : Component
{
    /// <summary>New tiles fall from so many rows above the floor.</summary>
    const int DropRows = 10;

    readonly List<FerrixGameTile> tiles = [];

    public required ColData myData { get; init; }

    /// <summary>Of a row.</summary>
    public float PixelsPerTile { get; set; } = 100;

    public IReadOnlyList<FerrixGameTile> myTiles => tiles;
    public int Id => myData.Id;

    public bool HasPet => GetPetTile() != null;
    public FerrixPetTile? GetPetTile() => tiles.Count > 0 ? tiles[^1] as FerrixPetTile : null;
    public int GetLetterHeight() => tiles.Count - (HasPet ? 1 : 0);
    public IEnumerable<FerrixLetterTile> GetLetterTiles() => tiles.OfType<FerrixLetterTile>();

    public float HeightOf(int row) => (row + 0.5f) * PixelsPerTile;

    /// <param name="leaveRecord">The record has the letter already.</param>
    public void AddTile(FerrixGameTile tile, bool leaveRecord)
    {
        tiles.Add(tile);
        tile.column = this;
        if (!leaveRecord && tile is FerrixLetterTile letter)
            myData.AddTile(letter.myCharacter, fromBottom: false);
        tile.Object.Position = new(0, DropRows * PixelsPerTile);
        tile.FallToPosition(HeightOf(tiles.Count - 1), initial: true, moveUp: false);
    }

    /// <summary>What lies above a gap sinks.</summary>
    public void RefreshTiles(bool moveUp)
    {
        for (var row = 0; row < tiles.Count; row++)
            if (tiles[row].RestsAt != HeightOf(row))
                tiles[row].FallToPosition(HeightOf(row), initial: false, moveUp);
    }

    public void RemoveTile(FerrixGameTile tile)
    {
        var row = tiles.IndexOf(tile);
        if (row < 0)
            return;
        tiles.RemoveAt(row);
        if (tile is FerrixLetterTile)
            myData.RemoveTile(row);
    }

    public void DestroyPet()
    {
        if (GetPetTile() is not { } pet)
            return;
        tiles.Remove(pet);
        pet.Object.Destroy();
    }
}
