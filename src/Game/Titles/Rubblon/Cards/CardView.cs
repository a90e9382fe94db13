/*
 * View assembles a card from its print: poster, stub, open numbers, hidden contents and the foil
 * over them. One index runs through it all: the print's cells, the card's cells, the displays and
 * the cell that Scratched reports are in the same order. Scratching makes a cell's display active,
 * WayOfTheCoin gives an order for rubbing them, and Finish shows the result. The card must have
 * been through Init before View, which reads its cells and prize.
 */
using Game;
using static Game.Look;

namespace Rubblon;

/// <summary>A card on the counter, from its print up to the foil. In a wide window it is folded: its stub lies beside it.</summary>
sealed class CardView : Component
{
    public const float Width = CardPrint.Width, Height = CardPrint.Height + CardPrint.StubHeight;

    const float Thump = 0.14f, CartFromLeft = 141.5f, CartStep = 215, CartFromTop = 256;

    readonly List<ScratchCellDisplay> cells = [];
    RubblonGameMode card = null!;
    CardStub stub = null!;
    Image poster = null!;

    public ScratchCard Foil { get; private set; } = null!;

    /// <param name="aside">Where the stub is in a wide window.</param>
    public static CardView View(RubblonGameMode card, SceneObject aside)
    {
        var print = CardPrint.Of(card.Type);
        var made = new CardView
        {
            card = card,
            stub = CardStub.View(card, print),
            poster = new(CardPrint.Picture(card.Type)) { Touchable = false, Fit = ImageFit.Cover },
            Foil = new(print, CardPrint.Picture(card.Type, "-foil")!, CardPrint.Picture(card.Type, "-coin")!),
        };
        // Only a winning card changes its poster in Finish, so only then is that picture read
        // ahead.
        if (card.Prize > 0)
            Resources.Preload([CardPrint.PathOf(card.Type, "-won")]);
        var sheet = new SceneObject("poster") { made.poster };
        (sheet.Size, sheet.Pivot) = (new(Width + CardPrint.Shadow, CardPrint.Height + CardPrint.Shadow), new(0, 1));
        var view = new SceneObject("Card") { made, sheet.At(0, 0, Anchors.TopLeft) };
        // In a tall window the view is 1104 + 186 = 1290 high and the stub lies in its lowest 186,
        // its middle 93 above the bottom. In a wide one the view is 1104 high and the stub moves
        // to aside.
        view.Arrange(isWide =>
        {
            view.Size = new(Width, isWide ? CardPrint.Height : Height);
            made.stub.Object.MoveTo(isWide ? aside : view, index: 0);
            made.stub.Object.At(0, isWide ? 0 : CardPrint.StubHeight / 2, isWide ? Anchors.Center : Anchors.Bottom);
        });
        // Four numbers stand at 141.5, 356.5, 571.5 and 786.5, evenly about the middle of the 928
        // wide card.
        foreach (var (index, number) in card.OpenNumbers.Index())
            view.Add(OpenNumber(number).At(CartFromLeft + index * CartStep, -CartFromTop, Anchors.TopLeft));
        var foil = new SceneObject("Foil") { made.Foil };
        (foil.Size, foil.Pivot) = (new(Width, CardPrint.Height), new(0.5f, 1));
        foreach (var (index, place) in print.Cells.Index())
        {
            // The print decides how many cells there are, so the card must have laid out at least
            // as many. The last one is the bonus where the kind has one.
            var cell = ScratchCellDisplay.View(card.Cells[index], place, print, isBonus: index == print.Cells.Length - 1 && card.HasBonus);
            made.cells.Add(cell);
            // The print measures downwards from the upper corner, the scene upwards, hence the
            // minus.
            view.Add(cell.Object.At(place.X, -place.Y, Anchors.TopLeft));
            // By which a finger finds it.
            var spot = new SceneObject($"Cell{index + 1}") { Pivot = new(0, 1) };
            spot.Size = new(place.Width, place.Height);
            foil.Add(spot.At(place.X, -place.Y, Anchors.TopLeft));
        }
        // The foil is as wide as the view and hangs from its top, so its spots lie exactly over
        // the cells placed above.
        view.Add(foil.At(0, 0, Anchors.Top));
        made.Foil.Scratched += cell => made.cells[cell].Object.Active = true;
        return made;
    }

    /// <summary>All cells in the order in which a hand rubs them: row by row, to and fro.</summary>
    public IEnumerable<int> WayOfTheCoin()
    {
        const float sameRow = 90;
        var rows = new List<List<(int Index, CardPrint.Cell Place)>>();
        // Sorted by height first, because a cell is compared with the latest row only. The measure
        // is that row's first cell: with tops at 300, 340 and 395 the third starts a new row,
        // being 95 below the first.
        foreach (var cell in CardPrint.Of(card.Type).Cells.Index().OrderBy(cell => cell.Item.Y))
            if (rows.Count > 0 && cell.Item.Y - rows[^1][0].Place.Y < sameRow)
                rows[^1].Add(cell);
            else
                rows.Add([cell]);
        return rows.SelectMany((row, number) => number % 2 == 0 ? row.OrderBy(cell => cell.Place.X) : row.OrderByDescending(cell => cell.Place.X)).Select(cell => cell.Index);
    }

    static SceneObject OpenNumber(int number)
    {
        var label = Heading($"{number}", 72, name: "cart");
        label.Object.Size = new(110, 90);
        return label.Object;
    }

    /// <summary>Says why it won, cell by cell, or what was missing.</summary>
    /// <returns>The seconds that it takes.</returns>
    public float Finish()
    {
        stub.Finish(card);
        // Without the picture the poster stays as it was.
        if (CardPrint.Picture(card.Type, "-won") is { } paved && card.Prize > 0)
            poster.Sprite = paved;
        var paying = cells.Where((_, index) => card.Cells[index].Pays).ToArray();
        // Three paying cells thump at 0, 0.14 and 0.28 seconds, and 0.42 is returned, which leaves
        // the last one its time. A blank card returns 0.
        foreach (var (turn, cell) in paying.Index())
            After(turn * Thump, () =>
            {
                cell.Pay();
                AudioController.Sounds?.PlayGameSpecificSound("EmphasizeCell", 0);
            });
        return paying.Length * Thump;
    }
}
