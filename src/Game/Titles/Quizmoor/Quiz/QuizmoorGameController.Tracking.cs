/*
 * Reports a quiz to analytics twice: Begin sends the start event once the quiz has become the
 * current one, and Win or Lose sends the end event when the outcome stands. Both events start from
 * the same description of the quiz and then add their own entries.
 */
using Game;

namespace Quizmoor;

public sealed partial class QuizmoorGameController
{
    static void TrackLevelStart(QuizmoorQuizProgress quiz)
    {
        var tracked = Describe(quiz);
        tracked["Number of Questions"] = quiz.quizLength;
        App.Tracker.track(Events.QZT_Level_Start, tracked);
    }

    static void TrackLevelEnd(QuizmoorQuizProgress quiz)
    {
        var tracked = Describe(quiz);
        tracked["Total Stars"] = Currency.Golden.Count;
        tracked["Stars Earned"] = quiz.totalPointsGained;
        tracked["Total Lives Used"] = quiz.previousQuestions.Count(answered => answered.extraLifeUsed);
        // One removal of two wrong answers and one swapped question make 2 here, and 1 in each of
        // the next two entries.
        tracked["Total Hints Used"] = quiz.previousQuestions.Sum(answered => answered.hintsUsed + answered.rerollsUsed);
        tracked["50/50 Hint Used"] = quiz.previousQuestions.Sum(answered => answered.hintsUsed);
        tracked["Reroll Question Hint Used"] = quiz.previousQuestions.Sum(answered => answered.rerollsUsed);
        tracked["Level Success"] = quiz.IsWon;
        tracked["Chest Type"] = $"{quiz.myChest}";
        // Answers taken back by an extra life are listed too, so the keys can run past the quiz
        // length: five right answers and one taken back give Q1 to Q6.
        tracked["Question Data"] = quiz.previousQuestions.Index().ToDictionary(answered => $"Q{answered.Index + 1}", answered => (object)answered.Item.GetTrackingData());
        App.Tracker.track(Events.QZT_Level_Complete, tracked);
    }

    static Dictionary<string, object> Describe(QuizmoorQuizProgress quiz) => new()
    {
        ["Level"] = quiz.playerLevel,
        ["Category"] = quiz.quizCategory == QuizmoorDataParser.QuestionOfTheDay ? "Question of the Day" : quiz.quizCategory,
        ["Coins"] = Currency.Coins.Balance,
        ["Quizmoor Masters"] = quiz.associatedEventID == QuizmoorMastersEventHandler.EventType,
        ["Quizmoor Pursuit"] = quiz.associatedEventID == QuizmoorPursuitEventHandler.EventType,
        ["Crazy Category"] = Features.Get<QuizmoorCrazyCategoriesEventHandler>()?.BonusCategory == quiz.quizCategory,
    };
}
