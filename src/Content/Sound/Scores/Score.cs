namespace Content.Sound;

/// <summary>A piece as the performer needs it. Times are in beats.</summary>
public sealed record Score(string Name)
{
    public double SecondsPerBeat { get; init; } = 0.5;
    public double Beats { get; init; }
    public bool Loop { get; init; }

    /// <summary>The share of a beat by which its second half comes late.</summary>
    public double Swing { get; init; }

    /// <summary>Seconds by which players stray from the beat.</summary>
    public double Looseness { get; init; }

    /// <summary>In LUFS: of the whole piece for a loop, of the loudest moment otherwise.</summary>
    public double Loudness { get; init; } = -24;

    /// <summary>Seconds until the room's answer has faded, and how loud it is beside the instruments, in dB.</summary>
    public double Room { get; init; } = 0.4;
    public double RoomLevel { get; init; } = -14;

    public IReadOnlyList<Part> Parts { get; init; } = [];

    /// <summary>The notes that start in one beat, as a piece of their own.</summary>
    public Score Excerpt(int beat) => this with
    {
        Name = $"{Name}{beat + 1}",
        Beats = 1,
        Parts =
        [
            .. Parts.Select(part => part with
            {
                Notes = [.. part.Notes.Where(note => (int)note.Start == beat).Select(note => note with { Start = note.Start - beat })]
            }).Where(part => part.Notes.Count > 0)
        ]
    };
}
