namespace Animals;

/// <summary>However many pets live on a screen, only a few of them take their next pose in one frame. Nobody sees that others wait for it.</summary>
static class PetTurns
{
    const int Together = 2, FewestRounds = 4;

    static long frame;
    static int asked, all;

    /// <summary>Asked by each of them in every frame.</summary>
    public static bool IsMine()
    {
        if (frame != Clock.Frame)
            (frame, all, asked) = (Clock.Frame, asked, 0);
        var rounds = Math.Max(FewestRounds, (all + Together - 1) / Together);
        return asked++ % rounds == frame % rounds;
    }
}
