namespace Benchmark;

/// <summary>An empty folder for what a game and its server keep.</summary>
sealed class DataFolder : IDisposable
{
    const int Tries = 50, BetweenTries = 100;

    public string Path { get; } = Directory.CreateTempSubdirectory("benchmark").FullName;

    /// <summary>A server ends after its game, and may still be writing a last file.</summary>
    public void Dispose()
    {
        for (var tries = Tries; ; tries--)
            try
            {
                Directory.Delete(Path, recursive: true);
                return;
            }
            catch (IOException) when (tries > 0)
            {
                Thread.Sleep(BetweenTries);
            }
    }
}
