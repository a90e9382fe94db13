/*
 * Keeps the state of a forest's trees and turns it into plain dictionaries and lists and back. The
 * trees are read from the first inner list alone, and Encode writes no other. Trees hands out the
 * stored items themselves, so a status set on one changes the map, and the counts are worked out
 * anew on each call.
 */
using System.Collections;
using Game;

namespace Zentivo;

/// <summary>The trees of a forest. It travels as it is saved.</summary>
public sealed class Map
{
    /// <summary>The first one holds the trees; there are no others so far.</summary>
    public List<List<MapItem>> area = [];

    public Map() { }
    public Map(List<MapItem> initialAreaItems) => area = [initialAreaItems];

    /// <summary>
    /// Ids run from 0, and the lowest ones are grown: Of(5, 2) has 0 and 1 grown. If grown exceeds
    /// trees, all are.
    /// </summary>
    public static Map Of(int trees, int grown) =>
        new([.. Enumerable.Range(0, trees).Select(id => new MapItem(MapItemType.Tree, id, id < grown ? TreeStatus.Grown : TreeStatus.Ungrown))]);

    /// <summary>Null when there is none.</summary>
    public List<MapItem>? GetForestData() => area.FirstOrDefault();

    public IEnumerable<MapItem> Trees => GetForestData()?.Where(item => item.type == MapItemType.Tree) ?? [];

    public bool ContainsDamagedTrees => Trees.Any(tree => tree.status == TreeStatus.Damaged);

    public int CurrentForestGrowth(bool includeDamagedTrees) =>
        Trees.Count(tree => tree.status == TreeStatus.Grown || includeDamagedTrees && tree.status == TreeStatus.Damaged);

    /// <summary>
    /// There is one inner list even when the map has none; it is then empty.
    /// </summary>
    public Dictionary<string, object?> Encode() => new()
    {
        ["area"] = new List<object?> { (GetForestData() ?? []).Select(item => (object?)item.Encode(EncodableModel.TemplateModel.Server)).ToList() },
    };

    /// <summary>Null when that is no map.</summary>
    public static Map? Decode(object? json)
    {
        if (json is not IDictionary map || map["area"] is not IList areas)
            return null;
        // Entries of the wrong kind are skipped and the rest kept, so a partly damaged map still
        // loads. An empty outer list gives a map without trees, not null.
        return new() { area = [.. areas.OfType<IList>().Select(items => items.OfType<IDictionary>().Select(MapItem.Decode).ToList())] };
    }
}

public sealed class MapItem(string type, int id, int status) : EncodableModel
{
    [EncodeToSource("type", "type")] public string type = type;

    /// <summary>Its place in the forest's layout.</summary>
    [EncodeToSource("id", "id")] public int id = id;
    [EncodeToSource("status", "status")] public int status = status;

    internal static MapItem Decode(IDictionary json)
    {
        var item = new MapItem(MapItemType.Tree, 0, TreeStatus.Ungrown);
        item.Decode(json, TemplateModel.Server);
        return item;
    }
}

public static class MapItemType
{
    public const string Tree = "tree";
}

/// <summary>
/// These numbers are saved and encoded as they are, so changing one would alter the meaning of
/// forests already stored.
/// </summary>
public static class TreeStatus
{
    public const int Ungrown = 0, Grown = 1;

    /// <summary>Chopped by another player.</summary>
    public const int Damaged = 2;
}
