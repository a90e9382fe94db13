namespace Engine;

/// <summary>The keyboard: asked once a frame by whoever wants to, and passed on to the selected object.</summary>
public static class Keys
{
    readonly record struct Report(KeyPress Press, bool IsDown, string? Text);

    static readonly Queue<Report> reports = [];
    static readonly HashSet<Key> held = [], pressed = [], released = [];

    public static bool IsHeld(Key key) => held.Contains(key);

    /// <summary>Went down in this frame.</summary>
    public static bool WasPressed(Key key) => pressed.Contains(key);

    /// <summary>Let go in this frame: this is when Escape means "back".</summary>
    public static bool WasReleased(Key key) => released.Contains(key);

    /// <summary>Someone waits for typed text, so that the window may offer a keyboard or an input method.</summary>
    public static bool AreWanted => Selection.Current?.Has<IKeyInput>() == true;

    public static void Press(KeyPress press) => reports.Enqueue(new(press, true, null));
    public static void Release(Key key) => reports.Enqueue(new(new(key), false, null));
    public static void Type(string text) => reports.Enqueue(new(default, true, text));

    /// <summary>What is held is let go, such as when another window takes the keyboard; the game hears of no release.</summary>
    public static void LetGo() => held.Clear();

    internal static void Dispatch()
    {
        if (pressed.Count > 0)
            pressed.Clear();
        if (released.Count > 0)
            released.Clear();
        while (reports.TryDequeue(out var report))
            Handle(report);
    }

    static void Handle(Report report)
    {
        var (press, isDown, text) = report;
        if (text == null && !isDown)
        {
            if (held.Remove(press.Key))
                released.Add(press.Key);
            return;
        }
        if (text == null && held.Add(press.Key))
            pressed.Add(press.Key);
        foreach (var input in Selection.Current?.GetAll<IKeyInput>().ToArray() ?? [])
            Guard.Run(input, receiver =>
            {
                if (text == null)
                    receiver.OnKey(press);
                else
                    receiver.OnText(text);
            });
    }

    internal static void Reset()
    {
        reports.Clear();
        held.Clear();
        pressed.Clear();
        released.Clear();
    }
}
