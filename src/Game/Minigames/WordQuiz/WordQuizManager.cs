/*
 * Runs a letter game in which a definition is the clue to a hidden word. The scene's View creates
 * the game and lays the bubble out, InitMonoSingleton reads the word list into a pool, and each
 * StartLevel draws one entry from it, giving the definition to the bubble and the word to the
 * letter board.
 */
using Game;

namespace QMB.Minigames.WordQuiz;

/// <summary>A clue, and the letters of the word that it means among others.</summary>
public sealed class WordQuizManager() : LetterGame<WordQuizManager>(new())
{
    const string Words = "minigames/WordQuiz/word_data";

    readonly SpeechBubble clue = new();
    Bag<WordQuizLevel> pool = null!;

    public WordQuizLevel? currentLevel { get; private set; }

    protected override string Id => "WordQuiz";

    [Scene("mg_wordquiz")]
    static void View(Scene scene)
    {
        var game = new WordQuizManager();
        MinigameScene.Fill(scene, game, game.Lay(game.clue.View(), TrackerPurchasePoints.MG_Wordquiz_Hint_OOC, lowerShare: 0.56f));
    }

    public override void InitMonoSingleton()
    {
        // Filled before the base initialises, since StartLevel can't draw without a pool.
        pool = new(WordQuizLevel.Read(Resources.Text(Words) ?? throw new InvalidOperationException($"{Words} is missing")), "word_quiz_drawn");
        base.InitMonoSingleton();
    }

    protected override void StartLevel(int level)
    {
        currentLevel = pool.Draw();
        clue.Say(currentLevel.definition);
        Letters.Deal(currentLevel.word, LetterBoard.TilesAt(level), teaches: level == 0);
    }

    public string ReturnWordPool() => string.Concat(pool.Left.Select(level => $"Word: <color=#F2240D>{level.word}</color>\n"));
}
