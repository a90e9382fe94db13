namespace Game;

/// <summary>The word IQ of players who had come some way before there was one, by the level that they are on.</summary>
static class CompensatedIQ
{
    /// <summary>What typical players had there. Between two of these levels it grows evenly.</summary>
    static readonly (int Level, double IQ)[] measured =
    [
        (2, 100.041435), (3, 100.08287), (5, 100.18272), (10, 100.42412), (100, 104.814095), (500, 127.052925),
        (1000, 151.1244), (1500, 173.73352), (2000, 195.6322), (2500, 216.69566), (2501, 216.74194),
    ];

    public static float At(int level)
    {
        if (level <= LevelLibrary.Instance.MaxPredefinedLevels && Array.FindIndex(measured, entry => entry.Level >= level) is >= 0 and var next)
        {
            var (to, from) = (measured[next], measured[Math.Max(0, next - 1)]);
            return (float)(to.Level == level ? to.IQ : from.IQ + (to.IQ - from.IQ) * (level - from.Level) / (to.Level - from.Level));
        }
        var econ = App.getGameEcon;
        return econ.WIQ_LevelClearIQCompensation_b + (econ.WIQ_BaseIQ + econ.WIQ_MaxNEWWORDIQCompensation + econ.WIQ_LevelClearIQCompensation_a * (level - 1));
    }
}
