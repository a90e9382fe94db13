using System.Text.Json;
using Game;

namespace varnholt.Autopilot;

/// <summary>What the automatic player remembers from visit to visit, beside what the game itself keeps.</summary>
public sealed class AutopilotMemory
{
    const string FileName = "memory.json";

    public int Visits { get; set; }
    public double SecondsPlayed { get; set; }

    /// <summary>The device's clock when the last visit ended.</summary>
    public DateTimeOffset LeftAt { get; set; }

    /// <summary>How often each element was tapped, by its route.</summary>
    public Dictionary<string, int> Taps { get; set; } = [];

    /// <summary>How often each fault was met, by what tells it from others.</summary>
    public Dictionary<string, int> Faults { get; set; } = [];

    public HashSet<string> ScreensSeen { get; set; } = [];

    /// <summary>By the currency's name. Nothing is paid while the game is closed.</summary>
    public Dictionary<string, decimal> Balances { get; set; } = [];

    public static AutopilotMemory Read(string folder) =>
        Path.Combine(folder, FileName) is var file && File.Exists(file) ? JsonSerializer.Deserialize<AutopilotMemory>(File.ReadAllText(file), BuiltInData.Format)! : new();

    public void Write(string folder) => File.WriteAllText(Path.Combine(folder, FileName), JsonSerializer.Serialize(this, BuiltInData.Format));
}
