namespace Content.Sound;

/// <summary>A chord such as "Dm9" or "Bbmaj7": its root, the scale above it, and the steps of that scale that sound.</summary>
sealed record Chord(int Root, int[] Scale, int[] Steps)
{
    static readonly int[] Major = [0, 2, 4, 5, 7, 9, 11], Minor = [0, 2, 3, 5, 7, 9, 10],
        Dominant = [0, 2, 4, 5, 7, 9, 10], Suspended = [0, 2, 5, 5, 7, 9, 10];

    static readonly Dictionary<string, (int[] Scale, int[] Steps)> Kinds = new()
    {
        [""] = (Major, [1, 3, 5]),
        ["6"] = (Major, [1, 3, 5, 6]),
        ["69"] = (Major, [1, 3, 5, 6, 9]),
        ["add9"] = (Major, [1, 3, 5, 9]),
        ["maj7"] = (Major, [1, 3, 5, 7]),
        ["maj9"] = (Major, [1, 3, 5, 7, 9]),
        ["m"] = (Minor, [1, 3, 5]),
        ["m7"] = (Minor, [1, 3, 5, 7]),
        ["m9"] = (Minor, [1, 3, 5, 7, 9]),
        ["7"] = (Dominant, [1, 3, 5, 7]),
        ["9"] = (Dominant, [1, 3, 5, 7, 9]),
        ["sus"] = (Suspended, [1, 4, 5]),
        ["9sus"] = (Suspended, [1, 4, 5, 7, 9]),
    };

    public static Chord Parse(string name)
    {
        var length = Pitch.ClassLength(name);
        return Kinds.TryGetValue(name[length..], out var kind)
            ? new(Pitch.ParseClass(name[..length]), kind.Scale, kind.Steps)
            : throw new FormatException($"\"{name}\" is no known chord");
    }

    /// <summary>A step of the scale, counted from 1 at the lowest root that isn't below the given note; 8 is the octave.</summary>
    public double Step(int step, double lowest) =>
        Pitch.AtOrAbove(lowest, Root) + Scale[(step - 1) % Scale.Length] + (step - 1) / Scale.Length * 12;

    /// <summary>The whole chord within an octave, so that each note moves little to the next chord. Rich chords leave their root to the bass.</summary>
    public IEnumerable<double> Voicing(double lowest) =>
        Steps.Skip(Steps.Length > 4 ? 1 : 0).Select(step => Pitch.AtOrAbove(lowest, Root + Scale[(step - 1) % Scale.Length])).Order();
}
