namespace Engine;

/// <summary>A load or unload under way; a routine can wait for it.</summary>
public sealed class SceneLoad : Wait
{
    public required string Name { get; init; }
    public bool IsAdditive { get; init; }
    internal bool IsUnload { get; init; }
    internal Action<Scene>? Fill { get; init; }

    public Scene? Scene { get; internal set; }
    public bool IsDone { get; internal set; }
    public float Progress => IsDone ? 1 : 0;
    public override bool IsOver => IsDone;
}
