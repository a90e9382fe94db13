/*
 * Shows a word of the tutorial by laying two light masks, one behind the row's cells and one
 * behind the wheel's letters, over a darkened game. Highlight places both masks first and then
 * gives them to the overlay together with what they underlie. EndHighlight fades them out while
 * the overlay closes. FirstStep decides whether the tutorial resumes or starts over.
 */
using SkiaSharp;

namespace Game;

/// <summary>Darkens the game and lifts the word's cells and letters above the dark.</summary>
public sealed class TandrelTutorialDemoWindow : CrosswordDemoWindow
{
    const string CURRENT_LANGUAGE_TUTORIAL = "current_language_tutorial", EN = "en";
    const float Dark = 0.45f, FadeIn = 0.5f, FadeOut = 0.15f, CellsMargin = 18;

    /// <summary>Behind the cells, and behind the letters in place of the wheel's disc.</summary>
    public readonly SceneObject
        cellsMask = new("CellsMask") { Active = false, Content = { new Shape { Fill = SKColors.White.Fade(0.3f), Radius = 40, Outline = new(6, SKColors.White.Fade(0.9f)), Touchable = false } } },
        lettersMask = new("LettersMask") { Active = false, Content = { new Polyline { Color = Palette.Hex("#EEF2FC") } } };

    protected override SceneObject Lights() => new SceneObject("Lights") { cellsMask, lettersMask }.Fill();

    /// <summary>In another language the words are others: it begins anew.</summary>
    protected override int FirstStep()
    {
        // Without a stored language English is assumed, so a player in English resumes at once.
        // Another language is stored before 0 is returned, so the restart happens once for each
        // change.
        var language = App.Meta.GetCurrentLanguage();
        if (language == Preferences.GetText(CURRENT_LANGUAGE_TUTORIAL, EN))
            return base.FirstStep();
        Preferences.SetText(CURRENT_LANGUAGE_TUTORIAL, language);
        return 0;
    }

    protected override void Highlight(AnswerRow row, IReadOnlyList<int> places)
    {
        if (GameMaskOverlay.Instance is not { } overlay)
            return;
        // The masks get their place and size before the overlay takes them. In its list each mask
        // stands ahead of the things it has to lie behind.
        Frame(row);
        Underlay([.. places.Select(place => WheelSwipe.instance!.letterPositions[place])]);
        overlay.SetOptions(SKColors.Black.Fade(Dark), FadeIn, FadeOut);
        overlay.BlockRaycasts = false;
        overlay.ShowOverlay(
        [
            cellsMask, .. row.cells.Select(cell => cell.Object),
            lettersMask, WheelSwipe.instance!.lineRenderer.Object, .. places.Select(place => LetterWheel.instance!.TileAt(place).Object),
            TextPreview.instance?.Object,
        ]);
    }

    protected override void EndHighlight()
    {
        // The masks fade as long as the overlay does and are switched off when it has closed, not
        // before, or they would vanish at once.
        foreach (var mask in new[] { cellsMask, lettersMask })
            mask.FadeTo(0, FadeOut);
        GameMaskOverlay.Instance?.CloseOverlay(() => cellsMask.Active = lettersMask.Active = false);
    }

    void Frame(AnswerRow row)
    {
        // Assumes a row that runs from left to right: the width is the distance between the end
        // cells plus one cell and a margin on both sides, the height one cell plus margins. The
        // cell's size is scaled to the screen because the positions are the screen's.
        var (first, last) = (row.cells[0].Object, row.cells[^1].Object);
        cellsMask.ScreenPosition = (first.ScreenPosition + last.ScreenPosition) / 2;
        cellsMask.Size = new Vector2(last.ScreenPosition.X - first.ScreenPosition.X, 0) + first.Size * first.Parent!.ScreenScale + new Vector2(2 * CellsMargin);
        Appear(cellsMask);
    }

    void Underlay(Vector2[] letters)
    {
        var line = lettersMask.Get<Polyline>()!;
        line.Width = LetterWidth;
        line.SetPoints(letters);
        Appear(lettersMask);
    }

    static void Appear(SceneObject mask)
    {
        // Opacity starts from 0 each time, since a mask shown before may still have some left.
        mask.Active = true;
        mask.GetOrAdd<OpacityGroup>().Alpha = 0;
        mask.FadeTo(1, FadeIn);
    }
}
