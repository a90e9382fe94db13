using System.Collections;
using Game;

namespace Ferrix;

/// <summary>
/// A column as a level keeps it: its pet, its letters and what is on them, one character for each tile, the lowest first. The board changes it with every
/// move, so that it can be saved at any time.
/// </summary>
public sealed class ColData
{
    public const char TILE_PROP_ON = 'x', TILE_PROP_NULL = '-', NoLetter = '-';

    public int Id;

    /// <summary>How many tiles it starts with and is filled up to.</summary>
    public int maxHeight;

    /// <summary>A pet stands on it.</summary>
    public bool initialPet;

    /// <summary>The pet's <see cref="PellixType"/>, or <see cref="PellixTypes.Open"/>.</summary>
    public int petType = PellixTypes.Open;

    public int petTimerCount;

    /// <summary>Those the level was drawn with; without any they are drawn by chance.</summary>
    public string? letters;

    /// <summary>Those it has now.</summary>
    public string? letterData;

    public string tileCrateData, tileSpiderwebData, tileBalloonData, tileButterflyData;

    public string? initialLetters => letters;

    /// <summary>How many tiles it has now.</summary>
    public int Height => letterData?.Length ?? 0;

    public ColData(int columnId, IDictionary stored)
    {
        Id = columnId;
        initialPet = stored["ip"] is true or "True";
        if (initialPet)
        {
            petType = stored.Contains("cpid") ? LooseValue.Read(stored["cpid"], 0) : PellixTypes.Open;
            petTimerCount = LooseValue.Read(stored["cptm"], 0);
        }
        maxHeight = LooseValue.Read(stored["mch"], 0);
        letters = stored["il"] as string;
        letterData = stored["ldt"] as string;
        tileCrateData = Flags("tlcr");
        tileSpiderwebData = Flags("tlsw");
        tileBalloonData = Flags("tlbl");
        tileButterflyData = Flags("tlbf");

        string Flags(string key) => stored[key] is string { Length: > 0 } flags ? flags : InitializeTilePropertyData(maxHeight);
    }

    public ColData(ColData other)
    {
        (Id, maxHeight, initialPet, petType, petTimerCount) = (other.Id, other.maxHeight, other.initialPet, other.petType, other.petTimerCount);
        (letters, letterData) = (other.letters, other.letterData);
        (tileCrateData, tileSpiderwebData, tileBalloonData, tileButterflyData) = (other.tileCrateData, other.tileSpiderwebData, other.tileBalloonData, other.tileButterflyData);
    }

    public Dictionary<string, object?> ToSerializableDictionary() => new()
    {
        ["ip"] = initialPet,
        ["cpid"] = petType,
        ["cptm"] = petTimerCount,
        ["mch"] = maxHeight,
        ["il"] = letters,
        ["ldt"] = letterData,
        ["tlcr"] = tileCrateData,
        ["tlsw"] = tileSpiderwebData,
        ["tlbl"] = tileBalloonData,
        ["tlbf"] = tileButterflyData,
    };

    public static string InitializeTilePropertyData(int height) => new(TILE_PROP_NULL, Math.Max(0, height));

    public static bool GetTileStatusFlag(string? flags, int index) => flags != null && index >= 0 && index < flags.Length && flags[index] == TILE_PROP_ON;

    public static string SetTileStatusFlag(string flags, int index, bool on) => Replace(flags, index, on ? TILE_PROP_ON : TILE_PROP_NULL);

    public bool IsTileCrate(int row) => GetTileStatusFlag(tileCrateData, row);
    public bool IsTileSpiderweb(int row) => GetTileStatusFlag(tileSpiderwebData, row);
    public bool IsTileBalloon(int row) => GetTileStatusFlag(tileBalloonData, row);

    public void SetTileCrate(int row, bool on) => tileCrateData = SetTileStatusFlag(tileCrateData, row, on);
    public void SetTileSpiderweb(int row, bool on) => tileSpiderwebData = SetTileStatusFlag(tileSpiderwebData, row, on);
    public void SetTileBalloon(int row, bool on) => tileBalloonData = SetTileStatusFlag(tileBalloonData, row, on);

    /// <summary>Its letter can be chosen.</summary>
    public bool IsTileFree(int row) => !IsTileCrate(row) && !IsTileSpiderweb(row);

    public void AddTile(char letter, bool fromBottom)
    {
        letterData = Joined(letterData ?? "", letter);
        tileCrateData = Joined(tileCrateData, TILE_PROP_NULL);
        tileSpiderwebData = Joined(tileSpiderwebData, TILE_PROP_NULL);
        tileBalloonData = Joined(tileBalloonData, TILE_PROP_NULL);
        tileButterflyData = Joined(tileButterflyData, TILE_PROP_NULL);

        string Joined(string tiles, char added) => fromBottom ? added + tiles : tiles + added;
    }

    /// <summary>Those above it move down.</summary>
    public void RemoveTile(int row)
    {
        if (row < 0 || row >= Height)
            return;
        letterData = Without(letterData!, row);
        tileCrateData = Without(tileCrateData, row);
        tileSpiderwebData = Without(tileSpiderwebData, row);
        tileBalloonData = Without(tileBalloonData, row);
        tileButterflyData = Without(tileButterflyData, row);
    }

    public void ModifyTileLetter(int index, char letter)
    {
        if (letterData != null)
            letterData = Replace(letterData, index, letter);
    }

    /// <summary>Grows at the top, or loses what is there.</summary>
    public void SetHeight(int height)
    {
        maxHeight = height;
        letterData = null;
        if (letters != null)
            letters = Fit(letters, NoLetter);
        tileCrateData = Fit(tileCrateData, TILE_PROP_NULL);
        tileSpiderwebData = Fit(tileSpiderwebData, TILE_PROP_NULL);
        tileBalloonData = Fit(tileBalloonData, TILE_PROP_NULL);
        tileButterflyData = Fit(tileButterflyData, TILE_PROP_NULL);

        string Fit(string tiles, char empty) => tiles.Length > height ? tiles[..height] : tiles.PadRight(height, empty);
    }

    /// <summary>Its pet has left.</summary>
    public void ClearPet() => (initialPet, petType, petTimerCount) = (false, PellixTypes.Open, 0);

    static string Replace(string text, int index, char by) => index < 0 || index >= text.Length ? text : string.Concat(text.AsSpan(0, index), [by], text.AsSpan(index + 1));

    static string Without(string text, int index) => index < text.Length ? text.Remove(index, 1) : text;
}
