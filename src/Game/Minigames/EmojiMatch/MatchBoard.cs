/*
 * Deals cards and phrases into two shuffled columns and lets a finger pull a thread between them.
 * A press sets from, dragging sets to, and the release hands both to Tied if there are two. The
 * owner judges the pair and calls Tie, which draws a thread that stays. The fields from, to and
 * thread belong to the pull under way and are cleared together by LetGo, which Deal calls before
 * it rebuilds the board.
 */
using Game;

namespace QMB.Minigames.EmojiMatch;

/// <summary>Cards on the left, phrases on the right. A thread is drawn from one to the other, either way.</summary>
sealed class MatchBoard : Component, IPointerDown, IDrag, IPointerUp
{
    public const float DealSeconds = 0.45f;

    const float LargestLetters = 70, LetterWidth = 0.6f, RowGap = 50, TallestItem = 330;

    /// <summary>How wide cards and phrases are, the room that their columns have, and where its middle is.</summary>
    static readonly (float Card, float Phrase, Vector2 Room, float Middle) tall = (440, 400, new(1020, 1000), 230), wide = (640, 560, new(1780, 820), 0);

    readonly SceneObject items = new("Items"), threads = new("Threads");
    readonly List<MatchItem> cards = [], phrases = [];
    EmojiMatchLevel? level;
    MatchItem? from, to;
    Wool? thread;
    bool isWide;
    double settledAt;

    public Func<bool> IsOpen = () => false;

    /// <summary>A card and a phrase.</summary>
    public Action<MatchItem, MatchItem> Tied = (_, _) => { };

    /// <summary>Told where on the screen the ball is.</summary>
    public Action<Vector2> Pulled = _ => { };

    /// <summary>
    /// Also true before the first deal, when there are no cards.
    /// </summary>
    public bool IsComplete => cards.TrueForAll(card => card.IsCompleted);

    public SceneObject View() => new SceneObject("Board") { this, new TouchArea(), items.Fill(), threads.Fill() }.Fill();

    public void Arrange(bool isWide)
    {
        this.isWide = isWide;
        // Dealing again fits the items to the new shape but would undo finished pairs, so a board
        // with a completed card stays as it is.
        if (level != null && !cards.Exists(card => card.IsCompleted))
            Deal(level);
    }

    public void Deal(EmojiMatchLevel dealt)
    {
        LetGo();
        level = dealt;
        items.DestroyChildren();
        threads.DestroyChildren();
        cards.Clear();
        phrases.Clear();
        settledAt = Clock.Now + DealSeconds;
        var place = isWide ? wide : tall;
        // Items and gaps together fill the room: on a tall field three pairs get 1050 / 3 - 50 =
        // 300, while two would get 475 and are held to 330.
        var height = MathF.Min(TallestItem, (place.Room.Y + RowGap) / dealt.Pairs.Count - RowGap);
        // The longest word decides for all phrases: on a tall field 10 letters give 340 / 0.6 / 10
        // = 56.7, and 8 reach the limit of 70. At least one pair is needed, as Max throws on none.
        var letters = MathF.Min(LargestLetters, (place.Phrase - 60) / LetterWidth / dealt.Pairs.Max(pair => pair.Phrase.Split(' ').Max(word => word.Length)));
        for (var i = 0; i < dealt.Pairs.Count; i++)
        {
            cards.Add(MatchItem.Card(i, dealt.Pairs[i].Emojis, new(place.Card, height)));
            phrases.Add(MatchItem.Phrase(i, dealt.Pairs[i].Phrase, new(place.Phrase, height), letters));
        }
        SetColumn(cards, -1);
        SetColumn(phrases, 1);
    }

    /// <summary>In any order, from outside.</summary>
    void SetColumn(List<MatchItem> column, int side)
    {
        var place = isWide ? wide : tall;
        // Only a copy is shuffled: in the lists themselves a card and its phrase keep the same
        // place, which Lesson relies on.
        var order = column.ToList();
        order.Shuffle();
        for (var row = 0; row < order.Count; row++)
        {
            var view = order[row].Object;
            items.Add(view.At(side * (place.Room.X - view.Width) / 2, place.Middle + ((order.Count - 1) / 2f - row) * (view.Height + RowGap)));
            view.ComeFrom(new(side * 500, 0), DealSeconds, Ease.OutBack).After(0.05f * row);
        }
    }

    /// <summary>From a card to its phrase, on the screen.</summary>
    public Vector2[] Lesson() => [cards[0].Object.ScreenPosition, phrases[0].Object.ScreenPosition];

    /// <summary>
    /// With wins it looks for the phrase that has the card's index, without it for one that has
    /// another. When a single pair is left there is no wrong phrase, and the result is null.
    /// </summary>
    public (MatchItem Card, MatchItem Phrase)? NextPair(bool wins) =>
        Clock.Now >= settledAt && cards.Find(card => !card.IsCompleted) is { } card && phrases.Find(phrase => !phrase.IsCompleted && phrase.Index == card.Index == wins) is { } phrase ? (card, phrase) : null;

    public void Tie(MatchItem card, MatchItem phrase, bool isRight)
    {
        // This thread is not kept in the field thread, so LetGo leaves it alone; it stays until
        // the next Deal.
        var tied = AddThread();
        tied.Span(card.GetLinePosition(), phrase.GetLinePosition());
        tied.Tie(isRight);
        card.Complete(isRight);
        phrase.Complete(isRight);
    }

    Wool AddThread()
    {
        var wool = new Wool();
        threads.Add(new SceneObject("thread") { wool }.Fill());
        return wool;
    }

    /// <summary>Whatever the finger pulls falls back.</summary>
    public void LetGo()
    {
        foreach (var item in new[] { from, to }.OfType<MatchItem>().Where(item => !item.IsCompleted && item.Object.Exists()))
            item.Show(MatchDisplayState.Unselected);
        if (thread.Exists())
            thread.Object.Destroy();
        (from, to, thread) = (null, null, null);
    }

    MatchItem? At(Vector2 point) => cards.Concat(phrases).FirstOrDefault(item => !item.IsCompleted && item.Object.ContainsScreenPoint(point));

    public void OnPointerDown(PointerEvent e)
    {
        if (!IsOpen() || At(e.Position) is not { } item)
            return;
        LetGo();
        MinigameAudioController.Instance?.PlayButtonSound(1);
        from = item;
        item.Show(MatchDisplayState.Selected);
        thread = AddThread();
        Pull(e.Position);
    }

    public void OnDrag(PointerEvent e)
    {
        // LetGo may have ended the pull while the finger is still down.
        if (from == null)
            return;
        var under = At(e.Position);
        // Leaving the target gives it up, so a release over empty space ties nothing.
        if (to != null && to != under)
        {
            to.Show(MatchDisplayState.Unselected);
            to = null;
        }
        // The way to a phrase further down leads over the corner of the next card: only one that is meant takes the thread over.
        if (under != null && under != from && under != to && (under.IsCard != from.IsCard || under.IsMeant(e.Position)))
        {
            if (under.IsCard != from.IsCard)
                to = under;
            else
            {
                from.Show(MatchDisplayState.Unselected);
                from = under;
            }
            under.Show(MatchDisplayState.Selected);
        }
        Pull(e.Position);
    }

    public void OnPointerUp(PointerEvent e)
    {
        // Both are copied first because LetGo sets them to null. It runs before Tied, so that the
        // pulled thread is gone when the owner adds a lasting one.
        var (one, other, isMeant) = (from, to, !e.IsCancelled && IsOpen());
        LetGo();
        if (one != null && other != null && isMeant)
            Tied(one.IsCard ? one : other, one.IsCard ? other : one);
    }

    void Pull(Vector2 finger)
    {
        // The thread snaps to the target if there is one and otherwise ends at the finger. Callers
        // must have set from and thread.
        thread!.Span(from!.GetLinePosition(), to?.GetLinePosition() ?? threads.FromScreen(finger));
        Pulled(finger);
    }
}
