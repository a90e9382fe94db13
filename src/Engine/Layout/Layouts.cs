namespace Engine;

/// <summary>Arranges the children of layout groups once a frame, just before the draw.</summary>
static class Layouts
{
    public static void MarkStale(SceneObject changed)
    {
    }

    public static void Refresh()
    {
    }
}
