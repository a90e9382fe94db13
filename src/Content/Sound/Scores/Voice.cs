namespace Content.Sound;

/// <summary>A player: how loud beside the others in dB, how far left (-1) or right (1), and the lowest note for chords.</summary>
public sealed record Voice(Instrument Instrument, double Level = 0, double LetterWheel = 0, double Lowest = 48);
