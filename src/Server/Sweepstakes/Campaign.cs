using System.Security.Cryptography;

namespace Server;

/// <summary>What the prize service gives, and how often.</summary>
/// <param name="Number">Is signed with each request.</param>
/// <param name="DailyEntries">Who has fewer gets these on a new day.</param>
/// <param name="Events">The entries that each is worth.</param>
sealed record Campaign(int Number, int FirstEntries, int DailyEntries, Dictionary<string, int> Events, Campaign.Prize[] Prizes)
{
    /// <param name="Value">In dollars, for a card of one dollar.</param>
    /// <param name="Frequency">Of all frequencies together.</param>
    internal sealed record Prize(decimal Value, int Frequency);

    public static Campaign Current { get; } = Rules.Read<Campaign>("Sweepstakes/campaign.json");

    /// <summary>Cents, for a card that costs so many entries.</summary>
    public long Draw(int entries)
    {
        var left = RandomNumberGenerator.GetInt32(Prizes.Sum(prize => prize.Frequency));
        return (long)decimal.Round(Prizes.First(prize => (left -= prize.Frequency) < 0).Value * entries);
    }
}
