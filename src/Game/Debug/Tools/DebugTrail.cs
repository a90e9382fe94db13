namespace Game;

/// <summary>The latest of what happened in a feature, for the debug panel. Only test devices keep it.</summary>
public sealed class DebugTrail
{
    const int Longest = 100;

    readonly Queue<string> lines = [];

    public void Add(string line) => Add(() => line);

    /// <param name="line">Made only where it is kept.</param>
    public void Add(Func<string> line)
    {
        if (!CompanyDevices.CompanyDevice())
            return;
        lines.Enqueue(line());
        if (lines.Count > Longest)
            lines.Dequeue();
    }

    /// <summary>A line each, the oldest first.</summary>
    public override string ToString() => string.Join('\n', lines);
}
