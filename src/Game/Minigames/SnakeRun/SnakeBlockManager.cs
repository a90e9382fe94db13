/*
 * Runs the boa up an endless-looking course that really scrolls beneath her. Each frame OnFrame
 * takes the gathered steering, looks for what is in front, moves her a step if nothing is, lets
 * her eat and has Follow add and drop rows. Spawn turns a row of SnakeBlockCourse into views and
 * into entries of blocks, the list that every collision test reads. Whatever stops her goes to
 * Push, which opens a right sign or takes pearls until she is through or has none left. StartGame
 * must set the course and the snake before Follow, which reads both.
 */
using Game;
using SkiaSharp;
using static Game.Look;

namespace QMB.Minigames.SnakeBlock;

/// <summary>A boa runs through the desert by night, and only the rightly spelt word lets her through. What she pushes against costs a pearl.</summary>
public sealed class SnakeBlockManager : Minigame<SnakeBlockManager>
{
    /// <summary>Points in a row's height, and rows in a lane's width.</summary>
    const float Unit = 174.5f, LaneWidth = 1.5f;
    /// <summary>
    /// FirstSpeed and Fastest are seconds for a row, so smaller is quicker: 0.425 at first, 0.7225
    /// in the slowed level 0, and 0.31 from about level 209 on.
    /// </summary>
    const float FirstSpeed = 0.425f, Faster = 0.99849f, Fastest = 0.31f, LessonSlower = 1.7f, HalfCourse = 3.05f, RowsAhead = 11, RowsBehind = 6, HeadAboveBottom = 260, WordRoom = 218, LargestWord = 62, StandSeconds = 2.2f;
    /// <summary>
    /// Slim narrows her reach from 0.3 to 0.18 in the tests against blocks, so that she may brush
    /// past an edge.
    /// </summary>
    const float Slim = 0.6f, InTheMiddle = 0.12f;

    static readonly Vector2 size = new(1080, 1560);

    readonly SceneObject field = new("Field") { new OpacityGroup { BlocksTouches = false } }, course = new("Course"), ground = new("Ground");
    readonly SnakeBlockController mySnake = SnakeBlockController.View(Unit);
    /// <summary>
    /// Sorted by row number, as Follow takes the first key for the oldest row and the last for the
    /// newest.
    /// </summary>
    readonly SortedDictionary<int, SceneObject> rows = [];
    /// <summary>
    /// Only what can still be met. An opened sign leaves this list at once, while its view stays in
    /// its row until that is dropped.
    /// </summary>
    readonly List<SnakeBlockBlock> blocks = [];
    readonly Thumb thumb;
    SnakeBlockCourse levelData = null!;
    Bag<string[]> wordSets = null!;
    float removeTailProgress, steer, standUntil;
    /// <summary>
    /// Counts only frames that aren't paused, so a pause doesn't use up the time she stands after a
    /// continue.
    /// </summary>
    double now;
    int livesUsed;

    protected override string Id => "SnakeBlock";

    /// <summary>Seconds for a row. Four words can still be compared at the fastest, from where they appear.</summary>
    float Speed => MathF.Max(Fastest, FirstSpeed * MathF.Pow(Faster, Level)) * (Level == 0 ? LessonSlower : 1);

    /// <summary>Seconds between two pearls lost.</summary>
    float LiveDeductionInterval => Frame?.GetCurrentKnobsData.getJsonDictionary("econ")?.getFloat("ctt", 0.33f) ?? 0.33f;

    /// <summary>
    /// Turns the thumb's way from screen to field points and then to course units. It adds up,
    /// since several moves may come before MoveAside uses them.
    /// </summary>
    public SnakeBlockManager() => thumb = new(way => steer += way.X / field.ScreenScale / Unit);

    [Scene("mg_snakerun")]
    static void View(Scene scene)
    {
        var game = new SnakeBlockManager();
        scene.Add(Backdrop.View("Desert", PaintDesert));
        scene.Add(new SceneObject("TapArea") { new TouchArea(), game.thumb }.Fill());
        // The ground goes in before the snake, so that rows spawned later still lie beneath her.
        game.course.Add(game.ground);
        game.course.Add(game.mySnake);
        game.field.Add(game.course);
        game.field.Add(SteeringSign.View(game.thumb).At(0, HeadAboveBottom, Anchors.Bottom));
        // In a wide window there is desert beside the bar, too: the way begins below it.
        var edge = game.field.Add(new Clip());
        game.field.Arrange(isWide => edge.Enabled = isWide);
        MinigameScene.Fill(scene, game, game.field, (size, size));
    }

    /// <summary>
    /// Has to run before the first row of signs is spawned, which draws its words from here.
    /// </summary>
    public override void InitMonoSingleton() => wordSets = new(Json.Read<List<string[]>>(Resources.Text("minigames/snakeblock/word_data") ?? "") ?? throw new InvalidOperationException("Snake Run has no words"), "snake_run_drawn");

    /// <summary>
    /// Pearls won earlier are kept, and fewer than three are filled up: 5 stay 5, 1 becomes 3. A
    /// restart gives three whatever she had.
    /// </summary>
    protected override void StartLevel(int level) => StartGame(Math.Max(mySnake.livesRemaining, SnakeBlockController.StartingLifes));

    protected override void RestartLevel()
    {
        livesUsed = 0;
        StartGame(SnakeBlockController.StartingLifes);
    }

    void StartGame(int lives)
    {
        ground.DestroyChildren();
        rows.Clear();
        blocks.Clear();
        // Without a frame the count is 0, which the course's number of sections never meets, so no
        // finish line is laid.
        levelData = new(Frame?.GetLevelsToNextCheckpoint ?? 0, teaches: Level == 0);
        mySnake.Init(lives);
        (steer, removeTailProgress, standUntil) = (0, LiveDeductionInterval, 0);
        Follow();
    }

    /// <summary>New pearls, and a moment to look around. What she ran into is gone, unless it was a sign.</summary>
    protected override void ContinueLevel()
    {
        for (var i = 0; i < SnakeBlockController.StartingLifes; i++)
            mySnake.AddTail();
        mySnake.Wake();
        foreach (var block in blocks.Where(block => !block.IsSign && MathF.Abs(block.Place.Y - mySnake.Place.Y) < 1.5f).ToArray())
            Remove(block);
        (removeTailProgress, standUntil) = (LiveDeductionInterval, (float)(now + StandSeconds));
    }

    protected override void OnFrame()
    {
        if (IsPaused)
            return;
        now += Clock.Delta;
        // She waits for the first touch of all.
        var stands = now < standUntil || Level == 0 && !thumb.WasUsed;
        // The order matters: steering comes first, so that FindAhead tests the lane she is now in,
        // and Trail gets the whole way of the frame, sideways and forwards.
        var before = mySnake.Place;
        MoveAside();
        var ahead = stands ? null : FindAhead(Clock.Delta / Speed);
        if (!stands && ahead == null)
            mySnake.Place += new Vector2(0, Clock.Delta / Speed);
        mySnake.Trail(mySnake.Place - before);
        Eat();
        Follow();
        // Once nothing is in front, the progress is full again, so the next thing she runs into
        // costs a pearl at once and not after a wait.
        if (ahead != null)
            Push(ahead);
        else
            removeTailProgress = LiveDeductionInterval;
    }

    void MoveAside()
    {
        var (head, reach) = (mySnake.Place, SnakeBlockController.Radius);
        // The edges leave her centre from -2.75 to 2.75. A solid block beside her narrows that: a
        // cactus at 0.75 stops a head coming from the left at 0.75 - 0.4 - 0.18 = 0.17.
        var (least, most) = (-HalfCourse + reach, HalfCourse - reach);
        // These walls begin nearer than the place where FindAhead stops her: 0.54 rows from a
        // cactus against 0.66. So she can still slide sideways while she pushes against it.
        foreach (var block in blocks.Where(block => block.IsSolid && MathF.Abs(block.Place.Y - head.Y) < block.Half.Y + reach * Slim))
            if (block.Place.X > head.X)
                most = MathF.Min(most, block.Place.X - block.Half.X - reach * Slim);
            else
                least = MathF.Max(least, block.Place.X + block.Half.X + reach * Slim);
        // With no room between two walls she keeps her place; Clamp would throw if the least were
        // above the most.
        mySnake.Place = head with { X = least > most ? head.X : Math.Clamp(head.X + steer, least, most) };
        steer = 0;
    }

    /// <summary>What she would run into with this step. Between two signs it is the one that she is more in front of.</summary>
    SnakeBlockBlock? FindAhead(float step)
    {
        // Right signs count too, although they aren't solid, because touching one is what opens
        // it. Halfway between two lanes both signs are within 0.9 of her, so the nearer one is
        // taken. Null means that the way is free.
        var head = mySnake.Place;
        return blocks.Where(block => (block.IsSolid || block.IsSign) && block.Place.Y > head.Y && MathF.Abs(block.Place.X - head.X) < block.Half.X + SnakeBlockController.Radius * Slim
            && head.Y + SnakeBlockController.Radius + step > block.Place.Y - block.Half.Y).MinBy(block => MathF.Abs(block.Place.X - head.X));
    }

    void Eat()
    {
        // Copied to an array first, as Remove changes the list that is being searched.
        foreach (var egg in blocks.Where(block => block.Type == SnakeGridSpaceType.foodSpace && Vector2.Distance(block.Place, mySnake.Place) < 2.2f * SnakeBlockController.Radius).ToArray())
        {
            Remove(egg);
            mySnake.AddTail();
            MinigameAudioController.Instance?.PlayGameSpecificSound("AddTail");
        }
    }

    void Remove(SnakeBlockBlock block)
    {
        blocks.Remove(block);
        block.Object.Destroy();
    }

    void Push(SnakeBlockBlock ahead)
    {
        if (ahead.Type == SnakeGridSpaceType.wordBlockadeValid)
        {
            PassSigns(ahead);
            return;
        }
        // The progress starts full, so the first touch takes a pearl; then it fills anew. With
        // 0.33 seconds and 60 frames a second that is one pearl every 20 frames.
        removeTailProgress += Clock.Delta;
        if (removeTailProgress < LiveDeductionInterval)
            return;
        removeTailProgress = 0;
        livesUsed++;
        mySnake.LoseTail();
        MinigameAudioController.Instance?.PlayGameSpecificSound("Collision");
        // A wrong sign loses a letter with each pearl, so a word of four letters costs four pearls
        // to break through. If the last pearl goes with the last letter, she has lost.
        var isThrough = ahead.IsSign && ahead.RemoveLastLetter();
        if (mySnake.livesRemaining == 0)
        {
            mySnake.BeSad();
            Rest(0.7f, Lose);
        }
        else if (isThrough)
            PassSigns(ahead);
    }

    void PassSigns(SnakeBlockBlock entrance)
    {
        MinigameAudioController.Instance?.PlayGameSpecificSound("SaloonDoor");
        // Comparing the places exactly is fine here: signs of one row all got the same whole
        // number from Spawn.
        foreach (var sign in blocks.Where(block => block.IsSign && block.Place.Y == entrance.Place.Y).ToArray())
        {
            sign.Open(sign == entrance);
            blocks.Remove(sign);
        }
        Pass();
    }

    /// <summary>The course moves down as she runs up; rows come and go beyond the window's edges.</summary>
    void Follow()
    {
        // Cancels her own height in the course, so the head stays 260 points above the field's
        // lower edge.
        course.Position = new(0, HeadAboveBottom - field.Height / 2 - mySnake.Place.Y * Unit);
        var (first, last) = ((int)(mySnake.Place.Y - RowsBehind), (int)(mySnake.Place.Y + RowsAhead));
        // Goes on after the newest row, so none is skipped or built twice, even if a long frame
        // covers several. At the start these are rows -6 to 11.
        for (var row = rows.Count > 0 ? rows.Keys.Last() + 1 : first; row <= last; row++)
            rows[row] = Spawn(row);
        while (rows.Count > 0 && rows.Keys.First() is var oldest && oldest < first)
        {
            rows[oldest].Destroy();
            rows.Remove(oldest);
            // The row's views were destroyed with it, so its blocks must leave the list too.
            blocks.RemoveAll(block => block.Place.Y <= oldest);
        }
    }

    SceneObject Spawn(int row)
    {
        var view = new SceneObject($"Row{row}") { MinigamePictures.View("pebbles") };
        ground.Add(view.At(0, row * Unit));
        // Farther ones are drawn first.
        view.SiblingIndex = 0;
        // Rows below the start are bare ground; the course has none with a negative number.
        if (row < 0)
            return view;
        var cells = levelData[row];
        var words = SnakeBlockCourse.IsWords(cells) ? wordSets.Draw() : [];
        var labels = new List<Label>();
        for (var lane = 0; lane < SnakeBlockCourse.Lanes; lane++)
        {
            var type = cells[lane];
            if (type == SnakeGridSpaceType.finishLine)
                view.Add(MinigamePictures.View("finish").At(LaneX(lane) * Unit, 0));
            if (type is SnakeGridSpaceType.blank or SnakeGridSpaceType.finishLine)
                continue;
            // The first word of a set is the right one, and a wrong sign takes the word at its
            // lane plus one. With the right sign in lane 2 the row reads words 1, 2, 0, 4, so a
            // set needs five.
            var word = words.Length == 0 ? "" : type == SnakeGridSpaceType.wordBlockadeValid ? words[0] : words[lane + 1];
            var block = SnakeBlockBlock.View(type, new(LaneX(lane), row), word);
            blocks.Add(block);
            view.Add(block.Object.At(LaneX(lane) * Unit, 0));
            if (block.Word is { } label)
                labels.Add(label);
        }
        if (labels.Count > 0)
            EvenWords.Fit(labels, WordRoom, LargestWord);
        return view;
    }

    /// <summary>
    /// The lanes' middles are -2.25, -0.75, 0.75 and 2.25.
    /// </summary>
    static float LaneX(int lane) => (lane - 1.5f) * LaneWidth;

    protected override void Describe(Dictionary<string, object> tracked) => tracked["Total Lives Used"] = livesUsed;

    /// <summary>To the lane that is open in the next row with something in it; who wants to lose takes a closed one.</summary>
    protected override IEnumerable<string> NextMove(bool wins)
    {
        var head = mySnake.Place;
        // Holds the wheel while something solid is right beside her, as a drag would only press
        // her against it.
        if (blocks.Exists(block => block.IsSolid && MathF.Abs(block.Place.Y - head.Y) < 0.8f && MathF.Abs(block.Place.X - head.X) > 0.7f))
            return [];
        var next = blocks.Where(block => block.Place.Y > head.Y && (block.IsSign || block.IsSolid)).GroupBy(block => block.Place.Y).MinBy(row => row.Key);
        // In level 0 she stands until the thumb is used, so a small drag gets her going.
        if (next == null)
            return thumb.WasUsed ? [] : ["drag TapArea by 40,0"];
        var closed = next.Where(block => block.IsSolid).Select(block => block.Place.X).ToList();
        // Both choices exist: a row that counts here has at least one closed lane, and the course
        // never closes all four.
        var goal = Enumerable.Range(0, SnakeBlockCourse.Lanes).Select(LaneX).Where(x => closed.Contains(x) != wins).MinBy(x => MathF.Abs(x - head.X));
        // The steering's sum backwards: 0.75 units at a screen scale of 1 are a drag of 131.
        return MathF.Abs(goal - head.X) < InTheMiddle ? [] : [FormattableString.Invariant($"drag TapArea by {(goal - head.X) * Unit * field.ScreenScale:0},0")];
    }

    static void PaintDesert(SKCanvas canvas, SKRect room)
    {
        canvas.DrawRect(room, Brush.Down(room.Top, room.Bottom, "#4A86A4", "#2B6284", "#1B4566"));
        for (var i = 0; i < 7; i++)
        {
            var (x, y, side) = (i % 2 == 0 ? room.Left : room.Right, room.Top + (0.2f + i * 0.13f) * room.Height, i % 2 == 0 ? 1 : -1);
            // Side mirrors the dunes, which come in turn from the left and the right edge. The
            // invariant format is needed because a decimal comma would split a number in two in
            // the path.
            canvas.DrawPath(SKPath.ParseSvgPathData(FormattableString.Invariant(
                $"M{x} {y - 150}C{x + side * 330} {y - 130} {x + side * 430} {y} {x + side * 700} {y + 30}C{x + side * 420} {y + 60} {x + side * 200} {y + 130} {x} {y + 120}Z")), Brush.Down(y - 150, y + 120, "#30B8E0F0", "#00B8E0F0"));
        }
    }
}
