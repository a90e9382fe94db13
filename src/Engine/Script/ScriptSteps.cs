/*
 * Turns each line of a script into an iterator that acts on the running game through Pointer,
 * Keys, Loop and Painter. Begin splits the line and looks its first word up in a table; Script
 * then calls MoveNext once a frame until the iterator ends. Steps that need an element on the
 * screen first wait in Patiently, which measures by the script's time and throws a ScriptException
 * when that runs out. Reach leaves the place it found in a shared field, so it must have run to
 * its end before Tap, Drag or Scratch use that place.
 */
using System.Collections;
using System.Diagnostics;
using System.Globalization;
using System.Numerics;
using System.Runtime.InteropServices;
using SkiaSharp;

namespace Engine;

/// <summary>What a script can do. Each step is an iterator that yields once a frame.</summary>
sealed partial class ScriptSteps
{
    /// <summary>Seconds that a step waits for its element to come within reach, such as through a popup's opening motion.</summary>
    const double Patience = 3;
    /// <summary>
    /// The wait for the game's own steps, for "until", and for a way in or a next move while
    /// playing.
    /// </summary>
    const double LongestWait = 30;

    /// <summary>Points that a quick finger moves in a frame.</summary>
    const float Speed = 90;

    /// <summary>
    /// Begin compares the name alone, so a step of the game's own under one of these names runs
    /// while paused too.
    /// </summary>
    static readonly string[] worksPaused = ["wait", "print", "list", "time", "memory", "pause", "resume", "quit"];

    readonly Script script;
    readonly TextWriter output;
    readonly Dictionary<string, Func<string, IEnumerator>> steps;
    /// <summary>
    /// Age of the process when this object was made; "time" adds what the stopwatch has counted
    /// since, so it counts from the start of the process and not of the script.
    /// </summary>
    readonly TimeSpan beforeScript = DateTime.Now - Process.GetCurrentProcess().StartTime;
    readonly long begun = Stopwatch.GetTimestamp();
    /// <summary>
    /// Written by Reach at each try and overwritten by the next Reach. It is read only after that
    /// wait has ended.
    /// </summary>
    Vector2 spot;

    /// <summary>
    /// Script passes itself from within its own constructor, so it is only stored here and first
    /// read once a step runs.
    /// </summary>
    public ScriptSteps(Script script, TextWriter output, IReadOnlyDictionary<string, ScriptStep>? more)
    {
        (this.script, this.output) = (script, output);
        steps = new()
        {
            ["tap"] = Tap,
            ["touch"] = place => Touch(ParsePlace(place)).GetEnumerator(),
            ["swipe"] = Swipe,
            ["spell"] = Spell,
            ["solve"] = _ => Play(wins: true),
            ["fail"] = _ => Play(wins: false),
            ["next"] = _ => Do(() => output.WriteLine(string.Join('\n', NextMove()))),
            ["path"] = letters => Do(() => output.WriteLine(string.Join(' ', (FindPath(letters) ?? []).Select(WrittenPlace)))),
            ["drag"] = Drag,
            ["scratch"] = Scratch,
            ["key"] = PressKey,
            ["type"] = Type,
            ["wait"] = WaitFor,
            ["until"] = Until,
            ["picture"] = Picture,
            ["print"] = Print,
            ["list"] = _ => Do(List),
            ["faults"] = _ => Do(() => output.WriteLine(TextFaults.Find() is { Count: > 0 } faults ? string.Join('\n', faults) : "every text can be read")),
            ["time"] = _ => Do(() => output.WriteLine(FormattableString.Invariant($"{(beforeScript + Stopwatch.GetElapsedTime(begun)).TotalSeconds:0.000} s since start"))),
            ["memory"] = _ => Do(() => output.WriteLine($"{Environment.WorkingSet >> 20} MB")),
            ["pause"] = _ => Do(() => Background(true)),
            ["resume"] = _ => Do(() => Background(false)),
            ["quit"] = _ => Do(Loop.Quit),
        };
        // Added last, so a step of the game's own replaces a built-in one of the same name. It is
        // called once a frame until it gives null.
        foreach (var (name, step) in more ?? new Dictionary<string, ScriptStep>())
            steps[name] = argument => Patiently(LongestWait, () => step(argument)).GetEnumerator();
    }

    public IEnumerator Begin(string line)
    {
        // "drag A to B" becomes "drag" with the argument "A to B"; a line without a space gets an
        // empty argument.
        var (name, argument) = line.Split(' ', 2) is [var before, var after] ? (before, after.Trim()) : (line, "");
        if (!steps.TryGetValue(name, out var step))
            throw new ScriptException($"no such step; there are {string.Join(", ", steps.Keys)}");
        // Looked at only when a step begins: one that is already under way isn't stopped by this.
        if (Loop.IsPaused && !worksPaused.Contains(name))
            throw new ScriptException("the game is paused");
        // The body of an iterator method doesn't run before the first MoveNext, so most complaints
        // about an argument come from there; "touch" parses its place right here.
        return step(argument);
    }

    /// <summary>
    /// Ends without yielding, so that Script.Frame begins the next line in the same frame.
    /// </summary>
    static IEnumerator Do(Action action)
    {
        action();
        yield break;
    }

    IEnumerator Tap(string name)
    {
        // Only the outermost iterator is advanced by Script, so each inner one has to be run
        // through by hand, passing on its frames.
        foreach (var _ in Reach(name))
            yield return null;
        foreach (var _ in Touch(spot))
            yield return null;
    }

    /// <summary>Whatever lies there.</summary>
    static IEnumerable Touch(Vector2 place)
    {
        Pointer.Press(Screen.ToWindow(place));
        yield return null;
        Pointer.Release(Screen.ToWindow(place));
        // Gives the release a frame of its own before the next step begins.
        yield return null;
    }

    /// <summary>Points from the picture's centre, as "list" shows them.</summary>
    static Vector2 ParsePlace(string text) =>
        text.Split(',') is [var x, var y] && float.TryParse(x, CultureInfo.InvariantCulture, out var across) && float.TryParse(y, CultureInfo.InvariantCulture, out var up)
            ? new(across, up)
            : throw new ScriptException("say a place such as 0,-400");

    IEnumerator Drag(string names)
    {
        var (from, to, by) = names.Split(" to ") is [var one, var other] ? (one, other, "") : names.Split(" by ") is [var moved, var way] ? (moved, "", way)
            : throw new ScriptException("say drag NAME to NAME, or drag NAME by 0,400");
        foreach (var _ in Reach(from))
            yield return null;
        // "by" counts from the place where the finger takes hold: from 10,-400 by 0,400 ends at
        // 10,0. With "to", the target isn't waited for and must be visible once the dragged
        // element is within reach.
        var end = by.Length > 0 ? spot + ParsePlace(by) : PlaceOn(Elements.FindVisible(to) ?? throw new ScriptException($"{to} isn't on the screen"), Elements.FindVisible(from)!);
        foreach (var _ in Lead([spot, end]))
            yield return null;
    }

    /// <summary>To and fro over all of the element, as with a coin.</summary>
    IEnumerator Scratch(string name)
    {
        const int strokes = 4;
        foreach (var _ in Reach(name))
            yield return null;
        var (box, path) = (Elements.FindVisible(name)!.ScreenBox, new List<Vector2> { spot });
        // Five points that alternate between the sides, as shares of the box: 0.15,0.85 then
        // 0.85,0.675 then 0.15,0.5 then 0.85,0.325 then 0.15,0.15.
        for (var i = 0; i <= strokes; i++)
            path.Add(box.At(new(i % 2 == 0 ? 0.15f : 0.85f, 0.85f - 0.7f * i / strokes)));
        foreach (var _ in Lead(path))
            yield return null;
    }

    /// <summary>
    /// Without a drop target the middle of the element will do; a drop target names the place
    /// itself, and its null ends the step.
    /// </summary>
    static Vector2 PlaceOn(SceneObject target, SceneObject dragged) => target.Get<IDropTarget>() is not { } drop ? target.ScreenBox.Center
        : drop.PlaceFor(dragged) ?? throw new ScriptException($"there is no place for {dragged.Name} on {target.Name}");

    IEnumerator Swipe(string letters)
    {
        IReadOnlyList<Vector2>? path = null;
        // The check keeps the path it finds, so it can't be null once the wait is over.
        foreach (var _ in Patiently(Patience, () => (path = FindPath(letters)) == null ? "these letters can't be swiped here" : null))
            yield return null;
        foreach (var _ in Lead(path!))
            yield return null;
    }

    /// <summary>Taps letter after letter, on boards whose letters are tapped: each on an element called Tile that shows it.</summary>
    IEnumerator Spell(string word)
    {
        // Keeps a double letter from tapping the same tile twice: "noon" needs four tiles.
        var taken = new HashSet<SceneObject>();
        foreach (var letter in word)
        {
            SceneObject? tile = null;
            foreach (var _ in Patiently(Patience, () => (tile = Free(letter)) == null ? $"there is no {letter} to tap" : null))
                yield return null;
            taken.Add(tile!);
            // Free has found a spot on this tile in the same frame, which is why the value is
            // taken without another check.
            foreach (var _ in Touch(Elements.FindSpot(tile!)!.Value))
                yield return null;
        }

        SceneObject? Free(char letter) => Elements.Named("Tile").FirstOrDefault(tile =>
            !taken.Contains(tile) && Elements.TextOf(tile).Equals($"{letter}", StringComparison.OrdinalIgnoreCase) && Elements.IsVisible(tile) && Elements.FindSpot(tile) != null);
    }

    /// <summary>Null when the letters aren't there, or when something covers the first one.</summary>
    static IReadOnlyList<Vector2>? FindPath(string letters) =>
        Scenes.FindAll<ISwipeTarget>().Select(target => target.PathOf(letters) is { Count: > 0 } path && IsOpen(target, path[0]) ? path : null)
            .FirstOrDefault(path => path != null);

    /// <summary>
    /// What lies in front at the start must hand a press to the same handler as the target would.
    /// Letters further along the path aren't checked.
    /// </summary>
    static bool IsOpen(ISwipeTarget target, Vector2 start) =>
        Hits.Front(start) is { } hit && Delivery.Handler<IPointerDown>(hit) == Delivery.Handler<IPointerDown>(((Component)target).Object);

    IEnumerator PressKey(string name)
    {
        if (!Enum.TryParse<Key>(name, ignoreCase: true, out var key))
            throw new ScriptException($"no such key; there are {string.Join(", ", Enum.GetNames<Key>().Skip(1))}");
        Keys.Press(new(key));
        yield return null;
        Keys.Release(key);
        yield return null;
    }

    IEnumerator Type(string text)
    {
        if (!Keys.AreWanted)
            throw new ScriptException("nothing takes text now: tap a text field first");
        Keys.Type(text);
        yield return null;
    }

    IEnumerator WaitFor(string seconds)
    {
        // Only digits and a decimal point pass: "1.5" does, "-1" or "1 s" doesn't.
        if (!double.TryParse(seconds, NumberStyles.AllowDecimalPoint, CultureInfo.InvariantCulture, out var duration))
            throw new ScriptException("say how many seconds, such as 1.5");
        // Measured by the seconds given to Script.Frame, not by a clock: under Script.Run, 1.5
        // takes about 90 frames however long they last.
        for (var end = script.Time + duration; script.Time < end;)
            yield return null;
    }

    IEnumerator Until(string name) =>
        Patiently(LongestWait, () => Elements.FindVisible(name) == null ? $"it didn't appear within {LongestWait} seconds" : null).GetEnumerator();

    IEnumerator Picture(string file)
    {
        if (file.Length == 0)
            throw new ScriptException("say picture FILE.png");
        var (isTaken, trouble) = (false, "");
        Painter.Capture(image =>
        {
            isTaken = true;
            trouble = Save(image, file);
        });
        // The image may come in a later frame, so the step holds the script until the callback has
        // run.
        while (!isTaken)
            yield return null;
        // Thrown from the step and not from the callback, so that it reaches Script.Frame, which
        // adds the line and its number.
        if (trouble.Length > 0)
            throw new ScriptException(trouble);
    }

    static string Save(SKImage image, string file)
    {
        using var pixels = image.PeekPixels();
        var bytes = MemoryMarshal.Cast<byte, int>(pixels.GetPixelSpan());
        using var png = image.Encode(SKEncodedImageFormat.Png, 100);
        try
        {
            // The full path gives a bare file name a folder too, the current one.
            Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(file))!);
            using var stream = File.Create(file);
            png.SaveTo(stream);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            return exception.Message;
        }
        // Blank means that all of the pixel data repeats its first four bytes. The file has been
        // written by then and stays.
        return bytes.ContainsAnyExcept(bytes[0]) ? "" : "the picture is blank";
    }

    IEnumerator Print(string name)
    {
        // Doesn't wait: an element that is still to come needs an "until" before this step.
        var element = Elements.FindVisible(name) ?? throw new ScriptException("it isn't on the screen");
        output.WriteLine(Elements.TextOf(element));
        yield break;
    }

    void List()
    {
        foreach (var element in Elements.Tappable())
            output.WriteLine($"{Elements.ShortName(element)}\t{Elements.TextOf(element)}\t{WrittenPlace(element.ScreenBox.Center)}");
    }

    /// <summary>
    /// Rounded to whole points, in the form that ParsePlace reads, so a place from "list" can be
    /// given to "touch".
    /// </summary>
    static string WrittenPlace(Vector2 place) => $"{place.X:0},{place.Y:0}";

    /// <summary>As when the window is minimised and comes back.</summary>
    static void Background(bool isAway)
    {
        // Focus goes before the pause and comes back after it, so the order differs by direction.
        if (isAway)
            Loop.SetFocus(false);
        Loop.SetPaused(isAway);
        if (!isAway)
            Loop.SetFocus(true);
    }

    /// <summary>Waits until a finger can reach the element, and finds where.</summary>
    IEnumerable Reach(string name) => Patiently(Patience, () => Elements.WhyOutOfReach(name, out spot));

    /// <summary>Waits until there is no trouble any more, or fails with it.</summary>
    IEnumerable Patiently(double seconds, Func<string?> findTrouble)
    {
        // Tries before it waits: where nothing is in the way, it ends without using up a frame.
        for (var end = script.Time + seconds; findTrouble() is { } trouble;)
        {
            if (script.Time > end)
                throw new ScriptException(trouble + Reachable());
            // Lets Script.Run sleep between frames. It is taken back below on success, and by
            // Script.Frame when the failure reaches it.
            script.IsWaiting = true;
            yield return null;
        }
        script.IsWaiting = false;
    }

    static string Reachable() =>
        Elements.Tappable().Select(element => element.Name).Distinct().ToList() is { Count: > 0 } names ? $"; here one can tap {string.Join(", ", names)}" : "";

    /// <summary>Presses at the first point, moves through all and lets go at the last.</summary>
    static IEnumerable Lead(IReadOnlyList<Vector2> path)
    {
        // The path needs at least one point; with just one, this is a press and a release a frame
        // later.
        Pointer.Press(Screen.ToWindow(path[0]));
        yield return null;
        for (var i = 1; i < path.Count; i++)
        {
            var (from, to) = (path[i - 1], path[i]);
            // 200 points take 3 frames, at 1/3, 2/3 and all of the way, so the finger lands
            // exactly on each point of the path. Two equal points still get one move.
            var frames = MathF.Max(1, MathF.Ceiling(Vector2.Distance(from, to) / Speed));
            for (var frame = 1; frame <= frames; frame++)
            {
                Pointer.Move(Screen.ToWindow(Vector2.Lerp(from, to, frame / frames)));
                yield return null;
            }
        }
        Pointer.Release(Screen.ToWindow(path[^1]));
        yield return null;
    }
}
