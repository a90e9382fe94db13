/*
 * Shows the chosen tiles as a row of letter cards in the order of spelling. The list shown ties
 * each tile to its card; the methods that add or remove change it and then call Update, which sets
 * the empty places, the hint and the row's scale. A tap on a card changes nothing here but asks
 * FerrixGameUIController to deselect the tile. Leave empties the list at once, while the old cards
 * still fade.
 */
using Game;
using static Game.Look;

namespace Ferrix;

/// <summary>The word as it is spelt, with places for the letters that it needs at least. A tap on a letter takes it back, and all after it.</summary>
public sealed class FerrixWordDisplay : Component
{
    const int minWordLength = FerrixWordList.ShortestWord;
    const float TileWidth = 112, TileHeight = 118, Gap = 10, FadeSeconds = 0.25f, ButtonRoom = 280;

    readonly List<(FerrixLetterTile Tile, SceneObject View)> shown = [];
    readonly SceneObject letters = new("Letters") { new Row { Spacing = Gap, Align = Align.Center } };
    /// <summary>
    /// One fewer than the least length is enough, since places show only beside at least one
    /// letter.
    /// </summary>
    readonly SceneObject[] fillers = [.. Enumerable.Range(1, minWordLength - 1).Select(_ => Filler())];
    readonly Label minWordText = Paragraph("", 36, Palette.Ink, "MinWordText");

    public static FerrixWordDisplay View()
    {
        var word = new FerrixWordDisplay();
        word.minWordText.Localize("words_need_#_letters", "{0} letters or more", fillings: $"{minWordLength}");
        foreach (var filler in word.fillers)
            word.letters.Add(filler);
        _ = new SceneObject("Word") { word, word.letters, word.minWordText.Object.At(0, -TileHeight / 2 - 34) };
        // The scale depends on the parent's width, so it is worked out anew with each arrangement.
        word.letters.Arrange(_ => word.Update());
        return word;
    }

    public void AddingTile(FerrixLetterTile tile)
    {
        var letter = Heading($"{char.ToUpperInvariant(tile.myCharacter)}", 84, Palette.Accent, "letter");
        var view = new SceneObject("WordLetter")
        {
            new Shape { Fill = new(SkiaSharp.SKColors.White, Palette.Hex("#FFF3D6")), Radius = 30, Lip = new(8, Palette.Hex("#E0A24A")), Shadow = Shade(9) },
            new PushButton { Clicked = () => FerrixGameUIController.Instance?.DeselectTile(tile) },
            letter.Object.Fill(),
        };
        view.Size = new(TileWidth, TileHeight);
        shown.Add((tile, view));
        letters.Add(view);
        // Added at the end, behind the empty places, the card moves to its place in the word: the
        // third letter gets index 2.
        view.SiblingIndex = shown.Count - 1;
        view.Scale = new(0.6f);
        view.GetOrAdd<OpacityGroup>().Alpha = 0;
        view.FadeTo(1, FadeSeconds);
        view.ScaleTo(1, FadeSeconds).Ease(Ease.OutBack);
        Update();
    }

    public void RemovingTile(FerrixLetterTile tile, bool skipAnimation)
    {
        // Takes out this card alone; a tile that isn't shown is ignored.
        var index = shown.FindIndex(entry => entry.Tile == tile);
        if (index < 0)
            return;
        shown[index].View.Destroy();
        shown.RemoveAt(index);
        Update();
    }

    public void DeselectAllTiles()
    {
        foreach (var (_, view) in shown)
            view.Destroy();
        shown.Clear();
        Update();
    }

    /// <summary>The word is taken: its letters hop and fade.</summary>
    public void Leave()
    {
        const float apart = 0.05f;
        foreach (var (index, (_, view)) in shown.Index())
        {
            view.Jump(40, 0.3f).After(index * apart);
            // The third letter hops after 0.1 seconds, starts to fade after 0.22 and is gone after
            // 0.47.
            view.FadeTo(0, FadeSeconds).After(0.12f + index * apart).Then(view.Destroy);
        }
        // The next word can start while the old cards fade, as they destroy themselves.
        shown.Clear();
        minWordText.Object.Active = false;
    }

    void Update()
    {
        foreach (var (index, filler) in fillers.Index())
        {
            // With a least length of 3, one letter leaves two places and two leave one; none or
            // three leave no place.
            filler.Active = shown.Count > 0 && index < minWordLength - shown.Count;
            filler.SiblingIndex = int.MaxValue;
        }
        minWordText.Object.Active = shown.Count > 0 && shown.Count < minWordLength;
        var width = shown.Count * (TileWidth + Gap);
        // Long words shrink to leave room for the buttons. In a parent 1080 wide 800 remain: six
        // letters take 732 and keep their size, seven take 854 and shrink to about 0.94. The inner
        // maximum prevents a division by zero for an empty word.
        letters.Scale = new(MathF.Min(1, ((Object.Parent?.Width ?? Screen.DesignWidth) - ButtonRoom) / MathF.Max(1, width)));
    }

    static SceneObject Filler()
    {
        var filler = new SceneObject("place") { new Shape { Fill = Palette.Cream.Fade(0.35f), Radius = 30, Outline = new(5, Palette.Cream.Fade(0.8f)), Touchable = false } };
        filler.Size = new(TileWidth, TileHeight);
        return filler;
    }
}
