using Game;
using static Game.Look;

namespace QMB.Minigames.WordChain;

/// <summary>Three signs hang under one another: the middle word ends the first and begins the last.</summary>
public sealed class WordChainManager : Minigame<WordChainManager>
{
    const string Words = "minigames/WordChain/word_data";
    const float ResultSeconds = 0.5f, RevealSeconds = 1;

    readonly LetterBoard letters = new();
    readonly HangingSigns signs = new();
    Bag<string[]> pool = null!;
    string[] level = [];

    protected override string Id => "WordChain";

    [Scene("mg_wordchain")]
    static void View(Scene scene)
    {
        var game = new WordChainManager();
        var (upper, lower) = (new SceneObject("Signs") { game.signs.View() }, new SceneObject("Letters") { game.letters });
        LetterGame.Lay(upper, lower, game.letters, game.signs.Object, MinigameHint.View(TrackerPurchasePoints.MG_WordChain_Hint_OOC, game.letters.ShowHint));
        game.signs.Hang(game.letters.AnswerArea);
        MinigameScene.Fill(scene, game, new Halves(upper, lower, LowerShare: 0.5f));
    }

    public override void InitMonoSingleton()
    {
        pool = new(Json.Read<List<string[]>>(Resources.Text(Words) ?? "") ?? throw new InvalidOperationException($"{Words} is missing"), "word_chain_drawn");
        letters.Filled = Check;
    }

    protected override void StartLevel(int playerLevel)
    {
        level = pool.Draw();
        signs.Show(level[0], level[2]);
        letters.Deal(level[1], LetterBoard.TilesAt(playerLevel), teaches: playerLevel == 0);
    }

    void Check(string answer)
    {
        if (answer == level[1])
        {
            signs.Swing();
            letters.Cheer();
            MinigameAudioController.Instance?.PlayGameSpecificSound("Correct");
            After(ResultSeconds, Win);
            return;
        }
        MinigameAudioController.Instance?.PlayGameSpecificSound("Wrong");
        After(ResultSeconds, letters.RevealAll);
        After(ResultSeconds + RevealSeconds, Lose);
    }

    protected override IEnumerable<string> NextMove(bool wins) => letters.NextMove(wins);
}
