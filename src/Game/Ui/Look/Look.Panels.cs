using SkiaSharp;

namespace Game;

public static partial class Look
{
    /// <summary>Between a card's sides and what is written on it.</summary>
    public const float CardPadding = 56;

    /// <summary>The paper that popups are written on.</summary>
    public static Shape CardFace(float radius = 70) => Skin.Current.Card(radius);

    /// <summary>A tinted field on a card, for what matters in it.</summary>
    public static Shape Field(float radius = 44) => Skin.Current.Field(radius);

    /// <summary>A dark plate for white text over the landscape.</summary>
    public static Shape Plate(float alpha = 0.72f) => Skin.Current.Plate(alpha);

    /// <summary>A short text on a dark plate.</summary>
    public static Label Pill(string text, float size = 44, float alpha = 0.62f, string name = "pill")
    {
        var label = new Label(text)
        {
            Font = Display, Size = size, Color = Palette.Light, Padding = new(size * 0.62f, size * 0.34f), Wraps = false, Touchable = false,
        };
        _ = new SceneObject(name) { Plate(alpha), label };
        return label;
    }

    /// <summary>What a popup shows: the parts from top to bottom on a card that grows with them. It lands with a little spring.</summary>
    public static SceneObject Card(float width, params ReadOnlySpan<SceneObject?> parts)
    {
        var card = Box("card", width);
        card.Add(CardFace());
        card.Add(new Landing(grows: true));
        card.Add(new Column { Spacing = 34, Padding = new(CardPadding, 60), Align = Align.Center });
        foreach (var part in parts)
            card.Add(part);
        return card;
    }

    /// <summary>
    /// A card with two pages, the second below the first; in a wide window they lie side by side. So a high card keeps its letters large enough to read there.
    /// </summary>
    /// <param name="marks">What sits on its edges, such as the cross.</param>
    public static SceneObject FoldedCard(float width, ReadOnlySpan<SceneObject?> first, ReadOnlySpan<SceneObject?> second, params ReadOnlySpan<SceneObject?> marks)
    {
        var card = Card(width, InPages(width, first, second));
        foreach (var mark in marks)
            card.Add(mark);
        return card.WithWidth(wide: WidthOfPages(width));
    }

    /// <summary>The pages alone, for a card that shows them for a while.</summary>
    /// <param name="width">Of a card with one of them.</param>
    public static SceneObject InPages(float width, ReadOnlySpan<SceneObject?> first, ReadOnlySpan<SceneObject?> second)
    {
        const float spacing = 34;
        var (one, other) = (InColumn(spacing, first), InColumn(spacing, second));
        one.Width = other.Width = width - 2 * CardPadding;
        var (column, row) = (new Column { Spacing = spacing, Align = Align.Center }, new Row { Spacing = CardPadding, Align = Align.Center });
        return new SceneObject("pages") { column, row, one, other }.Arrange(isWide => (column.Enabled, row.Enabled) = (!isWide, isWide));
    }

    /// <summary>Of the card around two pages side by side.</summary>
    public static float WidthOfPages(float width) => 2 * width - CardPadding;

    /// <summary>Gives a card another width in wide windows.</summary>
    public static SceneObject WithWidth(this SceneObject card, float wide)
    {
        var tall = card.Width;
        return card.Arrange(isWide => card.Width = isWide ? wide : tall);
    }

    /// <summary>Rows of equal cells, twice as many of them side by side in a wide window.</summary>
    public static SceneObject InCells(string name, int columns, Vector2 cell, float gap)
    {
        var grid = new Grid { CellSize = cell, Spacing = new(gap) };
        return new SceneObject(name) { grid }.Arrange(isWide => grid.Columns = isWide ? 2 * columns : columns);
    }

    /// <summary>Side by side, in the middle of a card or of another group.</summary>
    public static SceneObject InRow(float spacing, params ReadOnlySpan<SceneObject?> parts) => Group("row", new Row { Spacing = spacing }, parts);

    /// <summary>Buttons side by side, their texts in the size at which the longest fits.</summary>
    public static SceneObject Choices(float spacing, params ReadOnlySpan<PushButton> buttons)
    {
        WriteAlike(buttons);
        var row = InRow(spacing);
        foreach (var button in buttons)
            row.Add(button.Object);
        return row;
    }

    /// <summary>Below each other, closer or wider than a card sets its parts.</summary>
    public static SceneObject InColumn(float spacing, params ReadOnlySpan<SceneObject?> parts) => Group("column", new Column { Spacing = spacing }, parts);

    static SceneObject Group(string name, LayoutGroup layout, ReadOnlySpan<SceneObject?> parts)
    {
        var group = new SceneObject(name) { layout };
        foreach (var part in parts)
            group.Add(part);
        return group;
    }
}
