namespace Content.Words;

/// <summary>The level curves of every title, language and group of players.</summary>
public sealed class LevelMaker : Maker
{
    /// <summary>The game draws words of these lengths for new levels, again and again until one has enough answers.</summary>
    static readonly int[] DrawnLengths = [5, 6, 7];
    const int DrawnAnswers = 6, FewestDrawn = 200;

    public override IEnumerable<string> Inputs => ["words"];

    public override void Make(Workspace workspace)
    {
        var content = TitleWords.Read(workspace);
        var plans = JsonFile.Read<CurvePlans>(workspace.Authored("words/curves.json"));
        var books = content.Vocabularies.AsParallel().ToDictionary(entry => entry.Key, entry => new PuzzleBook(entry.Value.Select(workspace)));
        foreach (var (name, book) in books)
            CheckDrawnLevels(name, book);

        content.Titles.AsParallel().ForAll(title =>
        {
            var made = new Dictionary<string, List<Puzzle>>();
            foreach (var (folder, curve) in title.Value.Levels.OrderBy(level => level.Value.LeadsTo is not null))
            {
                var path = $"game/{title.Key}/Levels/{folder}/Flattened_Levels.json";
                var plan = plans.Plans[curve.Plan];
                var stages = plan.Where((_, index) => curve.LeadsTo is null || index == 0 || plan[index - 1].Until < CurveBuilder.LastBeforeChange);
                var next = curve.LeadsTo is null ? [] : made[curve.LeadsTo];
                try
                {
                    made[folder] = new CurveBuilder(books[curve.Vocabulary], next, new Random(StableHash.Of(path)))
                        .Build(plans.First[curve.First ?? content.Vocabularies[curve.Vocabulary].Language], stages);
                    if (CurveRules.Faults(made[folder]).FirstOrDefault() is { } fault)
                        throw new ContentException(fault);
                    workspace.Write(path, LevelFile.Bytes(made[folder]));
                }
                catch (ContentException exception)
                {
                    throw new ContentException($"{path}: {exception.Message}");
                }
            }
        });
    }

    static void CheckDrawnLevels(string vocabulary, PuzzleBook book)
    {
        var counts = book.All.Where(puzzle => puzzle.Answers.Count >= DrawnAnswers).CountBy(puzzle => puzzle.Letters.Length).ToDictionary();
        foreach (var length in DrawnLengths)
            if (counts.GetValueOrDefault(length) is < FewestDrawn and var count)
                throw new ContentException($"vocabulary \"{vocabulary}\": only {count} words of {length} letters give {DrawnAnswers} answers");
    }
}
