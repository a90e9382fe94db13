using System.Collections.Concurrent;

namespace Engine;

/// <summary>The lines of a script, which may still be coming in while the first ones are played.</summary>
public sealed class ScriptLines : ScriptSource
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

    public override bool IsAtEnd => isComplete && lines.IsEmpty;

    public override bool TryTake(out string line) => lines.TryDequeue(out line!);
}
