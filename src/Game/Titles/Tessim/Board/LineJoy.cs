using Game;

namespace Tessim;

/// <summary>What a move's lines bring beside their tiles: a run of clinks for each, higher every time, and wind in the leaves. Several at once jolt the board and send light over it.</summary>
sealed class LineJoy : Component
{
    const int Runs = 5;
    const float Jolt = 5, JoltSeconds = 0.35f;

    protected override void OnStarted() => GamePlay.Instance!.OnBlocksCleared += Celebrate;

    protected override void OnFrame()
    {
        if (Pointer.WasPressed)
            LevelFlow.SkipJoy();
    }

    void Celebrate(IReadOnlyList<Line> lines)
    {
        if (lines.Count == 0)
            return;
        for (var line = 0; line < lines.Count; line++)
        {
            var run = Math.Min(line, Runs - 1);
            After(Block.FallSeconds + line * GamePlay.LineSeconds, () => AudioController.Sounds?.PlayGameSpecificSound("TessimRow", run));
        }
        Scenes.Find<Wall>()?.Sway(lines.Count);
        if (lines.Count == 1)
            return;
        var board = GameBoardGenerator.Instance!;
        board.Object.CompleteTweens();
        board.Object.ShakePosition(Jolt * lines.Count, JoltSeconds, vibrato: 20);
        var crossing = lines.SelectMany(line => line.Cells).GroupBy(cell => cell.cellId).MaxBy(cell => cell.Count())!.Key;
        After(lines.Count * GamePlay.LineSeconds, () => board.waves.Run(crossing, Plaster.Lemon));
    }
}
