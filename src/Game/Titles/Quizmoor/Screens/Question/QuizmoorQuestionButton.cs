using Game;
using static Game.Look;

namespace Quizmoor;

/// <summary>One of the four answers. It shows in the moment of its tap whether it is right.</summary>
public sealed class QuizmoorQuestionButton : Component
{
    /// <summary>For trying it out: the right answer is green from the beginning.</summary>
    public const string HighlightKey = "hackAnswer";

    const float Faded = 0.4f, FadeSeconds = 0.25f, Swell = 1.05f;

    PushButton push = null!;
    SceneObject check = null!;
    double appearedAt;

    public string Text { get; private set; } = "";
    public string ScriptName => push.Name;

    public static QuizmoorQuestionButton View(string name, float width, float height)
    {
        var answer = new QuizmoorQuestionButton();
        answer.push = Push(name, "", Tone.Calm, answer.Choose, width, height);
        // The answer has a sound of its own.
        answer.push.Get<ButtonSound>()?.Destroy();
        answer.check = new SceneObject("check") { Skin.Current.Knob(44, Tone.Quiet), Icon("check", 56, Tone.Forward.Edge) };
        answer.check.Size = new(88);
        answer.push.Object.Add(answer.check.At(-46, 0, Anchors.TopRight));
        var place = new SceneObject(name + "Place") { answer, new OpacityGroup(), answer.push };
        place.Size = new(width, height);
        return answer;
    }

    OpacityGroup Group => Get<OpacityGroup>()!;

    /// <summary>Who knows it at once needn't wait for the others to appear.</summary>
    void Choose()
    {
        if (QuizmoorGameplayUI.instance!.Drumming.IsOlderThan(appearedAt))
            return;
        QuizmoorGameController.instance!.StartQuiz();
        QuizmoorGameController.instance!.OnAnswerClicked(Text);
    }

    /// <summary>Out of sight until it appears.</summary>
    public void SetupButton(string answerToDisplay)
    {
        Object.KillTweens();
        Group.KillTweens();
        LabelOf(push).Text = Text = answerToDisplay;
        push.Object.Paint(Tone.Calm);
        (push.Interactable, check.Active, Group.Alpha, Object.Scale) = (false, false, 0, Vector2.One);
        Group.Interactable = false;
    }

    /// <summary>Comes up like a stage flat.</summary>
    public void Appear(float rise, float seconds)
    {
        appearedAt = Clock.Now;
        push.Interactable = Group.Interactable = true;
        Group.FadeTo(1, seconds);
        push.Object.Y = -rise;
        push.Object.MoveYTo(0, seconds).Ease(Ease.OutBack);
    }

    public void Vanish()
    {
        push.Interactable = Group.Interactable = false;
        Group.FadeTo(0, FadeSeconds);
    }

    public void SetAnswerSelectedState(string correctAnswer, string selectedAnswer)
    {
        Group.Interactable = false;
        // It may still be on its way up.
        Group.KillTweens();
        if (Text == correctAnswer || Text == selectedAnswer)
            (Group.Alpha, push.Interactable) = (1, true);
        if (Text == correctAnswer)
        {
            push.Object.Paint(Tone.Forward);
            check.Active = true;
            Object.ScaleTo(Swell, FadeSeconds).Ease(Ease.OutBack);
        }
        else if (Text == selectedAnswer)
            push.Object.Paint(Tone.Danger);
        else
            Group.FadeTo(push.Interactable ? Faded : 0, FadeSeconds);
    }
}
