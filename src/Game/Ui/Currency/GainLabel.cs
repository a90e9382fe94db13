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

    public static GainLabel Of(Counter counter)
    {
        if (counter.Object.GetBelow<GainLabel>() is { } present)
            return present;
        var label = new GainLabel { text = Look.Pill("", 44, name: "gain"), group = new() { Alpha = 0, BlocksTouches = false } };
        label.text.Object.Add(label.group);
        label.text.Object.Add(label);
        label.text.Object.Pivot = new(1, 0.5f);
        var isInRow = counter.Object.Parent?.Children.Count(other => other.Has<Counter>()) > 1;
        (label.shown, label.hidden) = isInRow ? (below, Vector2.Zero) : (beside, behind);
        counter.Object.Add(label.text.Object.At(label.hidden.X, label.hidden.Y, isInRow ? Anchors.Right : Anchors.Left));
        return label;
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

    void Hide()
    {
        sum = 0;
        Slide(hidden, 0);
    }

    void Slide(Vector2 place, float alpha)
    {
        Object.MoveTo(place, SlideSeconds);
        group.FadeTo(alpha, FadeSeconds);
    }
}
