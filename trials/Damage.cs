/*
 * Harms a data folder in one random way and tells what it did. Do chooses between two ways through
 * Preferences, which spoil an entry or a part of one, and two on the disk, which change files,
 * folders or raw bytes. The first two name the entry they hit, and MayCost then forgives the loss
 * of what it held; after the others Entry is null, and progress must be just as before. The folder
 * must already hold saved preferences, since Pick fails when there is nothing to choose from.
 */
using System.Collections;
using Engine;

namespace Trials;

/// <summary>Something that happens to a data folder.</summary>
/// <param name="Entry">The entry whose value it spoils; what that held may be lost.</param>
public sealed record Damage(string Description, string? Entry = null)
{
    /// <summary>
    /// Preferences has one folder open for the whole process, so everything from Open to Close
    /// happens under this lock, or parallel trials would write into each other's folders.
    /// </summary>
    static readonly Lock preferences = new();

    /// <summary>
    /// The type of a value decides which setter Set uses, so 0, 0f and "0" are different harms.
    /// Among the texts are a number one above int.MaxValue, half a surrogate pair and brackets
    /// nested 5000 deep.
    /// </summary>
    static readonly object[] badValues =
    [
        0, -1, 1, int.MinValue, int.MaxValue, 0f, -1.5f, float.NaN, float.PositiveInfinity, float.MaxValue, "", " ", "x", "-1", "0", "1e999", "null", "[]", "{}", "[[", "{\"a\":1}",
        "[null]", "true", "2147483648", "\ud800", "{\"a\":\"\\ud800\"}", "9999-12-31", "0001-01-01", "|||", ",,,", "\0\n\t\\", new string('[', 5000), new string('9', 5000), new string('x', 300_000),
    ];

    /// <summary>Whether no more is lost than what the entry held.</summary>
    public bool MayCost(Progress before, Progress after) => after == Entry switch
    {
        "player_level" => after,
        "player_credits" => before with { Coins = after.Coins },
        "PP_currPL" => before with { Board = after.Board },
        _ => before,
    };

    public static Damage Do(string folder, Random random) => random.Next(4) switch
    {
        0 => ToEntry(folder, random),
        1 => ToField(folder, random),
        2 => ToPlace(folder, random),
        _ => ToBytes(folder, random),
    };

    static Damage ToBytes(string folder, Random random)
    {
        // Empty files are left out, as there would be no byte at start to change.
        var file = Pick(Directory.GetFiles(folder, "*", SearchOption.AllDirectories).Where(file => new FileInfo(file).Length > 0), random);
        var bytes = File.ReadAllBytes(file);
        var start = random.Next(bytes.Length);
        // The exponent is what is spread evenly, so lengths run from 1 to 16383 bytes and about
        // half are below 128, before the end of the file cuts them short.
        var end = Math.Min(bytes.Length, start + (int)Math.Pow(2, random.NextDouble() * 14));
        var noise = new byte[end - start];
        random.NextBytes(noise);
        // With 10 bytes, start 2 and end 5, "doubled" gives 13 bytes with 2 to 4 twice, and "the
        // last" keeps the first 5. Turning a bit touches only the byte at start; the shift binds
        // tighter than the ^.
        var (how, damaged) = random.Next(7) switch
        {
            0 => ("overwritten with noise", [.. bytes[..start], .. noise, .. bytes[end..]]),
            1 => ("overwritten with zeros", [.. bytes[..start], .. new byte[noise.Length], .. bytes[end..]]),
            2 => ("cut out", [.. bytes[..start], .. bytes[end..]]),
            3 => ("doubled", [.. bytes[..end], .. bytes[start..]]),
            4 => ("preceded by noise", [.. bytes[..start], .. noise, .. bytes[start..]]),
            5 => ("the last", bytes[..end]),
            _ => ("with one bit turned", (byte[])[.. bytes[..start], (byte)(bytes[start] ^ 1 << random.Next(8)), .. bytes[(start + 1)..]]),
        };
        File.WriteAllBytes(file, damaged);
        return new($"bytes {start} to {end} of {Path.GetFileName(file)} {how}");
    }

    /// <summary>Files, folders and their rights.</summary>
    static Damage ToPlace(string folder, Random random)
    {
        var place = Pick(Directory.GetFileSystemEntries(folder, "*", SearchOption.AllDirectories), random);
        var how = random.Next(6);
        // On Windows a 0 goes on to the default case below, so there both 0 and 5 just delete.
        if (how == 0 && !OperatingSystem.IsWindows())
        {
            // The first number sets the rights of others, the second those of the owner, and the
            // group gets none: 5 and 6 make octal 605.
            var rights = (UnixFileMode)random.Next(8) + 64 * random.Next(8);
            var changed = random.Next(3) == 0 ? folder : place;
            File.SetUnixFileMode(changed, rights);
            return new($"{Path.GetFileName(changed)} with the rights {rights}");
        }
        var other = Pick(Directory.GetFiles(folder), random);
        // Read before the deletion, because other may be the very file that is about to go.
        var text = File.ReadAllBytes(other);
        if (Directory.Exists(place))
            Directory.Delete(place, recursive: true);
        else
            File.Delete(place);
        switch (how)
        {
            case 1:
                // The inner folder keeps place from being empty, so a plain, non-recursive delete
                // of it fails too.
                Directory.CreateDirectory(Path.Combine(place, "inner"));
                return new($"{Path.GetFileName(place)} is a folder");
            case 2:
                File.WriteAllText(place, "");
                return new($"{Path.GetFileName(place)} is empty");
            case 3:
                File.WriteAllBytes(place, text);
                return new($"{Path.GetFileName(place)} has the text of {Path.GetFileName(other)}");
            case 4:
                File.CreateSymbolicLink(place, "/nowhere/at all");
                return new($"{Path.GetFileName(place)} leads nowhere");
            default:
                return new($"{Path.GetFileName(place)} is gone");
        }
    }

    /// <summary>As a fault of the program, or somebody who tries things, might leave it.</summary>
    static Damage ToEntry(string folder, Random random)
    {
        lock (preferences)
        {
            Preferences.Open(folder);
            var key = Pick(Keys(folder), random);
            // One time in ten the entry is deleted, which null stands for in Set.
            var bad = random.Next(10) == 0 ? null : Pick(badValues, random);
            Set(key, bad);
            Preferences.Close();
            return new($"{key} is {Short(bad)}", key);
        }
    }

    /// <summary>One value within an entry that holds several.</summary>
    static Damage ToField(string folder, Random random)
    {
        lock (preferences)
        {
            Preferences.Open(folder);
            // Only entries whose text reads as a map or list with something in it have a part to
            // spoil.
            var groups = Keys(folder).Select(key => (Key: key, Value: Json.Read(Preferences.GetText(key)))).Where(entry => entry.Value is IDictionary { Count: > 0 } or IList { Count: > 0 }).ToList();
            var (key, group) = Pick(groups, random);
            var bad = Pick(badValues, random);
            Preferences.SetText(key, Json.Write(Spoil(group!, bad, random)));
            Preferences.Close();
            return new($"a part of {key} is {Short(bad)}", key);
        }
    }

    /// <summary>Texts in it may hold groups of their own.</summary>
    static object Spoil(object group, object bad, Random random)
    {
        // Replaces one part and changes the group in place. A text that itself holds a filled
        // group is always entered and written back as text; a filled group is entered three times
        // in four and otherwise replaced whole. With "x" as the bad value, {"a":"[1,2]"} can
        // become {"a":"[1,\"x\"]"}, where a is still a text.
        var (map, list) = (group as IDictionary, group as IList);
        var part = map != null ? Pick(map.Keys.Cast<object>(), random) : random.Next(list!.Count);
        var before = map != null ? map[part] : list![(int)part];
        var after = before switch
        {
            string text when Json.Read(text) is IDictionary { Count: > 0 } or IList { Count: > 0 } => Json.Write(Spoil(Json.Read(text)!, bad, random)),
            IDictionary { Count: > 0 } or IList { Count: > 0 } when random.Next(4) > 0 => Spoil(before, bad, random),
            _ => bad,
        };
        if (map != null)
            map[part] = after;
        else
            list![(int)part] = after;
        return group;
    }

    static void Set(string key, object? value)
    {
        switch (value)
        {
            case int number:
                Preferences.SetInt(key, number);
                break;
            case float number:
                Preferences.SetFloat(key, number);
                break;
            case string text:
                Preferences.SetText(key, text);
                break;
            default:
                Preferences.Delete(key);
                break;
        }
    }

    /// <summary>
    /// Needs Preferences open on the same folder. After the first line, the fourth column between
    /// tabs is the key; it may stand on several lines, hence Distinct, and Has drops keys that no
    /// longer have a value.
    /// </summary>
    static List<string> Keys(string folder) =>
        [.. File.ReadLines(Path.Combine(folder, "preferences.1")).Skip(1).Select(line => line.Split('\t')[3]).Distinct().Where(Preferences.Has)];

    /// <summary>
    /// The type tells apart what looks alike, such as -1 (Int32) and -1 (String). Texts above 30
    /// characters are cut and go without it.
    /// </summary>
    static string Short(object? value) => value?.ToString() is { Length: > 30 } text ? text[..30] + "…" : $"{value ?? "gone"} ({value?.GetType().Name})";

    /// <summary>
    /// The pattern matches any list and only gives it a name, so an empty one isn't answered with
    /// default but throws at the index.
    /// </summary>
    static T Pick<T>(IEnumerable<T> choices, Random random) => choices.ToList() is var list ? list[random.Next(list.Count)] : default!;
}
