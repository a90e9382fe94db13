using Game;

namespace Quizmoor;

/// <summary>One question of the bank.</summary>
/// <param name="category">The sub-category that it belongs to.</param>
/// <param name="factoid">Worth telling with the answer; null where there is nothing.</param>
public sealed record QuestionData(string questionID, string category, int difficulty, string question, string[] incorrectAnswers, string answer, string? factoid)
{
    const string PictureMark = "TutorialPIC", PartMark = " @ ", Whole = " whole";
    const int Hardest = 3;

    /// <summary>What the question is about; null where words are enough.</summary>
    public Sprite? Picture => PictureOf(questionID);

    /// <summary>The same, but of the whole thing where the question shows only a part.</summary>
    public Sprite? WholePicture => PictureOf(questionID.Contains(PartMark) ? questionID + Whole : questionID);

    Sprite? PictureOf(string name) => questionID.StartsWith(PictureMark) ? Resources.Sprite($"game/Quizmoor/UI/GameplayImages/{category}/{name}") : null;

    /// <summary>Null for a line that lacks something.</summary>
    public static QuestionData? Parse(string line) => line.Split('\t') switch
    {
        [var id, var category, var difficulty, var question, var wrong, var wrong2, var wrong3, var answer, .. var rest] =>
            new(id, category, Math.Clamp(LooseValue.Read(difficulty, 0), 0, Hardest), question, [wrong, wrong2, wrong3], answer, rest is [{ Length: > 0 } fact, ..] ? fact : null),
        _ => null,
    };
}
