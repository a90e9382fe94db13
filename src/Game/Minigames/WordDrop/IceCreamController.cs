using Game;
using nkast.Aether.Physics2D.Dynamics;
using nkast.Aether.Physics2D.Dynamics.Joints;
using Point = nkast.Aether.Physics2D.Common.Vector2;

namespace QMB.Minigames.WordDrop;

/// <summary>The cone under the thumb, and the scoops on it, which swing after it. They hang on one another below the newest one, so that catching is done at the same height always.</summary>
sealed class IceCreamController : Component
{
    /// <summary>Points of the screen in a metre of the physics.</summary>
    const float Unit = 100;
    const float Step = 1.12f, ConeWeight = 1.2f, ConeStep = 1.02f, Gravity = 30, Swing = 2.2f, StackScale = 0.8f, SinkSeconds = 0.16f, Gone = -14, MostLean = 0.42f;

    sealed record Part(SceneObject View, Body Body, float Weight)
    {
        public RevoluteJoint? Joint { get; set; }

        /// <summary>How far it is to hang below the one above it, and does now.</summary>
        public float Below { get; set; }
        public float Hangs { get; set; }
    }

    readonly World world = new(new Point(0, -Gravity));
    readonly Body hand;
    readonly List<Part> falling = [];

    /// <summary>From the newest scoop down to the cone.</summary>
    readonly List<Part> stack = [];

    /// <summary>Where it is caught, in points of the field.</summary>
    public Vector2 Place { get; set; }

    public IceCreamController() => hand = world.CreateBody(Point.Zero, 0, BodyType.Kinematic);

    public static IceCreamController View()
    {
        var controller = new IceCreamController();
        _ = new SceneObject("Stack") { controller };
        var cone = MinigamePictures.View("cone");
        // It hangs from its rim.
        cone.Pivot = new(0.5f, 0.944f - ConeWeight * Unit / cone.Height);
        controller.Hang(cone, ConeWeight);
        return controller;
    }

    /// <param name="weight">How far below its joint the part is heaviest.</param>
    void Hang(SceneObject view, float weight)
    {
        Object.Add(view);
        var body = world.CreateBody(hand.Position, 0, BodyType.Dynamic);
        var shape = body.CreateCircle(0.6f, 1);
        (shape.IsSensor, body.AngularDamping, body.LinearDamping) = (true, Swing, Swing / 4);
        stack.Insert(0, new(view, body, weight));
        Join(0);
        if (stack.Count > 1)
        {
            // The one that was on top gives way to the new one.
            (stack[1].Hangs, stack[1].Below) = (0, stack.Count == 2 ? ConeStep : Step);
            Join(1);
        }
    }

    /// <summary>To the part above it, or to the thumb.</summary>
    void Join(int index)
    {
        var part = stack[index];
        if (part.Joint is { } old)
            world.Remove(old);
        part.Joint = new(index == 0 ? hand : stack[index - 1].Body, part.Body, new Point(0, -part.Hangs), new Point(0, part.Weight)) { CollideConnected = false };
        part.Joint.SetLimits(-MostLean, MostLean);
        part.Joint.LimitEnabled = true;
        world.Add(part.Joint);
    }

    public void AddTail(string flavour)
    {
        var view = MinigamePictures.View(flavour, StackScale);
        Hang(view, 0);
        view.Scale = new(1.25f, 0.7f);
        view.ScaleTo(1, 0.45f).Ease(Ease.OutElastic);
    }

    /// <summary>All scoops slide off, the newest first; the cone stays.</summary>
    public void DeleteWordScoops()
    {
        var cone = stack[^1];
        for (var i = 0; i < stack.Count - 1; i++)
        {
            var part = stack[i];
            world.Remove(part.Joint!);
            part.Joint = null;
            part.Body.LinearVelocity += new Point(3 + i, 7 - i);
            part.Body.AngularVelocity = -2;
            part.Body.AngularDamping = 0;
            falling.Add(part);
        }
        stack.Clear();
        stack.Add(cone);
        (cone.Hangs, cone.Below) = (0, 0);
        Join(0);
    }

    protected override void OnFrame()
    {
        const int steps = 3;
        var seconds = Clock.Delta / steps;
        if (seconds <= 0)
            return;
        foreach (var part in stack.Where(part => part.Hangs != part.Below))
        {
            part.Hangs = part.Hangs < part.Below ? MathF.Min(part.Below, part.Hangs + Clock.Delta / SinkSeconds * Step) : part.Below;
            part.Joint!.LocalAnchorA = new Point(0, -part.Hangs);
        }
        var goal = new Point(Place.X / Unit, Place.Y / Unit);
        hand.LinearVelocity = (goal - hand.Position) * (1 / Clock.Delta);
        for (var i = 0; i < steps; i++)
            world.Step(seconds);
        foreach (var part in stack.Concat(falling))
            (part.View.Position, part.View.Rotation) = (new(part.Body.Position.X * Unit, part.Body.Position.Y * Unit), part.Body.Rotation * 180 / MathF.PI);
        foreach (var part in falling.Where(part => part.Body.Position.Y < Gone).ToArray())
        {
            falling.Remove(part);
            world.Remove(part.Body);
            part.View.Destroy();
        }
    }
}
