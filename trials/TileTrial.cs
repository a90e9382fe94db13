namespace Trials;

/// <summary>
/// Plays level after level with all events under way and all pets awake. Words with a tile are found first, so that none has to move on; many hints
/// come in between, as some take a tile's place. A tile that is gone while its word is still open was lost.
/// </summary>
public sealed class TileTrial(string program) : IDisposable
{
    public const int Levels = 500;

    const int FirstLevel = 150, LevelsPerRun = 10, MostTaps = 40, Coins = 100_000;

    /// <summary>What leads to the wheel, through all that a level may bring.</summary>
    static readonly string[] ways = ["Continue", "Choice1", "Collect", "Skip", "Spin", "Chest1", "Chest2", "Chest3", "Done", "Ok", "MeetPet", "Close", "Back", "Play"];

    readonly string data = Directory.CreateTempSubdirectory("tiles").FullName;
    readonly Random random = new(1);
    readonly List<string> faults = [];
    int seen, won;

    public string Report => $"{seen} tiles, {won} of them won";

    public IReadOnlyCollection<string> Run(int levels)
    {
        using var game = new PlayedGame(program, data);
        game.Do("until Play", $"set Level {FirstLevel}", "press UnlockAllPets", "wait 1", "dismiss");
        for (var level = 0; level < levels; level++)
        {
            if (level % LevelsPerRun == 0)
                game.Do("press StartAllEvents", $"set Coins {Coins}", "wait 1");
            Enter(game);
            Play(game);
        }
        if (game.Quit() is { Length: > 0 } trouble)
            faults.Add(trouble);
        return faults;
    }

    /// <summary>Returns when the wheel is free.</summary>
    static void Enter(PlayedGame game)
    {
        for (var tap = 0; tap < MostTaps; tap++)
        {
            var there = game.Tappable();
            if (there.Contains("Wheel") && Look(game).Open.Length > 0)
                return;
            // What is collected takes its time to fly, and what a level brings its time to open.
            if (ways.FirstOrDefault(there.Contains) is { } way)
                game.Do($"tap {way}", "wait 5");
            else
                game.Do(tap % 4 == 3 && !there.Contains("Wheel") ? "dismiss" : "wait 2");
        }
        throw new InvalidOperationException($"There is no way on: {game.Do("list")}");
    }

    void Play(PlayedGame game)
    {
        var (open, tiles) = Look(game);
        seen += tiles.Length;
        while (open.Length > 0)
        {
            var takesHint = tiles.Length > 0 && random.Next(4) > 0;
            game.Do(takesHint ? "tap Hint" : $"swipe {tiles.Concat(open).First()}", "wait 0.8");
            var (stillOpen, left) = Look(game);
            foreach (var gone in tiles.Except(left))
                if (stillOpen.Contains(gone))
                    faults.Add($"The tile on {gone} is lost");
                else
                    won++;
            (open, tiles) = (stillOpen, left);
            if (open.Length > 0)
                Enter(game);
        }
        game.Do("wait 2");
    }

    static (string[] Open, string[] Tiles) Look(PlayedGame game)
    {
        var options = game.Options();
        return (Words("OpenWords"), Words("TileWords"));

        string[] Words(string name) => options["LevelTools." + name].Split(' ', StringSplitOptions.RemoveEmptyEntries);
    }

    public void Dispose() => Folders.Delete(data);
}
