/*
 * Checks how a MessagePopup is answered by its buttons and by the back key. Ask opens one with NO
 * and YES and gives it 30 frames to come. Each answer notes itself in answers and returns
 * mayClose, by which the popup closes or stays. The constructor adds the DeviceKeypressManager
 * through which PressBack reaches the popup.
 */
using Engine;

namespace Game.Tests;

public sealed class MessagePopupTests : PopupWorld
{
    readonly List<string> answers = [];
    bool mayClose = true;

    public MessagePopupTests() => Scenes.Active!.Add(new DeviceKeypressManager());

    MessagePopup Ask(bool showClose = false, decimal amount = -1, string currency = "credits")
    {
        var popup = Open<MessagePopup>();
        popup.SetupMessage("", "Really?", [true, true], ["NO", "YES"], showClose, [Answer("no"), Answer("yes")], amount, currency);
        Frame(30);
        return popup;
    }

    Func<bool> Answer(string answer) => () =>
    {
        // Noted before the result is returned, so an answer that keeps the popup open is in the
        // list too.
        answers.Add(answer);
        return mayClose;
    };

    bool IsOpen => Shown == nameof(MessagePopup);

    [Fact]
    public void An_answer_decides_whether_the_popup_closes()
    {
        var popup = Ask();
        mayClose = false;
        popup.response_buttons[0].Click();
        Assert.True(IsOpen);
        mayClose = true;
        popup.response_buttons[1].Click();
        // The popup has taken its closing answer, so neither this click nor the back key adds
        // another "yes" or "no".
        popup.response_buttons[1].Click();
        PressBack();
        Assert.Equal((false, "no yes"), (IsOpen, string.Join(' ', answers)));
    }

    [Theory]
    [InlineData(false, "no")]
    [InlineData(true, "")]
    public void Back_gives_the_first_answer_where_nothing_can_be_closed_unanswered(bool showClose, string expected)
    {
        Ask(showClose);
        mayClose = false;
        PressBack();
        mayClose = true;
        PressBack();
        Assert.False(IsOpen);
        Assert.Equal(expected, answers.FirstOrDefault() ?? "");
        // Without a close button both presses give NO: the first is refused by mayClose, the
        // second closes, which makes two entries. With one, back closes the popup and nothing is
        // noted.
        Assert.Equal(showClose ? 0 : 2, answers.Count);
    }

    [Fact]
    public void Back_never_answers_a_message_that_still_waits()
    {
        Open<A>();
        Ask();
        // This press goes to A. The message behind it comes up unanswered and takes a later press,
        // once it has had time to show.
        PressBack();
        Assert.Equal((true, 0), (IsOpen, answers.Count));
        Frame(30);
        PressBack();
        Assert.Equal("no", answers.Single());
    }

    [Fact]
    public void An_amount_of_an_unknown_currency_is_no_reason_to_stay()
    {
        var popup = Ask(amount: 50, currency: "pebbles");
        // The reward is hidden for a currency that isn't known, and the answer must still be able
        // to close the popup.
        Assert.False(popup.reward.Object.Active);
        popup.response_buttons[1].Click();
        Assert.Equal((false, "yes"), (IsOpen, answers.Single()));
    }

    [Fact]
    public void Without_internet_there_is_one_button()
    {
        var popup = Open<MessagePopup>();
        // The null callback leaves nothing to run, yet OK has to close the popup.
        popup.SetupInternetRequired(null);
        Frame(30);
        Assert.Equal([true, false], popup.response_buttons.Select(button => button.Object.Active));
        Assert.Equal((false, "OK"), (popup.close_button.Object.Active, popup.response_buttons_text[0].Text));
        popup.response_buttons[0].Click();
        Assert.False(IsOpen);
    }
}
