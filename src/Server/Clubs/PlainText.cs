using System.Globalization;

namespace Server;

/// <summary>What players write to each other: one line, without signs that nobody sees.</summary>
static class PlainText
{
    public static string Read(string written, int longest)
    {
        var line = string.Join(' ', new string([.. written.Select(sign => char.IsControl(sign) || char.IsWhiteSpace(sign) || char.GetUnicodeCategory(sign) is UnicodeCategory.Format ? ' ' : sign)])
            .Split(' ', StringSplitOptions.RemoveEmptyEntries));
        return line.Length <= longest ? line : throw new Refusal("This text is too long");
    }

    /// <summary>Names also stay clear of the signs that part a chat line.</summary>
    public static string ReadName(string written, int longest)
    {
        var name = Read(written.Replace('|', ' ').Replace(':', ' '), longest);
        return name.Length > 0 ? name : throw new Refusal("A name is needed");
    }
}
