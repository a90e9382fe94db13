/*
 * Plays quizzes on the real stage and checks what they change in level, coins, stars, gems and
 * ranks. Begin swaps the device clock for a movable one, opens the lobby and goes on to the first
 * question; Answer, Win and Play then drive it. The clock and the frames are separate, so a test
 * can let time pass with or without the game running. Rewards that wait for a card or a closed
 * game are checked by restarting.
 */
using Engine;
using Quizmoor;

namespace Game.Tests;

/// <summary>A quiz on the stage, played with the finger.</summary>
public sealed class QuizTests : BoardWorld
{
    static QuizmoorGameController Controller => QuizmoorGameController.instance!;
    static QuizmoorQuizProgress Quiz => Controller.currentGame!;
    static QuizmoorPlayerPersistenceManager Kept => QuizmoorDataParser.Instance.playerPersistence;

    readonly MovableClock clock = new();

    /// <summary>The time of day goes on with the frames.</summary>
    void Play(double seconds)
    {
        // Time passes in steps of a tenth of a second, the clock first and then the frame, so each
        // frame sees the new time. Play(7.2) makes 72 frames and Play(0) none.
        for (var i = 0; i < seconds * 10; i++)
        {
            clock.Time += TimeSpan.FromSeconds(0.1);
            Frame(seconds: 0.1);
        }
    }

    void Begin(int playerLevel = 2)
    {
        // The clock is replaced before the lobby opens, so all times the title takes from the
        // device come from the test.
        DateTimeCheat.Device = clock;
        OpenLobby(GameNames.Quizmoor, playerLevel);
        SecretPreferences.SetBool("QZTTutorial1", true);
        Tap("Play");
        Play(6);
        Tap("Category1");
        Tap("StartQuiz");
        Play(4);
    }

    /// <summary>Returns in the frame of the tap.</summary>
    void Answer(bool isRight, double after = 0)
    {
        // The wait comes before the click and no frame follows it, so a caller can look at what
        // the answer itself has changed, before any popup or animation.
        Play(after);
        Elements.FindVisible(QuizmoorGameplayUI.instance!.NameOf(isRight))!.GetBelow<Button>()!.Click();
    }

    void Win()
    {
        for (var i = 0; i < 3; i++)
        {
            Answer(isRight: true);
            // After the third answer it returns at once, with the result still unpaid and no popup
            // handled; the tests need just that moment. The first two answers are followed by
            // Continue and the wait for the next question.
            if (i == 2)
                return;
            Play(3);
            Tap("Continue");
            Play(4);
        }
    }

    [Fact]
    public void Three_right_answers_win_the_level_and_the_picked_card_multiplies_what_they_bring()
    {
        Begin();
        var coins = Currency.Coins.Balance;
        Win();
        // The level rises from 2 to 3 with the last right answer, before any card is picked.
        Assert.Equal((3, true), (App.Player.level, Quiz.IsWon));
        Play(3);
        Tap("Continue");
        Tap("OpenTrunk");
        Play(3);
        Tap("Card2");
        var result = Assert.IsType<QuizmoorLevelComplete>(Popups.Find<QuizmoorLevelComplete>()).Result;
        Assert.InRange(result.Multiplier, 2, 5);
        // The base is 50 coins and the points of the quiz, both times the card. With a multiplier
        // of 3 that is 150 coins and three times the points in stars.
        Assert.Equal((coins + 50 * result.Multiplier, Quiz.totalPointsGained * result.Multiplier), (Currency.Coins.Balance, Currency.Golden.Count));

        // A second payment with another multiplier must change nothing: the result is paid once,
        // by the first card.
        result.Pay(7);
        Assert.Equal(coins + 50 * result.Multiplier, Currency.Coins.Balance);
        Play(6);
        Tap("Continue");
        Play(3);
        Assert.True(Popups.IsOpen<QuizmoorCategorySelection>());
    }

    [Fact]
    public void A_category_without_further_questions_says_that_it_rests()
    {
        Begin();
        Kept.GetSubCatProgress("Animated Movies")!.isFinished = true;
        // The result is made by hand for the category just marked as finished, so the popup can be
        // shown without playing a quiz to its end.
        var result = new QuizResult("Animated Movies", false, 20, ChestType.Wooden);
        result.Pay();
        QuizmoorGameplayUI.instance!.Clear();
        Popups.Open(new QuizmoorLevelComplete { Result = result });
        Play(2);
        Picture("quiz-rests");
        Assert.NotNull(Elements.FindVisible("Rests"));
        Assert.Empty(TextFaults.Find());
    }

    [Fact]
    public void A_won_quiz_waits_for_its_card_when_the_game_is_closed_before()
    {
        Begin();
        Win();
        var coins = Currency.Coins.Balance;
        Frame();
        Restart();
        Play(3);
        // The level was already raised, but the coins still wait for the card, so the balance is
        // unchanged and the popup opens again by itself.
        Assert.Equal((3, coins), (App.Player.level, Currency.Coins.Balance));
        Assert.True(Popups.IsOpen<QuizmoorLevelComplete>());
        Tap("OpenTrunk");
        Play(3);
        Tap("Card1");
        Assert.True(Currency.Coins.Balance > coins);
        // This restart comes after the card was paid, and the popup must not return, or the reward
        // could be taken twice.
        Restart();
        Play(3);
        Assert.False(Popups.IsOpen<QuizmoorLevelComplete>());
    }

    [Fact]
    public void Points_are_the_seconds_left_and_only_the_first_answer_counts()
    {
        Begin();
        Answer(isRight: true, after: 7.2);
        // Goes to the controller directly, past the buttons, so the refusal of a second answer is
        // the controller's own.
        Controller.OnAnswerClicked(Quiz.currentGameplayState.question.incorrectAnswers[0]);
        var answered = Assert.Single(Quiz.previousQuestions);
        // After 7.2 seconds the points lie between 20 and 23, which fits one point for each second
        // left of about 30.
        Assert.InRange(answered.pointsGained, 20, 23);
    }

    [Fact]
    public void Who_looks_answers_up_finds_the_time_over()
    {
        Begin();
        // Only the clock moves and no frame runs, as when the player is away in another app. The
        // right answer then counts as wrong and brings no points, since the time is measured by
        // the clock and not by frames.
        clock.Time += TimeSpan.FromSeconds(31);
        Controller.OnAnswerClicked(Quiz.currentGameplayState.question.answer);
        Assert.Equal((1, 0), (Quiz.incorrectAnswers, Quiz.totalPointsGained));
    }

    [Fact]
    public void An_extra_life_takes_the_wrong_answer_back_and_the_next_one_costs_gems()
    {
        Begin();
        Answer(isRight: false);
        Play(3);
        Assert.True(Popups.IsOpen<QuizmoorExtraLifePopup>());
        Tap("ExtraLife");
        Play(1);
        Tap("Continue");
        Play(4);
        // The wrong answer is taken out of the count and the quiz stands at its first question
        // again.
        Assert.Equal((0, 0), (Quiz.countedAnswers, Quiz.quizProgressIndex));
        var gems = Currency.Gems.Count;
        Answer(isRight: false);
        Play(3);
        Tap("ExtraLife");
        // The first extra life was free, so the second wrong answer costs 50 gems.
        Assert.Equal((gems - 50, false), (Currency.Gems.Count, Quiz.IsLost));
    }

    [Fact]
    public void A_lost_quiz_brings_its_stars_once_also_when_the_game_is_closed()
    {
        Begin();
        Answer(isRight: true);
        Play(3);
        Tap("Continue");
        Play(4);
        // The free life is used up beforehand, so that the wrong answer isn't met with one.
        Kept.UseFreeLife(DateTimeCheat.ServerNow);
        Answer(isRight: false);
        // The points are noted before the restart; they are the stars that must turn up
        // afterwards, while the level stays at 2. The second restart then proves that they aren't
        // added again.
        var stars = Quiz.totalPointsGained;
        Frame();
        Restart();
        Scenes.Load("LaunchScene");
        Play(1);
        Assert.Equal((2, stars), (App.Player.level, Currency.Golden.Count));
        Restart();
        Assert.Equal(stars, Currency.Golden.Count);
    }

    [Fact]
    public void The_seventh_right_answer_is_a_rank()
    {
        Begin();
        // Six right answers are put down as done, so one more makes seven: rank 1 and its 10
        // coins, booked in the frame of the answer.
        Kept.GetSubCatProgress(Quiz.quizCategory)!.rankProgress = 6;
        var coins = Currency.Coins.Balance;
        Answer(isRight: true);
        Assert.Equal((1, coins + 10), (Kept.GetSubCatProgress(Quiz.quizCategory)!.rank, Currency.Coins.Balance));
        Play(3);
        Assert.True(Popups.IsOpen<QuizmoorCategoryRankPopup>());
    }

    [Fact]
    public void The_clock_stands_still_in_the_store()
    {
        Begin(playerLevel: 30);
        // Without gems the tap on Fifty leads to the store instead of helping with the question.
        Currency.Gems.Set(0);
        Tap("Fifty");
        var left = Quiz.currentGameplayState.SecondsLeft;
        // Forty seconds are longer than a question lasts, so a clock that went on would have ended
        // it and left an answer in the list.
        Play(40);
        Assert.Equal((left, 0), (Quiz.currentGameplayState.SecondsLeft, Quiz.previousQuestions.Count));
        PressBack();
        Assert.True(Quiz.currentGameplayState.IsTiming);
    }

    [Fact]
    public void The_question_of_the_day_is_paid_once_a_day()
    {
        DateTimeCheat.Device = clock;
        OpenLobby(GameNames.Quizmoor, playerLevel: 10);
        var coins = Currency.Coins.Balance;
        QuizmoorQuestionOfTheDayManager.Instance.Play();
        Play(6);
        Answer(isRight: true);
        Assert.Equal((coins + 40, false), (Currency.Coins.Balance, QuizmoorQuestionOfTheDayManager.Instance.IsEligible));
        // The day is counted by the clock, so moving it on by one day opens the question again
        // without a restart.
        clock.Time += TimeSpan.FromDays(1);
        Assert.True(QuizmoorQuestionOfTheDayManager.Instance.IsEligible);
    }

    [Theory]
    [InlineData(1080, 1920)]
    [InlineData(960, 720)]
    [InlineData(1680, 720)]
    public void Every_question_fits_its_board_and_every_answer_its_key(int width, int height)
    {
        const float smallestQuestion = 32, smallestAnswer = 32;
        Begin();
        Screen.Resize(width, height);
        var board = QuizmoorGameplayUI.instance!.Object.GetAllBelow<Label>().First(label => label.Object.Name == "Question");
        var answers = Scenes.FindAll<QuizmoorQuestionButton>().Select(answer => answer.Object.GetAllBelow<Label>().First()).ToArray();
        foreach (var question in SubCategory.All.SelectMany(one => QuizmoorDataParser.Instance.LoadSubCategoryData(one.Name)!.questionData.Values).SelectMany(questions => questions))
        {
            // The question is put into the running quiz, drawn, and given one frame to be laid
            // out; only then do the labels hold its text and size.
            Quiz.Ask(question);
            QuizmoorGameplayUI.instance.StartGameplay(Quiz);
            Frame();
            Assert.All([board, .. answers], label =>
            {
                // Read before IsCut and FittedSize are asked; the value itself isn't needed.
                _ = label.LetterBox;
                Assert.False(label.IsCut, $"{label.Text} is cut");
                Assert.True(label.FittedSize >= (label == board ? smallestQuestion : smallestAnswer), $"{label.Text} is small: {label.FittedSize}");
            });
        }
    }

    [Fact]
    public void Every_popup_of_the_title_can_be_read()
    {
        Begin(playerLevel: 12);
        QuizmoorGameplayUI.instance!.Clear();
        foreach (var type in PopupExamples.Classes.Where(type => type.Namespace == nameof(Quizmoor)))
        {
            // The popup before is closed and given a second to go, so the picture and the search
            // for faults concern one popup only.
            Popups.CloseAll();
            Play(1);
            PopupExamples.Open(type);
            Play(2);
            Picture($"quiz-{type.Name}");
            Assert.Empty(TextFaults.Find());
        }
    }
}
