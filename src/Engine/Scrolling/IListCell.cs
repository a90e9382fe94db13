namespace Engine;

/// <summary>A component on a cell of a <see cref="RecyclingList"/>.</summary>
public interface IListCell
{
    /// <summary>The cell now stands for this item. It is in its place in the tree already.</summary>
    void ScrollCellIndex(int index);
}
