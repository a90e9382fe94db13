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
        var builders = content.Vocabularies.AsParallel()
            .ToDictionary(entry => entry.Key, entry => new CurveBuilder(entry.Value.Select(workspace)));
        foreach (var (name, builder) in builders)
            foreach (var length in DrawnLengths)
                if (builder.Puzzles[length].Count(puzzle => puzzle.Answers.Count >= DrawnAnswers) is < FewestDrawn and var count)
                    throw new ContentException($"vocabulary \"{name}\": only {count} words of {length} letters give {DrawnAnswers} answers");

        content.Titles.AsParallel().ForAll(title =>
        {
            var made = new Dictionary<string, List<Puzzle>>();
            foreach (var (folder, curve) in title.Value.Levels.OrderBy(level => level.Value.LeadsTo is not null))
            {
                var path = $"game/{title.Key}/Levels/{folder}/Flattened_Levels.json";
                var random = new Random(StableHash.Of(path));
                try
                {
                    made[folder] = builders[curve.Vocabulary].Build(plans.First[content.Vocabularies[curve.Vocabulary].Language],
                        plans.Plans[curve.Plan], curve.LeadsTo is null ? [] : made[curve.LeadsTo], random);
                    if (CurveRules.Faults(made[folder]).FirstOrDefault() is { } fault)
                        throw new ContentException(fault);
                }
                catch (ContentException exception)
                {
                    throw new ContentException($"{path}: {exception.Message}");
                }
                workspace.Write(path, JsonFile.Bytes(new LevelFile([.. made[folder].AsParallel().AsOrdered()
                    .Select((puzzle, index) => LevelFile.Write(puzzle, index + 1, title.Value.IsCrossword ? Layout(puzzle) : null))])));
            }
        });
    }

    static CrosswordLayout Layout(Puzzle puzzle) =>
        CrosswordLayout.Find([.. puzzle.Answers.Select(answer => answer.Text)], new Random(StableHash.Of(puzzle.Letters)))
            ?? throw new ContentException($"the answers of {puzzle.Letters} don't cross");
}
