/*
 * One place of the tray: it holds a piece or shows an empty outline, and blinks an icon while the
 * piece would fit only after a turn. View builds it together with its scene objects, and
 * BlockShapeSpawner then fills, sweeps and empties it. Touches land on the place and are passed on
 * to the piece that lay there when the finger went down.
 */
using Game;

namespace Tessim;

/// <summary>A place of the tray: wherever it is touched, its piece answers.</summary>
public sealed class BlockSpawnerNode(int spawnerId) : Component, IPointerDown, IPointerUp, IPointerClick, IBeginDrag, IDrag
{
    public const float Size = 300;

    const float HintSeconds = 1.25f;

    readonly SceneObject rotateShapeIcon = Look.Icon("turn", 72).Object;
    readonly SceneObject empty = new SceneObject("Empty") { new EmptyPlace() }.Fill();
    ShapeInfo? held;
    /// <summary>
    /// Set just while the icon is blinking, so it also tells whether the icon is on.
    /// </summary>
    Tween? hint;

    public int SpawnerId => spawnerId;

    public ShapeInfo? Shape
    {
        get;
        private set
        {
            // The outline follows from the value, so the two can't disagree.
            field = value;
            empty.Active = value == null;
        }
    }

    /// <summary>
    /// Use this instead of the constructor, which leaves the node without its scene objects.
    /// </summary>
    public static BlockSpawnerNode View(int spawnerId)
    {
        var node = new BlockSpawnerNode(spawnerId);
        node.rotateShapeIcon.Add(new OpacityGroup { Alpha = 0 });
        new SceneObject($"Piece{spawnerId + 1}") { node, new TouchArea(), node.empty, new SceneObject("Front") { new Canvas { Order = 1 }, node.rotateShapeIcon } }.Size = new(Size);
        return node;
    }

    /// <summary>
    /// Doesn't destroy a piece that is already here; the caller empties the place first.
    /// </summary>
    public void Take(ShapeInfo shape, int turn = 0)
    {
        Shape = shape;
        shape.Init(Object, turn: turn);
    }

    public void DestroyShape()
    {
        Shape?.Object.Destroy();
        Shape = null;
    }

    /// <summary>Forgets a piece that is used up.</summary>
    public void Sweep()
    {
        // A placed piece destroys its own object and doesn't tell its place.
        if (!Shape.Exists())
            Shape = null;
    }

    /// <summary>The piece fits when it is turned.</summary>
    public void ToggleRotationIcon(bool isVisible)
    {
        // Each check of the tray calls this, and without the test the blinking would start over
        // every time.
        if (isVisible == (hint != null))
            return;
        // The endless fade must stop first, or it would work against the fade to 0 below.
        hint?.Kill();
        hint = isVisible ? rotateShapeIcon.FadeTo(1, HintSeconds).Ease(Ease.InOutQuad).Yoyo() : null;
        if (!isVisible)
            rotateShapeIcon.FadeTo(0, 0.1f);
    }

    /// <summary>
    /// The piece is remembered at the press, so that drag, release and click reach the same one
    /// even if the place has been refilled meanwhile.
    /// </summary>
    void IPointerDown.OnPointerDown(PointerEvent e) => (held = Shape.OrNone())?.OnPressed(e);
    void IBeginDrag.OnBeginDrag(PointerEvent e) => held.OrNone()?.OnDragBegun(e);
    void IDrag.OnDrag(PointerEvent e) => held.OrNone()?.OnDragged(e);
    void IPointerUp.OnPointerUp(PointerEvent e) => held.OrNone()?.OnReleased(e);
    void IPointerClick.OnPointerClick(PointerEvent e) => held.OrNone()?.OnClicked();
}
