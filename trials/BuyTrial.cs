using System.Collections.Concurrent;

namespace Trials;

/// <summary>Ends the game by force at random moments of purchases. In the end each player must have just what the store was paid for.</summary>
public sealed class BuyTrial(string program) : IDisposable
{
    readonly string root = Directory.CreateTempSubdirectory("buy").FullName;
    readonly ConcurrentBag<Customer> customers = [];

    public string Report => $"{customers.Sum(customer => customer.Payments)} payments, {customers.Sum(customer => customer.Late)} of them delivered after the kill";

    /// <summary>What was lost or doubled, or went wrong. Each lane has a player of its own.</summary>
    public IReadOnlyCollection<string> Run(int count, int lanes)
    {
        var faults = new ConcurrentQueue<string>();
        Parallel.For(0, lanes, new ParallelOptions { MaxDegreeOfParallelism = lanes }, lane =>
        {
            var customer = new Customer(program, Path.Combine(root, $"{lane}"), new Random(lane));
            customers.Add(customer);
            for (var kill = lane; kill < count; kill += lanes)
                if (customer.Live() is { } fault)
                    faults.Enqueue($"{kill}: {fault}");
        });
        return faults;
    }

    public void Dispose() => Folders.Delete(root);
}
