namespace Engine;

/// <summary>Registers a static method that fills the <see cref="Scene"/> of this name.</summary>
[AttributeUsage(AttributeTargets.Method, AllowMultiple = true)]
public sealed class SceneAttribute(string name) : Attribute
{
    public string Name { get; } = name;
}
