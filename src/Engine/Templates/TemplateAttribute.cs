namespace Engine;

/// <summary>
/// Registers a static method as the template of this resource path. The method returns the new object; it may take the one
/// component that the template is for, newly made.
/// </summary>
[AttributeUsage(AttributeTargets.Method, AllowMultiple = true)]
public sealed class TemplateAttribute(string path) : Attribute
{
    public string Path { get; } = path;
}
