namespace Server;

/// <summary>
/// A server whose clock was ahead has written times that lie in the future. They count as wrong, not as recent, or all that waits for them would wait
/// until that date: they become yesterday's.
/// </summary>
public sealed class WrongTimes(Database database)
{
    /// <summary>So much a clock is corrected now and then.</summary>
    static readonly TimeSpan correction = TimeSpan.FromMinutes(10);

    string[] columns = [];
    long latest = DateTime.MaxValue.Ticks;

    public void Watch(IEnumerable<Subject> subjects) => columns = [.. subjects.SelectMany(subject => subject.Times)];

    /// <summary>Looks whenever the clock was set back, and at the server's first call.</summary>
    public async Task Correct(DateTimeOffset now)
    {
        if (now.UtcTicks >= Volatile.Read(ref latest) - correction.Ticks)
        {
            Volatile.Write(ref latest, Math.Max(latest, now.UtcTicks));
            return;
        }
        await database.Run(() =>
        {
            foreach (var parts in columns.Select(column => column.Split('.')))
                database.Execute($"update {parts[0]} set {parts[1]} = {(now - TimeSpan.FromDays(1)).ToUnixTimeSeconds()} where {parts[1]} > {(now + correction).ToUnixTimeSeconds()}");
            return true;
        });
        Volatile.Write(ref latest, now.UtcTicks);
    }
}
