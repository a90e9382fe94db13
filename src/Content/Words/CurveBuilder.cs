namespace Content.Words;

/// <summary>Chooses the puzzles of a curve so that it grows as planned and feels new at every level.</summary>
public sealed class CurveBuilder
{
    /// <summary>How far a level may be from its planned number of answers.</summary>
    const int AnswerLeeway = 1;

    /// <summary>Fewer puzzles to compare make a rougher curve; more would use up the best ones at its start.</summary>
    const int Compared = 60;

    /// <summary>For how many levels an answer feels repeated.</summary>
    const int AnswerMemory = 12;

    /// <summary>After so many levels a puzzle may return, if few others fit.</summary>
    const int Return = 600;

    /// <summary>Where players change to the next curve, and how many levels they may have skipped by then.</summary>
    const int ChangeLevel = 300, MostSkipped = 100;

    readonly Vocabulary vocabulary;
    readonly ILookup<(int Letters, int Answers), Puzzle> varied;

    public CurveBuilder(Vocabulary vocabulary)
    {
        this.vocabulary = vocabulary;
        Puzzles = vocabulary.Words
            .Where(word => word is { Band: Band.Common, EndsInAddedS: false, Text.Length: >= 3 and <= 7 })
            .DistinctBy(word => word.Letters)
            .AsParallel().AsOrdered()
            .Select(word => Puzzle.Of(word.Text, vocabulary))
            .ToLookup(puzzle => puzzle.Letters.Length);
        varied = Puzzles.SelectMany(puzzles => puzzles).Where(puzzle => puzzle.HasVariety)
            .ToLookup(puzzle => (puzzle.Letters.Length, puzzle.Answers.Count));
    }

    /// <summary>Every puzzle there is, by its number of letters.</summary>
    public ILookup<int, Puzzle> Puzzles { get; }

    /// <param name="first">The levels that stand fixed at the start: letters and answers.</param>
    /// <param name="next">The curve that players change to, or none.</param>
    public List<Puzzle> Build(IReadOnlyDictionary<string, string[]> first, IEnumerable<CurveStage> stages, IReadOnlyList<Puzzle> next, Random random)
    {
        var levels = first.Select(level => Puzzle.Fixed(level.Key, level.Value, vocabulary)).ToList();
        var used = levels.Index().ToDictionary(level => level.Item.LetterSet, level => level.Index + 1);
        var ahead = next.Index().Skip(ChangeLevel - 1).Take(MostSkipped + CurveRules.Memory)
            .ToDictionary(level => level.Item.LetterSet, level => level.Index + 1);
        var lastSeen = new Dictionary<PlayWord, int>(ReferenceEqualityComparer.Instance);

        foreach (var stage in stages)
            while (levels.Count < stage.Until)
            {
                var number = levels.Count + 1;
                var (letters, answers) = stage.SizeOf(number);
                var fitting = Enumerable.Range(answers - AnswerLeeway, 2 * AnswerLeeway + 1).SelectMany(count => varied[(letters, count)])
                    .Where(puzzle => puzzle.LeastUse >= stage.Known && !IsAhead(puzzle, number)
                        && !(used.TryGetValue(puzzle.LetterSet, out var earlier) && number - earlier < Return)).ToArray();
                if (fitting.Length == 0)
                    throw new ContentException($"level {number}: no puzzle of {letters} letters and about {answers} answers is left");

                random.Shuffle(fitting);
                var level = fitting.OrderBy(puzzle => used.ContainsKey(puzzle.LetterSet)).Take(Compared)
                    .MinBy(puzzle => Math.Abs(puzzle.Answers.Count - answers) / 2.0 + Repetition(puzzle, number))!;
                levels.Add(level);
                used[level.LetterSet] = number;
                foreach (var answer in level.Answers)
                    lastSeen[answer] = number;
            }
        return levels;

        bool IsAhead(Puzzle puzzle, int number) =>
            number <= ChangeLevel + MostSkipped && ahead.TryGetValue(puzzle.LetterSet, out var later) && later - number < CurveRules.Memory;

        double Repetition(Puzzle puzzle, int number) =>
            puzzle.Answers.Sum(answer => Math.Max(0, AnswerMemory - number + lastSeen.GetValueOrDefault(answer, -AnswerMemory)) / (double)AnswerMemory);
    }
}
