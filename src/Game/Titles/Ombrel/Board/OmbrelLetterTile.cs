/*
 * Shows one tile of the board and keeps its look in step with the Tile behind it. Create builds
 * the whole view and, for a tile that is already cleared, clears it at once. Later the grid calls
 * Choose as the word changes, ShowNeeds after a submitted word and Clear when the tile is done.
 * Clearing is final: from then on Choose does nothing.
 */
using SkiaSharp;
using Game;
using static Game.Look;

namespace Ombrel;

/// <summary>A letter on the pane. Dots at its foot say how many words still need it; when none does, it clears up.</summary>
public sealed class OmbrelLetterTile : Component
{
    public const float Side = 132;

    const int MostDots = 5;
    const float DotSize = 13, DotStep = 21, ChosenScale = 1.06f, Seconds = 0.16f, ClearSeconds = 0.35f, ClearAlpha = 0.42f;

    static readonly SKColor dot = Palette.Hex("#2F8EA6"), chosenDot = Palette.Hex("#A06200");
    static readonly Gradient glass = SKColors.White.Fade(0.2f);

    readonly Shape face = TileFace(Side);
    readonly Label letter = Caption(size: Side * 0.7f, name: "letter");
    /// <summary>
    /// The spacing is the gap alone, 21 - 13 = 8, so five dots take 5 × 13 + 4 × 8 = 97 of the
    /// tile's 132.
    /// </summary>
    readonly SceneObject dots = new("dots") { new Row { Spacing = DotStep - DotSize } };

    public Tile Tile { get; private init; } = null!;

    /// <summary>
    /// Set at the start of Clear, ahead of the delayed change of look, so the tile stops being a
    /// letter to pick right away.
    /// </summary>
    public bool IsRemoved { get; private set; }

    public static OmbrelLetterTile Create(Tile tile)
    {
        var view = new OmbrelLetterTile { Tile = tile };
        view.letter.Text = tile.letter;
        view.letter.Color = Palette.Ink;
        // All dots are made up front; ShowNeeds only switches them on and off.
        for (var i = 0; i < MostDots; i++)
        {
            var mark = new SceneObject("dot") { new Shape { IsOval = true, Fill = dot, Touchable = false } };
            mark.Size = new(DotSize);
            view.dots.Add(mark);
        }
        new SceneObject($"tile {tile.letter}") { view, view.face, view.letter.Object.At(0, Side * 0.05f), view.dots.At(0, Side * 0.14f, Anchors.Bottom) }.Size = new(Side);
        view.ShowNeeds();
        if (tile.IsCleared)
            view.Clear(0);
        return view;
    }

    /// <summary>Hidden when there are more words than dots.</summary>
    public void ShowNeeds()
    {
        // The row is also hidden for no words and for a cleared tile. With 3 words the dots 0 to 2
        // are on; with 6 none is seen.
        dots.Active = Tile.words.Count is > 0 and <= MostDots && !Tile.IsCleared;
        for (var i = 0; i < MostDots; i++)
            dots.Children[i].Active = i < Tile.words.Count;
    }

    public void Choose(bool isChosen)
    {
        // Choosing or letting go would paint the solid face back over a cleared tile.
        if (IsRemoved)
            return;
        var tone = Tone.Action;
        face.Fill = isChosen ? tone.Face : Skin.Current.TileFace;
        face.Lip = new(Side * 0.06f, isChosen ? tone.Edge : Palette.SandEdge);
        letter.Color = isChosen ? tone.Text : Palette.Ink;
        foreach (var mark in dots.Children)
            mark.Get<Shape>()!.Fill = isChosen ? chosenDot : dot;
        Object.ScaleTo(isChosen ? ChosenScale : 1, Seconds).Ease(Ease.OutBack);
    }

    public void Shake() => Object.ShakePosition(new Vector2(10, 0), 0.4f, randomness: 0);

    /// <summary>The mist is wiped off it: one sees through.</summary>
    public void Clear(float delay)
    {
        IsRemoved = true;
        ShowNeeds();
        // Only the look waits, so that several tiles can clear one after another. Scaling to 1
        // takes back the enlargement of a chosen tile, since Choose no longer does.
        After(delay, () =>
        {
            (face.Fill, face.Lip, face.Shadow, face.Outline) = (glass, null, null, new(3, SKColors.White.Fade(0.3f)));
            letter.Color = SKColors.White;
            Object.FadeTo(ClearAlpha, ClearSeconds);
            Object.ScaleTo(1, Seconds);
        });
    }
}
