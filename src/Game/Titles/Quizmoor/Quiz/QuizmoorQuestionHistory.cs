using Game;

namespace Quizmoor;

/// <summary>A question that was answered.</summary>
public sealed class QuizmoorQuestionHistory(QuizmoorGameplayState state)
{
    public QuestionData question => state.question;

    /// <summary>0 for a wrong answer.</summary>
    public int pointsGained { get; } = state.IsRight ? state.Points : 0;

    public bool answeredCorrectly => pointsGained > 0;

    public float questionTimeTaken { get; } = state.TimeTaken;
    public int hintsUsed => state.hintsUsed;
    public int rerollsUsed => state.rerollsUsed;

    /// <summary>Another question takes its place: it counts neither as right nor as wrong.</summary>
    public bool extraLifeUsed, extraLifePurchased;

    public Dictionary<string, object> GetTrackingData() => new()
    {
        ["Question ID"] = question.questionID,
        ["Difficulty"] = question.difficulty,
        ["Correct"] = answeredCorrectly,
        ["Hint Used"] = hintsUsed > 0,
        ["Reroll Used"] = rerollsUsed > 0,
        ["Extra Life Used"] = extraLifeUsed,
        ["Stars Earned"] = pointsGained,
        ["Extra Life Purchased"] = extraLifePurchased,
    };
}
