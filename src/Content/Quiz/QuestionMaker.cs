namespace Content.Quiz;

/// <summary>
/// The questions of the quiz title, a file for each sub-category. Players get them in the order of the lines, and what they have seen is kept as a count:
/// a released question may be mended in its place, and new ones are added at the end.
/// </summary>
public sealed class QuestionMaker : Maker
{
    const string Folder = "quiz", Target = "game/Quizmoor/Levels/android", PictureMark = "TutorialPIC ";

    public override IEnumerable<string> Inputs => [Folder];

    public override void Make(Workspace workspace)
    {
        var faults = new List<string>();
        foreach (var file in Directory.EnumerateFiles(workspace.Authored(Folder), "*.txt", SearchOption.AllDirectories).Order(StringComparer.Ordinal))
        {
            var (category, name) = (Path.GetFileName(Path.GetDirectoryName(file)), Path.GetFileNameWithoutExtension(file));
            var questions = File.ReadLines(file).Select(Question.Read).ToList();
            faults.AddRange(FaultsOf(questions).Select(fault => $"{name}: {fault}"));
            workspace.Write($"{Target}/{category}/{name}.txt", string.Join('\n', questions.Select((question, index) => Line(name, index + 1, question))));
        }
        if (faults.Count > 0)
            throw new ContentException(string.Join('\n', faults));
    }

    public static IEnumerable<string> FaultsOf(IReadOnlyList<Question> questions) =>
        questions.SelectMany(question => question.Faults.Select(fault => $"{fault}: {question.Text}"))
            .Concat(questions.GroupBy(question => (question.Text, question.Picture)).Where(same => same.Count() > 1 && !same.Key.Text.StartsWith("Which of these")).Select(twice => $"asked twice: {twice.Key.Text}"))
            .Concat(questions.Where(question => question.Picture != "").GroupBy(question => question.Picture).Where(same => same.Count() > 1).Select(twice => $"shown twice: {twice.Key}"));

    /// <summary>Its number stays its own when the question is mended. The picture of one that has one lies under the same name.</summary>
    static string Line(string name, int number, Question question) => string.Join('\t',
        [question.Picture != "" ? PictureMark + question.Picture : $"{name} {number}", name, $"{question.Difficulty}", question.Text, .. question.Wrong, question.Answer, question.Fact]);
}
