using System.Text.RegularExpressions;

namespace Content.Blocks;

/// <summary>Reads the text file in which the block game's boards are drawn and its levels described.</summary>
sealed partial class BlockSource
{
    /// <summary>The kinds of goals, as the game numbers them.</summary>
    enum Goal { Columns = 1, Rows, Colour, Jellies, Stones }

    readonly Dictionary<string, List<BlockDrawing>> drawings = [];

    public List<BlockLevel> Levels { get; } = [];

    public BlockSource(string path)
    {
        var section = "";
        foreach (var band in File.ReadAllText(path).Trim().Split("\n\n"))
        {
            var lines = band.Split('\n').ToList();
            if (lines[0].StartsWith("= "))
            {
                section = Word().Match(lines[0]).Value;
                lines.RemoveAt(0);
            }
            if (section == "levels")
                Levels.AddRange(lines.Select(Level));
            else
                Draw(section, lines);
        }
    }

    public List<BlockDrawing> Of(string section) => drawings[section];

    /// <summary>The place in its part, from 1.</summary>
    int NumberOf(string section, string name) =>
        Of(section).FindIndex(drawing => drawing.Name == name) is >= 0 and var index ? index + 1 : throw new ContentException($"{section} has no \"{name}\"");

    /// <summary>The drawings of a band stand side by side below their names.</summary>
    void Draw(string section, List<string> lines)
    {
        if (!drawings.TryGetValue(section, out var drawn))
            drawings[section] = drawn = [];
        foreach (Match name in Name().Matches(lines[0]))
            drawn.Add(new(name.Value, [.. lines.Skip(1).Where(line => line.Length > name.Index && line[name.Index] != ' ').Select(line => line[name.Index..].Split(' ')[0])]));
    }

    /// <summary>Such as "12 hourglass  stones candle | a narrow waist".</summary>
    BlockLevel Level(string line)
    {
        var words = line.Split('|')[0].Split(' ', StringSplitOptions.RemoveEmptyEntries);
        var goals = words.Skip(2).Chunk(2).Select(goal => (Kind: Enum.Parse<Goal>(goal[0], ignoreCase: true), What: goal[1])).ToList();
        return new(int.Parse(words[0]), NumberOf("boards", words[1]), [.. goals.Select(goal => ((int)goal.Kind, int.TryParse(goal.What, out var amount) ? amount : 0))],
            Layout(Goal.Jellies, "jellies"), Layout(Goal.Stones, "stones"));

        int Layout(Goal kind, string section) => goals.Find(goal => goal.Kind == kind).What is { } name ? NumberOf(section, name) : 0;
    }

    [GeneratedRegex(@"\w+")]
    private static partial Regex Word();

    [GeneratedRegex(@"\S+")]
    private static partial Regex Name();
}

sealed record BlockLevel(int Number, int Board, (int Kind, int Amount)[] Goals, int Jellies, int Stones);
