/*
 * Shows the state of the quiz between questions and lets the player go on, end it or take an extra
 * life. View reads the current quiz from the controller once and builds the programme card, the
 * stakes and the buttons from it. Nothing is updated in place: when the free life returns or an
 * extra life is bought, a new popup of the same kind is opened and this one closes. GoOn gives
 * control back to the controller.
 */
using Game;
using SkiaSharp;
using static Game.Look;

namespace Quizmoor;

/// <summary>Between two questions: how the quiz stands, something worth knowing about the last answer, and the way on.</summary>
public sealed class QuizmoorQuestionComplete : StagePopup
{
    const float Width = 940, LampSize = 58, TextWidth = 800, PictureSize = 250, ButtonWidth = 820;

    /// <summary>
    /// The popup needs a live controller with a current game, as both are read here without a null
    /// check.
    /// </summary>
    static QuizmoorGameController Controller => QuizmoorGameController.instance!;
    static QuizmoorQuizProgress Quiz => Controller.currentGame!;
    static QuizmoorPlayerPersistenceManager Kept => QuizmoorDataParser.Instance.playerPersistence;

    protected override SceneObject View()
    {
        var quiz = Quiz;
        return Halves(Programme(quiz), InColumn(30, Stakes(quiz), Buttons(quiz)));
    }

    /// <summary>
    /// Before the first question there is no last one to tell about, so the rule of the quiz takes
    /// its place.
    /// </summary>
    SceneObject Programme(QuizmoorQuizProgress quiz) => Card(Width,
        Heading(quiz.IsWon ? Localization.Localize("you_did_it", "You Did It!") : QuizmoorProgression.Current.Heading(quiz), 84, name: "Title"),
        Paragraph(SubCategory.Named(quiz.quizCategory)?.Name.ToUpperInvariant() ?? "", 40, QuizmoorSkin.Magenta, "Subject"),
        Progress(quiz),
        quiz.previousQuestions.LastOrDefault()?.question is { } last ? Known(last) : Rule());

    /// <summary>A lamp for each question. One that an extra life has taken back is dark again.</summary>
    public static SceneObject Progress(QuizmoorQuizProgress quiz, float lampSize = LampSize)
    {
        // Lamps come from the counted answers, not from previousQuestions. With a quiz of 7 and 3
        // counted answers there are 3 lit lamps and 4 dark ones, and the newest is index 2.
        // Math.Max keeps the number of dark lamps from going below zero, which Enumerable.Repeat
        // would refuse.
        var answered = quiz.countedAnswerData.Select(one => one.answeredCorrectly ? Lamps.Right : Lamps.Wrong).ToList();
        return Lamps.View(lampSize, answered.Concat(Enumerable.Repeat(Lamps.Dark, Math.Max(0, quiz.quizLength - answered.Count))), newest: answered.Count > 0 ? answered.Count - 1 : null);
    }

    /// <summary>The question once more, its answer, and what is worth telling with it.</summary>
    static SceneObject Known(QuestionData last) => InColumn(16,
        last.WholePicture is { } picture ? Shown(picture) : null,
        Wrapped(Paragraph(last.question, 42, name: "Asked")), Wrapped(Heading(last.answer, 80, name: "Answer")), last.factoid == null ? null : Wrapped(Paragraph(last.factoid, 52, Palette.Ink, "Fact")));

    static SceneObject Shown(Sprite picture)
    {
        var shown = new SceneObject("Picture") { new Image(picture) { Fit = ImageFit.Contain, Touchable = false } };
        shown.Size = new(PictureSize);
        return shown;
    }

    static SceneObject Rule() => Wrapped(Paragraph(QuizmoorProgression.Current.Rule, 46, name: "Rule"));

    static SceneObject Wrapped(Label text)
    {
        // The width is fixed so that long questions and facts break into lines within the card.
        text.Object.Width = TextWidth;
        return text;
    }

    /// <summary>What there is to win, and the stars so far.</summary>
    SceneObject? Stakes(QuizmoorQuizProgress quiz) => !QuizmoorProgression.Current.Counts ? null
        : InRow(44, Stake(Trunk.IconOf(quiz.myChest)), Stake(Currency.Coins.Icon, Amount(QuizmoorEcon.Current.GetQuizBaseReward())), Stake(Currency.Golden.Icon, Amount(quiz.totalPointsGained)), quiz.IsWon ? null : FreeLife());

    static Label Amount(int number) => Caption(LocalNumbers.Show(number), 64, "amount");

    static SceneObject Stake(string icon, Label? amount = null) => InRow(12, Icon(icon, 110), amount);

    /// <summary>One is there, or comes back soon.</summary>
    SceneObject FreeLife()
    {
        if (Kept.freeLifeAvailable)
            return Stake("heart", Amount(1));
        var time = Caption(size: 52, name: "time");
        // The end is asked for through a function, so the countdown reads the kept time instead of
        // a copy made here. When it runs out, Renew swaps the popup for one that shows the life.
        time.Object.Add(new Countdown { End = () => DateTimeCheat.FromServer(Kept.freeLifeAvailableAt), Format = Countdown.Clock, Ended = Renew });
        return InRow(12, Icon("heart", 90, SKColors.White.Fade(0.5f)), time);
    }

    void Renew()
    {
        // The countdown may end while the popup is already on its way out, and then no second one
        // must be opened.
        if (IsClosing)
            return;
        Popups.OpenNext(new QuizmoorQuestionComplete());
        Close();
    }

    SceneObject Buttons(QuizmoorQuizProgress quiz)
    {
        // The order of the cases matters: a quiz without questions is a start, whatever else
        // holds, and won is asked before lost. Only a lost quiz gets the quiet tone, as its main
        // button is then the extra life.
        var (name, text, tone) = quiz.previousQuestions.Count == 0 ? ("StartQuiz", Localization.Localize("start_quiz_upper", "START QUIZ"), Tone.Action)
            : quiz.IsWon ? ("Continue", Localization.Localize("you_win_upper", "YOU WIN!"), Tone.Action)
            : quiz.IsLost ? ("EndQuiz", Localization.Localize("end_quiz_upper", "END QUIZ"), Tone.Quiet)
            : ("Continue", Localization.Localize("next_question_upper", "NEXT QUESTION"), Tone.Action);
        return InColumn(34, quiz.IsLost ? ExtraLife() : null, Push(name, text, tone, GoOn, ButtonWidth, 170), quiz.IsWon || quiz.previousQuestions.Count == 0 ? null : FreeGems());
    }

    /// <summary>For a video, when the last questions have cost some.</summary>
    PushButton? FreeGems()
    {
        var (econ, gems) = (App.getGameEcon, QuizmoorEcon.Current.rewardedVideoGemReward);
        // Offered only while the gems don't reach the price of an extra life, the level is met,
        // and some feature has a video to show.
        if (Currency.Gems.Count >= QuizmoorEcon.Current.extraLifeCost || !GameEcon.IsEnabledAndLevelMet(App.Meta.PlayerLevel - 1, econ.postLevelRewardedVideo_Level) || !Features.Any(feature => feature.HasVideo))
            return null;
        var push = Push<PushButton>("FreeGems", $"+{LocalNumbers.Show(gems)}", Tone.Calm, 420, 110, "video");
        // The gems are paid in the callback given to ShowVideo, not by the tap itself. The button
        // is switched off there first, so that it can't be used for a second reward.
        push.Clicked = () => Features.Tell(feature => feature.ShowVideo(nameof(AdPlacementTag.rewarded_level_complete), () =>
        {
            push.Interactable = false;
            Currency.Gems.Pay(gems, "ad_seen_rewarded_question_complete");
            Currency.Gems.HoldBack(gems, this);
            Currency.Gems.Fly(from: push, amount: gems);
        }));
        return push;
    }

    PushButton ExtraLife()
    {
        var push = Push("ExtraLife", Localization.Localize("extra_life_upper", "EXTRA LIFE"), Tone.Action, OnClickExtraLife, ButtonWidth, 170, "heart");
        // The price is shown only when no free life is there to be used.
        return Kept.freeLifeAvailable ? push : push.WithPrice(Currency.Gems, QuizmoorEcon.Current.extraLifeCost);
    }

    void GoOn()
    {
        // A second tap during closing would otherwise conclude the same question twice.
        if (IsClosing)
            return;
        Close();
        Controller.ConcludeQuestionComplete();
    }

    void OnClickExtraLife()
    {
        // If the purchase fails, the gem store opens, and its closed callback brings this popup
        // back whatever was bought. Either way the present one closes, as its buttons and lamps
        // show the old state.
        if (Controller.PurchaseExtraLife())
            Popups.OpenNext(new QuizmoorQuestionComplete());
        else
            GameStoreManager.ShowStore(StoreCategory.Gems, closed: _ => Popups.OpenNext(new QuizmoorQuestionComplete()), point: TrackerPurchasePoints.Extra_Life_OOC);
        Close();
    }
}
