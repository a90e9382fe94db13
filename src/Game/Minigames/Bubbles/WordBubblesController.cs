/*
 * Runs a game in which bubbles carry pieces of words and the chosen ones spell a word in the drop.
 * StartLevel deals the words, shows the bubbles and starts the clock. Choose and TakeBack change
 * the list chosen, whose order is the order of the letters, and both end in Submit, which updates
 * the drop and tests its text. A found word leads to Burst a moment later, which wins or goes on,
 * while RunOut costs a heart. InitMonoSingleton must have read the tables before StartLevel.
 */
using Animals;
using Game;
using SkiaSharp;
using static Game.Look;

namespace QMB.Minigames.Bubbles;

/// <summary>A goldfish blows bubbles with pieces of words; pieces that belong together melt into one drop.</summary>
public sealed class WordBubblesController : HeartGame<WordBubblesController>
{
    const int MostChosen = 4, LetTeach = 1, FewInRows = 9;
    const float OutOfTimeSeconds = 1.2f, BurstAfter = 0.34f, LongestTitle = 780, FishHeight = 400, Uneven = 14;

    static readonly Vector2 tall = new(1080, 1540), wide = new(1860, 900);

    readonly List<WordBubblesBubble> bubbles = [], chosen = [];
    readonly Dictionary<WordBubblesBubble, Vector2> homes = [];
    readonly MeltedDrop drop = new();
    readonly Label title = Skin.Wear(MinigameSkin.Instance, () => Caption(size: 58, name: "theme"));
    readonly SceneObject field = new("Field"), water = new("Bubbles"), plate = new("theme");
    readonly PetFigure fish = new(Scales.Goldfish) { Touchable = false };
    readonly SwipingHand hand = new();
    readonly SceneObject clockView;
    readonly MinigameClock clock;

    List<WordBubblesLevelData> levelDatas = null!;
    Bag<KeyValuePair<string, string[]>> categoryWords = null!;
    int playedInVisit;

    /// <summary>The fewer, the larger.</summary>
    static float RadiusFor(int bubbles) => bubbles switch { <= 4 => 152, <= 6 => 142, <= FewInRows => 130, _ => 112 };

    public WordBubblesLevel? CurrentLevel { get; private set; }

    protected override string Id => "WordBubbles";

    public WordBubblesController()
    {
        clockView = MinigameClock.View(out clock, Palette.Hex("#1B9AD6"), () => !IsPaused, RunOut);
        // Between a found word and its burst the drop can still show pieces that have left chosen;
        // the index then finds nothing, and TakeBack ignores the null.
        drop.Touched = index => TakeBack(chosen.ElementAtOrDefault(index));
    }

    [Scene("mg_bubbles")]
    static void View(Scene scene)
    {
        var game = new WordBubblesController();
        scene.Add(Backdrop.View("Water", PaintWater));
        game.LayOut();
        MinigameScene.Fill(scene, game, game.field, (tall, wide), game.Hearts, game.clockView);
        scene.Add(SwipingHand.View(game.hand));
    }

    void LayOut()
    {
        plate.Add(new Shape { Fill = Palette.Hex("#C00B4F86"), Radius = Shape.Round, Touchable = false });
        plate.Add(title);
        title.Wraps = false;
        var (bowl, melted) = (new SceneObject("Fish") { fish }, drop.View());
        (bowl.Size, bowl.Pivot) = (new(FishHeight), new(0.5f, 0));
        field.Add(bowl);
        field.Add(plate);
        field.Add(water.Fill());
        field.Add(melted);
        field.Arrange(isWide =>
        {
            var left = isWide ? -wide.X / 4 - 30 : 0;
            plate.At(left, -60, Anchors.Top);
            melted.At(left, -270, Anchors.Top);
            bowl.At(left, 10, Anchors.Bottom);
            Place(isWide);
        });
    }

    public override void InitMonoSingleton()
    {
        levelDatas = Read<List<WordBubblesLevelData>>("levels");
        categoryWords = new([.. Read<Dictionary<string, string[]>>("themes")], "word_bubbles_drawn");
    }

    static T Read<T>(string table) where T : class => Json.Read<T>(Resources.Text($"minigames/WordBubbles/{table}") ?? "") ?? throw new InvalidOperationException($"Word Bubbles has no {table}");

    protected override void StartLevel(int level)
    {
        // The entry follows the rounds of this visit, not the level number: the first round takes
        // entry 0, and rounds past the end repeat the last one.
        var data = levelDatas[Math.Min(playedInVisit, levelDatas.Count - 1)];
        playedInVisit++;
        var theme = categoryWords.Draw();
        Show(level < LetTeach ? WordBubblesLevel.Lesson : WordBubblesLevel.Deal(theme.Key, theme.Value, data.FragmentsCount));
        clock.Start(data.TimeLength > 0 ? data.TimeLength : null);
        Teach();
    }

    void Show(WordBubblesLevel level)
    {
        CurrentLevel = level;
        title.Text = level.Category;
        EvenWords.Fit([title], LongestTitle, 58);
        plate.Size = new(title.PreferredWidth + 100, 92);
        water.DestroyChildren();
        bubbles.Clear();
        chosen.Clear();
        drop.Show([]);
        var radius = RadiusFor(level.Elements.Count);
        foreach (var piece in level.Elements)
        {
            var bubble = WordBubblesBubble.View(piece, radius, Choose);
            bubbles.Add(bubble);
            water.Add(bubble.Object);
        }
        EvenWords.Fit([.. bubbles.Select(bubble => bubble.Label)], radius * 1.5f, radius * 0.76f);
        Place(Screen.IsWide);
        // Return serves as the entrance too: the bubbles fly from the fish to their homes, which
        // Place must have set just before.
        foreach (var bubble in bubbles)
            bubble.Return(fish.Object.Parent!.Position with { Y = -field.Height / 2 + FishHeight * 0.7f }, homes[bubble]);
    }

    /// <summary>Loosely in rows, above the fish or beside it.</summary>
    void Place(bool isWide)
    {
        homes.Clear();
        for (var i = 0; i < bubbles.Count; i++)
        {
            homes[bubbles[i]] = !isWide && bubbles.Count > FewInRows ? AroundFish(i) : InRows(i, isWide);
            // Chosen bubbles stay in the drop; only their homes change, so that TakeBack sends
            // them to the right place.
            if (!chosen.Contains(bubbles[i]))
                bubbles[i].Object.Position = homes[bubbles[i]];
        }
    }

    Vector2 InRows(int index, bool isWide)
    {
        var columns = bubbles.Count switch { <= 4 => 2, > FewInRows => 4, _ => 3 };
        var rows = (bubbles.Count + columns - 1) / columns;
        var (area, middle) = isWide ? (new Vector2(wide.X / 2, wide.Y - 40), new Vector2(wide.X / 4, 0)) : (new Vector2(tall.X - 20, 800), new(0, 20));
        var (row, column) = (index / columns, index % columns);
        // A short last row is centred by its own number: of 5 bubbles in 3 columns the last two
        // stand half a step to either side, at x -176.7 and 176.7 on a tall field.
        var inRow = row == rows - 1 ? bubbles.Count - row * columns : columns;
        return middle + new Vector2((column - (inRow - 1) / 2f) * MathF.Min(380, area.X / columns), ((rows - 1) / 2f - row) * MathF.Min(330, area.Y / rows) + (column % 2 == 0 ? -Uneven : Uneven));
    }

    /// <summary>Many of them reach down on both sides of the bowl.</summary>
    static Vector2 AroundFish(int index)
    {
        const int inThrees = 9;
        // The first nine fill three rows of three; the rest go in pairs to the outer columns and
        // leave the middle to the bowl. Index 10 gives row 3 and column 1, so x 360 and y -440.
        var (row, column) = index < inThrees ? (index / 3, index % 3 - 1) : (3 + (index - inThrees) / 2, (index - inThrees) % 2 * 2 - 1);
        return new(column * 360, 250 - row * 230 + (column == 0 ? Uneven : 0));
    }

    void Choose(WordBubblesBubble bubble)
    {
        if (IsPaused || chosen.Contains(bubble))
            return;
        // A fifth bubble empties a full drop and starts a new one. The loop needs a copy because
        // TakeBack removes from chosen.
        if (chosen.Count == MostChosen)
            foreach (var other in chosen.ToArray())
                TakeBack(other);
        chosen.Add(bubble);
        bubble.Rise(DropPlace);
        fish.LookAt(bubble.Object.ScreenPosition);
        MinigameAudioController.Instance?.PlayGameSpecificSound(chosen.Count == 1 ? "Pop" : "BubbleMerge");
        Submit();
    }

    /// <summary>
    /// The drop lies in field and the bubbles in water, which fills field, so one position serves
    /// both.
    /// </summary>
    Vector2 DropPlace => drop.Object.LocalPosition;

    /// <summary>
    /// Submits what is left, so giving back a piece can itself finish a word: X, GR and EEN without
    /// the X spell GREEN.
    /// </summary>
    void TakeBack(WordBubblesBubble? bubble)
    {
        if (IsPaused || bubble == null || !chosen.Remove(bubble))
            return;
        bubble.Return(DropPlace, homes[bubble]);
        MinigameAudioController.Instance?.PlayGameSpecificSound("Pop", 0, 0.6f);
        Submit();
    }

    void Submit()
    {
        drop.Show([.. chosen.Select(bubble => bubble.Text)]);
        if (CurrentLevel!.SubmitWords(string.Concat(chosen.Select(bubble => bubble.Text))))
        {
            // Emptied before the burst, so that a bubble touched in the meantime begins a new
            // drop.
            chosen.Clear();
            // The drop is seen whole before it bursts. The last one stops the clock.
            if (CurrentLevel.IsComplete)
                Rest(BurstAfter, Burst);
            else
                After(BurstAfter, Burst);
            return;
        }
        Teach();
    }

    void Burst()
    {
        // A bubble chosen since the word was found has already taken over the drop, which must
        // then stay.
        if (chosen.Count == 0)
            drop.Show([]);
        pearls.PlayOn(drop.Object.Parent!, drop.Object.LocalPosition);
        MinigameAudioController.Instance?.PlayGameSpecificSound("BubblePearls");
        fish.AnimateJoy();
        if (CurrentLevel!.IsComplete)
            Win();
        else
            Teach();
    }

    void RunOut()
    {
        foreach (var bubble in bubbles)
            bubble.Object.FadeTo(0, 0.5f);
        drop.Show([]);
        fish.AnimateSad();
        // The lost round doesn't count, so the next StartLevel uses the same entry of levelDatas.
        playedInVisit--;
        LoseHeart(OutOfTimeSeconds);
    }

    /// <summary>In the first level of all a finger shows which bubble is next.</summary>
    void Teach()
    {
        // The hand points at the home, as the bubble itself may still be flying there.
        if (Level < LetTeach && NextRight() is { } next)
            hand.Trace([water.ScreenPosition + homes[next] * water.ScreenScale]);
        else if (hand.Object.Active)
            hand.Leave();
    }

    /// <summary>What continues the drop to one of the words; none when it can't become one.</summary>
    WordBubblesBubble? NextRight()
    {
        var sofar = string.Concat(chosen.Select(bubble => bubble.Text));
        return Free.FirstOrDefault(bubble => CanEnd(sofar + bubble.Text, [bubble]));
    }

    /// <summary>
    /// Bubbles of a found word have left chosen and are known only by being inactive. Rise takes
    /// 0.2 seconds and Burst waits 0.34, so they are switched off when Burst calls Teach.
    /// </summary>
    IEnumerable<WordBubblesBubble> Free => bubbles.Where(bubble => bubble.Object.Active && !chosen.Contains(bubble));

    /// <summary>
    /// Searches in depth: the text must be a word, or begin one and be continued by a free bubble
    /// not yet used. With GR in the drop, EEN gives GREEN and fits, while BL gives GRBL, which
    /// begins no word.
    /// </summary>
    bool CanEnd(string begun, WordBubblesBubble[] used) => CurrentLevel!.RequiredWords.Contains(begun)
        || CurrentLevel.RequiredWords.Any(word => word.StartsWith(begun)) && Free.Except(used).Any(bubble => CanEnd(begun + bubble.Text, [.. used, bubble]));

    /// <summary>
    /// To lose, it waits as long as the clock counts. Otherwise it taps the next fitting bubble, or
    /// the drop when no word can come of it, which gives a piece back. The names must match those
    /// set in the View methods.
    /// </summary>
    protected override IEnumerable<string> NextMove(bool wins) => !wins && clock.IsCounting ? ["wait 1"] : NextRight() is { } next ? [$"tap {next.Object.Name}"] : ["tap Drop"];

    static readonly ParticleEffect pearls = new()
    {
        Pictures = new(ParticleShapes.Disc), Burst = 26, From = BirthPlace.Circle(130), Outward = true, Lifetime = (0.6f, 1.2f), Speed = (120, 620), Drag = 2, Gravity = new(0, 260), Size = (12, 34),
        Colors = [SKColors.White, Palette.Hex("#D6F4FF"), Palette.Hex("#FFE3F4")], SizeOverLife = Curve.Smooth((0, 0.3f), (0.15f, 1), (0.8f, 0.9f), (1, 0)),
    };

    static void PaintWater(SKCanvas canvas, SKRect room)
    {
        canvas.DrawRect(room, Brush.Down(room.Top, room.Bottom, "#A9F0F8", "#4CC6E8", "#1482C0"));
        // The rays slant to the left, so some start up to 200 beyond the right edge to light that
        // side further down.
        for (var x = room.Left; x < room.Right + 200; x += 230)
            canvas.DrawPath(SKPath.ParseSvgPathData(FormattableString.Invariant($"M{x - 30} {room.Top}H{x + 40}L{x - 250} {room.Bottom}H{x - 460}Z")), Brush.Down(room.Top, room.Bottom, "#40FFFFFF", "#00FFFFFF").Blurred(14));
    }
}
