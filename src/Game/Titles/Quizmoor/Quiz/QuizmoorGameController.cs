using System.Collections;
using Game;

namespace Quizmoor;

/// <summary>
/// Leads through a quiz: the offer, its questions one by one, what becomes of each answer, and its end. What differs between the ways to get a quiz is the
/// affair of <see cref="QuizmoorProgression"/>.
/// </summary>
public sealed partial class QuizmoorGameController : SceneInstance<QuizmoorGameController>
{
    /// <summary>For trying it out: results are shown for a moment only, and each question is answered as it starts.</summary>
    public static bool QAHACK_HURRY, QAHACK_CORRECT;

    const float SecondsForResult = 1.5f, HurriedSeconds = 0.1f;

    /// <summary>The quiz in play, or just played; null while the player chooses.</summary>
    public QuizmoorQuizProgress? currentGame { get; private set; }

    static QuizmoorDataParser Bank => QuizmoorDataParser.Instance;
    static QuizmoorPlayerPersistenceManager Kept => Bank.playerPersistence;
    static QuizmoorProgression Mode => QuizmoorProgression.Current;

    static float ResultSeconds => QAHACK_HURRY ? HurriedSeconds : SecondsForResult;

    /// <summary>A question is on the screen: nothing may come over it.</summary>
    public bool IsAsking { get; private set; }

    protected override void OnStarted() => Init();

    /// <summary>On to the next quiz. A trunk that was left closed comes first.</summary>
    public void Init()
    {
        currentGame = null;
        QuizmoorGameplayUI.instance!.Clear();
        if (Mode.CreateQuiz() is { } quiz)
            Begin(quiz);
        else if (Kept.Unpaid is { } unpaid)
            Popups.Open(new QuizmoorLevelComplete { Result = unpaid });
        else
        {
            WindowManager.Instance?.GreetInLevel();
            Offer(isReroll: false);
        }
    }

    void Offer(bool isReroll)
    {
        var offered = Kept.availableCategories;
        var isNew = isReroll || offered.Count == 0 || offered.Except(Bank.getAvailableSubCategories().Values.SelectMany(names => names)).Any();
        if (isNew)
            offered = Bank.GetNewCategories(isReroll);
        Features.Get<QuizmoorCrazyCategoriesEventHandler>()?.RollBonusCategory(offered, isNew);
        var offers = offered.Select((name, i) => new QuizmoorCategorySelectionInfo(Bank.HackCategories[i] is { Length: > 0 } forced ? forced : name)).ToList();
        foreach (var one in QuizEvent.All)
            one.Register(offers);
        Popups.Open(new QuizmoorCategorySelection { Offers = offers, Reveals = isNew });
    }

    /// <summary>Other sub-categories for gems. False with too few: then the store has opened.</summary>
    public bool RerollCategory(IEnumerable<string> offered)
    {
        if (!Currency.Gems.TryCharge(QuizmoorEcon.Current.categoryRerollCost, "Category Reroll"))
        {
            GameStoreManager.ShowStore(StoreCategory.Gems, closed: _ => Init(), point: TrackerPurchasePoints.category_select_oog);
            return false;
        }
        Kept.Omit(offered, App.Meta.PlayerLevel);
        Offer(isReroll: true);
        return true;
    }

    public void OnCategorySelected(QuizmoorCategorySelectionInfo choice)
    {
        // Who came by another way than the lobby's ticket pays here.
        if (!QuizEntry.Pay("Start Quiz", again: Init))
            return;
        Kept.Offer([]);
        if (Bank.LoadSubCategoryData(choice.categoryName) is not { } data)
        {
            Init();
            return;
        }
        foreach (var one in QuizEvent.All)
            one.OnCategorySelected(choice);
        Begin(new(data, QuizmoorEcon.GetQuizLength()) { playerLevel = App.Meta.PlayerLevel, associatedEventID = choice.associatedEvents.FirstOrDefault()?.Type ?? "" });
    }

    void Begin(QuizmoorQuizProgress quiz)
    {
        currentGame = quiz;
        LevelFlow.Begin(quiz);
        TrackLevelStart(quiz);
        Mode.BeginQuiz();
    }

    /// <summary>On from the screen between two questions.</summary>
    public void ConcludeQuestionComplete()
    {
        var quiz = currentGame!;
        if (quiz.IsWon)
            Mode.Conclude(quiz, Kept.Unpaid ?? QuizResult.Of(quiz));
        else if (quiz.IsLost)
            Lose(quiz);
        else
            StartNextQuestion();
    }

    public void StartNextQuestion()
    {
        var quiz = currentGame!;
        quiz.Advance();
        quiz.Ask(Mode.GetNextQuestion(quiz));
        Show();
    }

    void Show()
    {
        IsAsking = true;
        QuizmoorGameplayUI.instance!.StartGameplay(currentGame!);
    }

    /// <summary>The answers are there.</summary>
    public void StartQuiz()
    {
        var state = currentGame!.currentGameplayState;
        state.StartClock();
        if (QAHACK_CORRECT)
            OnAnswerClicked(state.question.answer);
    }

    /// <summary>The first answer to a question counts; an empty one says that the time is up.</summary>
    public void OnAnswerClicked(string answer)
    {
        if (currentGame is not { } quiz || !quiz.currentGameplayState.Answer(answer))
            return;
        var (state, progress) = (quiz.currentGameplayState, Kept.GetSubCatProgress(quiz.quizCategory)!);
        quiz.previousQuestions.Add(new(state));
        if (!state.IsRight || quiz.IsWon)
            UseEntry();
        quiz.categoryRankProgress = state.IsRight && Mode.Counts ? QuizmoorCategoryRankController.ProcessCategoryRank(quiz.quizCategory, progress) : null;
        if (!state.IsRight)
            progress.incorrectQuestions++;
        Mode.Answered(quiz);
        if (state.IsRight)
            AudioController.Sounds?.PlayGameSpecificSound("QuizmoorQuestionCorrect", 0);
        else
            AudioController.Sounds?.PlayGeneralSound(AudioDefinition.GeneralClip.WordIncorrect);
        QuizmoorGameplayUI.instance!.ShowAnswer(quiz);
        if (quiz.IsWon)
            Win(quiz, progress);
        else
        {
            // As long as no extra life takes the answer back, this is how it ends.
            KeepResult(quiz.IsLost ? QuizResult.Of(quiz) : null);
            After(ResultSeconds, () => Popups.Open(PopupAfterAnswer()));
        }
    }

    /// <summary>Until then, who was thrown out of the game begins anew for nothing.</summary>
    public static void UseEntry()
    {
        if (Mode.Counts && Kept.HasEntered)
            Kept.Enter(false);
    }

    static void KeepResult(QuizResult? result) => Kept.Keep(Mode.Counts ? result : Kept.Unpaid);

    void Win(QuizmoorQuizProgress quiz, QuizmoorSubCategoryProgress progress)
    {
        progress.quizzesComplete++;
        if (quiz.incorrectAnswers == 0)
            progress.crownsCollected++;
        Mode.Win(quiz, ResultSeconds);
        TrackLevelEnd(quiz);
        if (Mode.Counts)
            foreach (var one in QuizEvent.All)
                one.OnCategoryComplete(quiz.quizCategory);
    }

    void Lose(QuizmoorQuizProgress quiz)
    {
        var result = QuizResult.Of(quiz);
        if (Mode.Counts)
        {
            Kept.GetSubCatProgress(quiz.quizCategory)!.quizzesComplete++;
            result.Pay();
        }
        LevelFlow.Leave();
        TrackLevelEnd(quiz);
        Mode.Conclude(quiz, result);
    }

    /// <summary>A new rank is celebrated first.</summary>
    public Popup PopupAfterAnswer()
    {
        IsAsking = false;
        QuizmoorGameplayUI.instance!.Clear();
        var next = Mode.AfterAnswer(currentGame!);
        return currentGame!.categoryRankProgress is { Risen: > 0 } risen ? new QuizmoorCategoryRankPopup { Progress = risen, Closed = () => Popups.Open(next) } : next;
    }
}
