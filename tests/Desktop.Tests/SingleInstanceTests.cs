/*
 * Checks that only one holder can take a folder, and that links handed over by twelve simultaneous
 * starts reach it, even those sent before it listens.
 */
namespace Desktop.Tests;

public sealed class SingleInstanceTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("instance").FullName;

    [Fact]
    public async Task All_that_start_at_the_same_time_hand_over_their_links()
    {
        using var first = SingleInstance.Take(folder)!;
        Assert.Null(SingleInstance.Take(folder));
        var wanted = Enumerable.Range(0, 12).Select(number => $"tandrel://?x={number}").ToHashSet();
        // They come while the first one still starts.
        var handed = wanted.Select(link => Task.Factory.StartNew(() => SingleInstance.HandOver(folder, link), TaskCreationOptions.LongRunning)).ToList();
        // Gives the hand-overs time to begin before Listen is called.
        await Task.Delay(200);
        first.Listen();

        var taken = new List<string>();
        while (!handed.TrueForAll(start => start.IsCompleted))
        {
            while (first.TryTake(out var link))
                taken.Add(link);
            await Task.Delay(5);
        }
        Assert.All(await Task.WhenAll(handed), Assert.True);
        // Links may arrive in any order, so both sides are sorted; a link taken twice would still
        // show, because taken is a list.
        Assert.Equal(wanted.Order(), taken.Order());
    }

    public void Dispose() => Directory.Delete(folder, recursive: true);
}
