namespace Game;

/// <summary>A feature of the device. Its methods go by name and take texts, numbers and truth values in a fixed order.</summary>
public interface INativePlugin
{
    object? Call(string method, params object?[] arguments);
}
