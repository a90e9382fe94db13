namespace Engine;

/// <summary>A drawn character. Lengths are in points at the size of its run.</summary>
/// <param name="Index">The place in the text of the character it stands for.</param>
readonly record struct Glyph(ushort Id, Face Face, int Run, int Index, float Advance, float X, float Y);
