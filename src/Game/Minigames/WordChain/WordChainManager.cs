/*
 * Runs a word game on sets of three words: the outer two are shown on the signs and the middle one
 * is dealt out as letters to be found. The base class calls in for each level and each answer; a
 * right one makes the signs swing.
 */
using Game;
using static Game.Look;

namespace QMB.Minigames.WordChain;

/// <summary>Three signs hang under one another: the middle word ends the first and begins the last.</summary>
public sealed class WordChainManager() : LetterGame<WordChainManager>(new())
{
    const string Words = "minigames/WordChain/word_data";

    readonly HangingSigns signs = new();
    Bag<string[]> pool = null!;
    /// <summary>
    /// Upper sign, answer, lower sign: "rain", "bow", "tie" would make rainbow and bow tie.
    /// </summary>
    string[] level = [];

    protected override string Id => "WordChain";

    [Scene("mg_wordchain")]
    static void View(Scene scene)
    {
        var game = new WordChainManager();
        var halves = game.Lay(game.signs.View(), TrackerPurchasePoints.MG_WordChain_Hint_OOC, lowerShare: 0.5f);
        // Only after Lay, which gives the signs the parent that Hang needs.
        game.signs.Hang(game.Letters.AnswerArea);
        MinigameScene.Fill(scene, game, halves);
    }

    public override void InitMonoSingleton()
    {
        // StartLevel draws from the pool, so it is filled before the base class goes on.
        pool = new(Json.Read<List<string[]>>(Resources.Text(Words) ?? "") ?? throw new InvalidOperationException($"{Words} is missing"), "word_chain_drawn");
        base.InitMonoSingleton();
    }

    protected override void StartLevel(int playerLevel)
    {
        level = pool.Draw();
        signs.Show(level[0], level[2]);
        Letters.Deal(level[1], LetterBoard.TilesAt(playerLevel), teaches: playerLevel == 0);
    }

    protected override void OnAnswered(bool isRight)
    {
        if (isRight)
            signs.Swing();
    }
}
