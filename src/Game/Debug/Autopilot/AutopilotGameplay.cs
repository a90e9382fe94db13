using Game;

namespace varnholt.Autopilot;

/// <summary>How the automatic player plays a title's levels: mostly well, sometimes not.</summary>
public class AutopilotGameplay
{
    const double Blunders = 0.1;

    protected Random Random { get; } = new();

    string[] move = [];

    static IPlayable? Played => Popups.AreShown ? null : Scenes.FindAll<IPlayable>().FirstOrDefault(one => one.IsOpen);

    /// <summary>A move can be made in the level.</summary>
    public virtual bool IsExecutable() => (move = [.. Played?.NextMove(wins: Random.NextDouble() > Blunders) ?? []]).Length > 0;

    /// <summary>The steps of that move.</summary>
    public virtual IEnumerable<string> RunAction() => move;
}
