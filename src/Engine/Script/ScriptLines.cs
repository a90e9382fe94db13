using System.Collections.Concurrent;

namespace Engine;

/// <summary>The lines of a script, which may still be coming in while the first ones are played.</summary>
public sealed class ScriptLines
{
    readonly ConcurrentQueue<string> lines;
    volatile bool isComplete;

    public ScriptLines(IEnumerable<string> lines)
    {
        this.lines = new(lines);
        isComplete = true;
    }

    public ScriptLines(TextReader source)
    {
        lines = new();
        new Thread(() =>
        {
            while (source.ReadLine() is { } line)
                lines.Enqueue(line);
            isComplete = true;
        })
        { IsBackground = true, Name = "Script" }.Start();
    }

    public bool IsAtEnd => isComplete && lines.IsEmpty;

    internal bool TryTake(out string line) => lines.TryDequeue(out line!);
}
