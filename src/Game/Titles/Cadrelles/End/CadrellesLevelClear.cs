using Game;
using static Game.Look;

namespace Cadrelles;

/// <summary>The big wheel at the end of a level.</summary>
public sealed class CadrellesLevelClear : Popup
{
    protected override SceneObject View() => Card(800, Heading("LEVEL CLEAR!"), Push("Continue", "NEXT", Tone.Action, GoOn));
    void GoOn() { Closed = LevelFlow.GoOn; Close(); }
}
