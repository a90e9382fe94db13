/*
 * Lets words fall from the top while the player slides a cone to catch those that fit the theme.
 * Each frame OnFrame drops the next word when its time has come, moves the falling scoops and has
 * each one judged. A right scoop on the cone passes; a wrong one on the cone, or a right one that
 * falls past, costs a heart and the whole stack. Words wait in toDrop, then live in falling until
 * they are removed, and a new set is dealt when both are empty.
 */
using Animals;
using Game;
using SkiaSharp;
using static Game.Look;

namespace QMB.Minigames.WordDrop;

/// <summary>Scoops with words drip from the chocolate. Those that belong to the theme are caught, the odd one falls past.</summary>
public sealed class WordDropManager : HeartGame<WordDropManager>
{
    /// <summary>
    /// Wrong is an index: a set holds its theme at 0, the odd word at 1 and the fitting words after
    /// that.
    /// </summary>
    const int Flavours = 5, Wrong = 1;
    /// <summary>
    /// A fall takes 5.5 seconds at level 0 and shrinks by the factor Faster with each level, to
    /// about 3.7 seconds at level 1000. The reach for right scoops is wider than for wrong ones, in
    /// the player's favour both times.
    /// </summary>
    const float FirstSpeed = 5.5f, Faster = 0.99960566f, CatchRight = 175, CatchWrong = 120, LandAbove = 96, EdgeRoom = 190, TallCatch = -250, WideCatch = -150, FirstAfter = 0.7f, GeckoHeight = 290;

    static readonly Vector2 tall = new(1080, 1540), wide = new(1500, 1130);

    readonly SceneObject field = new("Field"), drops = new("Drops"), plate = new("theme"), counter = new("Scoops");
    readonly IceCreamController iceCream = IceCreamController.View();
    readonly PetFigure gecko = new(Scales.Gecko) { Touchable = false };
    readonly Label title = EvenWords.Word(), scoopsDisplay = Skin.Wear(MinigameSkin.Instance, () => Caption("0", 68, "count"));
    readonly List<WordScoopBehavior> falling = [];
    readonly Queue<string> toDrop = [];
    /// <summary>
    /// One thumb serves the whole tap area and the steering sign; the constructor makes it, as it
    /// needs the instance's Move.
    /// </summary>
    readonly Thumb thumb;
    Bag<string[]> sets = null!;
    string[] set = [];
    /// <summary>
    /// Seconds until the next drop. It runs on below zero while no words wait, and DealSet sets it
    /// anew.
    /// </summary>
    float nextTime;
    /// <summary>
    /// Counts right scoops over the whole game: neither a new level nor a lost heart takes any
    /// away.
    /// </summary>
    int playerScoops;

    protected override string Id => "WordDrop";

    /// <summary>Seconds that a scoop takes through the field.</summary>
    float LevelSpeed => FirstSpeed * MathF.Pow(Faster, Level);

    public WordDropManager() => thumb = new(Move);

    [Scene("mg_worddrop")]
    static void View(Scene scene)
    {
        var game = new WordDropManager();
        scene.Add(Backdrop.View("Cream", static (canvas, room) => canvas.DrawRect(room, Brush.Down(room.Top, room.Bottom, "#FFE3EC", "#FFC2D8", "#F795BC"))));
        scene.Add(new SceneObject("TapArea") { new TouchArea(), game.thumb }.Fill());
        game.LayOut();
        MinigameScene.Fill(scene, game, game.field, (tall, wide), game.Hearts, game.counter);
    }

    void LayOut()
    {
        var eater = new SceneObject("Gecko") { gecko };
        (eater.Size, eater.Pivot) = (new(GeckoHeight), new(0.5f, 0));
        gecko.Flip(faceRight: false);
        var steering = SteeringSign.View(thumb);
        var chocolate = new SceneObject("Chocolate") { new Backdrop(PaintChocolate) { Touchable = false } };
        chocolate.Size = new(5000, 800);
        plate.Add(new Shape { Fill = MinigameSkin.Instance.Cream, Radius = Shape.Round, Lip = new(8, Palette.Hex("#D9B8C6")), Touchable = false });
        plate.Add(title);
        title.Wraps = scoopsDisplay.Wraps = false;
        counter.Add(MinigamePictures.View("scoop4", 0.26f).At(-130, 0, Anchors.Right));
        counter.Add(scoopsDisplay.Object.At(-46, 0, Anchors.Right));
        // Later parts lie over earlier ones: the scoops come out from behind the chocolate, and
        // the cone is in front of them.
        foreach (var part in new[] { eater, drops.Fill(), iceCream.Object, steering, chocolate, plate })
            field.Add(part);
        field.Add(new OpacityGroup { BlocksTouches = false });
        field.Arrange(isWide =>
        {
            // A new arrangement also brings the cone back to the middle, since its place is set
            // whole.
            iceCream.Place = new(0, isWide ? WideCatch : TallCatch);
            steering.Position = iceCream.Place - new Vector2(0, 200);
            eater.At(isWide ? 560 : 385, 0, Anchors.Bottom);
            chocolate.At(0, 400 - (isWide ? 60 : 90), Anchors.Top);
            plate.At(0, isWide ? -70 : -44, Anchors.Top);
        });
    }

    public override void InitMonoSingleton() => sets = new(Json.Read<List<string[]>>(Resources.Text("minigames/worddrop/word_data") ?? "") ?? throw new InvalidOperationException("Word Drop has no words"), "word_drop_drawn");

    protected override void StartLevel(int level)
    {
        // Scoops still in the air are taken away unjudged, so they cost no heart.
        foreach (var scoop in falling)
            scoop.Object.Destroy();
        falling.Clear();
        DealSet();
    }

    /// <summary>A new theme comes when the last word of the old one is gone: each word is judged by the theme that is shown.</summary>
    void DealSet()
    {
        set = sets.Draw();
        var words = set[1..].ToList();
        words.Shuffle();
        if (Level == 0)
        {
            // The first one falls onto the cone, the second past it.
            words.Remove(set[Wrong]);
            words.Insert(1, set[Wrong]);
        }
        toDrop.Clear();
        words.ForEach(toDrop.Enqueue);
        title.Text = set[0];
        EvenWords.Fit([title], 760, 58);
        plate.Size = new(title.PreferredWidth + 90, 92);
        plate.Scale = new(0.7f);
        plate.ScaleTo(1, 0.35f).Ease(Ease.OutBack);
        nextTime = FirstAfter;
    }

    void Move(Vector2 way)
    {
        if (IsPaused)
            return;
        var edge = field.Width / 2;
        // The thumb moves in points of the screen: 30 of them at a scale of 0.5 are 60 in the
        // field. In a field 1080 wide the cone's middle stays within 540 to either side.
        iceCream.Place = iceCream.Place with { X = Math.Clamp(iceCream.Place.X + way.X / field.ScreenScale, -edge, edge) };
    }

    protected override void OnFrame()
    {
        if (IsPaused)
            return;
        nextTime -= Clock.Delta;
        // The last word is in falling as soon as it is dropped, so the theme stays until that
        // scoop is caught or gone.
        if (nextTime <= 0 && toDrop.Count > 0)
            Drop(toDrop.Dequeue());
        else if (toDrop.Count == 0 && falling.Count == 0)
            DealSet();
        // A copy, because Judge takes scoops out of the list. If a judgement pauses the game, the
        // others stay where they are until it goes on.
        foreach (var scoop in falling.ToArray())
        {
            scoop.Fall(Clock.Delta);
            Judge(scoop);
            if (IsPaused)
                return;
        }
    }

    void Drop(string word)
    {
        // Compared before the word is put in capitals. The odd word may not occur among the
        // fitting ones, or those would be judged wrong too.
        var isWrong = word == set[Wrong];
        // The way is the field and 150 points beyond either end: 1540 + 300 in 5.5 seconds makes
        // about 335 points a second.
        var scoop = WordScoopBehavior.View(word.ToUpperInvariant(), !isWrong, $"scoop{Random.Shared.Next(Flavours) + 1}", (field.Height + 300) / LevelSpeed);
        var edge = field.Width / 2 - EdgeRoom;
        // At level 0 a right scoop comes down straight above the cone and the odd one at the edge
        // on the other side, so that a player who does nothing gets both right. Later the place is
        // random, 190 or more from the sides.
        var x = Level > 0 ? float.Lerp(-edge, edge, (float)Random.Shared.NextDouble()) : isWrong ? edge * (iceCream.Place.X > 0 ? -1 : 1) : iceCream.Place.X;
        drops.Add(scoop.Object.At(x, field.Height / 2 + 150));
        falling.Add(scoop);
        gecko.LookAt(scoop.Object.ScreenPosition);
        // After 35 to 65% of a fall, at level 0 some 1.9 to 3.6 seconds, so the next scoop starts
        // while this one is still on its way.
        nextTime = LevelSpeed * float.Lerp(0.35f, 0.65f, (float)Random.Shared.NextDouble());
    }

    void Judge(WordScoopBehavior scoop)
    {
        // Above is positive over the cone. A right scoop counts from 96 above to 48 below it. A
        // wrong one counts only in the frame in which it passes 96, for adding this frame's fall
        // must put it higher again; at 335 points a second and 60 frames that is a band of under 6
        // points. Sliding the cone under it later does no harm.
        var (way, above) = (MathF.Abs(scoop.Object.X - iceCream.Place.X), scoop.Object.Y - iceCream.Place.Y);
        // A right one can still be caught from the side; a wrong one has to fall onto the cone.
        if (scoop.IsCorrect ? way < CatchRight && above is <= LandAbove and > -LandAbove / 2 : way < CatchWrong && above <= LandAbove && above + scoop.Speed * Clock.Delta > LandAbove)
            Catch(scoop);
        else if (scoop.Object.Y < -field.Height / 2 - 40)
            LetFall(scoop);
    }

    void Catch(WordScoopBehavior scoop)
    {
        Remove(scoop);
        if (!scoop.IsCorrect)
        {
            Fail();
            return;
        }
        iceCream.AddTail(scoop.Flavour);
        scoopsDisplay.Text = LocalNumbers.Show(++playerScoops);
        MinigameAudioController.Instance?.PlayGameSpecificSound("ScoopLands");
        Pass();
    }

    void LetFall(WordScoopBehavior scoop)
    {
        Remove(scoop);
        MinigameAudioController.Instance?.PlayGameSpecificSound("GeckoSnaps");
        gecko.AnimateJoy();
        // The gecko is glad of either kind, but only a lost right one costs a heart. An odd one
        // that falls past changes nothing else, not even the count.
        if (scoop.IsCorrect)
            Fail();
    }

    void Remove(WordScoopBehavior scoop)
    {
        falling.Remove(scoop);
        scoop.Object.Destroy();
    }

    void Fail()
    {
        iceCream.DeleteWordScoops();
        MinigameAudioController.Instance?.PlayGameSpecificSound("ScoopsSlide");
        LoseHeart(after: 1, goesOn: true);
    }

    /// <summary>Below the next scoop when it is to be caught, and well away from it otherwise.</summary>
    protected override IEnumerable<string> NextMove(bool wins)
    {
        // The lowest scoop still above the cone is the next to matter; with none there is no move.
        if (falling.Where(scoop => scoop.Object.Y > iceCream.Place.Y).MinBy(scoop => scoop.Object.Y) is not { } next)
            return [];
        var (here, there) = (iceCream.Place.X, next.Object.X);
        // It goes under the scoop to win with a right one or to lose with a wrong one. Otherwise
        // it stays if more than 350 away, or else moves to 385 from the scoop, towards the middle:
        // a scoop at 100 sends it to -285.
        var goal = next.IsCorrect == wins ? there : MathF.Abs(here - there) > 2 * CatchRight ? here : there > 0 ? there - 2.2f * CatchRight : there + 2.2f * CatchRight;
        // Less than 20 points is close enough. The scale turns the way back into points of the
        // screen, as Move divides by it.
        return MathF.Abs(goal - here) < 20 ? [] : [FormattableString.Invariant($"drag TapArea by {(goal - here) * field.ScreenScale:0},0")];
    }

    static void PaintChocolate(SKCanvas canvas, SKRect room)
    {
        // Room for the drips. A curve reaches three quarters of the way to its control points, so
        // 1.5 times a length gives 1.125 of it: the longest, 110, hangs about 124 down and stays
        // within the 130.
        var edge = room.Bottom - 130;
        using var outline = new SKPathBuilder();
        outline.MoveTo(room.Left, room.Top);
        outline.LineTo(room.Left, edge);
        (float Width, float Length)[] drips = [(120, 70), (96, 20), (130, 110), (110, 36), (120, 62), (90, 14), (140, 96), (110, 30), (130, 74), (100, 20)];
        for (var (i, x) = (0, room.Left); x < room.Right; i++)
        {
            var (width, length) = drips[i % drips.Length];
            outline.CubicTo(x + 6, edge + length * 1.5f, x + width - 6, edge + length * 1.5f, x + width, edge);
            x += width;
        }
        // The last drip may end beyond the right side, by less than the widest one, 140; 200 keeps
        // the corner outside of it.
        outline.LineTo(room.Right + 200, room.Top);
        outline.Close();
        using var chocolate = outline.Detach();
        canvas.Translate(0, 12);
        canvas.DrawPath(chocolate, Brush.Fill("#60702040").Blurred(10));
        // Undoes the shift that set the shadow 12 lower, or the chocolate itself would be drawn
        // there too.
        canvas.Translate(0, -12);
        canvas.DrawPath(chocolate, Brush.Down(room.Bottom - 330, room.Bottom, "#9A5642", "#6E3228"));
        canvas.DrawPath(chocolate, Brush.Line("#30FFE0C8", 8));
    }
}
