/*
 * Runs a game in which emoji cards must be tied to their phrases. StartLevel draws a level, has
 * the board deal some of its pairs and starts the clock. The board reports a finished pull to
 * CheckMatch, which ties a right pair and wins once the board is complete. A wrong pair and the
 * end of the time both lead to OnFailure.
 */
using Animals;
using Game;
using static Game.Look;

namespace QMB.Minigames.EmojiMatch;

/// <summary>A kitten's wool ties each card to its words, against the clock.</summary>
public sealed class EmojiMatchController : HeartGame<EmojiMatchController>
{
    /// <summary>A board with two pairs; each level is a little shorter.</summary>
    const float FirstSeconds = 5, Shorter = 0.9981618f;

    /// <summary>Nobody reads a card and its words and ties them any faster.</summary>
    const float LeastForPair = 2.2f;

    /// <summary>From this level on boards have three pairs.</summary>
    const int ThirdPair = 20, FewestPairs = 2, MostPairs = 3;

    const float ResultSeconds = 1.5f, JoyAfter = 0.7f, KittenHeight = 420, WideKittenHeight = 300;

    static readonly Vector2 tall = new(1080, 1540), wide = new(1840, 900);

    readonly MatchBoard board = new();
    readonly PetFigure kitten = new(Cats.Bengal) { Touchable = false };
    readonly SwipingHand hand = new();
    readonly SceneObject clockView;
    readonly MinigameClock clock;
    Bag<EmojiMatchLevel> levels = null!;

    /// <summary>The first board of a visit has no clock.</summary>
    bool firstSession = true;

    protected override string Id => "EmojiMatch";

    public EmojiMatchController()
    {
        clockView = MinigameClock.View(out clock, Palette.Hex("#FF8A3C"), () => !IsPaused, () => OnFailure(null));
        (board.IsOpen, board.Tied, board.Pulled) = (() => !IsPaused, CheckMatch, kitten.LookAt);
    }

    /// <summary>None in the very first level.</summary>
    public static float? getLevelDuration(int level, int pairs) => level < 1 ? null : pairs * MathF.Max(LeastForPair, FirstSeconds / FewestPairs * MathF.Pow(Shorter, level - 2));

    [Scene("mg_emojimatch")]
    static void View(Scene scene)
    {
        var game = new EmojiMatchController();
        var (field, basket) = (new SceneObject("Field") { game.board.View() }, new SceneObject("Kitten") { game.kitten });
        basket.Pivot = new(0.5f, 0);
        field.Add(basket.At(0, 10, Anchors.Bottom));
        field.Arrange(isWide =>
        {
            basket.Size = new(isWide ? WideKittenHeight : KittenHeight);
            game.board.Arrange(isWide);
        });
        MinigameScene.Fill(scene, game, field, (tall, wide), game.Hearts, game.clockView);
        scene.Add(SwipingHand.View(game.hand));
    }

    public override void InitMonoSingleton() => levels = new(EmojiMatchLevel.Read(), "emoji_match_drawn");

    protected override void StartLevel(int level)
    {
        var drawn = levels.Draw().Take(level < ThirdPair ? FewestPairs : MostPairs);
        board.Deal(drawn);
        // Two pairs get 5 seconds at level 2 and three get about 7.26 at level 20; from level 72
        // on the least of 2.2 for a pair holds, 6.6 for three. The dealt pairs are counted, as
        // Take gives fewer than asked for when the level has fewer.
        clock.Start(firstSession ? null : getLevelDuration(level, drawn.Pairs.Count));
        firstSession = false;
        // Lesson reads places on the screen, so it is called only after DealSeconds, when the
        // cards have flown in.
        if (level == 0)
            After(MatchBoard.DealSeconds, () => hand.Trace(board.Lesson()));
        else if (hand.Object.Active)
            hand.Leave();
    }

    void CheckMatch(MatchItem card, MatchItem phrase)
    {
        hand.Leave();
        // The board deals a card and its phrase under the same number, so equal indexes mean a
        // right pair.
        if (card.Index != phrase.Index)
        {
            OnFailure((card, phrase));
            return;
        }
        MinigameAudioController.Instance?.PlayGameSpecificSound("Correct");
        board.Tie(card, phrase, isRight: true);
        if (!board.IsComplete)
            return;
        kitten.AnimateJoy();
        Rest(JoyAfter, Win);
    }

    /// <param name="pair">The wrong one; none when time ran out.</param>
    void OnFailure((MatchItem Card, MatchItem Phrase)? pair)
    {
        MinigameAudioController.Instance?.PlayGameSpecificSound("Wrong");
        // Time may run out in the middle of a pull, whose loose thread has to go.
        board.LetGo();
        if (pair is { } wrong)
            board.Tie(wrong.Card, wrong.Phrase, isRight: false);
        kitten.AnimateSad();
        // At level 0 a mistake costs no heart; Deal follows after the same 1.5 seconds instead.
        if (Level > 0)
            LoseHeart(ResultSeconds);
        else
            Rest(ResultSeconds, Deal);
        After(ResultSeconds, kitten.AnimateIdle);
    }

    /// <summary>
    /// NextPair gives null while the cards fly in or when no such pair is left; the pattern then
    /// fails and there is no move.
    /// </summary>
    protected override IEnumerable<string> NextMove(bool wins) => board.NextPair(wins) is var (card, phrase) ? [$"drag {card.Object.Name} to {phrase.Object.Name}"] : [];
}
