/*
 * Plays other tweens as steps on one time line, kept sorted by start time. Insert takes a tween
 * over, so that it no longer runs by itself, and Render moves the steps: forwards from edge to
 * edge with their callbacks, or backwards without them. The position reached last decides between
 * the two. Building must be finished before playing has moved past 0.
 */
namespace Engine;

/// <summary>
/// Tweens, pauses and calls on one time line: <c>new Sequence().Append(tile.ScaleTo(1.2f, 0.1f)).Append(tile.ScaleTo(1, 0.1f)).Call(Ring)</c>.
/// </summary>
public sealed class Sequence : Tween
{
    readonly record struct Step(double Start, Tween Tween)
    {
        public double End => Start + Tween.Duration;
    }

    readonly List<Step> steps = [];
    double length, lastStart, position;

    protected internal override double Length => length;

    /// <summary>After all there is so far.</summary>
    public Sequence Append(Tween tween) => Insert(length, tween);

    /// <summary>Together with the step added last.</summary>
    public Sequence Join(Tween tween) => Insert(lastStart, tween);

    /// <summary>At this time of the sequence, in seconds.</summary>
    public Sequence Insert(double at, Tween tween)
    {
        if (position > 0)
            throw new InvalidOperationException("The sequence is playing already");
        tween.BecomeStep();
        // Steps with the same start keep the order in which they were added. The early breaks in
        // GoOn and NextEdge rely on this sorting.
        var index = steps.FindIndex(step => step.Start > at);
        steps.Insert(index < 0 ? steps.Count : index, new(at, tween));
        lastStart = at;
        // Duration is read here once for the length, so delay and rounds of the tween must be set
        // before it is added.
        length = Math.Max(length, at + tween.Duration);
        return this;
    }

    public Sequence Wait(float seconds) => Append(new Interval(seconds));

    /// <summary>
    /// An interval of no length ends as soon as the walk reaches it, and its end callback is the
    /// action.
    /// </summary>
    public Sequence Call(Action action) => Append(new Interval(0).Then(action));

    public Sequence Call(double at, Action action) => Insert(at, new Interval(0).Then(action));

    protected override void Begin() { }

    protected override void Render(double time, bool silently)
    {
        // An ease can overshoot at both ends.
        time = Math.Clamp(time, 0, length);
        if (silently || time < position)
            GoBack(time);
        else
            GoOn(time);
    }

    /// <summary>
    /// Returned steps are no longer over, so the next round can play them and their callbacks
    /// again.
    /// </summary>
    protected override void Rewind() => GoBack(0);

    protected override void OnKilled()
    {
        foreach (var step in steps)
            step.Tween.Kill();
    }

    /// <summary>From one start or end of a step to the next, so that a long frame keeps the order of things.</summary>
    void GoOn(double time)
    {
        // A callback of a step may kill or restart this sequence; the walk must then stop, as its
        // times no longer hold.
        var version = Version;
        while (true)
        {
            var stop = NextEdge(time);
            position = stop;
            foreach (var step in steps)
            {
                if (step.Start > stop + Rounding)
                    break;
                step.Tween.Advance(stop - step.Start);
                if (version != Version)
                    return;
            }
            if (stop >= time)
                return;
        }
    }

    /// <summary>
    /// The nearest start or end after position, but at most the given time. With steps at 0–1 and
    /// 1–2, going from 0.5 to 1.5 stops at 1 first, then at 1.5.
    /// </summary>
    double NextEdge(double latest)
    {
        foreach (var step in steps)
        {
            if (step.Start >= latest)
                break;
            if (step.Start > position)
                latest = step.Start;
            else if (step.End is var end && end > position && end < latest)
                latest = end;
        }
        return latest;
    }

    void GoBack(double time)
    {
        position = time;
        // Last step first, so that where two steps move the same property the earlier one has the
        // last word. Steps that ended before this time keep their end values.
        for (var i = steps.Count - 1; i >= 0; i--)
            if (time <= steps[i].Start || time < steps[i].End)
                steps[i].Tween.Return(Math.Max(0, time - steps[i].Start));
    }
}

/// <summary>Time in which nothing moves.</summary>
sealed class Interval(double seconds) : Tween
{
    protected internal override double Length => seconds;
    protected override void Begin() { }
    protected override void Render(double time, bool silently) { }
}
