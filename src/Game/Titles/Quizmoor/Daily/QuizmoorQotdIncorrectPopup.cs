/*
 * Shows the answer and the fact of the question that was missed. The button and the back key both
 * leave through GoHome, which ends the mode; without a current quiz the texts stay empty.
 */
using Game;
using static Game.Look;

namespace Quizmoor;

/// <summary>The right answer, and until tomorrow.</summary>
public sealed class QuizmoorQotdIncorrectPopup : QuizPopup
{
    const float Width = 860, TextWidth = 740;

    protected override SceneObject View()
    {
        var question = QuizmoorGameController.instance?.currentGame?.currentGameplayState.question;
        var fact = Paragraph(question?.factoid ?? "", 44, name: "Fact");
        fact.Object.Width = TextWidth;
        return Card(Width, Heading(question?.answer ?? "", 72, name: "Answer"), fact, Paragraph(Localization.Localize("qotd_try_tomorrow", "Try your luck again tomorrow!"), 46, Palette.Ink), Ok(Leave));
    }

    void Leave() => QuestionOfTheDayMode.GoHome(this);

    protected internal override void OnBackKey() => Leave();
}
