using Game;

namespace varnholt.Autopilot;

/// <summary>How to play a title's levels. This one can't, and leaves all to the buttons.</summary>
public class AutopilotGameplay
{
    protected Random Random { get; } = new();

    /// <summary>A move can be made in the level.</summary>
    public virtual bool IsExecutable() => false;

    /// <summary>The steps of the move.</summary>
    public virtual IEnumerable<string> RunAction() => [];
}
