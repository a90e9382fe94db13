/*
 * Takes a TrueType file apart into tables, which callers read and replace by their four-letter
 * tags, and puts it together again. The constructor copies each table out, and ToBytes lays all of
 * them out anew with fresh offsets and sums. The indexer hands out the stored array itself, so a
 * change within it reaches the next ToBytes.
 */
using System.Text;
using static System.Buffers.Binary.BinaryPrimitives;

namespace Content.Art;

/// <summary>A TrueType file as its tables.</summary>
sealed class FontFile
{
    const int HeaderSize = 12, EntrySize = 16, WholeSum = 8;
    const uint WholeSumGoal = 0xB1B0AFBA;

    /// <summary>
    /// Sorted by the tags' bytes, the order that the format wants for the entries ToBytes writes.
    /// </summary>
    readonly SortedDictionary<string, byte[]> tables = new(StringComparer.Ordinal);
    readonly uint kind;

    public FontFile(byte[] file)
    {
        kind = ReadUInt32BigEndian(file);
        for (var i = 0; i < ReadUInt16BigEndian(file.AsSpan(4)); i++)
        {
            var entry = file.AsSpan(HeaderSize + i * EntrySize);
            var start = (int)ReadUInt32BigEndian(entry[8..]);
            tables[Encoding.ASCII.GetString(entry[..4])] = file[start..(start + (int)ReadUInt32BigEndian(entry[12..]))];
        }
    }

    public byte[] this[string table]
    {
        get => tables[table];
        set => tables[table] = value;
    }

    public byte[] ToBytes()
    {
        // The sums must be taken with this field at 0. It is filled in last, since its value
        // depends on all other bytes.
        WriteUInt32BigEndian(tables["head"].AsSpan(WholeSum), 0);
        var file = new byte[HeaderSize + tables.Count * EntrySize + tables.Values.Sum(table => Padded(table.Length))];
        WriteUInt32BigEndian(file, kind);
        WriteUInt16BigEndian(file.AsSpan(4), (ushort)tables.Count);
        // These three fields serve a binary search of the entries: 10 tables give a power of 3, a
        // range of 128 and a rest of 32.
        var power = int.Log2(tables.Count);
        WriteUInt16BigEndian(file.AsSpan(6), (ushort)(EntrySize << power));
        WriteUInt16BigEndian(file.AsSpan(8), (ushort)power);
        WriteUInt16BigEndian(file.AsSpan(10), (ushort)(EntrySize * tables.Count - (EntrySize << power)));

        var (entry, start, head) = (HeaderSize, HeaderSize + tables.Count * EntrySize, 0);
        foreach (var (name, table) in tables)
        {
            table.CopyTo(file, start);
            Encoding.ASCII.GetBytes(name, file.AsSpan(entry));
            WriteUInt32BigEndian(file.AsSpan(entry + 4), Sum(file.AsSpan(start, Padded(table.Length))));
            WriteUInt32BigEndian(file.AsSpan(entry + 8), (uint)start);
            WriteUInt32BigEndian(file.AsSpan(entry + 12), (uint)table.Length);
            if (name == "head")
                head = start;
            entry += EntrySize;
            start += Padded(table.Length);
        }
        WriteUInt32BigEndian(file.AsSpan(head + WholeSum), WholeSumGoal - Sum(file));
        return file;
    }

    /// <summary>
    /// The next multiple of 4: 5 becomes 8, and 8 stays.
    /// </summary>
    static int Padded(int length) => length + 3 & ~3;

    /// <summary>
    /// The length must be a multiple of 4, or the last read throws; hence the padding.
    /// </summary>
    static uint Sum(ReadOnlySpan<byte> words)
    {
        var sum = 0u;
        for (; words.Length > 0; words = words[4..])
            sum += ReadUInt32BigEndian(words);
        return sum;
    }
}
