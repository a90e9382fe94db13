using Game;

namespace Ombrel;

/// <summary>All boards in the order of their files, read once on another thread.</summary>
public static class OmbrelLevels
{
    static Task<List<OmbrelLevel.Stored>>? stored;

    static Task<List<OmbrelLevel.Stored>> All => stored ??=
        Task.Run(() => Resources.List($"game/{GameNames.Ombrel}/Levels").SelectMany(file => BuiltInData.Read<List<OmbrelLevel.Stored>>(file) ?? []).ToList());

    public static bool AreRead => All.IsCompleted;

    public static int Count => All.Result.Count;

    /// <summary>Untouched; null after the last one.</summary>
    /// <param name="level">From 1.</param>
    public static OmbrelLevel? Get(int level) => level <= Count ? new(All.Result[level - 1]) : null;
}
