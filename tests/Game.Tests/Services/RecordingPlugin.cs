namespace Game.Tests;

/// <summary>A feature of the device that answers from a table and notes what it is asked.</summary>
sealed class RecordingPlugin(Dictionary<string, object?>? answers = null) : INativePlugin
{
    public List<string> Calls { get; } = [];

    public object? Call(string method, params object?[] arguments)
    {
        Calls.Add($"{method}({string.Join(", ", arguments)})");
        return answers?.GetValueOrDefault(method);
    }
}
