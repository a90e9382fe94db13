using Game;

namespace Pets;

/// <summary>When the free food of the day was last given.</summary>
public sealed class PetsTimer() : PetsRecord("tdlpet_timer")
{
    public DateTime LastDailyBonusUtc;

    /// <summary>A clock that was ahead holds the food back for a day at most.</summary>
    public bool IsReady
    {
        get
        {
            var (now, wait) = (DateTimeCheat.UtcNow, TimeSpan.FromHours(PetsEcon.DailyBonusFoodTimerHours));
            return now - LastDailyBonusUtc > wait || LastDailyBonusUtc - now > wait;
        }
    }

    public void MarkDailyBonusFoodCollected()
    {
        LastDailyBonusUtc = DateTimeCheat.UtcNow;
        SaveToJSON();
    }

    protected override Dictionary<string, object> Write() => new() { ["last_daily_bonus"] = Text(LastDailyBonusUtc) };
    protected override void Read(JsonDictionary stored) => LastDailyBonusUtc = Date(stored, "last_daily_bonus", LastDailyBonusUtc);
}
