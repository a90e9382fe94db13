using System.Collections;
using Game;

namespace Ferrix;

/// <summary>A level: its columns from left to right, and how many pets it has. Level files, saved games and the level editor keep it in the same form.</summary>
public sealed partial class FerrixLevelData
{
    public readonly List<ColData> colData = [];
    public int level;

    /// <summary>So many pets stand on the board from the beginning, and as long as others wait.</summary>
    public int totalInitialPets;

    /// <summary>Pets that come later.</summary>
    public int petsExtra;

    /// <summary>In percent; kept for those who draw levels.</summary>
    public float crateChance, spiderWebChance, balloonChance;
    public int butterflyAmount;

    /// <summary>How many must come home to win.</summary>
    public int petsRequired => totalInitialPets + petsExtra;

    public FerrixLevelData() { }

    public FerrixLevelData(FerrixLevelData other) : this(other.ToSerializableDictionary()) { }

    /// <summary>Of the columns alone, for trying something out.</summary>
    public FerrixLevelData Copy()
    {
        var copy = new FerrixLevelData { level = level };
        copy.colData.AddRange(colData.Select(column => new ColData(column)));
        return copy;
    }

    public FerrixLevelData(IDictionary stored)
    {
        var economy = FerrixGameEcon.Instance;
        level = LooseValue.Read(stored["lvl"], 0);
        petsExtra = LooseValue.Read(stored["spr"], 0);
        totalInitialPets = LooseValue.Read(stored["tip"], 0);
        (crateChance, spiderWebChance, balloonChance) = (Chance("cratc", economy.TileChanceCrate), Chance("spdrc", economy.TileChanceSpiderweb), Chance("blonc", economy.TileChanceBalloon));
        butterflyAmount = LooseValue.Read(stored["bfamt"], 0);
        if (stored["c"] is not IEnumerable columns)
            return;
        foreach (var column in columns.OfType<IDictionary>())
            colData.Add(new(colData.Count, column));
        if (totalInitialPets < 1)
            totalInitialPets = colData.Count(column => column.initialPet);

        float Chance(string key, float usual) => stored.Contains(key) ? LooseValue.Read(stored[key], 0f) : usual;
    }

    public Dictionary<string, object?> ToSerializableDictionary() => new()
    {
        ["lvl"] = level,
        ["spr"] = petsExtra,
        ["tip"] = totalInitialPets,
        ["c"] = colData.Select(column => column.ToSerializableDictionary()).ToList(),
        ["cratc"] = crateChance,
        ["spdrc"] = spiderWebChance,
        ["blonc"] = balloonChance,
        ["bfamt"] = butterflyAmount,
    };

    public string ToJSON() => Json.Write(ToSerializableDictionary());

    /// <summary>Null for a text that holds no level.</summary>
    public static FerrixLevelData? FromJSON(string json) => Json.Read(json) is IDictionary stored && stored["c"] is IList { Count: > 0 } ? new(stored) : null;

    /// <summary>Puts it at the place of its <see cref="ColData.Id"/>.</summary>
    public void AddColumn(ColData column) => colData.Insert(Math.Clamp(column.Id, 0, colData.Count), column);

    /// <summary>How often each letter stands on the board.</summary>
    public Dictionary<char, int> GetAllLettersCounter() => colData.SelectMany(column => column.letterData ?? "").CountBy(letter => letter).ToDictionary();
}
