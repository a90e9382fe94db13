namespace Game;

public partial class App : Component
{
    /// <summary>Set when the program is ending: singletons no longer create themselves.</summary>
    public static bool IsQuitting { get; internal set; }
}
