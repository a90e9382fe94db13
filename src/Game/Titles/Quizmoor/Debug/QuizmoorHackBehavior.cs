using System.Text;
using Game;

namespace Quizmoor;

public sealed class QuizmoorHackBehavior : HackBehavior
{
    public override Tweakpage GetGameSpecificTweakpages() => Tweakpages_QZT.Instance;

    public override void Hack_CompleteLevelBehavior()
    {
        Popups.CloseAll();
        QuizmoorGameController.instance?.Hack_Win();
        DebugPanel.Hide();
    }

    /// <summary>The quiz becomes the chapter's last.</summary>
    public override void Hack_CompleteChapterBehavior()
    {
        var (done, all) = PlayMode.Progression.ChapterProgress;
        App.Meta.PlayerLevel += all - 1 - done;
        Hack_CompleteLevelBehavior();
    }

    public override void Hack_RestartLevel() => Tools.ReloadScene(useScreenFader: false);

    public override void AppendGameLevelInfo(ref StringBuilder info)
    {
        if (QuizmoorGameController.instance?.currentGame is not { } quiz)
        {
            info.Append("No quiz is played.");
            return;
        }
        var question = quiz.currentGameplayState?.question;
        info.Append($"{quiz.quizCategory}: {quiz.countedAnswers} of {quiz.quizLength} right, {quiz.totalPointsGained} stars, {quiz.myChest} chest\n\n{question?.questionID} (difficulty {question?.difficulty})\n{question?.question}\n<color=#32A852>{question?.answer}</color>");
    }

    public override void AppendCategoriesInfo(ref StringBuilder info)
    {
        foreach (var (category, names) in QuizmoorDataParser.Instance.getAvailableSubCategories())
            info.Append($"<b>{category}</b>\n{string.Join('\n', names.Index().Select(name => $"{name.Index + 1} {name.Item}"))}\n\n");
    }
}
