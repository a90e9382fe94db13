/*
 * Draws the boa and keeps her string of pearls, whose number is her lives. Init lays her out at
 * the start of the course; after that the caller sets Place and calls Trail once a frame, which
 * drags the pearls along, leans the head and redraws through Show. AddTail and LoseTail work at
 * the far end of the string. Places are kept in units and become points only in Show.
 */
using Animals;
using Game;
using SkiaSharp;

namespace QMB.Minigames.SnakeBlock;

/// <summary>The boa: a head that is led, and pearls that trail after it. They are its lives. Places are in units of the course.</summary>
sealed class SnakeBlockController : Component
{
    public const int StartingLifes = 3;
    public const float Radius = 0.3f;
    const float Spacing = 0.6f, HeadHeight = 350, HeadCentre = 0.649f, TurnSpeed = 7, Pearl = 142, SmallestPearl = 0.66f, RollSeconds = 0.6f;
    const int FurrowPoints = 60;

    readonly List<SceneObject> myTails = [];
    /// <summary>
    /// Runs side by side with myTails: the same index is the same pearl, 0 being next to the head.
    /// Add to and remove from both together, or Show reads past the end.
    /// </summary>
    readonly List<Vector2> places = [], furrowPoints = [];
    readonly Polyline furrow = new() { Width = 96, Color = Palette.Hex("#38061830") };
    readonly SceneObject pearls = new("Pearls"), head = new("Head");
    readonly PetFigure face = new(Scales.Boa with
    {
        Spine = "M0-118L1-118", Girth = [8, 8], Legs = [], Tail = null, Behind = null, OnBody = null, BodyMarkings = null, InFront = null, Chest = null, Head = new(0, -118), Middle = 0,
    }) { Touchable = false };
    float unit;

    public Vector2 Place { get; set; }
    public int livesRemaining => myTails.Count;

    public static SnakeBlockController View(float unit)
    {
        var snake = new SnakeBlockController { unit = unit };
        var face = new SceneObject("Face") { snake.face };
        (face.Size, face.Pivot) = (new(HeadHeight), new(0.5f, HeadCentre));
        snake.head.Add(MinigamePictures.View("ruff").At(0, -52));
        snake.head.Add(face);
        // Later children lie on top: the furrow under the pearls, the head over all.
        _ = new SceneObject("Snake") { snake, new SceneObject("Furrow") { snake.furrow }, snake.pearls, snake.head };
        return snake;
    }

    public void Init(int lives)
    {
        pearls.DestroyChildren();
        myTails.Clear();
        places.Clear();
        furrowPoints.Clear();
        Place = Vector2.Zero;
        for (var i = 0; i < lives; i++)
            AddTail();
        LookAround();
        Show();
    }

    public void AddTail()
    {
        var pearl = MinigamePictures.View("pearl");
        // Each pearl is 6% of the full size smaller than the one before, down to 0.66: the first
        // is 142 points, the sixth 99.4, and from the seventh on they stay at 93.7.
        pearl.Size = new(Pearl * MathF.Max(SmallestPearl, 1 - 0.06f * myTails.Count));
        pearls.Add(pearl);
        // Each lies under the one before it.
        pearl.SiblingIndex = 0;
        places.Add((places.Count > 0 ? places[^1] : Place) - new Vector2(0, Spacing));
        myTails.Add(pearl);
        pearl.Scale = new(0.3f);
        pearl.ScaleTo(1, 0.4f).Ease(Ease.OutBack);
        if (Object.IsActive)
            head.PunchScale(0.12f, 0.3f, 3);
    }

    /// <summary>It rolls off.</summary>
    public void LoseTail()
    {
        // Needs at least one pearl. It leaves both lists before it rolls, as Show would otherwise
        // put it back on the string in each frame.
        var pearl = myTails[^1];
        myTails.RemoveAt(myTails.Count - 1);
        places.RemoveAt(places.Count - 1);
        pearl.MoveBy(new(Random.Shared.Next(2) == 0 ? -260 : 260, -120), RollSeconds).Ease(Ease.OutQuad);
        pearl.TurnBy(500, RollSeconds);
        pearl.FadeTo(0, RollSeconds).Then(pearl.Destroy);
        head.PunchScale(new Vector2(0.16f, -0.2f), 0.25f, 3);
    }

    /// <summary>She has pearls again, which blink for a while.</summary>
    public void Wake()
    {
        LookAround();
        foreach (var pearl in myTails)
            pearl.FadeTo(0.2f, 0.3f).Yoyo(6);
    }

    void LookAround() => Look(static time => PetMotion.Idle(time) with { HeadDown = 0 });

    public void BeSad() => Look(static _ => new PetPose { Eyes = 0.86f, Mood = -1, LookDown = 4 });

    void Look(Func<float, PetPose> pose) => face.Play(time => pose(time) with { Shadow = 0, Stretch = 0 }, float.PositiveInfinity);

    /// <param name="way">Moved in this frame.</param>
    public void Trail(Vector2 way)
    {
        // Each pearl is drawn by the one before it, as on a string.
        for (var i = 0; i < places.Count; i++)
        {
            // Goes from the head backwards, so that each pearl follows the place its forerunner
            // has just taken. One nearer than Spacing stays where it is.
            var before = i == 0 ? Place : places[i - 1];
            var apart = places[i] - before;
            if (apart.Length() > Spacing)
                places[i] = before + Vector2.Normalize(apart) * Spacing;
        }
        // Leans by sideways speed: one unit a second gives 3 degrees, and 38 is the most. The
        // floor of 0.01 keeps a frame of no length from dividing by zero.
        var lean = Math.Clamp(-way.X / MathF.Max(0.01f, Clock.Delta) * 3, -38, 38);
        head.Rotation += (lean - head.Rotation) * MathF.Min(1, TurnSpeed * Clock.Delta);
        Show();
    }

    void Show()
    {
        head.Position = Place * unit;
        for (var i = 0; i < places.Count; i++)
            myTails[i].Position = places[i] * unit;
        var end = (places.Count > 0 ? places[^1] : Place) * unit;
        // The furrow gets a point only after 24 points of way, and the oldest goes when there are
        // more than 60, so its length doesn't hang on the frame rate.
        if (furrowPoints.Count == 0 || Vector2.Distance(furrowPoints[^1], end) > 24)
            furrowPoints.Add(end);
        if (furrowPoints.Count > FurrowPoints)
            furrowPoints.RemoveAt(0);
        furrow.SetPoints([.. furrowPoints]);
    }
}
