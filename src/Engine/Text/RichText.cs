/*
 * Turns a tagged string into plain text and a list of runs, each a stretch of that plain text in
 * one style. The inner Parse walks the source until it meets an opening tag that can be read,
 * applied and closed, writes what came before it, and calls itself for the inside with the changed
 * style. A tag that fails one of these tests stays in the text as ordinary characters. Places in
 * source and result drift apart with each tag left out, so runs are measured by the length of the
 * output so far.
 */
using System.Globalization;
using System.Text;
using SkiaSharp;

namespace Engine;

/// <summary>
/// Text with tags: <c>&lt;b&gt; &lt;i&gt; &lt;u&gt; &lt;size=40&gt; &lt;color=#RRGGBB&gt;</c> (also #RRGGBBAA and common names), each closed by its
/// <c>&lt;/…&gt;</c>. What isn't a complete pair is shown as it stands.
/// </summary>
public static class RichText
{
    const int BoldWeight = 700;

    /// <summary>Makes foreign text, such as a player's name, safe to put among tags.</summary>
    public static string Escape(string text) => text.Replace("<", "<\u200B");

    /// <summary>The text without its tags; the stretches between them are added to <paramref name="runs"/>.</summary>
    internal static string Parse(string text, TextStyle style, List<TextRun> runs)
    {
        // Without tags the source itself is returned. Here an empty text still gets its run, while
        // the path below adds none for an empty stretch: "<b></b>" leaves the list as it was.
        if (!text.Contains('<'))
        {
            runs.Add(new(0, text.Length, style));
            return text;
        }
        var shown = new StringBuilder(text.Length);
        Parse(text, 0, text.Length, style, shown, runs);
        return shown.ToString();
    }

    static void Parse(string text, int start, int end, TextStyle style, StringBuilder shown, List<TextRun> runs)
    {
        var from = start;
        for (var i = start; i < end; i++)
        {
            // The search for the closing tag stops at the end of the enclosing pair, so pairs
            // can't overlap. In "<b><i>x</b></i>" the inside of b ends before </b>, the i finds no
            // partner there, and "<i>x" appears in bold, followed by a plain "</i>".
            if (text[i] != '<' || ReadTag(text, i, end) is not { } tag || Apply(tag, style) is not { } inner
                || FindClose(text, tag, end) is not { } close)
                continue;
            Show(from, i);
            Parse(text, tag.End, close, inner, shown, runs);
            // Goes on behind the closing tag; one less for i, because the loop adds one.
            from = text.IndexOf('>', close) + 1;
            i = from - 1;
        }
        Show(from, end);

        void Show(int first, int last)
        {
            if (first == last)
                return;
            // Counted in the shown text: "a<b>bc</b>" gives the runs 0 to 1 and 1 to 3.
            runs.Add(new(shown.Length, shown.Length + last - first, style));
            shown.Append(text, first, last - first);
        }
    }

    /// <summary>An opening tag; <see cref="End"/> is the place after it.</summary>
    readonly record struct Tag(string Name, string Value, int End);

    /// <summary>
    /// Reads what lies between '&lt;' and the next '&gt;' before the end, or gives null if there is
    /// none. Names become lower case and quotes around a value go, so &lt;SIZE="40"&gt; is size
    /// with 40. A closing tag is read the same way, with its slash as part of the name.
    /// </summary>
    static Tag? ReadTag(string text, int start, int end)
    {
        var close = text.IndexOf('>', start, end - start);
        if (close < 0)
            return null;
        var inside = text.AsSpan(start + 1, close - start - 1);
        var equals = inside.IndexOf('=');
        var name = equals < 0 ? inside : inside[..equals];
        return new(name.ToString().ToLowerInvariant(), equals < 0 ? "" : inside[(equals + 1)..].Trim('"').ToString(), close + 1);
    }

    /// <summary>Where the closing tag that belongs to this one begins.</summary>
    static int? FindClose(string text, Tag tag, int end)
    {
        var depth = 1;
        for (var i = tag.End; i < end; i++)
        {
            if (text[i] != '<' || ReadTag(text, i, end) is not { } next)
                continue;
            // Tags of the same name nest: from the first tag in "<b>a<b>b</b>c</b>" the depth goes
            // 2, 1, 0, and the last closing tag is the one returned.
            if (next.Name == tag.Name)
                depth++;
            else if (next.Name.Length == tag.Name.Length + 1 && next.Name[0] == '/' && next.Name.EndsWith(tag.Name, StringComparison.Ordinal) && --depth == 0)
                return i;
        }
        return null;
    }

    /// <summary>
    /// Null for an unknown name or a value that can't be used, which leaves the tag visible. Bold
    /// never makes a font lighter: a weight of 900 stays 900.
    /// </summary>
    static TextStyle? Apply(Tag tag, TextStyle style) => tag switch
    {
        { Name: "b", Value: "" } => style with { Font = style.Font with { Weight = Math.Max(style.Font.Weight, BoldWeight) } },
        { Name: "i", Value: "" } => style with { Font = style.Font with { Italic = true } },
        { Name: "u", Value: "" } => style with { Underlined = true },
        { Name: "size" } when float.TryParse(tag.Value, CultureInfo.InvariantCulture, out var size) && size > 0 => style with { Size = size },
        { Name: "color" } when ReadColor(tag.Value) is { } color => style with { Color = color },
        _ => null,
    };

    static SKColor? ReadColor(string value)
    {
        if (names.TryGetValue(value, out var named))
            return named;
        if (value.Length is not (7 or 9) || value[0] != '#' || !uint.TryParse(value.AsSpan(1), NumberStyles.HexNumber, null, out var digits))
            return null;
        // SKColor wants alpha in the highest byte. Six digits get full alpha; with eight, alpha
        // moves from the end to the front, so #11223380 becomes 0x80112233.
        return value.Length == 7 ? new SKColor(digits | 0xFF000000) : new SKColor(digits >> 8 | digits << 24);
    }

    static readonly Dictionary<string, SKColor> names = new(StringComparer.OrdinalIgnoreCase)
    {
        ["white"] = SKColors.White, ["black"] = SKColors.Black, ["red"] = SKColors.Red, ["green"] = SKColors.Green, ["blue"] = SKColors.Blue,
        ["yellow"] = SKColors.Yellow, ["orange"] = SKColors.Orange, ["purple"] = SKColors.Purple, ["brown"] = SKColors.Brown,
        ["cyan"] = SKColors.Cyan, ["magenta"] = SKColors.Magenta, ["grey"] = SKColors.Gray, ["gray"] = SKColors.Gray,
        ["lime"] = SKColors.Lime, ["navy"] = SKColors.Navy, ["teal"] = SKColors.Teal, ["silver"] = SKColors.Silver,
    };
}
