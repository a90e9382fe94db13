namespace Content.Sound;

/// <summary>Makes the sound effects.</summary>
public sealed class EffectsMaker() : ScoreMaker("sounds", 44100);
