/*
 * Works out the path of a finger that would spell a given word on the wheel. PathOf matches each
 * letter to a tile of its own, asks the line drawer whether that tile is allowed, and joins the
 * tile positions into points of the screen. It gives null while the wheel can't be swiped, when a
 * letter has no tile left, or when IsInFront finds the middle covered.
 */
namespace Game;

public sealed partial class Pan : ISwipeTarget
{
    public IEnumerable<string> OpenWords => WordRegion.instance?.getLines.Where(line => !line.isShown).Select(line => line.answer) ?? [];

    /// <summary>From letter to letter by way of the middle, where there are none.</summary>
    public IReadOnlyList<Vector2>? PathOf(string letters)
    {
        if (!canvasGroup.BlocksTouches || isShuffling || letterTexts.Exists(tile => tile.Object.HasTweens) || LineDrawer.instance is not { IsFrozen: false } drawer)
            return null;
        var places = new List<int>();
        foreach (var letter in letters.ToUpperInvariant())
        {
            // Except keeps a tile from serving twice, so a word with two equal letters needs two
            // such tiles. The default is -1 because 0 is a real place.
            var place = Enumerable.Range(0, letterTexts.Count).Except(places).FirstOrDefault(p => TileAt(p).letter == letter.ToString() && drawer.NearestEnabled(p), -1);
            if (place < 0)
                return null;
            places.Add(place);
        }
        var middle = centerPoint.ScreenPosition;
        // The path starts on the first letter because Skip drops the leading middle: two letters
        // give letter, middle, letter, and n letters give 2n - 1 points.
        return IsInFront(middle) ? [.. places.SelectMany(p => new[] { middle, drawer.letterPositions[p] }).Skip(1)] : null;
    }

    bool IsInFront(Vector2 point)
    {
        var touched = Hits.Front(point);
        while (touched != null && touched != Object)
            touched = touched.Parent;
        return touched != null;
    }
}
