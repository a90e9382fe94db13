/*
 * Deals five words to seven mouse holes and waits for a click on the one that doesn't belong.
 * StartLevel draws a set, lets the mice pop up one after another and starts the clock, which
 * counts only while isUp is set and the game isn't paused. A click goes through ItemClicked to a
 * win or to Miss, and the clock's end goes to Miss as well, which costs a heart. The hammer is one
 * shared object, so PutAwayHammer stops its old movement before it is used anew.
 */
using Game;
using SkiaSharp;

namespace QMB.Minigames.Whack;

/// <summary>Mice hold up words; the one whose word doesn't belong to the others gets the squeaky hammer.</summary>
public sealed class WhackGameManager : HeartGame<WhackGameManager>
{
    const string PLAYERLIFEKEY = "whack_player_life";
    const int Slots = 7, WordsOfLevel = 5;
    /// <summary>
    /// Each level gives 0.24% less time than the one before: 5 seconds at level 0, and 2.6 from
    /// about level 271 on.
    /// </summary>
    const float FirstSeconds = 5, Shorter = 0.9975852370262146f, ShortestSeconds = 2.6f, PopEvery = 0.08f, ResultAfter = 0.4f, ResultSeconds = 1.5f, HammerAbove = 300;

    static readonly Vector2 tall = new(1080, 1530), wide = new(1840, 960);
    /// <summary>
    /// Both layouts need one place for each of the seven slots, in the same order, since a change
    /// of the window's shape only moves the items.
    /// </summary>
    static readonly Vector2[] tallSlots = [new(-250, 319), new(250, 319), new(-350, -117), new(0, -117), new(350, -117), new(-250, -561), new(250, -561)],
        wideSlots = [new(-450, 116), new(0, 116), new(450, 116), new(-690, -324), new(-230, -324), new(230, -324), new(690, -324)];

    readonly List<WhackItem> whackItems = [];
    readonly SceneObject field = new("Field"), hammer = MinigamePictures.View("hammer"), clockView;
    readonly MinigameClock clock;
    Bag<string[]> levels = null!;
    /// <summary>
    /// The first flag falls with the first click that counts, not with the first level, so levels
    /// have no time limit until the player has struck once.
    /// </summary>
    bool firstLevelThisSession = true, isUp;

    protected override string Id => "Whack";

    /// <summary>Hearts lost are still lost at the next visit.</summary>
    protected override int PlayerLife
    {
        get => Preferences.GetInt(PLAYERLIFEKEY, MostLives);
        set => Preferences.SetInt(PLAYERLIFEKEY, value);
    }

    public WhackGameManager() => clockView = MinigameClock.View(out clock, Palette.Hex("#F06A2A"), () => !IsPaused && isUp, () => Miss(null));

    /// <summary>How long the mice stay: never too short to read all five words.</summary>
    static float TimeRemaining(int level) => MathF.Max(ShortestSeconds, FirstSeconds * MathF.Pow(Shorter, level));

    [Scene("mg_whack")]
    static void View(Scene scene)
    {
        var game = new WhackGameManager();
        scene.Add(Backdrop.View("Cheese", PaintCheese));
        for (var i = 0; i < Slots; i++)
        {
            game.whackItems.Add(WhackItem.View(i + 1, game.ItemClicked));
            game.field.Add(game.whackItems[i].Object);
        }
        game.hammer.Pivot = new(0.27f, 0.5f);
        game.field.Add(game.hammer);
        game.field.Arrange(isWide =>
        {
            for (var i = 0; i < Slots; i++)
                game.whackItems[i].Object.Position = (isWide ? wideSlots : tallSlots)[i];
        });
        MinigameScene.Fill(scene, game, game.field, (tall, wide), game.Hearts, game.clockView);
    }

    public override void InitMonoSingleton()
    {
        levels = new(OddOneOut.Read("whack/levels"), "whack_drawn");
        // The hearts are kept between visits, so a visit that ended with none would otherwise
        // begin with none.
        if (PlayerLife <= 0)
            PlayerLife = MostLives;
    }

    protected override void StartLevel(int level)
    {
        var words = levels.Draw();
        // The odd word is the first of its set, so it is noted before the shuffle. The shuffle
        // works on a copy, which leaves the drawn array in its order.
        var odd = words[0];
        words = [.. words];
        words.Shuffle();
        var holes = Enumerable.Range(0, Slots).ToList();
        holes.Shuffle();
        // Five holes by chance, then sorted, so that the mice come up in the order of the slots.
        // Where the odd word lands was settled by shuffling the words.
        holes = [.. holes.Take(WordsOfLevel).Order()];
        foreach (var item in whackItems)
            item.Leave();
        // Odd is told by the text, so a set mustn't hold its first word twice. It should have just
        // five: fewer would run past the end, and with more the odd one might not be dealt.
        for (var i = 0; i < holes.Count; i++)
            whackItems[holes[i]].PopUp(words[i], words[i] == odd, i * PopEvery);
        EvenWords.Fit([.. holes.Select(hole => whackItems[hole].Word)], 244, 74);
        clock.Start(firstLevelThisSession ? null : TimeRemaining(level));
        isUp = false;
        // The last mouse starts after 0.32 seconds; the clock is let go after 0.6, when all have
        // had time to come up.
        After(WordsOfLevel * PopEvery + 0.2f, () => isUp = true);
        PutAwayHammer();
        // Has to come after PutAwayHammer, which would hide the hammer again.
        if (level == 0)
            Hover(whackItems.Find(item => item.IsOdd && !item.IsEmpty)!);
    }

    /// <summary>In the first level of all the hammer waits above the right one.</summary>
    void Hover(WhackItem odd)
    {
        hammer.Active = true;
        // Waits 390 points above the mouse, but at least 20 below the field's upper edge: in a
        // field 960 high a mouse at 116 would put it at 506, so it stays at 460.
        var above = MathF.Min(odd.Object.Y + HammerAbove + 90, field.Height / 2 - 20);
        (hammer.Position, hammer.Rotation) = (new(odd.Object.X, above), 14);
        hammer.MoveBy(new(0, -44), 0.5f).Ease(Ease.InOutSine).Yoyo();
    }

    void PutAwayHammer()
    {
        // Without this a hover still going on would pull the hammer away from the next strike.
        hammer.KillTweens();
        hammer.Active = false;
    }

    void ItemClicked(WhackItem item)
    {
        if (IsPaused || item.IsEmpty)
            return;
        firstLevelThisSession = false;
        Strike(item);
        if (!item.IsOdd)
        {
            Miss(item);
            return;
        }
        item.TakeHit();
        // The same wait after which Strike puts the hammer away, so the result shows once it is
        // gone.
        Rest(ResultAfter, () =>
        {
            item.ShowOdd(spins: true);
            foreach (var other in whackItems)
                other.BeGlad();
            Win();
        });
    }

    void Strike(WhackItem item)
    {
        MinigameAudioController.Instance?.PlayGameSpecificSound("Whack");
        PutAwayHammer();
        hammer.Active = true;
        (hammer.Position, hammer.Rotation) = (item.Object.Position + new Vector2(0, HammerAbove + 40), 24);
        hammer.MoveBy(new(0, -70), 0.07f).Ease(Ease.InQuad);
        // Down and back take 0.37 seconds, just within the 0.4 before the hammer is put away.
        hammer.TurnTo(-8, 0.07f).Then(() => hammer.TurnTo(10, 0.3f).Ease(Ease.OutBack));
        After(ResultAfter, PutAwayHammer);
    }

    /// <param name="hit">None when time has run out.</param>
    void Miss(WhackItem? hit)
    {
        MinigameAudioController.Instance?.PlayGameSpecificSound("MouseTongue");
        // The right mouse is shown in either case. After a wrong strike only the one that was hit
        // teases; when time runs out all the others do.
        foreach (var item in whackItems.Where(item => !item.IsEmpty))
            if (item.IsOdd)
                item.ShowOdd(spins: false);
            else if (hit == null || hit == item)
                item.Tease();
        LoseHeart(ResultSeconds);
    }

    public void StopTimerHack() => clock.IsHeld = true;
    public void ResumeTimerHack() => clock.IsHeld = false;

    public void PauseHack()
    {
        const float seconds = 15;
        StopTimerHack();
        After(seconds, ResumeTimerHack);
    }

    /// <summary>
    /// Waits until the mice are up, then names the odd one to win or any other to lose.
    /// </summary>
    protected override IEnumerable<string> NextMove(bool wins) => whackItems.Find(item => !item.IsEmpty && item.IsOdd == wins) is { } item && isUp ? [$"tap {item.Object.Name}"] : [];

    static void PaintCheese(SKCanvas canvas, SKRect room)
    {
        canvas.DrawRect(room, Brush.Down(room.Top, room.Bottom, "#FFE07A", "#FFC93E", "#F5A623"));
        // Places are shares of the room and radii are points, so the holes stay round and keep
        // their size in a window of any shape.
        foreach (var (x, y, radius) in new[] { (0.04f, 0.29f, 60f), (0.96f, 0.42f, 84), (0.5f, 0.24f, 30), (0.01f, 0.73f, 74), (0.96f, 0.77f, 56), (0.5f, 0.96f, 74), (0.1f, 0.94f, 96), (0.91f, 0.95f, 50), (0.5f, 0.36f, 22), (0.89f, 0.23f, 40) })
        {
            var (at, down) = (room.Left + x * room.Width, room.Top + y * room.Height);
            canvas.DrawCircle(at, down, radius, Brush.Fill("#D98A12"));
            // Smaller by 3 and lower by 7, which leaves a dark rim of 10 points at the top, as if
            // one looked into the hole.
            canvas.DrawCircle(at, down + 7, radius - 3, Brush.Fill("#F0A41E"));
        }
    }
}
