namespace Content.Sound;

/// <summary>What an instrument is asked to play: the frequency, how many seconds the note is held, and how much louder than usual in dB.</summary>
public readonly record struct Tone(double Frequency, double Held, double Dynamic);
