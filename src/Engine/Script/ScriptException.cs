namespace Engine;

/// <summary>A step that couldn't be done; the message says why.</summary>
public sealed class ScriptException(string message) : Exception(message);
