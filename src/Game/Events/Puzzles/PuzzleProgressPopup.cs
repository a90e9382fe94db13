/*
 * Shows the present picture with its uncovered pieces, the time left and the row of collected
 * pictures. It reads everything from the event handler while the view is built.
 */
using static Game.Look;

namespace Game;

/// <summary>The present picture, as far as it is uncovered, and the player's collection.</summary>
public sealed class PuzzleProgressPopup : Popup
{
    const float Width = 940, BoardSide = 640, ThumbSide = 62;

    static PuzzleCollectionHandler Event => Features.Get<PuzzleCollectionHandler>()!;

    /// <summary>
    /// TakeNew empties the list of new pieces, so they are passed to the board once and a view
    /// built later gets none.
    /// </summary>
    protected override SceneObject View() => FoldedCard(Width,
        [Heading(Event.Title, 72), Event.Run is { } run ? Countdown.View(() => run.timeEnd, Close, 38) : null, PuzzleBoard.View(Event.Current, Event.Won, Event.TakeNew(), BoardSide)],
        [Paragraph(Event.Explanation, 40), Collection(), EventLook.PlayButton(this)],
        Closer(Close));

    static SceneObject Collection()
    {
        var album = PuzzleCollectionHandler.Album;
        // Twelve thumbnails of 62 take 744 of the card's 940, which limits how many pictures can
        // be added at this size.
        return InRow(8, [.. PuzzlePicture.All.Select(picture => (SceneObject?)(album.Contains(picture.Name) ? picture.View(ThumbSide) : Missing()))]).Named("album");
    }

    static SceneObject Missing()
    {
        var place = new SceneObject("missing") { Field(12), Icon("puzzle", ThumbSide * 0.6f).Object };
        place.Add(new OpacityGroup { Alpha = 0.5f, Saturation = 0.2f });
        place.Size = new(ThumbSide);
        return place;
    }
}
