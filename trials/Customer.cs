using System.Diagnostics;

namespace Trials;

/// <summary>A player who has bought everything once without being disturbed, and goes on buying from life to life.</summary>
sealed class Customer
{
    /// <summary>One in so many lives ends while the game starts, when it looks for what hasn't arrived.</summary>
    const int Early = 5;

    const int MillisecondsOfStart = 3000, SecondsToArrive = 60, MostGifts = 12;

    static readonly string[] products = ["id_credits2", "id_pets_food3", "id_pets_potions1", "id_gems1"];
    static readonly string[] owned = ["Player.Coins", "Player.PetFood", "Player.PetPotions", "Player.Gems"];

    readonly string program, data;
    readonly Random random;
    readonly StoreBook book;
    readonly Dictionary<string, decimal[]> goods = [];
    readonly double milliseconds;
    Dictionary<string, int> paid;
    decimal[] has;

    public Customer(string program, string data, Random random)
    {
        (this.program, this.data, this.random) = (program, data, random);
        book = new(Path.Combine(data, "Tandrel/server"));
        using var game = Start();
        game.Do("until Play", "set KnowsTools on", "set Level 60");
        TakeGifts(game);
        book.Begin();
        EnterStore(game);
        // From the first purchase on there are no ads to be removed, and the shelves stay as they are.
        foreach (var product in products.Prepend("id_removeAds1"))
        {
            var (before, known) = (Balances(game), book.Paid().Keys);
            Find(game, product);
            var start = Stopwatch.GetTimestamp();
            Buy(game, product);
            milliseconds = Math.Max(milliseconds, Stopwatch.GetElapsedTime(start).TotalMilliseconds);
            goods[book.Paid().Keys.Except(known).Single()] = [.. Balances(game).Zip(before, (after, before) => after - before)];
        }
        (has, paid) = (Balances(game), book.Paid());
        game.Quit();
    }

    public int Payments { get; private set; }

    /// <summary>Paid for, but not delivered before the kill.</summary>
    public int Late { get; private set; }

    /// <summary>Looks what has come since the last life, and buys until the end comes. Gives what is wrong.</summary>
    public string? Live()
    {
        using var game = Start();
        try
        {
            if (random.Next(Early) == 0)
                game.KillIn(random.Next(MillisecondsOfStart));
            game.Do("until Play");
            if (!AllArrives(game))
                return $"{string.Join(", ", book.Open())} didn't arrive";
            if (Compare(Balances(game)) is { } fault)
                return fault;
            EnterStore(game);
            while (true)
            {
                var product = products[random.Next(products.Length)];
                Find(game, product);
                game.KillIn(random.Next((int)milliseconds));
                Buy(game, product);
            }
        }
        catch (Exception exception) when (exception is InvalidOperationException or IOException)
        {
            if (!game.WasKilled)
                return exception.Message;
            Late += book.Open().Count;
            return null;
        }
    }

    string? Compare(decimal[] found)
    {
        var (expected, now) = (has.ToArray(), book.Paid());
        foreach (var (sku, amounts) in goods)
            for (var i = 0; i < owned.Length; i++)
                expected[i] += amounts[i] * (now[sku] - paid[sku]);
        Payments += now.Values.Sum() - paid.Values.Sum();
        (has, paid) = (found, now);
        return found.SequenceEqual(expected) ? null : $"{string.Join(", ", found)} should be {string.Join(", ", expected)} of {string.Join(", ", owned)}";
    }

    bool AllArrives(PlayedGame game)
    {
        for (var start = Stopwatch.GetTimestamp(); book.Open().Count > 0; game.Do("wait 0.1"))
            if (Stopwatch.GetElapsedTime(start).TotalSeconds > SecondsToArrive)
                return false;
        return true;
    }

    PlayedGame Start() => new(program, data, options: ["--title", "Tandrel", "--server", "own"]);

    /// <summary>Such as the day's food for pets, which would look like bought.</summary>
    static void TakeGifts(PlayedGame game)
    {
        for (var visit = 0; visit < MostGifts; visit++)
            game.Do("press ShowWhatIsDue", "wait 2", "dismiss");
    }

    static void EnterStore(PlayedGame game) => game.Do("wait 3", "dismiss", "wait 2", "dismiss", "tap Store", "until Shelves", "wait 1");

    /// <summary>On the shelves, which may be longer than the screen and come to rest a while after the finger has left.</summary>
    static void Find(PlayedGame game, string product)
    {
        for (var by = 500; !game.Do("list").Contains(product); by = -by)
            for (var step = 0; step < 8 && !game.Do("list").Contains(product); step++)
                game.Do($"drag Shelves by 0,{by}", "wait 2");
    }

    static void Buy(PlayedGame game, string product) => game.Do($"tap {product}", "until Pay", "tap Pay", "wait 4");

    static decimal[] Balances(PlayedGame game) => game.Options() is var options ? [.. owned.Select(name => decimal.Parse(options[name]))] : [];
}
