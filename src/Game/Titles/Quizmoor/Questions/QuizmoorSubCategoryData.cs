using Game;

namespace Quizmoor;

/// <summary>The questions of one sub-category, in the order in which players get them.</summary>
public sealed class QuizmoorSubCategoryData(string subCategory, IEnumerable<QuestionData> questions)
{
    public string subCategory { get; } = subCategory;

    /// <summary>By difficulty.</summary>
    public Dictionary<int, List<QuestionData>> questionData { get; } = questions.GroupBy(question => question.difficulty).ToDictionary(group => group.Key, group => group.ToList());

    public int Count => questionData.Values.Sum(list => list.Count);

    public static QuizmoorSubCategoryData Parse(string subCategory, string text) =>
        new(subCategory, text.Split('\n', '\r').Where(line => line.Length > 1).Select(QuestionData.Parse).OfType<QuestionData>());
}
