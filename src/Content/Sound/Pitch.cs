namespace Content.Sound;

/// <summary>Pitches in semitones, 69 being the A at 440 Hz, and their names such as "f#4" and "bb3".</summary>
static class Pitch
{
    const string Letters = "c d ef g a b";

    public static double Frequency(double pitch) => 440 * Math.Pow(2, (pitch - 69) / 12);

    public static double Parse(string name)
    {
        var length = ClassLength(name);
        return int.TryParse(name.AsSpan(length), out var octave)
            ? ParseClass(name[..length]) + 12 * (octave + 1)
            : throw new FormatException($"\"{name}\" is no note");
    }

    /// <summary>The semitones of a note name without octave above C.</summary>
    public static int ParseClass(string name)
    {
        var semitone = name.Length > 0 && name[0] != ' ' ? Letters.IndexOf(char.ToLowerInvariant(name[0])) : -1;
        if (semitone < 0)
            throw new FormatException($"\"{name}\" is no note");
        return semitone + name.Skip(1).Sum(sign => sign == '#' ? 1 : -1);
    }

    /// <summary>How many characters at the start of a note or chord name give its pitch class.</summary>
    public static int ClassLength(string name) => name.Length > 1 && name[1] is '#' or 'b' ? 2 : Math.Min(1, name.Length);

    /// <summary>The lowest pitch of a class that isn't below a given one.</summary>
    public static double AtOrAbove(double lowest, double pitchClass) => lowest + ((pitchClass - lowest) % 12 + 12) % 12;
}
