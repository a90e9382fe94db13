using System.Collections;

namespace Engine;

/// <summary>
/// A step of the game's own. Gives null once it is done, or says what is in the way: it is then tried again for a while.
/// A <see cref="ScriptException"/> ends the script at once.
/// </summary>
public delegate string? ScriptStep(string argument);

/// <summary>Plays the game without hands: one step a line, through the same pointer and keys as a person. See <see cref="ScriptSteps"/>.</summary>
public sealed class Script
{
    readonly ScriptSource lines;
    readonly ScriptSteps steps;
    IEnumerator? current;
    string line = "";
    int number;

    /// <param name="more">The game's own steps, by name.</param>
    public Script(ScriptSource lines, TextWriter output, IReadOnlyDictionary<string, ScriptStep>? more = null)
    {
        this.lines = lines;
        steps = new ScriptSteps(this, output, more);
    }

    /// <summary>Seconds since the script began, paused or not.</summary>
    internal double Time { get; private set; }

    /// <summary>Nothing is done but to wait for something to appear, or for the next line.</summary>
    public bool IsWaiting { get => field || current == null || lines.NeedsTime; internal set; }

    public bool IsOver => current == null && lines.IsAtEnd;

    /// <summary>Goes on, just before a frame. A failed step throws a <see cref="ScriptException"/>.</summary>
    public void Frame(double seconds)
    {
        Time += seconds;
        try
        {
            // A step that needs no frame lets the next one begin at once.
            while ((current ??= Next()) is { } step && !step.MoveNext())
                current = null;
        }
        catch (ScriptException exception)
        {
            current = null;
            IsWaiting = false;
            lines.OnFailed(new ScriptException($"script line {number}, {line}: {exception.Message}"));
        }
    }

    /// <summary>Plays all of it in this thread, frame after frame. While it waits, other threads get time.</summary>
    public void Run(Action frame)
    {
        while (!IsOver)
        {
            if (IsWaiting)
                Thread.Sleep(1);
            Frame(1 / 60.0);
            frame();
        }
    }

    IEnumerator? Next()
    {
        while (lines.TryTake(out var next))
        {
            number++;
            line = next.Trim();
            if (line.Length == 0 || line.StartsWith('#'))
                continue;
            return steps.Begin(line);
        }
        return null;
    }
}
