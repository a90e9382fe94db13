namespace Content.Art;

/// <summary>The size of every background.</summary>
static class Landscape
{
    public const int Width = 1600;
    public const int Height = 2340;
}
