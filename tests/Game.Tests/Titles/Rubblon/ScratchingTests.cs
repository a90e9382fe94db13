/*
 * Draws pointer strokes over a Rubblon card and checks which foil cells count as open afterwards.
 * Stroke turns cell positions into window positions and sends the pointer there, and Open reads
 * the state back from the foil.
 */
using Game.Tests;

namespace Rubblon.Tests;

public sealed class ScratchingTests : TitleWorld
{
    protected override GameNames Title => GameNames.Rubblon;

    [Fact]
    public void A_stroke_opens_every_cell_that_it_crosses_however_fast_it_is()
    {
        var mode = RubblonGameMode.Of(RubblonGameType.PathToRiches, new(1));
        mode.Init(0);
        var card = CardView.View(mode, new SceneObject());
        Scenes.Active!.Add(card.Object);
        Frame(3);

        // Through the whole first row from beside the card, and down the last column, each in one leap.
        Stroke("Cell1", new(-200, 0), "Cell3", new(150, 0));
        Assert.Equal([0, 1, 2], Open());
        // Cell names count from 1 and the foil from 0, so Cell6 and Cell9 add 5 and 8 to the open
        // ones.
        Stroke("Cell6", default, "Cell9", default);
        Assert.Equal([0, 1, 2, 5, 8], Open());
        // 112 below both centres the stroke misses the middle row's cells, so the open set must
        // stay as it was.
        Stroke("Cell4", new(0, 112), "Cell5", new(0, 112));
        Assert.Equal([0, 1, 2, 5, 8], Open());

        int[] Open() => [.. Enumerable.Range(0, mode.Cells.Length).Where(card.Foil.IsOpen)];

        void Stroke(string from, Vector2 beside, string to, Vector2 beyond)
        {
            Pointer.Press(Screen.ToWindow(card.Object.Find($"Foil/{from}")!.ScreenBox.Center + beside));
            Frame();
            Pointer.Move(Screen.ToWindow(card.Object.Find($"Foil/{to}")!.ScreenBox.Center + beyond));
            Pointer.Release(Screen.ToWindow(card.Object.Find($"Foil/{to}")!.ScreenBox.Center + beyond));
            Frame(2);
        }
    }
}
