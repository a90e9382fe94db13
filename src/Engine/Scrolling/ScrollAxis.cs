namespace Engine;

/// <summary>How far a content is scrolled on one axis, and its motion: thrown by a finger, held back at the ends, or gliding to a goal.</summary>
sealed class ScrollAxis
{
    /// <summary>Share of the speed that is left after a second.</summary>
    const float Glide = .1f;

    /// <summary>How fast what was pulled too far springs back, and a goal is reached.</summary>
    const float Pull = 14;

    const float Slowest = 8, Nearest = .4f;

    float velocity, heldAt;
    float? goal;

    /// <summary>Points between the content's beginning and the view's; outside 0 to <see cref="Range"/> while it is pulled too far.</summary>
    public float Offset { get; private set; }

    /// <summary>How much of the content doesn't fit the view.</summary>
    public float Range { get; private set; }

    public bool IsHeld { get; private set; }

    public bool IsMoving => IsHeld || velocity != 0 || goal != null || Offset != Inside;

    public float Inside => Math.Clamp(Offset, 0, Range);

    /// <summary>A view or content of another length. What is seen stays where it is as far as there is content.</summary>
    public void Resize(float range)
    {
        var rested = !IsMoving;
        Range = MathF.Max(0, range);
        if (rested)
            Jump(Inside);
    }

    public void Jump(float offset)
    {
        Offset = Math.Clamp(offset, 0, Range);
        Stop();
    }

    public void GlideTo(float offset)
    {
        velocity = 0;
        goal = Math.Clamp(offset, 0, Range);
    }

    /// <summary>Where wheel turns and glides count from.</summary>
    public float Target => goal ?? Inside;

    public void Stop()
    {
        velocity = 0;
        goal = null;
    }

    /// <summary>A drag begins. Returns where the finger would be without the ends' resistance.</summary>
    public float Hold(float viewLength)
    {
        Stop();
        IsHeld = true;
        heldAt = Offset;
        var beyond = Offset - Inside;
        return beyond == 0 ? Offset : Inside + beyond / MathF.Max(.01f, 1 - 2 * MathF.Abs(beyond) / viewLength);
    }

    /// <summary>Follows the finger; beyond the ends ever more slowly, up to half the view.</summary>
    public void Drag(float wanted, float viewLength, bool isElastic)
    {
        var inside = Math.Clamp(wanted, 0, Range);
        var beyond = wanted - inside;
        Offset = isElastic && viewLength > 0 ? inside + beyond / (1 + 2 * MathF.Abs(beyond) / viewLength) : inside;
    }

    public void LetGo(bool withInertia)
    {
        IsHeld = false;
        if (!withInertia || MathF.Abs(velocity) < Slowest)
            velocity = 0;
    }

    public void Advance(float seconds)
    {
        if (seconds <= 0 || !IsMoving)
            return;
        if (IsHeld)
        {
            // A finger that rests before it lets go throws nothing.
            velocity += ((Offset - heldAt) / seconds - velocity) * MathF.Min(1, 20 * seconds);
            heldAt = Offset;
        }
        else if (goal is { } end)
        {
            Offset += (end - Offset) * (1 - MathF.Exp(-Pull * seconds));
            if (MathF.Abs(end - Offset) < Nearest)
                Jump(end);
        }
        else if (Offset != Inside)
            SpringBack(seconds);
        else
        {
            Offset += velocity * seconds;
            velocity *= MathF.Pow(Glide, seconds);
            if (MathF.Abs(velocity) < Slowest)
                velocity = 0;
        }
    }

    /// <summary>A spring that comes to rest without swinging, for any step length.</summary>
    void SpringBack(float seconds)
    {
        var end = Inside;
        var (distance, fading) = (Offset - end, MathF.Exp(-Pull * seconds));
        var push = velocity + Pull * distance;
        Offset = end + (distance + push * seconds) * fading;
        velocity = (velocity - Pull * push * seconds) * fading;
        if (MathF.Abs(Offset - end) < Nearest && MathF.Abs(velocity) < Slowest)
            Jump(end);
    }
}
