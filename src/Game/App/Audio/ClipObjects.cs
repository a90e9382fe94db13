namespace Game;

/// <summary>A title's own sound, of which there may be several takes.</summary>
public sealed record ClipObjects(string id, SoundClip?[] clips);
