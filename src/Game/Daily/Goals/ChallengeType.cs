namespace Game;

/// <summary>What a goal counts. The numbers are stored.</summary>
public enum ChallengeType { ExtraWords, CollectSecondaryCurrency, UseAnyHint, DailyChallenge, FriendInvite, TwitterPost }
