using Game;

namespace Quizmoor;

/// <summary>The question on the screen, with its clock.</summary>
public sealed class QuizmoorGameplayState(QuestionData question, float seconds)
{
    float given = seconds, left = seconds;
    DateTime? startedAt;

    public QuestionData question { get; } = question;

    /// <summary>The answers that can be chosen.</summary>
    public List<string> activeButtons { get; } = [.. question.incorrectAnswers, question.answer];

    /// <summary>Null until the player has answered or the time is up.</summary>
    public string? selectedAnswer { get; private set; }

    public bool IsRight => selectedAnswer == question.answer;
    public int hintsUsed, rerollsUsed;

    public bool IsTiming => startedAt != null;

    /// <summary>It runs on while the game is out of sight, so that nobody looks an answer up.</summary>
    public float SecondsLeft => startedAt is { } start ? Math.Clamp(left - (float)(DateTimeCheat.UtcNow - start).TotalSeconds, 0, left) : left;

    public float TimeTaken => given - SecondsLeft;

    /// <summary>What a right answer is worth now: a star for each second that is left.</summary>
    public int Points => (int)MathF.Ceiling(SecondsLeft);

    public void StartClock()
    {
        if (selectedAnswer == null)
            startedAt ??= DateTimeCheat.UtcNow;
    }

    public void StopClock() => (left, startedAt) = (SecondsLeft, null);

    public void AddSecond()
    {
        given++;
        left++;
    }

    /// <summary>False when it comes too late: before the clock runs, or after another answer.</summary>
    public bool Answer(string answer)
    {
        if (!IsTiming || selectedAnswer != null)
            return false;
        StopClock();
        selectedAnswer = left > 0 ? answer : "";
        return true;
    }
}
