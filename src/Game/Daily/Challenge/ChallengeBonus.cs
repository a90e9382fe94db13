namespace Game;

/// <summary>What a feature adds to the reward of a daily challenge, for those who take part in it.</summary>
/// <param name="Title">In the player's language.</param>
public sealed record ChallengeBonus(string TrackedAs, string Icon, string Title, int Coins, int Golden, bool IsEarned)
{
    /// <summary>Tells more to who taps it. What it is given runs when the player has joined there.</summary>
    public required Action<Action> Explain { get; init; }

    public static ChallengeBonus? For(int stars) => Features.Ask(feature => feature.ExtraForChallenge(stars));
}
