using Game;

namespace Tessim;

/// <summary>For scripts and the automatic player.</summary>
public sealed partial class GamePlay : IPlayable
{
    /// <summary>What stands before the board on the way into a level.</summary>
    static readonly string[] waysOn = ["Proceed", "Area", "Close"];

    bool IPlayable.IsOpen => CurrentLevel != null && !IsOver && !Scenes.Find<TessimGameOverScreen>().Exists();

    IEnumerable<string> IPlayable.NextMove(bool wins) =>
        BoardPlayer.IsExpected ? BoardPlayer.NextMove(wins)
        : Popups.AreShown ? waysOn.Where(name => Elements.WhyOutOfReach(name, out _) == null).Take(1).Select(name => $"tap {name}")
        : [];
}
