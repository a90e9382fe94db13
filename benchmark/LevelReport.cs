using System.Globalization;
using Game;

namespace Benchmark;

/// <summary>What players meet who go on for ever: benchmark/run levels.</summary>
static class LevelReport
{
    const int Last = 10_000;

    /// <summary>The last levels of the spans that are summed up.</summary>
    static readonly int[] spans = [15, 65, 155, 305, 505, 755, 999, 2000, 4000, 6000, 8000, Last];

    sealed record Played(string Letters, List<string> Answers, int ExtraWords, int Unusual, double Milliseconds);

    public static void Print()
    {
        foreach (var title in new[] { WordGames.GameNames.Tandrel, WordGames.GameNames.Caskel })
        {
            Console.WriteLine($"\n{title}\nlevels        letters     answers       extra  unusual answers  longest ms");
            Played[] levels = [.. Levels.Play(title, Last).Select(Describe)];
            var start = 0;
            foreach (var end in spans)
            {
                var span = levels[start..end];
                Console.WriteLine(string.Create(CultureInfo.InvariantCulture,
                    $"{start + 1,5}–{end,-6} {Range(span.Select(level => level.Letters.Length)),-12} {Range(span.Select(level => level.Answers.Count)),-14} {span.Average(level => level.ExtraWords),4:0} {span.Sum(level => level.Unusual),16} {span.Max(level => level.Milliseconds),11:0.0}"));
                start = end;
            }
            PrintRepeats(levels);
        }
    }

    /// <summary>Unusual answers are those that the title's list of well-known words lacks.</summary>
    static Played Describe((GameLevel Level, double Milliseconds) played)
    {
        List<string> answers = [.. GameLevel.WordsOf(played.Level.answers).Select(AnswerBoard.ScrubStar)];
        return new(string.Concat(played.Level.word.Where(char.IsLetter).Order()), answers, GameLevel.WordsOf(played.Level.extraWords).Count,
            answers.Count(answer => !LevelLibrary.Instance.Words.Common.Contains(answer)), played.Milliseconds);
    }

    static void PrintRepeats(Played[] levels)
    {
        var gaps = levels.Index().GroupBy(level => level.Item.Letters).SelectMany(same => same.Zip(same.Skip(1), (earlier, later) => later.Index - earlier.Index)).ToList();
        Console.WriteLine($"{gaps.Count} levels have the letters of an earlier one{(gaps.Count > 0 ? $", at least {gaps.Min()} levels before" : "")}");
        Console.WriteLine($"{levels.Count(level => level.Answers.Count != level.Answers.Distinct().Count())} levels ask for a word twice");
    }

    static string Range(IEnumerable<int> numbers) => string.Create(CultureInfo.InvariantCulture, $"{numbers.Min()}–{numbers.Max()} ({numbers.Average():0.0})");
}
