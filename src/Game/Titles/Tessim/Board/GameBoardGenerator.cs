using Game;
using SkiaSharp;

namespace Tessim;

/// <summary>Lays the cells of a level into the frame on the wall.</summary>
public sealed class GameBoardGenerator : Singleton<GameBoardGenerator>, IDropTarget
{
    const float gridSpacing = 5, Padding = 26;

    public SceneObject blocksContainer = null!, effects = null!;
    public BoardGround ground = null!;
    public LandingMarks marks = null!;
    public CellWaves waves = null!;

    /// <summary>Of a cell.</summary>
    public float BlockWidth { get; private set; }

    /// <summary>From a cell to the next.</summary>
    public float Step => BlockWidth + gridSpacing;

    /// <summary>How much larger things are on the screen than here.</summary>
    public float Zoom => blocksContainer.ToScreen.M11;

    public static SceneObject View(GameBoardGenerator board, GamePlay play, bool isEvening)
    {
        (board.ground, board.marks, board.waves) = (new() { IsEvening = isEvening }, new(), new());
        (board.blocksContainer, board.effects) = (new SceneObject("Cells").Fill(Padding, Padding, Padding, Padding), new SceneObject("Effects").Fill());
        play.board = board;
        return new SceneObject("Board")
        {
            board,
            new SceneObject("Ground") { board.ground }.Fill(),
            board.blocksContainer,
            new SceneObject("Waves") { board.waves }.Fill(Padding, Padding, Padding, Padding),
            new SceneObject("Marks") { board.marks }.Fill(Padding, Padding, Padding, Padding),
            board.effects,
        };
    }

    public void GenerateBoard(PlayerGridLayout layout)
    {
        foreach (var old in blocksContainer.Children.ToArray())
            old.Destroy();
        var cells = GamePlay.Instance!.cellGrid = [];
        for (var id = 0; id < layout.gridData.Length; id++)
        {
            var cell = new GridCell(this, layout, id);
            cells.Add(cell);
            blocksContainer.Add(new SceneObject($"Cell-{cell.rowId}-{cell.columnId}") { Active = cell.isOn, Content = { cell } });
        }
        RecalculateGridLayout();
    }

    protected override void OnResized() => RecalculateGridLayout();

    /// <summary>Square cells as large as there is room for; those that there are stand in the middle.</summary>
    void RecalculateGridLayout()
    {
        if (GamePlay.Instance is not { cellGrid: { Count: > 0 } cells, CurrentLevel.gridLayout: { } layout })
            return;
        var (room, columns, rows) = (blocksContainer.Size, layout.columnCount, layout.rowCount);
        BlockWidth = MathF.Min((room.X - gridSpacing * (columns - 1)) / columns, (room.Y - gridSpacing * (rows - 1)) / rows);
        var seen = cells.Where(cell => cell.isOn).ToArray();
        var middle = new Vector2(seen.Min(cell => cell.columnId) + seen.Max(cell => cell.columnId), seen.Min(cell => cell.rowId) + seen.Max(cell => cell.rowId)) / 2;
        foreach (var cell in cells)
        {
            cell.Object.Position = (new Vector2(cell.columnId, cell.rowId) - middle) * new Vector2(Step, -Step);
            cell.Resize(BlockWidth);
        }
        ground.Show(seen, BlockWidth, layout);
    }

    /// <summary>Row and column at a point of the screen, with what lies between them as a fraction.</summary>
    public Vector2 PlaceOf(Vector2 screen)
    {
        var first = GamePlay.Instance!.cellGrid[0].Object.LocalPosition;
        var at = blocksContainer.FromScreen(screen);
        return new((first.Y - at.Y) / Step, (at.X - first.X) / Step);
    }

    /// <summary>The same the other way round.</summary>
    public Vector2 ScreenPositionOf(float row, float column) =>
        Vector2.Transform(GamePlay.Instance!.cellGrid[0].Object.LocalPosition + new Vector2(column, -row) * Step, blocksContainer.ToScreen);

    Vector2? IDropTarget.PlaceFor(SceneObject dragged) => dragged.GetBelow<ShapeInfo>() is { } shape ? BoardPlayer.PlaceFor(shape) : null;

    /// <summary>Of a bomb.</summary>
    public void Explode(Vector2 screen)
    {
        var at = effects.FromScreen(screen);
        ParticleEffects.Puff.PlayOn(effects, at);
        ParticleEffects.StarBurst.PlayOn(effects, at);
        Object.ShakePosition(18, 0.35f, vibrato: 24);
    }

    /// <summary>A jelly comes off and flies apart.</summary>
    public void Scatter(SceneObject dot, float delay)
    {
        var at = effects.FromScreen(dot.ScreenPosition);
        After(delay, () => ParticleEffects.StarBurst.PlayOn(effects, at));
    }
}
