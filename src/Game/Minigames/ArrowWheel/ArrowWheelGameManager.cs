/*
 * Runs the game in which arrows are shot up from a bow at a turning wheel of five words. A tap
 * adds an arrow to those in flight; each frame moves them and either breaks one on a stuck arrow
 * or lands it on the wheel. A landing asks the wheel which region is lowest: the odd word costs a
 * heart, and four different good ones win. The lists of flying and stuck arrows and the set of
 * regions hit hold a level's state, and StartLevel empties them before the wheel is set up anew.
 */
using Game;
using SkiaSharp;

namespace QMB.Minigames.ArrowWheel;

/// <summary>Four words belong together and each is hit once; the fifth must not be, nor an arrow that sticks already.</summary>
public sealed class ArrowWheelGameManager : HeartGame<ArrowWheelGameManager>
{
    /// <summary>
    /// Region 0 is the bad one because the first word of a drawn set is the odd one out.
    /// </summary>
    const int BadRegion = 0, GoodRegions = 4;
    /// <summary>
    /// A turn takes 8 seconds at level 0, about 5.7 at level 100, and stays at 3 from level 293 on.
    /// </summary>
    const float FirstRotation = 8, Faster = 0.996651f, FastestRotation = 3, FlyingArrowSpeed = 2900, ArrowHeadLength = 2, HarmlessSeconds = 1, Depth = 80, ArrowWidth = 7, ResultSeconds = 1.1f, SafelyInside = 22;

    static readonly Vector2 tall = new(1080, 1540), wide = new(1500, 1300);

    /// <summary>
    /// Since is the moment of landing. For a second after it the arrow blocks nothing, and at 8
    /// seconds a turn the wheel has by then carried it 45 degrees away.
    /// </summary>
    sealed record StuckArrow(SceneObject View, double Since);

    readonly ArrowWheelDisc wheel = ArrowWheelDisc.View();
    readonly WordBow bow = WordBow.View();
    readonly SceneObject field = new("Field") { new OpacityGroup { BlocksTouches = false } };
    readonly SwipingHand hand = new();
    readonly List<SceneObject> flying = [];
    readonly List<StuckArrow> stuck = [];
    readonly HashSet<int> regionsHit = [];
    Bag<string[]> levels = null!;
    string[] words = [];

    protected override string Id => "ArrowWheel";

    /// <summary>Seconds for a turn of the wheel as a level begins. Words can still be read and hit at the fastest.</summary>
    float LevelRotation => MathF.Max(FastestRotation, FirstRotation * MathF.Pow(Faster, Level));

    [Scene("mg_arrows")]
    static void View(Scene scene)
    {
        var game = new ArrowWheelGameManager();
        scene.Add(Backdrop.View("Rays", PaintRays));
        // Touches for the whole screen are taken here, behind the field, whose group lets them
        // through.
        scene.Add(new SceneObject("TapArea") { new TouchArea(), new QuickTouch(game.FireArrow) }.Fill());
        game.field.Add(game.bow);
        game.field.Add(game.wheel);
        game.field.Arrange(isWide =>
        {
            game.wheel.Object.At(0, isWide ? 236 : 346);
            game.bow.Object.At(0, isWide ? -540 : -590);
        });
        MinigameScene.Fill(scene, game, game.field, (tall, wide), game.Hearts);
        scene.Add(SwipingHand.View(game.hand));
    }

    /// <summary>
    /// Must have run before the first StartLevel, which draws from this bag.
    /// </summary>
    public override void InitMonoSingleton() => levels = new(OddOneOut.Read("whack/levels"), "arrow_wheel_used_levels");

    protected override void StartLevel(int level)
    {
        words = levels.Draw();
        ClearFlyingArrows();
        // Setup destroys the views of these arrows, so their entries have to go as well.
        stuck.Clear();
        regionsHit.Clear();
        wheel.Setup(words, LevelRotation);
        if (level == 0)
            hand.Trace([bow.Object.ScreenPosition]);
    }

    void FireArrow()
    {
        // Several arrows may fly at once; a tap is ignored while the game is paused.
        if (IsPaused)
            return;
        if (hand.Object.Active)
            hand.Leave();
        MinigameAudioController.Instance?.PlayGameSpecificSound("ArrowShot");
        var arrow = WordBow.Arrow();
        field.Add(arrow);
        // Behind bow and wheel, so that the arrow leaves from under the one and enters under the
        // other.
        arrow.SiblingIndex = 0;
        arrow.Position = bow.Tip;
        flying.Add(arrow);
        bow.OnFire();
    }

    protected override void OnFrame()
    {
        if (IsPaused)
            return;
        // Read anew each frame, as the wheel's height changes with the window: the rim is at -64
        // in a tall one and at -174 in a wide one.
        var rim = wheel.Object.Y - ArrowWheelDisc.Radius;
        // Goes through a copy, because landing and breaking take arrows out of the list.
        foreach (var arrow in flying.ToArray())
        {
            arrow.Y += FlyingArrowSpeed * Clock.Delta;
            // This also holds for an arrow already past the rim, so even after a long frame it is
            // checked against stuck ones before it can land.
            if (arrow.Y > rim - Depth && stuck.Exists(IsInTheWay))
                Break(arrow);
            else if (arrow.Y >= rim)
                Land(arrow, rim + ArrowHeadLength);
            // A landing may have ended the round and destroyed the arrows that are left in the
            // copy.
            if (IsPaused)
                return;
        }
    }

    /// <summary>One that has just hit lets others pass.</summary>
    bool IsInTheWay(StuckArrow arrow) => Clock.Now - arrow.Since > HarmlessSeconds && MathF.Abs(MathF.IEEERemainder(arrow.View.Rotation + arrow.View.Parent!.Rotation, 360)) < ArrowWidth;

    void Land(SceneObject arrow, float y)
    {
        // Set back to a fixed depth: at 60 frames a second a step is about 48, so it may have gone
        // well past the rim.
        arrow.Y = y;
        flying.Remove(arrow);
        // Comes before the arrow is listed as stuck, since IsInTheWay adds the rotation of its new
        // parent.
        wheel.Stick(arrow);
        stuck.Add(new(arrow, Clock.Now));
        HandleHitRegion(wheel.Facing().Region);
    }

    void HandleHitRegion(int region)
    {
        if (region == BadRegion)
        {
            MinigameAudioController.Instance?.PlayGameSpecificSound("HamsterSqueak");
            wheel.ShowMistake(region);
            ClearFlyingArrows();
            LoseHeart(ResultSeconds);
            return;
        }
        MinigameAudioController.Instance?.PlayGameSpecificSound("ArrowHit");
        // A good word hit again costs nothing and doesn't speed up the wheel, but the arrow stays
        // as an obstacle.
        if (!regionsHit.Add(region))
            return;
        wheel.ShowHit(region);
        if (regionsHit.Count < GoodRegions)
            return;
        wheel.Cheer();
        ClearFlyingArrows();
        Win();
    }

    /// <summary>It tumbles away; the level goes on while there are hearts.</summary>
    void Break(SceneObject arrow)
    {
        // Out of the list first, so that the frame step no longer moves it and clearing doesn't
        // destroy it; the end of its fall does.
        flying.Remove(arrow);
        MinigameAudioController.Instance?.PlayGameSpecificSound("ArrowHitArrow");
        arrow.TurnBy(Random.Shared.Next(2) == 0 ? -400 : 400, 0.9f).Ease(Ease.Linear);
        arrow.MoveBy(new(Random.Shared.Next(-300, 300), -900), 0.9f).Ease(Ease.InBack).Then(arrow.Destroy);
        LoseHeart(ResultSeconds, goesOn: true);
        // The wheel turns by its own frame step, which doesn't ask whether the game is paused.
        if (IsPaused)
            wheel.Stop();
    }

    void ClearFlyingArrows()
    {
        flying.ForEach(arrow => arrow.Destroy());
        flying.Clear();
    }

    protected override IEnumerable<string> NextMove(bool wins)
    {
        // Waits until nothing flies, as a hit still to come could change the wheel's speed and the
        // words that are left.
        if (flying.Count > 0)
            return [];
        // Aims at where the wheel will be on arrival: a way of 435 takes 0.15 seconds, in which a
        // wheel of 8 seconds a turn moves 6.75 degrees.
        var flight = (wheel.Object.Y - ArrowWheelDisc.Radius - bow.Tip.Y) / FlyingArrowSpeed;
        var (region, off) = wheel.Facing(flight);
        // A region reaches 36 degrees to either side of its middle, so 22 leaves 14 for an inexact
        // moment. An empty answer means no tap yet.
        return MathF.Abs(off) < SafelyInside && (wins ? region != BadRegion && !regionsHit.Contains(region) : region == BadRegion) ? ["tap TapArea"] : [];
    }

    /// <summary>For trying it out.</summary>
    public string CurrentLevelInfo() =>
        $"Current word set: \n<color=#cd0202><b>{words.FirstOrDefault()}</b></color>, <color=#D5CF01><b>{string.Join(", ", words.Skip(1))}</b></color>\n\n"
        + $"Rotation speed: \n<color=#D5CF01><b>{LevelRotation:0.000}</b></color> seconds per rotation \n\nAdjusted rotation speed: \n<color=#D5CF01><b>{wheel.AdjustedRotation:0.000}</b></color> seconds per rotation \n\n";

    static void PaintRays(SKCanvas canvas, SKRect room)
    {
        canvas.DrawRect(room, Brush.Down(room.Top, room.Bottom, "#FFA35C", "#F27A38", "#D85A2A"));
        for (var i = 0; i < 12; i++)
        {
            // Twelve rays, 30 degrees apart and 10.8 wide. Their length, width plus height,
            // exceeds the room's diagonal, so their ends lie outside.
            var (a, b) = ((i * 30 - 5.4f) * MathF.PI / 180, (i * 30 + 5.4f) * MathF.PI / 180);
            var (x, y, far) = (room.MidX, room.Top + room.Height * 0.46f, room.Width + room.Height);
            canvas.DrawPath(SKPath.ParseSvgPathData(FormattableString.Invariant($"M{x} {y}L{x + far * MathF.Sin(a)} {y + far * MathF.Cos(a)}L{x + far * MathF.Sin(b)} {y + far * MathF.Cos(b)}Z")), Brush.Fill("#16FFFFFF"));
        }
    }
}
