using Game;

namespace QMB.Minigames.EmojiPair;

/// <param name="emojis">Two pictures that together mean the answer.</param>
/// <param name="answer">One word or several.</param>
public sealed record EmojiPairLevel(List<string> emojis, string answer)
{
    const string Levels = "minigames/EmojiPair/emojis_levels";

    /// <summary>To learn it by.</summary>
    const int FewestLetters = 6;

    public int Letters => answer.Count(letter => letter != ' ');

    public static List<EmojiPairLevel> Read() => Json.Read<List<EmojiPairLevel>>(Resources.Text(Levels) ?? "") ?? throw new InvalidOperationException($"{Levels} is missing");

    /// <summary>The most letters that an answer has at a player level.</summary>
    public static int GetNumberOfLettersForIndex(int index) => index == 0 ? FewestLetters : LetterBoard.TilesAt(index);
}
