namespace Game;

/// <summary>The lines of a chat and of a log as one text. Whatever players wrote stands there as they wrote it.</summary>
static class ClubText
{
    const string Name = "#C25A00", Notice = "#8A93B5", Words = "#1F2A52";

    /// <param name="unsent">The player's own lines that are still under way.</param>
    public static string Chat(IEnumerable<string> lines, string me, IEnumerable<string> unsent) =>
        string.Join('\n', [.. lines.Select(Line), .. unsent.Select(line => $"{Said(me, Name)}{Colored(" " + line, Notice)}")]);

    public static string Log(IEnumerable<string> lines) => string.Join('\n', lines.Select(line => Split(line, '|') is var (time, what) && what.Length > 0 ? Colored(time, Notice) + Colored(what, Words) : Colored(line, Words)));

    /// <summary>A bar marks what the club itself tells; otherwise a member's name stands before the first colon.</summary>
    static string Line(string line)
    {
        if (line.Contains('|'))
            return $"<i>{Colored(Split(line, '|').After.Trim(), Notice)}</i>";
        var (name, words) = Split(line, ':');
        return line.Contains(':') ? Said(name, Name) + Colored(words, Words) : Colored(line, Words);
    }

    static string Said(string name, string color) => Colored(name + ":", color);

    static (string Before, string After) Split(string line, char at) => line.IndexOf(at) is >= 0 and var place ? (line[..place], line[(place + 1)..]) : (line, "");

    static string Colored(string text, string color) => $"<color={color}>{RichText.Escape(text)}</color>";
}
