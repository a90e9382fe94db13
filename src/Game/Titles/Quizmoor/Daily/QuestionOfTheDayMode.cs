/*
 * Runs the question of the day as a quiz of two questions. Answered pays a right answer at once,
 * and AfterAnswer then chooses the popup, which leads to the bonus question or through GoHome to
 * the lobby. Without data for the category CreateQuiz gives null.
 */
using Game;

namespace Quizmoor;

/// <summary>A single question, and another one for who answers it rightly. Both are paid at once.</summary>
public sealed class QuestionOfTheDayMode : QuizmoorProgression
{
    const int Questions = 2;

    public override bool Counts => false;
    public override bool AllowsReroll => false;
    public override bool IsApart => true;

    public override QuizmoorQuizProgress? CreateQuiz() =>
        QuizmoorDataParser.Instance.LoadSubCategoryData(QuizmoorDataParser.QuestionOfTheDay) is { } data ? new(data, Questions) { playerLevel = App.Meta.PlayerLevel } : null;

    public override void BeginQuiz() => Controller.StartNextQuestion();

    /// <summary>
    /// A count of 1 gives the reward for the first question, a count of 2 the bonus. Payment and
    /// popup both ask here, so they name the same sum.
    /// </summary>
    static QuizmoorReward RewardOf(QuizmoorQuizProgress quiz) => quiz.countedAnswers < Questions ? QuizmoorEcon.Current.qotdReward : QuizmoorEcon.Current.qotdBonusReward;

    public override void Answered(QuizmoorQuizProgress quiz)
    {
        if (!quiz.IsLost)
            RewardOf(quiz).Currency.Pay(RewardOf(quiz).Amount, "Question of the Day Event");
    }

    public override void Win(QuizmoorQuizProgress quiz, float delay) => LevelFlow.Complete(delay);

    public override Popup AfterAnswer(QuizmoorQuizProgress quiz) => quiz.IsLost ? new QuizmoorQotdIncorrectPopup() : new QuizmoorQotdRewardPopup { Reward = RewardOf(quiz), IsBonus = quiz.IsWon };

    /// <summary>Until tomorrow.</summary>
    public static void GoHome(Popup shown)
    {
        shown.Close();
        End();
        App.Meta.LoadScene(SceneType.Lobby, immediate: false);
    }
}
