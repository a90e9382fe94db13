using static Game.Look;

namespace Game;

/// <summary>The dialog for notices, questions and small rewards. Without answers it has an OK button.</summary>
public sealed class Message : Popup
{
    const float Width = 880, SingleButton = 480, Gap = 32;

    public string Title = "";
    public required string Text;

    /// <summary>The last one is what most will want.</summary>
    public List<Answer> Answers { get; } = [];

    /// <summary>A cross leaves without an answer, and so does the back key. Otherwise that key gives the first answer.</summary>
    public bool HasCross;

    /// <summary>Flies into its counter before the message closes. The player has been paid already.</summary>
    public (decimal Amount, Currency Currency)? Reward;

    MessageReward? reward;

    /// <param name="then">Also when the back key closes it.</param>
    public static Message InternetRequired(Action? then = null) => new()
    {
        Sound = "Error",
        Title = Localization.Localize("internet_required_upper", "INTERNET REQUIRED"),
        Text = Localization.Localize("connection_required_explanation",
            "Sorry, internet connection required.\n\nPlease make sure you are connected to the internet and try again!"),
        Answers = { new(Localization.Localize("ok_upper", "OK"), then) },
    };

    public static Message Example() => new() { Title = "SURE?", Text = "This can't be undone.", Answers = { new("NO"), new("YES") }, Reward = (50, Currency.Coins) };

    protected override SceneObject View()
    {
        if (Answers.Count == 0)
            Answers.Add(new(Localization.Localize("ok_upper", "OK")));
        reward = Reward is (> 0 and var amount, var currency) ? new(amount, currency) : null;
        return Card(Width,
            Title.Length > 0 ? Heading(Title, 74, name: "title") : null,
            reward?.View(),
            Paragraph(Text, name: "message"),
            Answers.Count > 2 ? InColumn(Gap, [.. Buttons().Select(button => (SceneObject?)button.Object)]) : Choices(Gap, Buttons()),
            HasCross ? Closer(Close) : null);
    }

    /// <summary>One answer stands alone in the middle. Of two, the first passes and the second goes on.</summary>
    PushButton[] Buttons()
    {
        var width = Answers.Count == 2 ? (Width - 2 * CardPadding - Gap) / 2 : SingleButton;
        return [.. Answers.Select((answer, i) =>
            Push($"Answer{i + 1}", answer.Text, i < Answers.Count - 1 ? Tone.Quiet : Tone.Forward, () => Choose(answer), width, 136))];
    }

    void Choose(Answer answer)
    {
        if (reward is { IsPromised: true })
            reward.Collect(() => Give(answer));
        else
            Give(answer);
    }

    /// <summary>Once, however often the button is pressed while a reward flies.</summary>
    void Give(Answer answer)
    {
        if (IsClosing || answer.MayClose?.Invoke() == false)
            return;
        answer.Chosen?.Invoke();
        Close();
    }

    protected internal override void OnBackKey()
    {
        if (HasCross || reward is { IsPromised: true })
            Close();
        else
            Give(Answers[0]);
    }
}
