namespace Game;

/// <summary>Sums up what has just landed on a counter, on a label that slides out beside it and back again.</summary>
sealed class GainLabel : Component
{
    const float ShowSeconds = 3, SlideSeconds = 0.25f, FadeSeconds = 0.5f, Beside = -36, Behind = 90, PunchGrowth = 0.08f, PunchSeconds = 0.08f;

    Label text = null!;
    OpacityGroup group = null!;
    DelayedCall? hiding;
    Tween? punch;
    decimal sum;

    public static GainLabel Of(Counter counter)
    {
        if (counter.Object.GetBelow<GainLabel>() is { } present)
            return present;
        var label = new GainLabel { text = Look.Pill("", 44, name: "gain"), group = new() { Alpha = 0, BlocksTouches = false } };
        label.text.Object.Add(label.group);
        label.text.Object.Add(label);
        label.text.Object.Pivot = new(1, 0.5f);
        counter.Object.Add(label.text.Object.At(Behind, 0, Anchors.Left));
        return label;
    }

    public void Add(decimal gain)
    {
        sum += gain;
        text.Text = "+" + LocalNumbers.Show(sum);
        punch?.Kill();
        (Object.Scale, punch) = (Vector2.One, Object.PunchScale(PunchGrowth, PunchSeconds, vibrato: 5));
        if (hiding is not { IsPending: true })
            Slide(Beside, 1);
        hiding?.Cancel();
        hiding = After(ShowSeconds, Hide);
    }

    void Hide()
    {
        sum = 0;
        Slide(Behind, 0);
    }

    void Slide(float x, float alpha)
    {
        Object.MoveXTo(x, SlideSeconds);
        group.FadeTo(alpha, FadeSeconds);
    }
}
