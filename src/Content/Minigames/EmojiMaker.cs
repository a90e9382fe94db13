/*
 * Turns three authored tables into the level files of the picture games, and draws the pictures
 * that these name. Make parses the tables first, so that a broken line stops the run before
 * anything is written. Read splits a line into a Pair, and PairOf and SetsOf add the rules of
 * their own tables. Draw then renders the pictures in parallel, as WebP for pairs and sets and as
 * PNG for the quiz.
 */
using Content.Art;
using SkiaSharp;

namespace Content.Minigames;

/// <summary>The small games that are played with pictures: their levels, and every picture that these name.</summary>
public sealed class EmojiMaker : Maker
{
    const string Pairs = "minigames/emojipair.txt", Sets = "minigames/emojimatch.txt", Things = "minigames/imagequiz.txt";
    /// <summary>
    /// Pairs are held to MostWords and MostLetters, which leaves spaces out; sets are held to
    /// MostPairs and LongestPhrase, which counts them.
    /// </summary>
    const int Pixels = 256, LargePixels = 384, Quality = 92, MostLetters = 21, MostWords = 4, MostPairs = 3, LongestPhrase = 18;

    public override IEnumerable<string> Inputs => [Pairs, Sets, Things];

    public override void Make(Workspace workspace)
    {
        // Only SetsOf gets the empty lines, since they end its sets. ToList runs the checks here
        // and keeps the results, which are used again for the pictures.
        var (pairs, sets, things) = (Lines(workspace, Pairs).Where(line => line.Length > 0).Select(PairOf).ToList(), SetsOf(Lines(workspace, Sets)).ToList(), Lines(workspace, Things).Where(line => line.Length > 0).ToList());
        workspace.Write("minigames/EmojiPair/emojis_levels.json", JsonFile.Bytes(pairs.Select(pair => new { emojis = pair.Pictures, answer = pair.Text })));
        workspace.Write("minigames/EmojiMatch/pairs.json", JsonFile.Bytes(sets.Select(LevelOf)));
        workspace.Write("minigames/ImageQuiz/image_quiz_data.json", JsonFile.Bytes(things));

        var package = new IconPackage(workspace, "fluent-emoji");
        // A picture may stand in several lines: Distinct keeps two threads from writing the same
        // file.
        pairs.Concat(sets.SelectMany(set => set)).SelectMany(pair => pair.Pictures).Distinct().AsParallel()
            .ForAll(name => workspace.Write($"minigames/emoji/{name}.webp", Draw(package, name, Pixels, SKEncodedImageFormat.Webp)));
        // Those that are asked for come from the game server, which finds them here.
        things.AsParallel().ForAll(name => workspace.Write($"mg/iq/{name}.png", Draw(package, name, LargePixels, SKEncodedImageFormat.Png)));
    }

    sealed record Pair(string[] Pictures, string Text);

    /// <summary>Without remarks. Empty lines part the sets.</summary>
    static IEnumerable<string> Lines(Workspace workspace, string file) => File.ReadLines(workspace.Authored(file)).Where(line => !line.StartsWith('#'));

    /// <summary>"cow + boy = COWBOY".</summary>
    static Pair PairOf(string line) => Read(line) is { Pictures.Length: 2 } pair && pair.Text.Split(' ').Length <= MostWords && pair.Text.Count(letter => letter != ' ') <= MostLetters
        && pair.Text.All(letter => letter is ' ' or >= 'A' and <= 'Z') ? pair : throw Broken(line);

    static IEnumerable<List<Pair>> SetsOf(IEnumerable<string> lines)
    {
        var set = new List<Pair>();
        // The added empty line closes the last set, which would otherwise be lost when the file
        // doesn't end in one. Several empty lines in a row do no harm, as an empty set is skipped.
        foreach (var line in lines.Append(""))
            if (line.Length > 0)
                set.Add(Read(line) is { Text.Length: <= LongestPhrase } pair ? pair : throw Broken(line));
            else if (set.Count > 0)
            {
                // Two or three pairs, each with its own phrase. The error names the set by its
                // first phrase.
                yield return set.Count is > 1 and <= MostPairs && set.Select(pair => pair.Text).Distinct().Count() == set.Count ? set : throw Broken(set[0].Text);
                // A new list instead of a cleared one: the caller still holds the one just handed
                // out.
                set = [];
            }
    }

    /// <summary>
    /// Keys count from 1: a set of two gives Pairs = 2, then Emoji1, Phrase1, Emoji2 and Phrase2.
    /// </summary>
    static Dictionary<string, object> LevelOf(List<Pair> set)
    {
        var level = new Dictionary<string, object> { ["Pairs"] = set.Count };
        for (var i = 0; i < set.Count; i++)
            (level[$"Emoji{i + 1}"], level[$"Phrase{i + 1}"]) = (string.Join(',', set[i].Pictures), set[i].Text);
        return level;
    }

    /// <summary>
    /// Needs exactly one " = ". How many pictures stand before it is left to the caller: PairOf
    /// wants two, SetsOf takes any number.
    /// </summary>
    static Pair Read(string line) => line.Split(" = ") is [var pictures, var text] ? new(pictures.Split(" + "), text) : throw Broken(line);

    static byte[] Draw(IconPackage package, string name, int pixels, SKEncodedImageFormat format)
    {
        var paint = IconBox.Fit(name, package.Load(name));
        using var picture = Raster.Draw(pixels, pixels, canvas =>
        {
            canvas.Scale(pixels / IconBox.Size);
            paint(canvas);
        });
        using var data = picture.Encode(format, Quality);
        return data.ToArray();
    }

    static ContentException Broken(string line) => new($"minigames: \"{line}\" breaks the rules of its table");
}
