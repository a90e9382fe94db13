using System.Collections;

namespace Game;

/// <summary>Progress that the server has under the player's address, as it is offered.</summary>
public sealed class Progression : JsonSerializable<Progression>
{
    public DateTime lastPlayed;
    public int level;
    public decimal coins, goldenCurrency;

    /// <summary>That of this device.</summary>
    public static Progression Here => new() { lastPlayed = DateTimeCheat.UtcNow, level = App.Player.level, coins = Currency.Coins.Balance, goldenCurrency = Currency.Golden.Balance };

    /// <summary>Null when a value is missing or can't be read.</summary>
    public static Progression? ParseDic(IDictionary? offered)
    {
        var (server, progression) = (new ServerRecord(offered), new Progression());
        server.TakeTime("last_played", ref progression.lastPlayed);
        return server.TryGet("level", out progression.level) && server.TryGet("coins", out progression.coins) && server.TryGet("golden_currency", out progression.goldenCurrency)
            ? progression
            : null;
    }
}
