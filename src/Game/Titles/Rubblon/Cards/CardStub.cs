/*
 * View builds the stub with the rule, a picture in place of the sum and an empty place for the
 * prize, and returns the component, whose Object the card view then puts below or beside the card.
 * Finish swaps the picture for the written sum and fills in the prize. A winning stub turns gold
 * and stays; a blank one shifts and tilts.
 */
using Game;
using SkiaSharp;
using static Game.Look;

namespace Rubblon;

/// <summary>Below the holes the card says how it wins, and at its end how the prize adds up. That of a blank card tears off.</summary>
sealed class CardStub : Component
{
    public const float SumWidth = 610, SumHeight = 76;

    const float PlaceWidth = 222, PlaceHeight = 134, Side = 40;

    /// <summary>
    /// Kept as fields because Finish changes what View has built.
    /// </summary>
    readonly Shape place = new() { Radius = 18, Touchable = false };
    readonly SceneObject sum = new("sum"), line = new("line");
    SKColor ink;

    public static CardStub View(RubblonGameMode card, CardPrint print)
    {
        var stub = new CardStub { ink = print.InkColor };
        var rule = Words(card.Rule, 38, stub.ink, Body);
        stub.sum.Add(new Image(CardPrint.Picture(card.Type, "-sum")) { Touchable = false });
        (stub.place.Fill, stub.place.Outline) = (Palette.Hex("#FFFDF6"), new(5, stub.ink));
        stub.line.Add(new Shape { Fill = stub.ink, Radius = 3, Touchable = false });
        stub.line.Size = new(100, 5);
        var pays = new SceneObject("Pays") { stub.place, Words(Localization.Localize("rvk_pays", "PAYS"), 38, stub.ink, Body, PlaceWidth, Align.Center).At(0, 40), stub.line.At(0, -36) };
        pays.Size = new(PlaceWidth, PlaceHeight);
        var paper = new SceneObject("paper") { new Image(Resources.Sprite("game/Rubblon/stub")) { Touchable = false } };
        // The paper is larger than the stub by the width of the shadow. With its pivot at the
        // upper left, the surplus reaches out to the right and below.
        paper.Size = new(CardPrint.Width + CardPrint.Shadow, CardPrint.StubHeight + CardPrint.Shadow);
        paper.Pivot = new(0, 1);
        stub.sum.Size = new(SumWidth, SumHeight);
        // The place for the prize ends 34 before the right edge; half its width is taken off
        // because it is placed by its middle.
        var view = new SceneObject("Stub") { stub, paper.At(0, 0, Anchors.TopLeft), Left(rule, 44), Left(stub.sum, 118), pays.At(-34 - PlaceWidth / 2, 0, Anchors.Right) };
        view.Size = new(CardPrint.Width, CardPrint.StubHeight);
        return stub;
    }

    static SceneObject Left(SceneObject part, float down)
    {
        // With the pivot at the middle of the left side, down is measured to the middle of the
        // line, whatever its height.
        part.Pivot = new(0, 0.5f);
        return part.At(Side, -down, Anchors.TopLeft);
    }

    static SceneObject Words(string text, float size, SKColor ink, Font font, float width = SumWidth, Align? align = null)
    {
        var label = new Label(text) { Font = font, Color = ink, Align = align ?? Align.Left, Touchable = false };
        label.FitLine(size, size / 2);
        var words = new SceneObject("words") { label };
        words.Size = new(width, size * 1.3f);
        return words;
    }

    /// <summary>The places of the rule are filled in.</summary>
    public void Finish(RubblonGameMode card)
    {
        sum.DestroyChildren();
        // The picture is a component of sum itself and not a child, so DestroyChildren leaves it.
        // Only View puts it there, so Finish is meant for one call per stub.
        sum.Get<Image>()!.Destroy();
        sum.Add(Words(card.Sum, 58, ink, Display));
        line.Active = false;
        // A blank card gets its amount of zero here too, before the two cases part.
        place.Object.Add(Words("$" + RubblonGameMode.Money(card.Prize), 64, ink, Display, PlaceWidth - 24, Align.Center).At(0, -20));
        if (card.Prize > 0)
        {
            place.Fill = Palette.Gold;
            return;
        }
        const float seconds = 0.45f;
        Object.MoveTo(Object.Position + new Vector2(14, -30), seconds).Ease(Ease.OutBack);
        Object.TurnTo(-1.8f, seconds).Ease(Ease.OutBack);
    }
}
