/*
 * Connects the general debug tools to the quiz: its option page, an instant win, and texts about
 * the current question and the open categories.
 */
using System.Text;
using Game;

namespace Quizmoor;

public sealed class QuizmoorHackBehavior : ChapterHackBehavior
{
    public override Tweakpage GetGameSpecificTweakpages() => Tweakpages_QZT.Instance;

    protected override void Win() => QuizmoorGameController.instance?.Hack_Win();

    public override void AppendGameLevelInfo(ref StringBuilder info)
    {
        if (QuizmoorGameController.instance?.currentGame is not { } quiz)
        {
            info.Append("No quiz is played.");
            return;
        }
        // Before a question is set its fields print as nothing, while the figures of the quiz
        // still appear.
        var question = quiz.currentGameplayState?.question;
        info.Append($"{quiz.quizCategory}: {quiz.countedAnswers} of {quiz.quizLength} right, {quiz.totalPointsGained} stars, {quiz.myChest} chest\n\n{question?.questionID} (difficulty {question?.difficulty})\n{question?.question}\n<color=#32A852>{question?.answer}</color>");
    }

    /// <summary>
    /// Numbers start at 1 within each category, and these are the numbers that
    /// Tweakpages_QZTCategoryHack takes.
    /// </summary>
    public override void AppendCategoriesInfo(ref StringBuilder info)
    {
        foreach (var (category, names) in QuizmoorDataParser.Instance.getAvailableSubCategories())
            info.Append($"<b>{category}</b>\n{string.Join('\n', names.Index().Select(name => $"{name.Index + 1} {name.Item}"))}\n\n");
    }
}
