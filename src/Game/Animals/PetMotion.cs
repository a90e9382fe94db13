namespace Animals;

/// <summary>What all pets do, as functions of the seconds since it began.</summary>
static class PetMotion
{
    public const float LandingTime = 0.5f, JoyTime = 1.1f;

    /// <summary>Breathes, blinks and now and then looks down from its cushion.</summary>
    public static PetPose Idle(float time)
    {
        var (breath, down) = (Wave(time / 2), Keys(time % 4, (0, 0), (1.4f, 0), (1.7f, 1), (3, 1), (3.3f, 0), (4, 0)));
        return new()
        {
            Stretch = breath * 0.014f, HeadDown = breath * -1.2f + down * 5, HeadTurn = down * 6, LookAhead = down * 4, LookDown = down * 7,
            Tail = Wave(time) * 5, Ears = Keys(time % 4, (0.5f, 0), (0.58f, 9), (0.7f, -3), (0.8f, 0)), Eyes = Blink(time % 4 - 1.2f) * Blink(time % 4 - 3.2f),
        };
    }

    public static PetPose Fall(float time) => new()
    {
        Shadow = 0, Eyes = 1.16f, Stretch = 0.1f + Wave(time * 3) * 0.015f, Lean = Wave(time * 1.5f) * 4, Spread = 24 + Wave(time * 4) * 10, HeadDown = -5, LookDown = 5, LookAhead = 3,
        Ears = 20 + Wave(time * 4) * 5, Tail = 26 + Wave(time * 4 + 0.3f) * 8, Wings = 62 + Wave(time * 5) * 34,
    };

    /// <summary>Goes flat on the mattress and springs back; the head follows a little later.</summary>
    public static PetPose Land(float time) => new()
    {
        Stretch = Keys(time, (0, 0.1f), (0.08f, -0.32f), (0.2f, 0.13f), (0.34f, -0.05f), (0.5f, 0)), HeadDown = Keys(time, (0, -5), (0.1f, 14), (0.24f, -7), (0.38f, 2), (0.5f, 0)),
        Up = Keys(time, (0.1f, 0), (0.2f, 14), (0.3f, 0)), Ears = Keys(time, (0, 16), (0.1f, -20), (0.25f, 10), (0.5f, 0)), Tail = Keys(time, (0, 26), (0.12f, -14), (0.28f, 10), (0.5f, 0)),
        Wings = Keys(time, (0, 60), (0.12f, 0)), Spread = Keys(time, (0, 20), (0.08f, 34), (0.2f, 6), (0.4f, 0)), Eyes = Keys(time, (0.02f, 1), (0.06f, 0), (0.16f, 0), (0.22f, 1)),
    };

    /// <summary>Home, in a hurry.</summary>
    /// <param name="hops">Both feet at once.</param>
    public static PetPose Trot(float time, bool hops)
    {
        var (step, up) = (time / 0.44f, MathF.Abs(MathF.Sin(MathF.PI * time / (hops ? 0.44f : 0.22f))));
        return new()
        {
            Up = up * (hops ? 26 : 7), Stretch = (up - 0.5f) * (hops ? 0.16f : 0.05f), Lean = hops ? 4 - Wave(step) * 11 : 3, Step = hops ? 0 : Wave(step) * 30, Spread = hops ? up * 52 - 16 : 0,
            HeadDown = up * -3 + 1, HeadTurn = -5, LookAhead = 5, Ears = -8 + up * 14, Tail = 14 + Wave(step * 2) * 12, Wings = hops ? up * 55 : 25 + up * 20, Mood = 1,
        };
    }

    /// <summary>Two leaps with closed eyes. What it carries flies up and is caught again, so that one sees it laugh.</summary>
    public static PetPose Joy(float time)
    {
        var up = Keys(time, (0.12f, 0), (0.3f, 1), (0.48f, 0), (0.6f, 0), (0.78f, 1), (0.96f, 0));
        var bend = Keys(time, (0, 0), (0.1f, -0.16f), (0.24f, 0.1f), (0.4f, 0.04f), (0.54f, -0.18f), (0.7f, 0.1f), (0.86f, 0.04f), (1, -0.12f), (1.1f, 0));
        return new()
        {
            Up = up * 44, Stretch = bend, Lean = Keys(time, (0.12f, 0), (0.3f, -9), (0.54f, 0), (0.78f, 9), (1, 0)), Spread = up * 26, HeadDown = bend * -24, HeadTurn = Wave(time / JoyTime) * 6,
            Ears = up * 18 - 6, Tail = 12 + Wave(time * 5) * 20, Wings = up * 100, Eyes = time is > 0.1f and < 1 ? 0 : 1, Mood = 1,
            Toss = Keys(time, (0, 0), (0.4f, 1), (0.7f, 1), (JoyTime, 0)),
        };
    }

    /// <summary>Hops off with its head down, and looks back at every second hop. Draw it mirrored when it leaves to the left.</summary>
    public static PetPose Sad(float time)
    {
        var up = MathF.Max(0, MathF.Sin(MathF.Tau * time / 0.9f));
        var back = Keys(time % 1.8f, (0.9f, 0), (1.05f, 1), (1.6f, 1), (1.75f, 0));
        return new()
        {
            Up = up * 12, Stretch = up * 0.06f - 0.05f, Lean = 3, Spread = up * 12, HeadDown = 9 - back * 5, HeadTurn = 9 - back * 14, LookDown = 7 - back * 6, LookAhead = 4 - back * 20,
            Ears = -22, Tail = -24, Eyes = 0.86f, Mood = -1,
        };
    }

    static float Wave(float turns) => MathF.Sin(MathF.Tau * turns);

    static float Blink(float time) => Keys(time, (0, 1), (0.05f, 0), (0.11f, 0), (0.17f, 1));

    /// <summary>Runs softly from one value to the next.</summary>
    static float Keys(float time, params (float Time, float Value)[] keys)
    {
        var next = Array.FindIndex(keys, key => key.Time > time);
        if (next <= 0)
            return next == 0 ? keys[0].Value : keys[^1].Value;
        var (a, b) = (keys[next - 1], keys[next]);
        var share = (time - a.Time) / (b.Time - a.Time);
        return a.Value + (b.Value - a.Value) * share * share * (3 - 2 * share);
    }
}
