using Game;
using SkiaSharp;

namespace QMB.Minigames;

/// <summary>A stretch of the ladder that each small game has, with its checkpoints.</summary>
public sealed class MinigameLevelRank(int level, decimal percentage, string name, IEnumerable<int> checkpoints)
{
    public enum RankNames { None, Gold, Platinum, Ruby, Diamond, Master }

    static readonly Dictionary<string, string> colors = new()
    {
        ["None"] = "#626262", ["Gold"] = "#BD9C13", ["Platinum"] = "#8061B7", ["Ruby"] = "#E1163C", ["Diamond"] = "#62B4F3", ["Master"] = "#FFAF26",
    };

    /// <summary>The player level at which it begins.</summary>
    public int rankLevel { get; } = level;

    /// <summary>So many of a hundred players come this far.</summary>
    public decimal percentPlayersComplete { get; } = percentage;

    public string rankName { get; } = name;

    /// <summary>Levels into the rank. At the last one the next rank begins.</summary>
    public List<int> rankCheckpoints { get; } = [.. checkpoints];

    public SKColor Color => ColorOf(rankName);

    /// <summary>Of the icon "ranks/NAME"; null for the first rank, which has none.</summary>
    public string? Badge => rankLevel > 0 && colors.ContainsKey(rankName) && rankName != nameof(RankNames.None) ? rankName.ToLowerInvariant() : null;

    /// <summary>As players read it: empty for the first.</summary>
    public string Title => TitleOf(rankName);

    /// <summary>Such as "GOLD II"; empty for who has just begun.</summary>
    public static string StandingOf(string name, int checkpoints) =>
        (TitleOf(name), checkpoints) is ("", 0) ? "" : $"{TitleOf(name)} {MinigamesUtils.RomanNumeralize(checkpoints)}".Trim();

    static string TitleOf(string name) => name == nameof(RankNames.None) ? "" : name.ToUpperInvariant();

    public static string RankIndexToName(int index) => $"{(Enum.IsDefined((RankNames)index) ? (RankNames)index : RankNames.None)}";

    public static SKColor ColorOf(string name) => Palette.Hex(colors.GetValueOrDefault(name, colors["None"]));
}
