using SkiaSharp;

namespace Content.Art.Titles.Rubblon;

/// <summary>A kind of card, 928 x 1290 with its stub: a picture with cells in it, the foil over them, the coin that rubs it, and the rule as a sum.</summary>
abstract class Poster : Press
{
    public const float Width = 928, Height = 1104, StubHeight = 186, Shadow = 24;

    protected const string Pressed = "#98A2B1", Raised = "#CDD4DD";

    public abstract string Main { get; }
    public abstract string Tint { get; }

    /// <summary>Of all lines and letters in its cells and on its stub.</summary>
    public virtual string Dark => Black;

    /// <summary>The last one is the bonus where the card has one.</summary>
    public abstract CardCell[] Cells { get; }

    protected abstract void Picture(bool hasWon);

    /// <summary>What is pressed into the foil of a cell.</summary>
    protected abstract void Pattern(SKRect cell, int index);

    /// <summary>The card's own sign, in a box from -60 to 60.</summary>
    protected abstract void Emblem(string ink, string back);

    /// <summary>The rule with empty places, written from the left.</summary>
    protected abstract void Places();

    public void Print(bool hasWon)
    {
        var sheet = Perforated(Height);
        Draw(Moved(sheet, 14, 17), Black);
        Draw(sheet, Paper);
        Inside(sheet, () => Picture(hasWon));
        foreach (var cell in Cells.Select(cell => cell.ToPath()))
        {
            Draw(Moved(cell, 5, 6), Dark);
            Draw(cell, White, Dark, 4);
        }
    }

    /// <summary>Silver over all cells.</summary>
    public void Cover()
    {
        foreach (var (index, cell) in Cells.Select(cell => cell.ToPath()).Index())
        {
            Draw(cell, "#B9C1CC");
            Inside(cell, () =>
            {
                Pattern(cell.Bounds, index);
                Line(Moved(cell, 3, 4), "#70FFFFFF", 7);
                Line(Moved(cell, -3, -4), "#60707C8C", 7);
            });
            Line(cell, Dark, 4);
        }
    }

    public void Stub()
    {
        var stub = Perforated(StubHeight);
        Draw(Moved(stub, 14, 17), Black);
        Draw(stub, Paper);
    }

    /// <summary>As it comes from the printer: foil over the cells, and the rule on the stub.</summary>
    public void Whole()
    {
        const float left = 60, larger = 1.2f;
        At(0, Height, 0, 1, Stub);
        Print(hasWon: false);
        Cover();
        At(left, Height + StubHeight / 2, 0, larger, Sum);
    }

    public void Coin()
    {
        const float radius = 90;
        var coin = Disc(0, 0, radius);
        Lifted(coin, Gold, Dark, radius * .13f);
        Line(coin, Dark, radius * .06f);
        Line(Disc(0, 0, radius * .8f), Dark, radius * .035f);
        At(0, 0, 0, radius / 100, () => Emblem(Dark, Gold));
    }

    float x;

    public void Sum()
    {
        x = 0;
        Places();
    }

    static SKPath Perforated(float height)
    {
        const int holes = 22;
        using var torn = new SKPathBuilder();
        for (var i = 0; i <= holes; i++)
            foreach (var y in new[] { 0, height })
                torn.AddCircle(24 + i * (Width - 48) / holes, y, 9);
        return Box(0, 0, Width, height, 14).Op(torn.Detach(), SKPathOp.Difference);
    }

    protected void Place(float width = 74)
    {
        Sheet.DrawPath(Box(x, -29, width, 58, 12), Brush.Line(Dark, 4).Dashed(9, 7));
        x += width + 12;
    }

    protected void Say(string text)
    {
        using var font = new SKFont(SmallType, 46);
        Draw(Letters(text, x, 0, 46, SmallType, 0), Dark);
        x += font.MeasureText(text) + 12;
    }

    protected void Put(float width, Action paint)
    {
        At(x + width / 2, 0, 0, 1, paint);
        x += width + 12;
    }
}
