/*
 * Plays a title through thousands of levels with Levels.Play and prints what came up: a table with
 * one line for each span of levels, and then how often letters or words repeat and which answers
 * are unusual. Each level is condensed into a Played as soon as it comes, while its title still
 * runs, because the well-known words are looked up in the library of the present title. PrintWords
 * sums up nothing and lists the words of a range of levels.
 */
using System.Globalization;
using Game;
using static Game.WordGames.GameNames;

namespace Benchmark;

/// <summary>What players meet who go on for ever: benchmark/run levels. Their words, for whoever reads them: benchmark/run levels Tandrel es 200-220.</summary>
static class LevelReport
{
    /// <summary>
    /// Spans that end after the last level played are left out, so the Spanish table stops with the
    /// span up to 2000.
    /// </summary>
    const int Last = 10_000, LastInSpanish = 2000;

    /// <summary>The last levels of the spans that are summed up.</summary>
    static readonly int[] spans = [15, 65, 155, 305, 505, 755, 999, 1500, 2000, 4000, 6000, 8000, Last];

    /// <param name="Unusual">Answers that the title's list of well-known words lacks.</param>
    sealed record Played(string Letters, List<string> Answers, int ExtraWords, List<string> Unusual, double Milliseconds)
    {
        /// <summary>
        /// Answers are looked up without their star, as a starred one would not match the plain
        /// word in the list.
        /// </summary>
        public static Played Of((GameLevel Level, double Milliseconds) played) =>
            new(played.Level.word.Replace("|", ""), GameLevel.WordsOf(played.Level.answers), GameLevel.WordsOf(played.Level.extraWords).Count,
                GameLevel.WordsOf(played.Level.answers).ConvertAll(AnswerBoard.ScrubStar).FindAll(answer => !LevelLibrary.Instance.Words.Common.Contains(answer)), played.Milliseconds);

        public IEnumerable<string> Words => Answers.Select(AnswerBoard.ScrubStar);
        public bool HasBonus => Answers.Exists(answer => answer.StartsWith('*'));
        public bool AsksForAllLetters => Words.Any(word => word.Length == Letters.Length);
        /// <summary>
        /// The letters in order, so that levels with the same ones match however they are arranged:
        /// "tea" and "eat" both give "aet".
        /// </summary>
        public string Signature => string.Concat(Letters.Order());
    }

    public static void Print()
    {
        Print(Tandrel, "en", Last);
        Print(Tandrel, "es", LastInSpanish);
        Print(Caskel, "en", Last);
    }

    /// <param name="range">Such as "200-220".</param>
    public static void PrintWords(string title, string language, string range)
    {
        // A single number is a range of one level. Anything that isn't a number throws.
        var (first, last) = range.Split('-') is [var from, var to] ? (Number(from), Number(to)) : (Number(range), Number(range));
        // Play starts at level 1, so for "200-220" it goes through 220 levels, and the first 199
        // are dropped.
        foreach (var (level, _) in Levels.Play(Enum.Parse<WordGames.GameNames>(title), last, language).Skip(first - 1))
            Console.WriteLine($"{level.playerLevel,5} {level.word.Replace("|", ""),-8} {level.answers.Replace('|', ' ')}  ({level.extraWords.Replace('|', ' ').ToLowerInvariant()})");

        static int Number(string text) => int.Parse(text, CultureInfo.InvariantCulture);
    }

    static void Print(WordGames.GameNames title, string language, int last)
    {
        Console.WriteLine($"\n{title} {language}\nlevels        letters     answers        length  bonus  extra  longest ms");
        Played[] levels = [.. Levels.Play(title, last, language).Select(Played.Of)];
        var start = 0;
        // An end is the number of a level, and levels[0] is level 1: after the span up to 15,
        // levels[15..65] holds the levels 16 to 65.
        foreach (var end in spans.Where(end => end <= last))
        {
            var span = levels[start..end];
            // The share of levels with a bonus is divided in whole numbers and so rounded down: 2
            // of 15 give 13%.
            Console.WriteLine(string.Create(CultureInfo.InvariantCulture,
                $"{start + 1,5}–{end,-6} {Range(span.Select(level => level.Letters.Length)),-12} {Range(span.Select(level => level.Answers.Count)),-14} {span.Average(level => level.Words.Average(word => word.Length)),6:0.0} {100 * span.Count(level => level.HasBonus) / span.Length,5}% {span.Average(level => level.ExtraWords),6:0} {span.Max(level => level.Milliseconds),11:0.0}"));
            start = end;
        }
        PrintFaults(levels);
    }

    static void PrintFaults(Played[] levels)
    {
        // Pairs each level with the next one that has the same letters. Indexes 3, 40 and 100 in
        // one group give the gaps 37 and 60, so the first of a group isn't counted. Groups keep
        // the order of the levels, which makes each gap positive.
        var gaps = levels.Index().GroupBy(level => level.Item.Signature).SelectMany(same => same.Zip(same.Skip(1), (earlier, later) => later.Index - earlier.Index)).ToList();
        Console.WriteLine($"{gaps.Count} levels have the letters of an earlier one{(gaps.Count > 0 ? $", at least {gaps.Min()} levels before" : "")}");
        Console.WriteLine($"{levels.Count(level => level.Words.Count() != level.Words.Distinct().Count())} levels ask for a word twice");
        Console.WriteLine($"{levels.Count(level => !level.AsksForAllLetters)} levels have no answer that uses all letters");
        var unusual = levels.SelectMany(level => level.Unusual).ToList();
        // The count includes repeated words, while the list shows up to 50 different ones.
        Console.WriteLine($"{unusual.Count} answers are unusual {string.Join(' ', unusual.Distinct().Take(50))}");
    }

    /// <summary>
    /// Gives for example "3–7 (5.2)": smallest, largest and average. It goes through the numbers
    /// three times and throws if there are none.
    /// </summary>
    static string Range(IEnumerable<int> numbers) => string.Create(CultureInfo.InvariantCulture, $"{numbers.Min()}–{numbers.Max()} ({numbers.Average():0.0})");
}
