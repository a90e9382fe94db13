using System.Collections;
using Game;

namespace varnholt.sweepstakes;

/// <summary>A prize, and how often it comes among all of them.</summary>
/// <param name="Value">In dollars, for a card of one dollar; 0 for what isn't cash.</param>
public sealed record Distribution(string Type, decimal Value, int Frequency)
{
    internal static Distribution Read(IDictionary? row)
    {
        var prize = new JsonDictionary(row);
        var type = prize.getString("type", "");
        return new(type, type == "cash" ? Response.Money(prize, "value") ?? 0 : 0, prize.getInt("frequency", 1));
    }
}
