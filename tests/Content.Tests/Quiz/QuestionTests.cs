using Content.Quiz;

namespace Content.Tests.Quiz;

public class QuestionTests
{
    const string Released = "../tests/Content.Tests/Quiz/released.txt";

    [Fact]
    public void A_line_tells_difficulty_picture_answers_and_fact()
    {
        var question = Question.Read("++[flag jp] Whose flag is this? | Japan | Laos | Palau | Nepal | = The red disc is the sun.");

        Assert.Equal((2, "flag jp", "Whose flag is this?", "Japan", "The red disc is the sun."), (question.Difficulty, question.Picture, question.Text, question.Answer, question.Fact));
        Assert.Equal(["Laos", "Palau", "Nepal"], question.Wrong);
        Assert.Empty(question.Faults);
    }

    [Theory]
    [InlineData("Who? | Ann | Bob | ann | Tim", "two answers are the same")]
    [InlineData("Which bird is a hummingbird? | Hummingbird | Swan | Eagle | Owl", "gives its answer away")]
    [InlineData("++++Who? | Ann | Bob | Eve | Tim", "harder than 3")]
    [InlineData("Who? | Ann | Bob | Eve | Somebody with a name that fits no button", "too long")]
    public void What_would_spoil_a_question_is_named(string line, string fault) => Assert.Contains(Question.Read(line).Faults, found => found.Contains(fault));

    [Theory]
    [InlineData("Who? | Ann | Bob | Eve")]
    [InlineData("Who? | Ann | Bob | Eve | Tim | Jim")]
    public void A_line_without_four_answers_stops_the_build(string line) => Assert.Throws<ContentException>(() => Question.Read(line));

    /// <summary>
    /// Saved games keep how many questions of a difficulty were asked. For each file, released.txt has the difficulty and the answer's first letter of every
    /// released question. After adding questions at the end, add theirs.
    /// </summary>
    [Fact]
    public void Released_questions_keep_their_places()
    {
        var released = File.ReadLines(Authored.Workspace.Authored(Released)).Select(line => line.Split('\t')).ToDictionary(cells => cells[0], cells => cells[1]);
        var now = Directory.EnumerateFiles(Authored.Workspace.Authored("quiz"), "*.txt", SearchOption.AllDirectories)
            .ToDictionary(file => Path.GetFileNameWithoutExtension(file)!, file => string.Concat(File.ReadLines(file).Select(Question.Read).Select(question => $"{question.Difficulty}{question.Answer[0]}")));

        Assert.All(released, file => Assert.StartsWith(file.Value, now[file.Key]));
    }
}
