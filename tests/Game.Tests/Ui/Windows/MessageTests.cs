/*
 * Checks Message, a popup made from a text and a list of answers: the size of its card, its
 * buttons, the back key and taps that come too early. Ask opens one with NO and YES and waits
 * until it can be used. Answers note themselves in answers, and answered holds the time of the one
 * tap that counts.
 */
using Engine;

namespace Game.Tests;

public sealed class MessageTests : PopupWorld
{
    readonly List<string> answers = [];
    bool mayClose = true;
    double answered;

    public MessageTests() => Scenes.Active!.Add(new DeviceKeypressManager());

    void Ask(bool hasCross = false)
    {
        // MayClose is set for NO alone. While it returns false, NO neither closes the message nor
        // runs its action, so nothing is noted.
        Popups.Open(new Message
        {
            Text = "Really?",
            Answers = { new("NO", () => answers.Add("no")) { MayClose = () => mayClose }, new("YES", () => answers.Add("yes")) },
            HasCross = hasCross,
        });
        Frame(30);
    }

    static void Press(string button) => Elements.FindVisible(button)!.Get<Button>()!.Click();

    static bool IsOpen => Shown == nameof(Message);

    [Theory]
    [InlineData(1080, 1920, 3, 1)]
    [InlineData(1280, 720, 3, 1.8)]
    [InlineData(1280, 720, 18, 1.2)]
    public void A_card_is_larger_where_there_is_room(int width, int height, int lines, double scale)
    {
        Screen.Resize(width, height);
        Popups.Open(new Message { Text = string.Join('\n', Enumerable.Repeat("hello", lines)) });
        Frame(120);
        var card = Scenes.Find<Message>()!.Object.Find("card")!;
        // Compared to one decimal. In the same 1280 by 720 window three lines allow a scale of
        // 1.8, while 18 lines need the height and leave 1.2.
        Assert.Equal(scale, card.Scale.Y, 1);
        Assert.True(card.ScreenBox.Max.Y <= Screen.Points.Y - LevelScene.TopBarHeight + 1);
    }

    [Fact]
    public void An_answer_may_keep_the_message_open_and_is_given_once()
    {
        Ask();
        mayClose = false;
        Press("Answer1");
        Assert.Equal((true, 0), (IsOpen, answers.Count));
        mayClose = true;
        var yes = Elements.FindVisible("Answer2")!.Get<Button>()!;
        yes.Click();
        // The first click has settled the answer, so this one and the back key change nothing.
        yes.Click();
        PressBack();
        Assert.Equal((false, "yes"), (IsOpen, string.Join(' ', answers)));
    }

    [Theory]
    [InlineData(false, "no")]
    [InlineData(true, "")]
    public void Back_gives_the_first_answer_where_nothing_can_be_closed_unanswered(bool hasCross, string expected)
    {
        Ask(hasCross);
        mayClose = false;
        PressBack();
        // With a cross, back closes the message at once and doesn't ask mayClose. Without one it
        // stands for NO, which is refused here and accepted at the second press.
        Assert.Equal(!hasCross, IsOpen);
        mayClose = true;
        PressBack();
        Assert.Equal((false, expected), (IsOpen, string.Join(' ', answers)));
    }

    [Fact]
    public void Back_never_answers_a_message_that_still_waits()
    {
        Popups.Open(new A());
        Ask();
        // The press closes A. The message that follows must not take the same press as its answer.
        PressBack();
        Assert.Equal((true, 0), (IsOpen, answers.Count));
        Frame(30);
        PressBack();
        Assert.Equal("no", answers.Single());
    }

    [Fact]
    public void Only_taps_that_begin_before_it_can_be_seen_are_ignored_however_fast_one_taps()
    {
        Popups.Open(new Message { Text = "Really?", Answers = { new("YES", () => answered = Clock.RealNow) } });
        Frame();
        var opened = Clock.RealNow;
        for (var tap = 0; tap < 8; tap++)
        {
            // Named is used instead of FindVisible because the first taps fall before the button
            // can be seen.
            Pointer.Press(Screen.ToWindow(Elements.Named("Answer1")[0].ScreenBox.Center));
            Frame(4);
            Pointer.Release(Screen.ToWindow(Pointer.Position));
            // A tap takes eight frames in all. Tapping goes on without a pause, so the time of the
            // answer shows when the first tap was let through, and early taps must not put that
            // off beyond 0.4 seconds.
            Frame(4);
            if (!IsOpen)
                break;
        }
        Assert.InRange(answered - opened, 0.25, 0.4);
    }

    [Fact]
    public void Without_answers_there_is_an_ok_button()
    {
        Popups.Open(new Message { Text = "Done." });
        Frame(30);
        // The message was given no answers, so it makes this button itself, and the button has to
        // close it without an action.
        Assert.Equal("OK", Elements.TextOf(Elements.FindVisible("Answer1")!));
        Press("Answer1");
        Assert.False(IsOpen);
    }
}
