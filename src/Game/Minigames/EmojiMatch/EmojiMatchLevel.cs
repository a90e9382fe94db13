/*
 * Reads the boards of the matching game from a table and can cut one down to a few random pairs.
 */
using Game;

namespace QMB.Minigames.EmojiMatch;

/// <summary>Cards and phrases that belong together one by one.</summary>
sealed record EmojiMatchLevel(IReadOnlyList<(string Emojis, string Phrase)> Pairs)
{
    const string Levels = "minigames/EmojiMatch/pairs", NUM_PAIRS = "Pairs", EMOJI_KEY_PREFIX = "Emoji", PHRASE_KEY_PREFIX = "Phrase";

    /// <summary>
    /// An entry holds its number of pairs and keys counted from 1, such as Emoji1 and Phrase1; a
    /// missing key throws.
    /// </summary>
    public static List<EmojiMatchLevel> Read() =>
        [.. (Json.Read<List<Dictionary<string, object>>>(Resources.Text(Levels) ?? "") ?? throw new InvalidOperationException($"{Levels} is missing"))
            .Select(level => new EmojiMatchLevel([.. Enumerable.Range(1, Convert.ToInt32(level[NUM_PAIRS])).Select(i => ($"{level[$"{EMOJI_KEY_PREFIX}{i}"]}", $"{level[$"{PHRASE_KEY_PREFIX}{i}"]}"))]))];

    /// <summary>Some of its pairs.</summary>
    public EmojiMatchLevel Take(int most) => new([.. Pairs.OrderBy(_ => Random.Shared.Next()).Take(most)]);
}
