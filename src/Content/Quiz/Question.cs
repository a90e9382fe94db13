using System.Text.RegularExpressions;

namespace Content.Quiz;

/// <summary>
/// A line of a question file, such as <c>+Which bird can fly backwards? | Hummingbird | Swan | Eagle | Ostrich | = A fact.</c> Each "+" makes it harder,
/// the right answer comes first, and what a picture shows stands before the question in square brackets.
/// </summary>
public sealed partial record Question(int Difficulty, string Picture, string Text, string Answer, string[] Wrong, string Fact)
{
    const string Separator = " | ", FactMark = "= ";
    const int LongestText = 120, LongestAnswer = 32, LongestFact = 130, Hardest = 3;

    public static Question Read(string line)
    {
        var cells = line.Split(Separator);
        var fact = cells[^1].StartsWith(FactMark) ? cells[^1][FactMark.Length..] : "";
        if (cells.Length != (fact == "" ? 5 : 6) || Beginning().Match(cells[0]) is not { Success: true } beginning)
            throw new ContentException($"needs a question, its answer and three wrong ones: {line}");
        return new(beginning.Groups["harder"].Length, beginning.Groups["picture"].Value, cells[0][beginning.Length..], cells[1], cells[2..5], fact);
    }

    /// <summary>What would spoil it for the player.</summary>
    public IEnumerable<string> Faults
    {
        get
        {
            string[] answers = [Answer, .. Wrong];
            if (answers.Distinct(StringComparer.OrdinalIgnoreCase).Count() < answers.Length)
                yield return "two answers are the same";
            if (answers.Any(answer => answer.Length is 0 or > LongestAnswer) || Text.Length > LongestText || Fact.Length > LongestFact)
                yield return "too long for its place";
            if (Difficulty > Hardest)
                yield return $"harder than {Hardest}";
            if (Words().Matches(Answer).Any(word => Text.Contains(word.Value, StringComparison.OrdinalIgnoreCase) && !Array.TrueForAll(Wrong, wrong => wrong.Contains(word.Value, StringComparison.OrdinalIgnoreCase))))
                yield return "the question gives its answer away";
        }
    }

    [GeneratedRegex(@"^(?<harder>\+*)(\[(?<picture>[^\]]+)\] )?")]
    private static partial Regex Beginning();

    [GeneratedRegex(@"\w{4,}")]
    private static partial Regex Words();
}
