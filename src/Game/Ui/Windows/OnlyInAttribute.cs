namespace Game;

/// <summary>The popup has nothing to show in other scenes.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class OnlyInAttribute(SceneType scene) : Attribute
{
    public SceneType Scene => scene;
}
