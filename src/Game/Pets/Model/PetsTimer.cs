/*
 * Remembers the last daily food and tells when the next is due. IsReady only asks; the caller has
 * to call MarkDailyBonusFoodCollected, which restarts the wait and saves it.
 */
using Game;

namespace Pets;

/// <summary>When the free food of the day was last given.</summary>
public sealed class PetsTimer() : PetsRecord("tdlpet_timer")
{
    public DateTime LastDailyBonusUtc;

    /// <summary>
    /// With 24 hours set, exactly 24 hours isn't enough yet; it takes more.
    /// </summary>
    public bool IsReady => DateTimeCheat.UtcNow - KeptTime.Last(LastDailyBonusUtc) > TimeSpan.FromHours(PetsEcon.DailyBonusFoodTimerHours);

    public void MarkDailyBonusFoodCollected()
    {
        LastDailyBonusUtc = DateTimeCheat.UtcNow;
        SaveToJSON();
    }

    protected override Dictionary<string, object> Write() => new() { ["last_daily_bonus"] = Text(LastDailyBonusUtc) };
    protected override void Read(JsonDictionary stored) => LastDailyBonusUtc = Date(stored, "last_daily_bonus", LastDailyBonusUtc);
}
