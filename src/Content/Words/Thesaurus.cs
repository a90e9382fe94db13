using System.Buffers.Text;
using System.Globalization;
using System.Text;

namespace Content.Words;

/// <summary>The meanings of single English words. Only the index is read at once; a meaning is decoded when asked for.</summary>
public sealed class Thesaurus
{
    const string RegisterLink = ";u";

    readonly record struct Reference(WordClass Class, int Offset, int Rank, int Uses);

    static readonly string[] Files = ["data.noun", "data.verb", "data.adj", "data.adv"];

    readonly Dictionary<string, List<Reference>> index = [];
    readonly byte[][] meanings;

    public Thesaurus(string folder)
    {
        meanings = [.. Files.Select(file => File.ReadAllBytes(Path.Combine(folder, file)))];
        ReadOnlySpan<byte> lines = File.ReadAllBytes(Path.Combine(folder, "index.sense"));
        foreach (var line in lines.Split((byte)'\n'))
            Index(lines[line]);
    }

    /// <summary>Every meaning of a word in its base form, the most used one first.</summary>
    public IEnumerable<Sense> Senses(string word) =>
        index.TryGetValue(word, out var references)
            ? references.OrderByDescending(reference => reference.Uses).ThenBy(reference => reference.Rank)
                .Select(reference => Read(word, reference))
            : [];

    // abandon%2:40:01:: 02232813 1 5 — word, class, file and key; place of the meaning; rank; uses
    void Index(ReadOnlySpan<byte> line)
    {
        var end = line.IndexOf((byte)'%');
        if (end < 0 || line[..end].ContainsAnyExceptInRange((byte)'a', (byte)'z'))
            return;

        var fields = line[(end + 1)..];
        var wordClass = fields[0] switch
        {
            (byte)'1' => WordClass.Noun,
            (byte)'2' => WordClass.Verb,
            (byte)'4' => WordClass.Adverb,
            _ => WordClass.Adjective,
        };
        var (offset, rank, uses) = (NextNumber(ref fields), NextNumber(ref fields), NextNumber(ref fields));

        var word = Encoding.ASCII.GetString(line[..end]);
        if (!index.TryGetValue(word, out var references))
            index[word] = references = [];
        references.Add(new(wordClass, offset, rank, uses));
    }

    static int NextNumber(ref ReadOnlySpan<byte> fields)
    {
        fields = fields[(fields.IndexOf((byte)' ') + 1)..];
        Utf8Parser.TryParse(fields, out int number, out _);
        return number;
    }

    // 07087487 10 n 02 archaism 0 archaicism 0 077 @ 07083988 n 0000 … | gloss
    Sense Read(string word, Reference reference)
    {
        var fields = Line(reference.Class, reference.Offset, out var gloss);
        var words = Words(fields);
        var link = 4 + 2 * words.Length;
        var register = Enumerable.Range(0, int.Parse(fields[link++], CultureInfo.InvariantCulture))
            .Select(number => link + 4 * number)
            .Where(at => fields[at] == RegisterLink)
            .Select(at => Words(Line(WordClass.Noun, int.Parse(fields[at + 1], CultureInfo.InvariantCulture), out _))[0]);
        return new(reference.Class, (Topic)int.Parse(fields[1], CultureInfo.InvariantCulture), reference.Uses,
            !words.Contains(word), [.. register], gloss);
    }

    string[] Line(WordClass wordClass, int offset, out string gloss)
    {
        var rest = meanings[(int)wordClass].AsSpan(offset);
        var line = Encoding.UTF8.GetString(rest[..rest.IndexOf((byte)'\n')]);
        var bar = line.IndexOf(" | ", StringComparison.Ordinal);
        gloss = line[(bar + 3)..].Trim();
        return line[..bar].Split(' ');
    }

    /// <summary>The words that share a meaning, without the mark that says where an adjective may stand.</summary>
    static string[] Words(string[] fields) =>
        [.. Enumerable.Range(0, int.Parse(fields[3], NumberStyles.HexNumber, CultureInfo.InvariantCulture))
            .Select(number => fields[4 + 2 * number].Split('(')[0])];
}
