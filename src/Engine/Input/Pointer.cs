namespace Engine;

/// <summary>Turns finger and mouse movements into events for the objects under them.</summary>
public static class Pointer
{
    internal static void Dispatch()
    {
    }
}
