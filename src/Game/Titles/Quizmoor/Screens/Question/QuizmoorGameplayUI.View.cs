/*
 * Builds and changes the look of the question screen, while the other half of the class runs its
 * course. View makes the two halves of the stage: the board with clock, question and picture, and
 * the answer keys. The row of helps, which shares its place with the result sign, moves between
 * the halves with the shape of the screen. ShowQuestion fills the board for a new question, and
 * ShowResult turns it into the verdict once the quiz has recorded the answer.
 */
using Game;
using static Game.Look;

namespace Quizmoor;

public sealed partial class QuizmoorGameplayUI
{
    const int Answers = 4;
    const float KeyWidth = 840, KeyHeight = 140, KeyGap = 36, HelpWidth = 400, HelpHeight = 112, ClockSize = 184, PictureShare = 0.64f, FootHeight = 130, LargestKeys = 1.15f;

    /// <summary>
    /// One bulb for each second of the configured duration, with fractions cut off. ShowSeconds
    /// lights as many as there are whole seconds left.
    /// </summary>
    readonly Bulbs bulbs = new((int)QuizmoorEcon.Current.quizDuration);
    readonly Label clock = Heading(size: 92, color: Palette.Gold, name: "Seconds"), category = Paragraph(size: 40, color: QuizmoorSkin.Magenta, name: "Category");
    readonly Label question = Heading(size: 88, name: "Question");
    readonly Image picture = new() { Fit = ImageFit.Contain, Touchable = false };
    readonly QuizmoorQuestionButton[] answers = new QuizmoorQuestionButton[Answers];
    readonly List<QuizmoorPowerupButton> powerups = [new QuizmoorHintButton(), new QuizmoorRerollQuestionButton()];
    readonly ResultSign result = new();
    readonly Label stars = Heading(size: 66, color: Palette.Light, name: "Stars");
    /// <summary>
    /// These are set while View builds the screen, so an instance is of use only when it comes from
    /// there.
    /// </summary>
    SceneObject board = null!, pictureFrame = null!, lower = null!, gain = null!;

    /// <summary>What one looks at, and what one touches.</summary>
    public static Halves View()
    {
        // The component sits in the upper half only. The lower half is a separate object, which is
        // why it has to be switched on and off along with it.
        var screen = new QuizmoorGameplayUI();
        var upper = new SceneObject("QuestionHalf") { screen, screen.BoardView() };
        // BoardView and Keys must have run before the arranging below, as its callback uses both
        // board and lower.
        screen.lower = screen.Keys();
        var foot = new SceneObject("Foot") { InRow(40, [.. screen.powerups.Select(powerup => (SceneObject?)powerup.View(HelpWidth, HelpHeight))]), screen.result.View() };
        foot.Size = new(KeyWidth, FootHeight);
        var place = new SceneObject("FootPlace") { Anchors = Anchors.StretchBottom, Pivot = new(0.5f, 0), Height = FootHeight, Content = { Fitting.View(foot) } };
        // On a wide screen the foot stands under the board, which leaves it 130 + 36 = 166 at the
        // bottom. On a narrow one it goes below the answers, and the board needs only a small
        // margin.
        place.Arrange(isWide =>
        {
            place.MoveTo(isWide ? upper : screen.lower);
            place.Y = isWide ? 0 : 47;
            _ = isWide ? screen.board.Fill(0, 66, 0, FootHeight + 36) : screen.board.Fill(96, 96, 96, 24);
        });
        return new(upper, screen.lower, LowerShare: 0.5f);
    }

    SceneObject BoardView()
    {
        pictureFrame = new SceneObject("picture") { picture };
        category.FitLine(40, 24);
        category.Object.Size = new(600, 50);
        board = Theatre.Board(bulbs, new SceneObject("content") { category.Object.At(0, -56, Anchors.Top), question.Object, pictureFrame });
        // Reveal fades the whole board through this group, clock and stars included.
        board.Add(new OpacityGroup());
        var disc = new SceneObject("clock")
        {
            new Shape { IsOval = true, Fill = new(Palette.Hex("#FFEDB8"), Palette.Hex("#E9A840")), Lip = new(9, QuizmoorSkin.BrassEdge), Shadow = Shade(14) },
            new SceneObject("face") { new Shape { IsOval = true, Fill = new(QuizmoorSkin.Violet, QuizmoorSkin.Plum) } }.Fill(18, 18, 18, 18),
            clock,
        };
        disc.Size = new(ClockSize);
        board.Add(disc.At(0, -6, Anchors.Top));
        gain = new("gain") { Plate(0.9f), new Row { Spacing = 6, Padding = new(20, 4), Align = Align.Center }, Icon(Currency.Golden.Icon, 72), stars };
        board.Add(gain.At(240, 40, Anchors.Top));
        return board;
    }

    SceneObject Keys()
    {
        var keys = new SceneObject("Answers") { new Column { Spacing = KeyGap } };
        // The gap after the last key is taken off again: 4 * (140 + 36) - 36 = 668.
        keys.Size = new(KeyWidth, Answers * (KeyHeight + KeyGap) - KeyGap);
        for (var i = 0; i < Answers; i++)
            keys.Add((answers[i] = QuizmoorQuestionButton.View($"Answer{i + 1}", KeyWidth, KeyHeight)).Object);
        var room = Fitting.View(keys, LargestKeys);
        return new("AnswerHalf") { room.Arrange(isWide => _ = isWide ? room.Fill(0, 66) : room.Fill(40, 30, 40, 200)) };
    }

    void ShowQuestion(QuestionData shown, string about)
    {
        category.Text = about.ToUpperInvariant();
        question.Text = shown.question;
        picture.Sprite = shown.Picture;
        pictureFrame.Active = shown.Picture != null;
        if (shown.Picture == null)
            question.Object.Fill(10, 88, 10, 16);
        else
        {
            // The picture is a square sized by the board's present height. At a height of 700 the
            // side is 544 * 0.64, about 348, and the question starts 92 + 348 = 440 from the top.
            // Without a picture it starts at 88.
            var (room, side) = (board.Height - 156, (board.Height - 156) * PictureShare);
            pictureFrame.Size = new(side);
            pictureFrame.At(0, -86 - side / 2, Anchors.Top);
            question.Object.Fill(10, 92 + side, 10, 4);
        }
    }

    void ShowResult(QuizmoorQuizProgress quiz)
    {
        // Runs is also the verdict for the rest of the method: the bulbs run only after a right
        // answer, and the stars and the sign follow from it.
        bulbs.Runs = quiz.currentGameplayState.IsRight;
        ShowWhole(quiz.currentGameplayState.question.WholePicture);
        gain.Active = bulbs.Runs && QuizmoorProgression.Current.Counts;
        // The points are read from the newest entry of previousQuestions, so the answer must have
        // been added there before this is called.
        stars.Text = $"+{quiz.previousQuestions[^1].pointsGained}";
        Pop(gain);
        result.Show(bulbs.Runs ? Localization.Localize("correct_upper", "CORRECT!") : Localization.Localize("incorrect_upper", "INCORRECT"), quiz.categoryRankProgress);
        if (quiz.IsWon)
            Theatre.ThrowStars(Object);
    }

    /// <summary>With the answer one sees what the part was of.</summary>
    void ShowWhole(Sprite? whole)
    {
        // Nothing pops when the question has no picture, or when the whole is what was shown all
        // along.
        if (whole == picture.Sprite)
            return;
        picture.Sprite = whole;
        Pop(pictureFrame);
    }

    static void Pop(SceneObject part)
    {
        // The jump to a smaller size comes first, so that each call starts the growth anew from
        // 0.6.
        part.Scale = new(0.6f);
        part.ScaleTo(1, RiseSeconds).Ease(Ease.OutBack);
    }

    /// <summary>Like a heart, when time runs short.</summary>
    static void Beat(SceneObject part)
    {
        part.Scale = new(1.35f);
        part.ScaleTo(1, RiseSeconds);
    }
}
