using Game;
using SkiaSharp;

namespace Tessim;

/// <summary>
/// A piece: lies small in its place, grows to the board's size under the finger, follows it from above, and does its work where it is let go. What holds
/// it hands it the pointer's events.
/// </summary>
public abstract class ShapeInfo(int shapeId, BlockColorType color, IReadOnlyCollection<(int Row, int Column)> template, ShapeSource source) : Component
{
    public const int NULL_SHAPE_ID = -1;

    protected const float LiftSeconds = 0.05f, PressSeconds = 0.1f, ReturnSeconds = 0.25f;
    const float LongPressSeconds = 0.38f, SpawnSeconds = 0.3f, TurnSeconds = 0.1f, LargestAtRest = 2 / 3f, UnplayableAlpha = 0.3f, UnitsAboveFinger = 0.55f;

    readonly List<Image> images = [];
    readonly PieceShadow shadow = new();
    readonly SceneObject blocks = new("Blocks");
    readonly OpacityGroup group = new();

    DelayedCall? longPress;
    bool isInputInterrupted;
    float neutralAlpha = 1;

    public int ShapeId => shapeId;
    public BlockColorType Color => color;
    public ShapeSource initSource => source;

    /// <summary>Quarter turns clockwise.</summary>
    public int rotationHeading { get; private set; }

    /// <summary>The cells that it covers as it lies now, from its upper left corner.</summary>
    public IReadOnlyList<(int Row, int Column)> Cells { get; private set; } = [];

    public bool IsDragged { get; private set; }

    /// <summary>Where it lies when it isn't dragged.</summary>
    public SceneObject Home { get; private set; } = null!;

    /// <summary>Off, it can only be turned.</summary>
    public bool Draggable { get; set; } = true;

    /// <summary>It fits as it lies now.</summary>
    public bool Placeable { get; private set; } = true;

    /// <summary>The turn in which it fits; −1 for none.</summary>
    public int rotationHeadingNeededToPlace { get; private set; } = -1;

    public bool PlaceableWithRotation => rotationHeadingNeededToPlace >= 0;

    protected static GamePlay Play => GamePlay.Instance!;
    protected static GameBoardGenerator Board => GameBoardGenerator.Instance!;
    protected IReadOnlyList<Image> Images => images;

    public int Rows => Cells.Max(cell => cell.Row) + 1;
    public int Columns => Cells.Max(cell => cell.Column) + 1;

    protected virtual string PictureOf((int Row, int Column) cell) => Tile.PathOf(color);

    /// <summary>Puts it into its place, where it grows from nothing.</summary>
    /// <param name="alpha">0 for one that isn't seen until it is dragged.</param>
    public void Init(SceneObject place, float alpha = 1, int turn = 0)
    {
        (Home, neutralAlpha, group.Alpha) = (place, alpha, alpha);
        foreach (var cell in template)
        {
            var image = new Image(Resources.Sprite(PictureOf(cell))) { Touchable = false };
            images.Add(image);
            blocks.Add(new SceneObject($"Block-{cell.Row}-{cell.Column}") { image });
        }
        var piece = new SceneObject($"Shape{shapeId}") { this, group, new SceneObject("Shadow") { shadow }, blocks };
        place.Add(piece);
        SetRotation(turn);
        Object.Scale = Vector2.Zero;
        Object.ScaleTo(RestScale, SpawnSeconds).Ease(Ease.OutBack);
    }

    /// <summary>Two thirds of the board's size, or as large as it has room.</summary>
    float RestScale => MathF.Min(LargestAtRest, Home.Width / (Math.Max(Rows, Columns) * Board.Step));

    public void SetRotation(int turn)
    {
        rotationHeading = turn;
        Cells = [.. PieceShape.Turned(template, turn)];
        LayBlocks();
    }

    void LayBlocks()
    {
        var (step, size) = (Board.Step, Board.BlockWidth);
        foreach (var (cell, image) in Cells.Zip(images))
        {
            image.Object.Position = PlaceOf(cell);
            image.Object.Size = new(size * Tile.Reach);
        }
        Object.Size = new Vector2(Columns, Rows) * step;
        shadow.Show(Cells.Select(PlaceOf), size);
    }

    Vector2 PlaceOf((int Row, int Column) cell) => new Vector2(cell.Column - (Columns - 1) / 2f, (Rows - 1) / 2f - cell.Row) * Board.Step;

    /// <summary>Where one of its blocks is seen, counted as in <see cref="Cells"/>.</summary>
    protected Vector2 ScreenPositionOf(int block) => images[block].Object.ScreenPosition;

    /// <summary>The same for a cell, as soon as the piece has grown to the board's size.</summary>
    protected Vector2 ScreenPositionOf((int Row, int Column) cell) => Object.ScreenPosition + Board.Zoom * PlaceOf(cell);

    public IEnumerable<(int Row, int Column)> CellsInTurn(int turn) => PieceShape.Turned(template, turn);

    public void RotateShape(bool isClockwise = true)
    {
        SetRotation((rotationHeading + (isClockwise ? 1 : PieceShape.Turns - 1)) % PieceShape.Turns);
        blocks.Rotation = isClockwise ? 90 : -90;
        blocks.TurnTo(0, TurnSeconds).Ease(Ease.Linear);
        Object.ScaleTo(RestScale, TurnSeconds);
    }

    public void SetPlaceableStatus(bool isPlayable, int validRotationId)
    {
        (Placeable, rotationHeadingNeededToPlace) = (isPlayable, validRotationId);
        if (!IsDragged)
            group.FadeTo(AlphaAtRest, ReturnSeconds);
    }

    float AlphaAtRest => Placeable ? neutralAlpha : UnplayableAlpha;

    public virtual void OnPressed(PointerEvent e)
    {
        Object.KillTweens();
        Object.ScaleTo(RestScale / LargestAtRest, PressSeconds);
        longPress?.Cancel();
        if (Draggable)
            longPress = After(LongPressSeconds, () => Lift(e), realTime: true);
    }

    public void OnDragBegun(PointerEvent e)
    {
        if (Draggable)
            Lift(e);
    }

    void Lift(PointerEvent e)
    {
        longPress?.Cancel();
        if (IsDragged)
            return;
        (IsDragged, e.EligibleForClick) = (true, false);
        Tweens.CompleteBelow(blocks);
        Object.KillTweens();
        group.KillTweens();
        LayBlocks();
        Object.MoveTo(Play.floatingShapesLayer, keepWorldPlace: true);
        Object.ScaleTo(1, LiftSeconds);
        group.FadeTo(1, LiftSeconds);
        shadow.FadeTo(1, LiftSeconds);
        OnDragged(e);
    }

    /// <summary>From the finger to the middle of a dragged piece with so many rows: it is seen whole.</summary>
    public static Vector2 AboveFinger(int rows) => new(0, rows * Board.Step * Board.Zoom / 2 + UnitsAboveFinger * Screen.PointsPerUnit);

    /// <summary>Called in the frame in which the pointer has moved.</summary>
    public void OnDragged(PointerEvent e)
    {
        if (!IsDragged)
            return;
        Object.ScreenPosition = e.Position + AboveFinger(Rows);
        FindTarget(e);
    }

    public void OnReleased(PointerEvent e)
    {
        longPress?.Cancel();
        if (!IsDragged)
        {
            Object.ScaleTo(RestScale, PressSeconds);
            return;
        }
        IsDragged = false;
        if (e.IsCancelled || isInputInterrupted)
        {
            SnapBackAndReset();
            return;
        }
        if (!CanResolveAction())
        {
            if (Board.Object.ContainsScreenPoint(Object.ScreenPosition))
                AudioController.Sounds?.PlayGeneralSound(AudioDefinition.GeneralClip.WordIncorrect);
            SnapBackAndReset();
            return;
        }
        ResolveAction();
        Consume();
        Play.NotifyShapePlaced(this);
    }

    /// <summary>A short tap.</summary>
    public virtual void OnClicked() { }

    /// <summary>Looks for what lies under it.</summary>
    protected abstract void FindTarget(PointerEvent e);

    protected abstract bool CanResolveAction();
    protected abstract void ResolveAction();

    protected virtual void Consume() => Object.Destroy();

    public virtual void SnapBackAndReset()
    {
        IsDragged = false;
        Object.KillTweens();
        Object.MoveTo(Home, keepWorldPlace: true);
        Object.MoveTo(Vector2.Zero, ReturnSeconds);
        Object.ScaleTo(RestScale, ReturnSeconds);
        group.FadeTo(AlphaAtRest, ReturnSeconds);
        shadow.FadeTo(0, ReturnSeconds);
    }

    /// <summary>What happens to the pointer behind another window isn't known: the piece goes home.</summary>
    protected override void OnFocus(bool focused)
    {
        if (!focused)
            isInputInterrupted = IsDragged;
        else if (isInputInterrupted)
        {
            if (IsDragged)
                SnapBackAndReset();
            isInputInterrupted = false;
        }
    }
}

/// <summary>Where a piece came from. Those that were dealt cost nothing.</summary>
public enum ShapeSource { Tray, PowerupButton }
