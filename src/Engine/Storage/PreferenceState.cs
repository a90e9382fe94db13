using System.Buffers;

namespace Engine;

/// <summary>
/// All entries, and their text: a count, that many entries as they once were, then each later change under the next number. Deleted entries stand
/// there too, so that an older text doesn't bring them back.
/// </summary>
sealed class PreferenceState
{
    /// <summary>The key of the first line.</summary>
    const string Count = "(entries)";

    public Dictionary<string, Entry> Entries { get; } = [];

    /// <summary>The number of the last change.</summary>
    public long Last { get; private set; }

    /// <summary>The text that it was read from lacks nothing up to the last change.</summary>
    public bool IsWhole { get; private set; }

    /// <summary>Bytes of that text up to the end of the last change. What a killed process had begun to write after it doesn't count.</summary>
    public int Length { get; private set; }

    /// <summary>Bytes of that text that tell how the entries once were.</summary>
    public int Beginning { get; private set; }

    /// <summary>Whatever happened to the text, every line that proves itself counts.</summary>
    public static PreferenceState Read(ReadOnlySpan<byte> text)
    {
        var read = new PreferenceState();
        var (older, isBroken, begun) = (0, false, new List<PreferenceLine>());
        for (var start = 0; text[start..].IndexOf((byte)'\n') is >= 0 and var length; start += length + 1)
        {
            if (PreferenceLine.Read(text.Slice(start, length)) is not { } line)
            {
                // At the end this was a write that was cut off; a good line after it shows that it was more.
                isBroken = true;
                continue;
            }
            if (start == 0 && line is { Key: Count, Entry.Value: int count })
            {
                (read.IsWhole, read.Last, read.Length, older) = (true, line.Entry.Number, length + 1, count);
                continue;
            }
            begun.Add(line);
            read.IsWhole &= !isBroken && (older > 0 ? line.Entry.Number <= read.Last : line.Entry.Number == read.Last + begun.Count);
            older--;
            if (!line.IsLast)
                continue;
            begun.ForEach(done => read.Set(done.Key, done.Entry));
            begun.Clear();
            read.Length = start + length + 1;
            if (older >= 0)
                read.Beginning = read.Length;
        }
        read.IsWhole &= older <= 0;
        return read;
    }

    /// <summary>Takes what is newer there.</summary>
    public void Add(PreferenceState other)
    {
        foreach (var (key, entry) in other.Entries)
            Set(key, entry);
        Last = Math.Max(Last, other.Last);
    }

    /// <summary>Gives the text to append. It counts as a whole or not at all.</summary>
    public byte[] Change(IReadOnlyDictionary<string, object?> changes)
    {
        var text = new ArrayBufferWriter<byte>();
        var left = changes.Count;
        foreach (var (key, value) in changes)
        {
            var entry = new Entry(value, Last + 1);
            Set(key, entry);
            new PreferenceLine(key, entry, IsLast: --left == 0).Write(text);
        }
        return text.WrittenSpan.ToArray();
    }

    public byte[] ToText()
    {
        var text = new ArrayBufferWriter<byte>(1 << 16);
        new PreferenceLine(Count, new(Entries.Count, Last), IsLast: true).Write(text);
        foreach (var (key, entry) in Entries)
            new PreferenceLine(key, entry, IsLast: true).Write(text);
        return text.WrittenSpan.ToArray();
    }

    void Set(string key, Entry entry)
    {
        if (Entries.TryGetValue(key, out var known) && known.Number > entry.Number)
            return;
        Entries[key] = entry;
        Last = Math.Max(Last, entry.Number);
    }
}
