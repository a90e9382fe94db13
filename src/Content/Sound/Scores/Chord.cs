namespace Content.Sound;

/// <summary>A chord such as "Dm9" or "Bbmaj7": its root, the scale above it, and the steps of that scale that sound.</summary>
sealed record Chord(int Root, int[] Scale, int[] Steps)
{
    static readonly int[] major = [0, 2, 4, 5, 7, 9, 11], minor = [0, 2, 3, 5, 7, 9, 10],
        dominant = [0, 2, 4, 5, 7, 9, 10], suspended = [0, 2, 5, 5, 7, 9, 10];

    static readonly Dictionary<string, (int[] Scale, int[] Steps)> kinds = new()
    {
        [""] = (major, [1, 3, 5]),
        ["6"] = (major, [1, 3, 5, 6]),
        ["69"] = (major, [1, 3, 5, 6, 9]),
        ["add9"] = (major, [1, 3, 5, 9]),
        ["maj7"] = (major, [1, 3, 5, 7]),
        ["maj9"] = (major, [1, 3, 5, 7, 9]),
        ["m"] = (minor, [1, 3, 5]),
        ["m7"] = (minor, [1, 3, 5, 7]),
        ["m9"] = (minor, [1, 3, 5, 7, 9]),
        ["7"] = (dominant, [1, 3, 5, 7]),
        ["9"] = (dominant, [1, 3, 5, 7, 9]),
        ["sus"] = (suspended, [1, 4, 5]),
        ["9sus"] = (suspended, [1, 4, 5, 7, 9]),
    };

    public static Chord Parse(string name)
    {
        var length = Pitch.ClassLength(name);
        return kinds.TryGetValue(name[length..], out var kind)
            ? new(Pitch.ParseClass(name[..length]), kind.Scale, kind.Steps)
            : throw new FormatException($"\"{name}\" is no known chord");
    }

    /// <summary>
    /// A step of the scale, counted from 1 at the lowest root that isn't below the given note; 8 is the octave.
    /// A ninth that the chord lacks might lie outside the key: the octave stands in for it.
    /// </summary>
    public double Step(int step, double lowest)
    {
        var (octave, place) = Math.DivRem(step - 1, Scale.Length);
        return Pitch.AtOrAbove(lowest, Root) + 12 * octave + (place == 1 && !Steps.Contains(9) ? 0 : Scale[place]);
    }

    /// <summary>The whole chord within an octave, so that each note moves little to the next chord. Rich chords leave their root to the bass.</summary>
    public IEnumerable<double> Voicing(double lowest) =>
        Steps.Skip(Steps.Length > 4 ? 1 : 0).Select(step => Pitch.AtOrAbove(lowest, Root + Scale[(step - 1) % Scale.Length])).Order();
}
