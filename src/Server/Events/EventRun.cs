namespace Server;

/// <summary>One run of a kind of live event.</summary>
/// <param name="Id">By which games know it: the same as long as it lasts.</param>
/// <param name="Number">Counts the kind's runs.</param>
public sealed record EventRun(string Type, int Id, int Number, DateTimeOffset Start, DateTimeOffset End)
{
    /// <summary>After its end a won prize can still be collected.</summary>
    public static readonly TimeSpan Grace = TimeSpan.FromDays(1);

    public DateTimeOffset Expiry => End + Grace;

    public bool IsRunning(DateTimeOffset now) => now >= Start && now < End;
}
