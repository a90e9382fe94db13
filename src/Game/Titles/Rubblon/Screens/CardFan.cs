using Game;
using static Game.Look;

namespace Rubblon;

/// <summary>The kinds of cards in a fan on the counter; a flick or a tap on the next one deals it.</summary>
sealed class CardFan : Component, IDrag, IEndDrag, IPointerClick
{
    const float Scale = 0.56f, DealSeconds = 0.3f, Flick = 70;

    static readonly (float X, float Y, float Scale, float Turn)[] places = [(0, 0, 1, 2), (400, -30, 0.78f, -13), (640, -110, 0.6f, -24)];

    readonly List<SceneObject> cards = [];

    /// <summary>So many cards further, or back.</summary>
    public required Action<int> Turned { get; init; }

    public static CardFan View(Action<int> turned)
    {
        var fan = new CardFan { Turned = turned };
        var view = new SceneObject("Fan") { fan, new TouchArea() };
        view.Size = new(1080, 760);
        foreach (var type in Enum.GetValues<RubblonGameType>())
        {
            var card = new SceneObject($"{type}") { new OpacityGroup(), Covered(type) };
            card.Size = new Vector2(CardView.Width, CardView.Height) * Scale;
            fan.cards.Add(card);
            view.Add(card);
        }
        return fan;
    }

    /// <summary>As it comes from the printer.</summary>
    static SceneObject Covered(RubblonGameType type)
    {
        var card = new SceneObject("card")
        {
            Sheet(Resources.Sprite("game/Rubblon/stub"), CardPrint.StubHeight + CardPrint.Shadow, CardPrint.Shadow).At(0, -CardPrint.Height, Anchors.TopLeft),
            Sheet(CardPrint.Picture(type), CardPrint.Height + CardPrint.Shadow, CardPrint.Shadow).At(0, 0, Anchors.TopLeft),
            Sheet(CardPrint.Picture(type, "-foil"), CardPrint.Height, 0).At(0, 0, Anchors.TopLeft),
            Rule(type).At(60, CardPrint.StubHeight / 2, Anchors.BottomLeft),
        };
        (card.Size, card.Scale) = (new(CardView.Width, CardView.Height), new(Scale));
        return card;

        static SceneObject Sheet(Sprite? picture, float height, float beyond)
        {
            var sheet = new SceneObject("sheet") { new Image(picture) { Touchable = false } };
            (sheet.Size, sheet.Pivot) = (new(CardView.Width + beyond, height), new(0, 1));
            return sheet;
        }
    }

    static SceneObject Rule(RubblonGameType type)
    {
        const float scale = 1.2f;
        var picture = CardPrint.Picture(type, "-sum")!;
        var rule = new SceneObject("rule") { new Image(picture) { Touchable = false } };
        (rule.Size, rule.Pivot) = (new Vector2(CardStub.SumWidth, CardStub.SumHeight) * scale, new(0, 0.5f));
        return rule;
    }

    public void Show(RubblonGameType chosen, bool instant)
    {
        foreach (var (index, card) in cards.Index())
        {
            var offset = index - (int)chosen;
            var (x, y, scale, turn) = places[Math.Min(Math.Abs(offset), places.Length - 1)];
            var side = offset < 0 ? -1 : 1;
            var seconds = instant ? 0 : DealSeconds;
            card.KillTweens();
            card.MoveTo(new(side * x, y), seconds).Ease(Ease.OutBack);
            card.ScaleTo(scale, seconds);
            card.TurnTo(side * turn, seconds);
            card.FadeTo(Math.Abs(offset) < places.Length - 1 ? 1 : 0, seconds);
        }
        foreach (var card in cards.OrderByDescending(card => Math.Abs(cards.IndexOf(card) - (int)chosen)).ToArray())
            card.SiblingIndex = cards.Count - 1;
    }

    void IDrag.OnDrag(PointerEvent e) { }

    void IEndDrag.OnEndDrag(PointerEvent e)
    {
        if (!e.IsCancelled && MathF.Abs(e.Position.X - e.PressPosition.X) > Flick)
            Turned(e.Position.X < e.PressPosition.X ? 1 : -1);
    }

    void IPointerClick.OnPointerClick(PointerEvent e)
    {
        const float beside = 280;
        var x = Object.FromScreen(e.Position).X;
        if (MathF.Abs(x) > beside)
            Turned(MathF.Sign(x));
    }
}
