namespace Game;

/// <summary>A list of any length to scroll through. It makes only as many rows as are seen, and hands them from item to item.</summary>
public sealed class LongList<T> : Component
{
    IReadOnlyList<T> items = [];
    RecyclingList list = null!;

    /// <summary>A new list shows from its beginning; <see cref="Refresh"/> shows the same one again where it stands.</summary>
    public IReadOnlyList<T> Items
    {
        get => items;
        set
        {
            items = value;
            list.Count = value.Count;
            if (list.Object.IsActive)
                list.Refill();
        }
    }

    public int Columns { get => list.Columns; set => list.Columns = value; }

    /// <summary>Give it a size, or let it fill its room.</summary>
    /// <param name="newRow">Made for the first rows that are seen.</param>
    public static LongList<T> View(float rowHeight, Func<ListRow<T>> newRow, float gap = 18, int columns = 1, string name = "List")
    {
        var made = new LongList<T>();
        made.list = new RecyclingList
        {
            NewCell = () => newRow().Build(made),
            CellSize = new(0, rowHeight),
            Spacing = new(gap),
            // A row that swells under the pointer stays whole.
            Padding = new(18, gap),
            Columns = columns,
        };
        _ = new SceneObject(name) { made, new ScrollView(), new SceneObject("rows") { made.list } };
        return made;
    }

    /// <summary>As a part of a card: in a wide window lower, and with twice the columns.</summary>
    public SceneObject OnCard(float width, float height, float wideHeight)
    {
        var (columns, gap) = (list.Columns, list.Spacing.X);
        return Object.Arrange(isWide =>
        {
            list.Columns = isWide ? 2 * columns : columns;
            Object.Size = isWide ? new(2 * width + gap, wideHeight) : new(width, height);
        });
    }

    /// <summary>The same list as it is by now, perhaps longer or shorter: it stays where the player has scrolled it.</summary>
    public void Follow(IReadOnlyList<T> changed)
    {
        items = changed;
        list.Count = changed.Count;
        Refresh();
    }

    /// <summary>Shows every row anew, such as after a change in one.</summary>
    public void Refresh()
    {
        foreach (var row in list.Cells.Select(cell => cell.Get<ListRow<T>>()!).Where(row => row.Index < items.Count))
            row.Refresh();
    }

    public void ScrollTo(int index) => list.Refill(index);
}

/// <summary>A row of a <see cref="LongList{T}"/>: built once, then shows one item after the other.</summary>
public abstract class ListRow<T> : Component, IListCell
{
    LongList<T> list = null!;

    public T Item => list.Items[Index];
    public int Index { get; private set; }

    protected abstract SceneObject View();

    /// <summary>Puts the item into the parts that <see cref="View"/> made.</summary>
    protected abstract void Show(T item);

    internal SceneObject Build(LongList<T> list)
    {
        this.list = list;
        return new SceneObject("row") { this, View().Fill() };
    }

    internal void Refresh() => Show(Item);

    void IListCell.ScrollCellIndex(int index)
    {
        Index = index;
        Refresh();
    }
}
