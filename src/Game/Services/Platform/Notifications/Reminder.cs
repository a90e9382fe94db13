using System.Collections;

namespace Game;

/// <summary>A notification that waits for its time.</summary>
/// <param name="Due">In UTC.</param>
/// <param name="Interval">Seconds until it comes again; 0 for once.</param>
/// <param name="ExtraData">What a tap gives back to the app.</param>
/// <param name="Missed">So often the player has left it alone.</param>
public sealed record Reminder(NotificationType Type, string Title, string Message, DateTime Due, long Interval, string ExtraData, string Image, int Missed = 0)
{
    IDictionary Data => Json.Read(ExtraData) as IDictionary ?? new Dictionary<string, object>();

    /// <summary>Where there is no picture.</summary>
    public string Icon => Type switch
    {
        NotificationType.BONUS_CREDITS => "gift",
        NotificationType.FREE_HINT_1 or NotificationType.FREE_HINT_48 or NotificationType.LEVEL_ANSWER => "bulb",
        _ => "bell",
    };

    string Name => Data["notification_type"]?.ToString() ?? "";

    /// <summary>A tap brings something.</summary>
    public bool HasGift => Data.Contains("hint") || Data.Contains("credits");

    /// <summary>Of the types that come one at a time, any other; else that of the same name and day.</summary>
    public bool Replaces(Reminder other) => Type == other.Type && (Type is not (NotificationType.LIFECYCLE_DRIP or NotificationType.LIFECYCLE_COND) || Name == other.Name && Due.Date == other.Due.Date);

    /// <summary>It has nothing to say to a player who is there.</summary>
    public bool OnlyCallsBack => Type switch
    {
        NotificationType.POST_AD or NotificationType.INSTALL_RECAPTURE => true,
        NotificationType.LIFECYCLE_DRIP or NotificationType.LIFECYCLE_COND => !HasGift,
        _ => false,
    };

    /// <summary>The player has come before it, or finds what it tells of anyway.</summary>
    public bool IsDoneByReturning(DateTime now) => OnlyCallsBack || Type switch
    {
        NotificationType.BONUS_CREDITS => Due <= now,
        NotificationType.LIFECYCLE_COND => Due > now,
        _ => false,
    };

    /// <summary>What it tells of has ended meanwhile: the challenge of the morning at noon, that of the evening at midnight.</summary>
    public bool IsTooLate(DateTime now) => Type switch
    {
        NotificationType.DC_REMINDER_M => now - Due > TimeSpan.FromMinutes(10),
        NotificationType.DC_REMINDER_E => now - Due > TimeSpan.FromHours(4),
        _ => false,
    };

    /// <summary>The next time after now.</summary>
    public Reminder? Again(DateTime now) => Interval <= 0 ? null : this with { Due = Due.AddSeconds(Interval * (1 + Math.Floor((now - Due).TotalSeconds / Interval))) };
}
