namespace Game;

/// <summary>Why the app is about to leave the foreground.</summary>
public enum AppPauseIntent
{
    None = 0,
    HelpShift = 1,
    Transaction = 2,
    Ads = 3,
    Facebook = 4,
    SmsInviter = 5,
    Ratings = 6,
    Share = 7,
    Incentive = 8,
    Twitter = 9,
    ChallengeFriend = 10,
}
