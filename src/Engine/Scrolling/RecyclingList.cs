using System.Numerics;

namespace Engine;

/// <summary>
/// The content of a <see cref="ScrollView"/> for lists of any length: makes only as many cells as can be seen, and gives those that leave the
/// view to the items that enter it.
/// </summary>
public sealed class RecyclingList : LayoutGroup
{
    readonly List<(int Index, SceneObject Cell)> shown = [];
    readonly List<SceneObject> spare = [];
    (int From, int To) bound;
    ScrollView? view;
    int count, columns = 1;
    Vector2 cellSize = new(0, 100), spacing;

    /// <summary>Makes a new cell.</summary>
    public required Func<SceneObject> NewCell { get; init; }

    /// <summary>A width of 0 shares the list's width among the columns.</summary>
    public Vector2 CellSize { get => cellSize; set => Set(ref cellSize, value); }

    public Vector2 Spacing { get => spacing; set => Set(ref spacing, value); }

    public int Columns { get => columns; set => Set(ref columns, Math.Max(1, value)); }

    /// <summary>How many items there are. Cells that are seen already keep their items; <see cref="Refill"/> asks all of them again.</summary>
    public int Count
    {
        get => count;
        set
        {
            Set(ref count, Math.Max(0, value));
            if (HasObject && Object.IsActive)
                Update();
        }
    }

    /// <summary>The cells in use, in the order of their items.</summary>
    public IEnumerable<SceneObject> Cells => shown.Select(entry => entry.Cell);

    public SceneObject? CellOf(int index) => shown.Find(entry => entry.Index == index).Cell;

    /// <summary>Binds every cell anew, with this item's row at the top of the view.</summary>
    public void Refill(int first = 0)
    {
        Layouts.RebuildNow(Object);
        view ??= Object.GetAbove<ScrollView>();
        view?.ScrollTo(Object, first / columns * Step(1));
        Release(static _ => true);
        bound = default;
        Update();
    }

    protected internal override void OnEnabled()
    {
        base.OnEnabled();
        view = Object.GetAbove<ScrollView>();
        if (view != null)
            view.Scrolled += Update;
        Update();
    }

    protected internal override void OnDisabled()
    {
        base.OnDisabled();
        if (view != null)
            view.Scrolled -= Update;
    }

    protected internal override void OnResized() => Update();

    internal override bool Arranges(SceneObject child) => base.Arranges(child) && shown.Exists(entry => entry.Cell == child);

    internal override Extent Measure(int axis)
    {
        var cells = axis == 0 ? columns : Rows;
        return Padding.Sum(axis) + MathF.Max(0, cells * Step(axis) - spacing[axis]);
    }

    internal override void Arrange(int axis)
    {
        for (var i = 0; i < shown.Count; i++)
        {
            var (index, cell) = shown[i];
            var edge = axis == 0 ? LowEdge(0) + index % columns * Step(0) : Object.Box.Max.Y - Padding.Top - cellSize.Y - Screen.WholePixels(index / columns * Step(1));
            Put(cell, axis, edge, Step(axis) - spacing[axis]);
        }
    }

    int Rows => (count + columns - 1) / columns;

    /// <summary>From one cell to the next.</summary>
    float Step(int axis) => axis == 0 && cellSize.X == 0 ? (Inside(0) + spacing.X) / columns : cellSize[axis] + spacing[axis];

    void Update()
    {
        var (from, to) = Visible();
        if ((from, to) == bound)
            return;
        bound = (from, to);
        Release(index => index < from || index >= to);
        for (var index = from; index < to; index++)
            if (!shown.Exists(entry => entry.Index == index))
                Bind(index);
        foreach (var unused in spare)
            unused.Active = false;
    }

    /// <summary>
    /// The items that lie at least partly in the view, and one row more where these are fewer than at other places: then no cell is ever put away
    /// while the list runs past.
    /// </summary>
    (int From, int To) Visible()
    {
        if (view == null)
            return (0, count);
        var (seen, top) = (view.Object.ScreenBox, Object.Box.Max.Y - Padding.Top);
        var (from, to) = (top - Object.FromScreen(new(seen.Center.X, seen.Max.Y)).Y, top - Object.FromScreen(new(seen.Center.X, seen.Min.Y)).Y);
        var first = (int)MathF.Floor(from / Step(1));
        var last = first + (int)MathF.Ceiling((to - from) / Step(1)) + 1;
        return (Math.Clamp(first * columns, 0, count), Math.Clamp(last * columns, 0, count));
    }

    void Release(Predicate<int> leaves)
    {
        foreach (var (index, cell) in shown)
            if (leaves(index) && cell.Exists())
                spare.Add(cell);
        shown.RemoveAll(entry => leaves(entry.Index) || !entry.Cell.Exists());
    }

    void Bind(int index)
    {
        SceneObject cell;
        if (spare.Count > 0)
        {
            cell = spare[^1];
            spare.RemoveAt(spare.Count - 1);
            cell.Active = true;
        }
        else
            Object.Add(cell = NewCell());
        // Drawn in this order too: where shadows reach the next cell, they all lie alike.
        var later = shown.FindIndex(entry => entry.Index > index);
        cell.SiblingIndex = int.MaxValue;
        if (later >= 0)
            cell.SiblingIndex = shown[later].Cell.SiblingIndex;
        shown.Insert(later >= 0 ? later : shown.Count, (index, cell));
        Object.LayoutChanged();
        foreach (var bound in cell.GetAll<IListCell>().ToArray())
            Guard.Run((bound, index), static binding => binding.bound.ScrollCellIndex(binding.index));
    }
}
