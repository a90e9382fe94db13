/*
 * Lays one card for each type in a fan around a chosen one. View builds the cards but gives them
 * no places; Show does that, and is called again for each new choice. The fan doesn't remember the
 * choice: a flick or a tap beside the middle only reports a step of 1 or -1 through Turned, and
 * moves nothing by itself.
 */
using Game;
using static Game.Look;

namespace Rubblon;

/// <summary>The kinds of cards in a fan on the counter; a flick or a tap on the next one deals it.</summary>
sealed class CardFan : Component, IDrag, IEndDrag, IPointerClick
{
    const float Scale = 0.56f, DealSeconds = 0.3f, Flick = 70;

    /// <summary>
    /// Indexed by the distance from the chosen card, and mirrored for those before it: one step
    /// back lies at x -400 with a turn of 13. The last place is where cards are faded out.
    /// </summary>
    static readonly (float X, float Y, float Scale, float Turn)[] places = [(0, 0, 1, 2), (400, -30, 0.78f, -13), (640, -110, 0.6f, -24)];

    /// <summary>
    /// In the order of the enum, whose values Show compares with the index; they must therefore run
    /// from 0 without gaps.
    /// </summary>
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
            var card = new SceneObject($"{type}") { new OpacityGroup(), Whole(type) };
            card.Size = new Vector2(CardView.Width, CardView.Height) * Scale;
            fan.cards.Add(card);
            view.Add(card);
        }
        return fan;
    }

    /// <summary>As it comes from the printer, with its shadow beyond it.</summary>
    static SceneObject Whole(RubblonGameType type)
    {
        var picture = new SceneObject("card") { new Image(CardPrint.Picture(type, "-fan")) { Touchable = false } };
        (picture.Size, picture.Pivot) = (new Vector2(CardView.Width + CardPrint.Shadow, CardView.Height + CardPrint.Shadow) * Scale, new(0, 1));
        // Pinned by its upper left corner, so that the extra size for the shadow sticks out to the
        // right and below.
        return picture.At(0, 0, Anchors.TopLeft);
    }

    public void Show(RubblonGameType chosen, bool instant)
    {
        foreach (var (index, card) in cards.Index())
        {
            var offset = index - (int)chosen;
            var (x, y, scale, turn) = places[Math.Min(Math.Abs(offset), places.Length - 1)];
            var side = offset < 0 ? -1 : 1;
            var seconds = instant ? 0 : DealSeconds;
            // Ends the movement of an earlier call, which would otherwise pull the card to its old
            // place during quick flicks.
            card.KillTweens();
            card.MoveTo(new(side * x, y), seconds).Ease(Ease.OutBack);
            card.ScaleTo(scale, seconds);
            card.TurnTo(side * turn, seconds);
            card.FadeTo(Math.Abs(offset) < places.Length - 1 ? 1 : 0, seconds);
        }
        // From the farthest to the chosen, each is put on top in turn, so the chosen one ends
        // above all.
        foreach (var card in cards.OrderByDescending(card => Math.Abs(cards.IndexOf(card) - (int)chosen)).ToArray())
            card.SiblingIndex = cards.Count - 1;
    }

    void IDrag.OnDrag(PointerEvent e) { }

    void IEndDrag.OnEndDrag(PointerEvent e)
    {
        // Moving left brings the next card, moving right the one before.
        if (!e.IsCancelled && MathF.Abs(e.Position.X - e.PressPosition.X) > Flick)
            Turned(e.Position.X < e.PressPosition.X ? 1 : -1);
    }

    void IPointerClick.OnPointerClick(PointerEvent e)
    {
        const float beside = 280;
        // The neighbours stand at 400 on either side, so a tap within 280 of the middle does
        // nothing.
        var x = Object.FromScreen(e.Position).X;
        if (MathF.Abs(x) > beside)
            Turned(MathF.Sign(x));
    }
}
