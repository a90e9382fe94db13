namespace Game;

/// <summary>Sums up what has just landed on a counter, on a label that slides out beside it and back again; below it where another counter stands beside it.</summary>
sealed class GainLabel : Component
{
    const float ShowSeconds = 3, SlideSeconds = 0.25f, FadeSeconds = 0.5f, PunchGrowth = 0.08f, PunchSeconds = 0.08f;

    static readonly Vector2 beside = new(-36, 0), behind = new(90, 0), below = new(0, -72);

    Label text = null!;
    OpacityGroup group = null!;
    DelayedCall? hiding;
    Tween? punch;
    Vector2 shown, hidden;
    decimal sum;

    /// <summary>What it lies over while it is out.</summary>
    VisitorPlace? covered;

    /// <summary>Null where it would cover the game.</summary>
    public static GainLabel? On(Counter counter)
    {
        if (VisitorPlace.IsTakenBy(counter.Object))
            return null;
        if (counter.Object.GetBelow<GainLabel>() is { } present)
            return present;
        var label = new GainLabel { text = Look.Pill("", 44, name: "gain"), group = new() { Alpha = 0, BlocksTouches = false } };
        label.text.Object.Add(label.group);
        label.text.Object.Add(label);
        label.text.Object.Pivot = new(1, 0.5f);
        var isAlone = !Scenes.FindAll<Counter>().Any(other => IsBeside(other.Object, counter.Object));
        (label.shown, label.hidden) = isAlone ? (beside, behind) : (below, Vector2.Zero);
        label.covered = isAlone ? VisitorPlace.Free : null;
        counter.Object.Add(label.text.Object.At(label.hidden.X, label.hidden.Y, isAlone ? Anchors.Left : Anchors.Right));
        return label;
    }

    /// <summary>In the same row, but not one that the other covers.</summary>
    static bool IsBeside(SceneObject other, SceneObject counter)
    {
        var box = counter.ScreenBox;
        var distance = Vector2.Abs(box.Center - other.ScreenBox.Center);
        return other.Scene is { IsResting: false } && distance.X < 2 * box.Width && distance.Y < box.Height / 2 && distance.X > box.Height / 2;
    }

    public void Add(decimal gain)
    {
        sum += gain;
        text.Text = "+" + LocalNumbers.Show(sum);
        punch?.Kill();
        (Object.Scale, punch) = (Vector2.One, Object.PunchScale(PunchGrowth, PunchSeconds, vibrato: 5));
        if (hiding is not { IsPending: true })
            Slide(shown, 1);
        hiding?.Cancel();
        hiding = After(ShowSeconds, Hide);
    }

    /// <summary>It may go with its counter before it slides back.</summary>
    protected override void OnDisabled() => covered.OrNone()?.MakeWay(isNeeded: false);

    void Hide()
    {
        sum = 0;
        Slide(hidden, 0);
    }

    void Slide(Vector2 place, float alpha)
    {
        Object.MoveTo(place, SlideSeconds);
        group.FadeTo(alpha, FadeSeconds);
        covered.OrNone()?.MakeWay(isNeeded: alpha > 0);
    }
}
