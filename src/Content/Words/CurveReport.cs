using System.Globalization;

namespace Content.Words;

/// <summary>Shows how the built curves grow, for whoever authors their plans.</summary>
public static class CurveReport
{
    /// <summary>The last levels of the spans that are summed up.</summary>
    static readonly int[] Spans = [15, 65, 155, 305, 505, 755, int.MaxValue];

    public static int Run(string output)
    {
        var files = Directory.EnumerateFiles(Path.GetFullPath(output), "Flattened_Levels.json", SearchOption.AllDirectories).Order(StringComparer.Ordinal);
        foreach (var file in files)
        {
            Console.WriteLine();
            Console.WriteLine(Path.GetRelativePath(output, Path.GetDirectoryName(file)!));
            foreach (var line in Lines(JsonFile.Read<LevelFile>(file).Levels))
                Console.WriteLine($"  {line}");
        }
        return 0;
    }

    static IEnumerable<string> Lines(IReadOnlyList<LevelFile.Level> levels)
    {
        yield return "levels     letters     answers      seconds  as before  added S";
        var start = 0;
        foreach (var end in Spans.Select(end => Math.Min(end, levels.Count)).Distinct())
        {
            var span = levels.Take(start..end).ToList();
            var (letters, answers) = (span.ConvertAll(level => Split(level.Letters).Length), span.ConvertAll(level => Split(level.Answers).Length));
            // How many of a level's answers the level before had, and how many are another answer with an S.
            var repeated = Enumerable.Range(start, end - start).Skip(1)
                .Average(index => Split(levels[index].Answers).Intersect(Split(levels[index - 1].Answers)).Count());
            var plurals = span.Average(level => Split(level.Answers).Count(answer => Split(level.Answers).Contains(answer + "S")));
            yield return string.Create(CultureInfo.InvariantCulture,
                $"{start + 1,4}–{end,-5} {Range(letters),-11} {Range(answers),-12} {span.Average(level => level.Seconds),7:0} {repeated,10:0.0} {plurals,8:0.0}");
            start = end;
        }

        var words = levels.Select((level, index) => (Letters: LetterSet.Of(string.Concat(Split(level.Letters))), Index: index)).GroupBy(level => level.Letters);
        var repeats = words.SelectMany(word => word.Zip(word.Skip(1), (earlier, later) => later.Index - earlier.Index)).ToList();
        yield return repeats.Count == 0 ? "no letters come twice" : $"{repeats.Count} levels have the letters of an earlier one, at least {repeats.Min()} levels before";
    }

    static string[] Split(string words) => words.Split('|');

    static string Range(List<int> numbers) => string.Create(CultureInfo.InvariantCulture, $"{numbers.Min()}–{numbers.Max()} ({numbers.Average():0.0})");
}
