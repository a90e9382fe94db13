/*
 * Runs a word game in which two pictures stand for one answer. StartLevel draws a pair, shows its
 * pictures and deals its letters. While letters are laid, the board reports through
 * Letters.Changed and the puzzle pieces move; OnAnswered then snaps them shut or sends them apart.
 */
using Game;

namespace QMB.Minigames.EmojiPair;

/// <summary>Two pictures want to click together, and so do their words.</summary>
public sealed class EmojiPairManager() : LetterGame<EmojiPairManager>(new())
{
    const int Lines = 2;

    readonly PuzzlePieces pieces = new();
    readonly List<EmojiPairLevel> levels = EmojiPairLevel.Read();
    Bag<EmojiPairLevel> pool = null!;
    EmojiPairLevel currentLevel = null!;
    int mostLetters;

    protected override string Id => "EmojiPair";

    [Scene("mg_emojipair")]
    static void View(Scene scene)
    {
        var game = new EmojiPairManager();
        MinigameScene.Fill(scene, game, game.Lay(game.pieces.View(), TrackerPurchasePoints.MG_EmojiPair_Hint_OOC, lowerShare: 0.44f, Lines));
    }

    public override void InitMonoSingleton()
    {
        base.InitMonoSingleton();
        Letters.Changed = pieces.ComeCloser;
    }

    protected override void StartLevel(int level)
    {
        // The bag is replaced only when the letter limit changes, so pairs don't repeat within a
        // limit. The limit is part of the key, so each one remembers its own draws. At least one
        // answer must fit, as Draw can't pick from nothing.
        if (EmojiPairLevel.GetNumberOfLettersForIndex(level) is var most && most != mostLetters)
            (mostLetters, pool) = (most, new(levels.FindAll(pair => pair.Letters <= most), $"emoji_pair_drawn_{most}"));
        currentLevel = pool.Draw();
        pieces.Show(currentLevel.emojis[0], currentLevel.emojis[1]);
        Letters.Deal(currentLevel.answer, LetterBoard.TilesFor(currentLevel.Letters), teaches: level == 0);
    }

    protected override void OnAnswered(bool isRight)
    {
        if (isRight)
            pieces.Click();
        else
            pieces.ComeCloser(0);
    }
}
