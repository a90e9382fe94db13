namespace Engine;

/// <summary>The system's clipboard where there is a window, else one of the program's own.</summary>
public static class Clipboard
{
    static string own = "";

    public static Func<string> Read { get; set; } = () => own;
    public static Action<string> Write { get; set; } = text => own = text;

    public static string Text
    {
        get => Read();
        set => Write(value);
    }
}
