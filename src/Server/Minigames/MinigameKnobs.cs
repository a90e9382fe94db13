namespace Server;

/// <summary>Ladders and prices of the small games: what knobs.json says under "minigames", by the name of each game's bundle.</summary>
public sealed class MinigameKnobs(Knobs knobs) : Subject
{
    public override void Map(Routes routes) => routes.Get("/api/mini/knobs", call => new()
    {
        ["meta"] = new { versions = new { knobs = 1 } },
        ["data"] = new { knobs = knobs.For(call.Title).TryGetProperty("minigames", out var own) ? (object)own : new { } },
    });
}
