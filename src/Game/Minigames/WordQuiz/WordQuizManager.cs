using Game;

namespace QMB.Minigames.WordQuiz;

/// <summary>A clue, and the letters of the word that it means among others.</summary>
public sealed class WordQuizManager : Minigame<WordQuizManager>
{
    const string Words = "minigames/WordQuiz/word_data";
    const float ResultSeconds = 0.5f, RevealSeconds = 1;

    readonly LetterBoard letters = new();
    readonly SpeechBubble clue = new();
    Bag<WordQuizLevel> pool = null!;
    int continuesUsed;

    public WordQuizLevel? currentLevel { get; private set; }

    protected override string Id => "WordQuiz";

    [Scene("mg_wordquiz")]
    static void View(Scene scene)
    {
        var game = new WordQuizManager();
        var upper = new SceneObject("Clue") { game.clue.View() };
        var lower = new SceneObject("Letters") { game.letters };
        LetterGame.Lay(upper, lower, game.letters, game.clue.Object, MinigameHint.View(TrackerPurchasePoints.MG_Wordquiz_Hint_OOC, game.letters.ShowHint));
        MinigameScene.Fill(scene, game, new Halves(upper, lower, LowerShare: 0.56f));
    }

    public override void InitMonoSingleton()
    {
        pool = new(WordQuizLevel.Read(Resources.Text(Words) ?? throw new InvalidOperationException($"{Words} is missing")), "word_quiz_drawn");
        letters.Filled = Check;
    }

    protected override void StartLevel(int level)
    {
        currentLevel = pool.Draw();
        clue.Say(currentLevel.definition);
        letters.Deal(currentLevel.word, LetterBoard.TilesAt(level), teaches: level == 0);
    }

    void Check(string answer)
    {
        if (answer == currentLevel!.word)
        {
            letters.Cheer();
            MinigameAudioController.Instance?.PlayGameSpecificSound("Correct");
            After(ResultSeconds, Win);
            return;
        }
        MinigameAudioController.Instance?.PlayGameSpecificSound("Wrong");
        After(ResultSeconds, letters.RevealAll);
        After(ResultSeconds + RevealSeconds, () =>
        {
            continuesUsed++;
            Lose();
        });
    }

    protected override void Describe(Dictionary<string, object> tracked)
    {
        tracked["Total Continues Used"] = continuesUsed;
        continuesUsed = 0;
    }

    protected override IEnumerable<string> NextMove(bool wins) => letters.NextMove(wins);

    public string ReturnWordPool() => string.Concat(pool.Left.Select(level => $"Word: <color=#F2240D>{level.word}</color>\n"));
}
