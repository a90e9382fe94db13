/*
 * Keeps one place for each required word and fills the places in the order in which words are
 * found. ShowFound makes them when the balloons first hang and writes in what a stored level has
 * already found. For a word found later, Expect hands out its place, whose Receive is then called
 * for each letter and spells the word as the letters land. Arrange spreads the places over the
 * columns whenever the size changes.
 */
using SkiaSharp;
using Game;
using static Game.Look;

namespace Cadrelles;

/// <summary>The found words in three columns, and a line for each that is still to come. Their letters fly in from the balloons.</summary>
public sealed class CadrellesRequiredWord : Component
{
    const int Columns = 3;
    const float LargestText = 50, TextShare = 0.84f, FlightSeconds = 0.42f, Bow = -0.18f, LineWidth = 200, LineShare = 0.78f, Padding = 26;

    static readonly SKColor found = Palette.Hex("#0D7852"), open = Palette.Hex("#A070C0");

    readonly List<Place> places = [];

    /// <summary>Where one word comes to stand.</summary>
    public sealed class Place(SceneObject spot, Label text, SceneObject line)
    {
        string word = "";
        /// <summary>
        /// Counts landed letters, whichever they are.
        /// </summary>
        int arrived;

        internal void Expect(string expected) => word = expected;

        internal void Show(string shown)
        {
            (text.Text, line.Active) = (shown, false);
            word = shown;
        }

        /// <summary>A letter comes from there.</summary>
        public void Receive(int index, Vector2 from)
        {
            // The list may be gone by the time a letter sets off.
            if (!spot.Exists())
                return;
            var flyer = Caption(word[index..(index + 1)], LargestText * 2.4f, "flyer");
            (flyer.Color, flyer.Outline) = (found, new(10, SKColors.White));
            var flying = new SceneObject("flying") { new Canvas { Order = Depth.Flights }, flyer };
            flying.Size = Vector2.Zero;
            spot.Add(flying);
            flying.ScreenPosition = from;
            flying.ScaleTo(0.4f, FlightSeconds).Ease(Ease.InQuad);
            flying.FlyTo(spot, FlightSeconds, Bow).Ease(Ease.InOutQuad).Then(() =>
            {
                flying.Destroy();
                line.Active = false;
                // The text grows by the number of letters landed, not by which one it was: for
                // SWIPE the first landing shows S, the second SW. Max keeps a text that is already
                // longer from shrinking.
                text.Text = word[..Math.Max(text.Text.Length, Math.Min(++arrived, word.Length))];
                if (arrived == word.Length)
                    text.Object.PunchScale(0.2f, 0.35f, vibrato: 5);
            });
        }
    }

    public static CadrellesRequiredWord View()
    {
        var list = new CadrellesRequiredWord();
        _ = new SceneObject("RequiredWords") { new Shape { Fill = SKColors.White.Fade(0.91f), Radius = 44, Shadow = Shade(8), Touchable = false }, list };
        return list;
    }

    protected override void OnCreated() => CadrellesManager.Instance!.Hung += ShowFound;

    protected override void OnResized() => Arrange();

    /// <summary>The next free place, for a word whose letters are on their way.</summary>
    public Place Expect(string word)
    {
        // The word must already be among the finished ones, and the places must exist: IndexOf
        // gives -1 for an unknown word, and the lookup throws.
        var place = places[CadrellesManager.Instance!.Level.FinishedWords.IndexOf(word)];
        place.Expect(word);
        return place;
    }

    void ShowFound()
    {
        // Hung comes again after each rehanging; the places stay, with their words and the letters
        // still flying to them.
        if (places.Count > 0)
            return;
        var level = CadrellesManager.Instance!.Level;
        for (var i = 0; i < level.CurrentLevelData.requiredWords.Count; i++)
            places.Add(Create());
        // Zip ends with the shorter list, so places beyond the finished words keep their line.
        foreach (var (place, word) in places.Zip(level.FinishedWords))
            place.Show(word);
        Arrange();
    }

    Place Create()
    {
        var text = Caption(name: "word");
        text.Color = found;
        text.FitLine(LargestText, LargestText / 3);
        var line = new SceneObject("line") { new Shape { Fill = open.Fade(0.32f), Radius = Shape.Round, Touchable = false } };
        line.Size = new(LineWidth, 7);
        var spot = new SceneObject("place") { text.Object.Fill(), line.At(0, 6, Anchors.Bottom) };
        // Arrange takes each child of this object for a place and looks for its line, so nothing
        // else may be added here.
        Object.Add(spot);
        return new(spot, text, line);
    }

    void Arrange()
    {
        if (places.Count == 0)
            return;
        // Rounded up: seven words need (7 + 2) / 3 = 3 rows.
        var rows = (places.Count + Columns - 1) / Columns;
        var cell = new Vector2((Object.Width - 2 * Padding) / Columns, (Object.Height - Padding) / rows);
        for (var i = 0; i < Object.Children.Count; i++)
        {
            var spot = Object.Children[i];
            // The height is capped at about 60, which keeps the line at the bottom close under its
            // text even when the cells are tall.
            spot.Size = new(cell.X - 12, MathF.Min(cell.Y, LargestText / TextShare));
            spot.Find("line")!.Width = MathF.Min(LineWidth, spot.Width * LineShare);
            // Filled column by column around the middle. With three rows, index 4 gives column 1
            // and row 1, the very centre; index 6 gives column 2 and row 0, top right.
            spot.Position = new((i / rows - 1) * cell.X, ((rows - 1) / 2f - i % rows) * cell.Y);
        }
    }
}
