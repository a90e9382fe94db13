namespace Game;

/// <summary>What a feature adds to a chapter's coins, for those who take part in it.</summary>
/// <param name="Key">Of the text that names it.</param>
public sealed record ChapterBonus(string TrackedAs, string Icon, string Key, string Text, decimal Reward, bool IsEarned)
{
    /// <summary>Tells more to who taps it. What it is given runs when the player has joined there.</summary>
    public Action<Action>? Explain { get; init; }

    public static List<ChapterBonus> All => Features.Collect(feature => feature.ChapterBonus is { } bonus ? [bonus] : Array.Empty<ChapterBonus>());

    public decimal Paid => IsEarned ? Reward : 0;
}
