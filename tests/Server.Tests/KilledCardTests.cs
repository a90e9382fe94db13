/*
 * Kills the game at random moments while it plays scratch cards, and then compares the books.
 * Visit plays a script frame by frame and notes what each card shows; KillAndStart follows, and
 * the next visit goes on with what was kept. A last visit in fair weather runs to its end, after
 * which the entries and cents in the server's database must match the noted cards and also what
 * the game shows.
 */
using Game.Tests;
using Microsoft.Data.Sqlite;
using Rubblon;

namespace Server.Tests;

/// <summary>A scratch card is paid once and pays once, whenever the game is killed and whichever answers get lost.</summary>
public sealed class KilledCardTests : CardWorld
{
    /// <summary>
    /// LongestVisit is in frames: at 60 a second, a visit ends after less than 12 seconds of play.
    /// </summary>
    const int LongestVisit = 700, FirstEntries = 500, GiftEntries = 10;

    /// <summary>Another number tries it for longer.</summary>
    static readonly int Kills = int.TryParse(Environment.GetEnvironmentVariable("KILLS"), out var wanted) ? wanted : 40;

    /// <summary>Enough to pay for all cards.</summary>
    static int Gifts => 2 * Kills;

    readonly Random random = new();

    /// <summary>What each card has shown, by its own name.</summary>
    readonly Dictionary<string, (int Price, int Prize, string Cells)> cards = [];

    [Fact]
    public void It_comes_back_once()
    {
        WaitForService();
        for (var gift = 1; gift <= Gifts; gift++)
        {
            SweepstakesController.Instance.PerformHack();
            // Each gift is awaited before the next. With 40 kills there are 80 gifts, so the count
            // climbs from 500 to 1300.
            ServerWorld.Until(() => SweepstakesController.Instance.Glintmotes == FirstEntries + gift * GiftEntries);
        }

        // About one answer in ten breaks off halfway: the server has acted, but the game can't
        // know it.
        Network.Does = (context, answer) => Random.Shared.Next(10) == 0 ? Weather.HalfABody(context, answer) : Weather.Fair(context, answer);
        for (var kill = 0; kill < Kills; kill++)
        {
            Visit(random.Next(LongestVisit));
            KillAndStart();
        }
        Network.Does = Weather.Fair;
        // The sums below hold only when no card is left half paid, so this visit has no bound.
        Visit(int.MaxValue);

        // Too few cards would prove nothing.
        Assert.InRange(cards.Count, 5, Kills);
        var (entries, cents) = Ask();
        // Starting from 1300, ten cards at 20 entries would leave 1100. A card charged or paid out
        // twice would upset one of the two sums.
        Assert.Equal((FirstEntries + Gifts * GiftEntries - cards.Values.Sum(card => card.Price), cards.Values.Sum(card => card.Prize)), (entries, cents));
        Assert.Equal((entries, cents / 100m), (SweepstakesController.Instance.Glintmotes, SweepstakesController.Instance.BankCash));
        Assert.Null(KeptCard.Current);
        Errors.RemoveAll(error => error.Kind == LogKind.Error && error.Text.Contains(Network.Url));
    }

    /// <summary>Plays for so many frames; without a bound, until a card is collected.</summary>
    void Visit(int frames)
    {
        var script = new Script(new ScriptLines(["until Play", "tap Card1", "tap Play", "until Scratch", "tap Cell2", "tap Cell7", "wait 0.5", "solve", "until Play", "wait 1"]), TextWriter.Null);
        for (var frame = 0; frame < frames && !script.IsOver; frame++)
        {
            // Frames here take no real time, so the script would run far ahead of the network
            // threads if it didn't pause for them.
            if (script.IsWaiting && varnholt.net.NetworkThreadingHandler.Count > 0)
                Thread.Sleep(1);
            script.Frame(1 / 60.0);
            Frame();
            if (!RubblonGameController.InstanceExists || RubblonGameController.Instance.CurrentMode is not { } card || KeptCard.Current is not { } kept)
                continue;
            var seen = (kept.Entries, card.Prize, string.Join(' ', card.Cells.Select(cell => $"{cell}")));
            // A card met again after a kill has the same delivery, and must still have its price,
            // prize and cells.
            if (!cards.TryAdd(kept.Delivery, seen))
                Assert.Equal(cards[kept.Delivery], seen);
        }
    }

    static (int Entries, int Cents) Ask()
    {
        // Reads what the server itself has stored. Without pooling, the connection doesn't keep
        // the file open after it is disposed.
        using var database = new SqliteConnection($"Data Source={Path.Combine(Folder, "players.db")};Pooling=False;Mode=ReadOnly");
        database.Open();
        using var command = database.CreateCommand();
        command.CommandText = "select entries, cents from sweepstakes";
        using var row = command.ExecuteReader();
        Assert.True(row.Read());
        return (row.GetInt32(0), row.GetInt32(1));
    }
}
