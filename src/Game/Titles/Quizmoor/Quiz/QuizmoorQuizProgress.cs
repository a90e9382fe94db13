using Game;

namespace Quizmoor;

/// <summary>One quiz, from its first question to its reward.</summary>
public sealed class QuizmoorQuizProgress(QuizmoorSubCategoryData data, int length) : PlayedLevel
{
    public QuizmoorSubCategoryData myData => data;
    public string quizCategory => data.subCategory;
    public override string levelName => data.subCategory;

    /// <summary>Questions to answer rightly.</summary>
    public int quizLength { get; set; } = length;

    public ChestType myChest { get; } = QuizmoorEcon.GetChestType();

    /// <summary>The question on the screen, or the one to come.</summary>
    public QuizmoorGameplayState currentGameplayState { get; private set; } = null!;

    public List<QuizmoorQuestionHistory> previousQuestions { get; } = [];

    /// <summary>Which of the quiz's questions it is, from 0.</summary>
    public int quizProgressIndex { get; private set; } = -1;

    /// <summary>The type of the live event for which it counts.</summary>
    public string associatedEventID = "";

    /// <summary>What the latest right answer has done for the player's rank.</summary>
    public QuizmoorCategoryRankProgress? categoryRankProgress;

    QuizmoorQuestionHistory? Last => previousQuestions.LastOrDefault();

    /// <summary>Those that no extra life has taken back.</summary>
    public IEnumerable<QuizmoorQuestionHistory> countedAnswerData => previousQuestions.Where(answered => !answered.extraLifeUsed);

    public int countedAnswers => countedAnswerData.Count(answered => answered.answeredCorrectly);
    public int incorrectAnswers => previousQuestions.Count(answered => !answered.answeredCorrectly);
    public int totalPointsGained => previousQuestions.Sum(answered => answered.pointsGained);
    public TimeSpan TimeTaken => TimeSpan.FromSeconds(previousQuestions.Sum(answered => (double)answered.questionTimeTaken));

    public bool IsWon => countedAnswers >= quizLength;

    /// <summary>Unless an extra life saves it.</summary>
    public bool IsLost => Last is { answeredCorrectly: false, extraLifeUsed: false };

    /// <param name="seconds">What is left after a question was swapped; as a rule all of them.</param>
    public void Ask(QuestionData question, float? seconds = null) => currentGameplayState = new(question, seconds ?? QuizmoorEcon.Current.quizDuration);

    /// <summary>Goes on to the next place; after an extra life it stays the same.</summary>
    public void Advance()
    {
        if (Last is not { extraLifeUsed: true })
            quizProgressIndex++;
    }

    public int NextDifficulty => QuizmoorEcon.DifficultyOf(quizProgressIndex, quizLength);
}
