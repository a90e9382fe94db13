using System.Buffers;
using System.Globalization;
using System.Numerics;
using System.Runtime.InteropServices;
using System.Text;

namespace Engine;

/// <summary>A stored value, null once it is deleted, and the number of the change that brought it: of two for one key the later holds.</summary>
sealed record Entry(object? Value, long Number);

/// <summary>
/// An entry as a line of text that can prove itself: checksum, number, kind, key and value. A damaged line is known as such and costs no other.
/// </summary>
/// <param name="IsLast">The changes that belong together end here.</param>
sealed record PreferenceLine(string Key, Entry Entry, bool IsLast)
{
    const int ChecksumLength = 8;
    const char Int = 'i', Float = 'f', Text = 't', Deleted = '-', Open = '+';

    public void Write(IBufferWriter<byte> writer)
    {
        var (kind, value) = Entry.Value switch
        {
            null => (Deleted, ""),
            int number => (Int, number.ToString(CultureInfo.InvariantCulture)),
            float number => (Float, number.ToString("R", CultureInfo.InvariantCulture)),
            var text => (Text, Escape((string)text)),
        };
        var line = Encoding.UTF8.GetBytes($"\t{Entry.Number}\t{kind}{(IsLast ? "" : Open)}\t{Escape(Key)}\t{value}\n");
        writer.Write(Encoding.UTF8.GetBytes(Checksum(line.AsSpan(..^1)).ToString("x8")));
        writer.Write(line);
    }

    /// <summary>Null for a line that isn't as it was written.</summary>
    public static PreferenceLine? Read(ReadOnlySpan<byte> line) =>
        line.Length > ChecksumLength && uint.TryParse(line[..ChecksumLength], NumberStyles.AllowHexSpecifier, null, out var checksum)
            && checksum == Checksum(line[ChecksumLength..])
            && Encoding.UTF8.GetString(line).Split('\t') is [_, var number, [var kind, ..] mark, var key, var value]
            && long.TryParse(number, out var change) && Value(kind, value) is { } stored
            ? new(Unescape(key), new(kind == Deleted ? null : stored, change), mark.Length == 1)
            : null;

    static object? Value(char kind, string value) => kind switch
    {
        Int => int.TryParse(value, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out var number) ? number : null,
        Float => float.TryParse(value, NumberStyles.Float, CultureInfo.InvariantCulture, out var number) ? number : null,
        Text => Unescape(value),
        Deleted => value,
        _ => null,
    };

    static string Escape(string text) =>
        text.AsSpan().ContainsAny('\\', '\n', '\t') ? text.Replace(@"\", @"\\").Replace("\n", @"\n").Replace("\t", @"\t") : text;

    static string Unescape(string text)
    {
        if (!text.Contains('\\'))
            return text;
        var plain = new StringBuilder(text.Length);
        for (var i = 0; i < text.Length; i++)
            plain.Append(text[i] != '\\' || i + 1 == text.Length ? text[i] : text[++i] switch { 'n' => '\n', 't' => '\t', var other => other });
        return plain.ToString();
    }

    static uint Checksum(ReadOnlySpan<byte> bytes)
    {
        var sum = uint.MaxValue;
        var words = MemoryMarshal.Cast<byte, ulong>(bytes);
        foreach (var word in words)
            sum = BitOperations.Crc32C(sum, word);
        foreach (var rest in bytes[(words.Length * sizeof(ulong))..])
            sum = BitOperations.Crc32C(sum, rest);
        return ~sum;
    }
}
