namespace Content.Sound;

/// <summary>Start and length in beats, the pitch in semitones, and how much louder than usual in dB.</summary>
public sealed record Note(double Start, double Length, double Pitch, double Dynamic);
