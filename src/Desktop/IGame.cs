using Engine;
using SkiaSharp;

namespace Desktop;

/// <summary>What the program shows.</summary>
public interface IGame
{
    /// <summary>On the window, and the name of the folder with its saved state.</summary>
    string Title { get; }

    SKImage? Icon => null;

    /// <summary>What a script can do here beside the engine's own steps.</summary>
    IReadOnlyDictionary<string, ScriptStep> Steps => new Dictionary<string, ScriptStep>();

    /// <summary>Called before the first frame: asks for the first scene.</summary>
    /// <param name="clock">The time of day. Without a window it runs as fast as the game.</param>
    void Start(string dataFolder, TimeProvider clock);

    /// <summary>A server has been asked something.</summary>
    bool AwaitsAnswer => false;

    /// <summary>Who plays in place of a person, if anybody.</summary>
    ScriptSource? Player => null;

    /// <summary>A link was opened with the game: before its first frame, or by a second start while it runs.</summary>
    void Open(string link) { }
}
