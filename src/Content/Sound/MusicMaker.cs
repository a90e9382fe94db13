namespace Content.Sound;

/// <summary>Makes the music. Its rate keeps a minute below six megabytes, and nothing in it sounds as high as half of that.</summary>
public sealed class MusicMaker() : ScoreMaker("music", 24000);
