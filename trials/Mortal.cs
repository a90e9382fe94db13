namespace Trials;

/// <summary>A player whose game is ended by force again and again.</summary>
sealed class Mortal(string program, string data, string title, bool isShown, Random random)
{
    const int MovesUndisturbed = 40;

    /// <summary>The most that a tap on the way to a level has cost, such as the entry to a quiz.</summary>
    readonly Dictionary<string, decimal> fares = [];

    Belongings? seen;

    /// <summary>It was on its way to a level, and may have paid for it.</summary>
    bool isOnWay;

    /// <summary>How often the game came back to be compared.</summary>
    public int Returns { get; private set; }

    /// <summary>Plays a while undisturbed, to learn what levels cost.</summary>
    public void Prepare(int level)
    {
        using var game = Start(isShown: false);
        if (level > 0)
            game.Do("until Play", $"set Level {level}");
        Look(game);
        for (var move = 0; move < MovesUndisturbed; move++)
        {
            game.Do(Enter(game));
            Look(game);
        }
        game.Quit();
    }

    /// <summary>Gives what is missing since the last life, or went wrong.</summary>
    public string? Live(int longest, int early)
    {
        using var game = Start(isShown);
        try
        {
            if (random.Next(early) == 0)
                game.KillIn(random.Next(longest));
            game.Do("until Play", "wait 1");
            var missing = Belongings.Read(game).Misses(seen!, isOnWay ? fares : []);
            var move = game.FindMove();
            missing ??= Belongings.Read(game).Misses(seen!, fares);
            Returns++;
            (seen, isOnWay) = (Belongings.Read(game), false);
            if (missing != null)
                return missing;
            game.KillIn(random.Next(longest));
            while (true)
            {
                game.Do(move);
                Look(game);
                move = Enter(game);
            }
        }
        catch (Exception exception) when (exception is InvalidOperationException or IOException)
        {
            return game.WasKilled ? null : exception.Message;
        }
    }

    string[] Enter(PlayedGame game) => game.FindMove(begins =>
    {
        if (!begins)
        {
            var before = seen!.Balances;
            Look(game);
            foreach (var (name, amount) in before)
                fares[name] = Math.Max(fares.GetValueOrDefault(name), amount - seen.Balances[name]);
        }
        isOnWay = begins;
    });

    void Look(PlayedGame game) => seen = Belongings.Read(game);

    PlayedGame Start(bool isShown) => new(program, data, isShown, "--title", title);
}
