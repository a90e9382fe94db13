/*
 * Turns the trees that a game sends as JSON into a text with one sign for each, and back. A tree's
 * place in the text is its id, so the order must be kept, and Change replaces one sign without
 * moving the others. A missing or empty map gives null, and a malformed one is refused.
 */
using System.Text.Json;

namespace Server;

/// <summary>A forest's trees, one sign for each: 0 for one still to grow, 1 for one that stands, 2 for a chopped one.</summary>
static class ForestMap
{
    public const char Bare = '0', Grown = '1', Chopped = '2';
    const int MostTrees = 100;

    /// <summary>Null when the game sends none.</summary>
    public static string? Read(JsonElement map)
    {
        if (map.ValueKind != JsonValueKind.Object || !map.TryGetProperty("area", out var areas) || areas.ValueKind != JsonValueKind.Array || areas.GetArrayLength() == 0)
            return null;
        var area = areas[0];
        if (area.ValueKind != JsonValueKind.Array || area.GetArrayLength() > MostTrees)
            throw new Refusal("This is no forest");
        var trees = area.EnumerateArray().Select((tree, place) => Status(tree, place)).ToArray();
        return trees.Length > 0 ? new(trees) : null;
    }

    public static object ForGames(string trees) => new { area = new[] { trees.Select((status, id) => new { type = "tree", id, status = status - Bare }).ToArray() } };

    public static string Change(string trees, int tree, char status) => $"{trees[..tree]}{status}{trees[(tree + 1)..]}";

    /// <summary>
    /// The third tree must have id 2, and its status 1 becomes '1'. A missing number is null, which
    /// fails the comparison and is refused.
    /// </summary>
    static char Status(JsonElement tree, int place) =>
        tree.ValueKind == JsonValueKind.Object && Number(tree, "id") == place && Number(tree, "status") is >= 0 and <= 2 and var status ? (char)(Bare + status) : throw new Refusal("This is no tree");

    static int? Number(JsonElement tree, string name) => tree.TryGetProperty(name, out var value) && value.ValueKind == JsonValueKind.Number && value.TryGetInt32(out var number) ? number : null;
}
