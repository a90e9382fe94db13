using Game;

namespace QMB.Minigames.EmojiPair;

/// <summary>Two pictures want to click together, and so do their words.</summary>
public sealed class EmojiPairManager : Minigame<EmojiPairManager>
{
    const float ResultSeconds = 0.8f, RevealSeconds = 1.2f;
    const int Lines = 2;

    readonly LetterBoard letters = new();
    readonly PuzzlePieces pieces = new();
    readonly List<EmojiPairLevel> levels = EmojiPairLevel.Read();
    Bag<EmojiPairLevel> pool = null!;
    EmojiPairLevel currentLevel = null!;
    int mostLetters, _continuesUsed;

    protected override string Id => "EmojiPair";

    [Scene("mg_emojipair")]
    static void View(Scene scene)
    {
        var game = new EmojiPairManager();
        var (upper, lower) = (new SceneObject("Pictures") { game.pieces.View() }, new SceneObject("Letters") { game.letters });
        LetterGame.Lay(upper, lower, game.letters, game.pieces.Object, MinigameHint.View(TrackerPurchasePoints.MG_EmojiPair_Hint_OOC, game.letters.ShowHint), Lines);
        MinigameScene.Fill(scene, game, new Halves(upper, lower, LowerShare: 0.44f));
    }

    public override void InitMonoSingleton()
    {
        letters.Filled = Check;
        letters.Changed = pieces.ComeCloser;
    }

    protected override void StartLevel(int level)
    {
        if (EmojiPairLevel.GetNumberOfLettersForIndex(level) is var most && most != mostLetters)
            (mostLetters, pool) = (most, new(levels.FindAll(pair => pair.Letters <= most), $"emoji_pair_drawn_{most}"));
        currentLevel = pool.Draw();
        pieces.Show(currentLevel.emojis[0], currentLevel.emojis[1]);
        letters.Deal(currentLevel.answer, LetterBoard.TilesFor(currentLevel.Letters), teaches: level == 0);
    }

    void Check(string answer)
    {
        if (answer == letters.Word)
        {
            pieces.Click();
            letters.Cheer();
            MinigameAudioController.Instance?.PlayGameSpecificSound("Correct");
            After(ResultSeconds, Win);
            return;
        }
        pieces.ComeCloser(0);
        MinigameAudioController.Instance?.PlayGameSpecificSound("Wrong");
        After(ResultSeconds, letters.RevealAll);
        After(ResultSeconds + RevealSeconds, () =>
        {
            _continuesUsed++;
            Lose();
        });
    }

    protected override void Describe(Dictionary<string, object> tracked)
    {
        tracked["Total Continues Used"] = _continuesUsed;
        _continuesUsed = 0;
    }

    protected override IEnumerable<string> NextMove(bool wins) => letters.NextMove(wins);
}
