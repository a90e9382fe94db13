using Game;

namespace Quizmoor;

/// <summary>The player's own way: one quiz after another, each in a sub-category of their choice. Other ways to get a quiz change what is different there.</summary>
public class QuizmoorProgression() : ChapterProgression(QuizmoorEcon.levelsPerChapter)
{
    public static new QuizmoorProgression Current => (QuizmoorProgression)PlayMode.Current;

    static int Level => App.Meta.PlayerLevel;

    protected static QuizmoorGameController Controller => QuizmoorGameController.instance!;

    /// <summary>The signs say it.</summary>
    public override string LevelName => "";

    /// <summary>The first one is over when the player comes to level 10.</summary>
    public override int Chapter => Level / QuizmoorEcon.levelsPerChapter + 1;
    public override (int Done, int All) ChapterProgress => (Level % QuizmoorEcon.levelsPerChapter, QuizmoorEcon.levelsPerChapter);

    /// <summary>The screen with the quiz's reward pays it.</summary>
    public override bool PaysChapter => false;

    /// <summary>Right answers count for ranks, and quizzes for live events.</summary>
    public virtual bool Counts => true;

    /// <summary>The question can be swapped for another one.</summary>
    public virtual bool AllowsReroll => true;

    /// <summary>The quiz that is played here; null where the player chooses first.</summary>
    public virtual QuizmoorQuizProgress? CreateQuiz() => null;

    /// <summary>Nothing may come between two questions.</summary>
    public override bool GreetsItself => true;

    /// <summary>Said over the quiz.</summary>
    public virtual string Heading(QuizmoorQuizProgress quiz) => string.Format(Localization.Localize("level_#_upper", "LEVEL {0}"), quiz.playerLevel);

    /// <summary>Said before the first question.</summary>
    public virtual string Rule => Localization.Localize("quiz_rule", "Answer every question rightly, and quickly: each second left is a star.");

    public virtual QuestionData GetNextQuestion(QuizmoorQuizProgress quiz) => QuizmoorDataParser.Instance.playerPersistence.GetQuestion(quiz.myData, quiz.NextDifficulty);

    /// <summary>Before the first question.</summary>
    public virtual void BeginQuiz() => Popups.Open(new QuizmoorQuestionComplete());

    /// <summary>In the moment of the answer: what it brings is paid here, before anything is shown.</summary>
    public virtual void Answered(QuizmoorQuizProgress quiz) { }

    /// <summary>When the player has seen whether the answer was right.</summary>
    public virtual Popup AfterAnswer(QuizmoorQuizProgress quiz) =>
        quiz.IsLost && QuizmoorDataParser.Instance.playerPersistence.freeLifeAvailable ? new QuizmoorExtraLifePopup() : new QuizmoorQuestionComplete();

    /// <summary>The quiz is won: what is earned for it is kept before anything is shown.</summary>
    public virtual void Win(QuizmoorQuizProgress quiz, float delay)
    {
        QuizmoorDataParser.Instance.playerPersistence.Keep(QuizResult.Of(quiz));
        LevelFlow.Complete(delay);
    }

    /// <summary>The quiz is over, won or lost, and the player wants to know what it brings.</summary>
    public virtual void Conclude(QuizmoorQuizProgress quiz, QuizResult result) => Popups.Open(new QuizmoorLevelComplete { Result = result });

    public sealed override Popup ClearPopup() => Controller.PopupAfterAnswer();

    public override void GoOn() => Controller.Init();

    /// <summary>Gives up a quiz that has asked something.</summary>
    public override void GoHome()
    {
        if (QuizmoorGameController.instance?.currentGame is { currentGameplayState: not null })
            QuizmoorGameController.UseEntry();
    }
}
