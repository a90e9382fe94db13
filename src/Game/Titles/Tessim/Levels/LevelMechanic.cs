/*
 * Pairs a kind of mechanic with its settings by name; Clone makes a new dictionary around the same
 * values, so entries changed in one don't change the other.
 */
using System.Text.Json.Serialization;

namespace Tessim;

public enum MechanicType { None = 0, Loops = 301, RewardBlockCoins = 302, RewardBlockHearts = 303 }

/// <summary>Something more that a level has, with its settings.</summary>
public sealed class LevelMechanicMetadata
{
    [JsonPropertyName("mt")] public MechanicType mechanicType;
    [JsonPropertyName("md")] public Dictionary<string, object?> mechanicData = [];

    public LevelMechanicMetadata Clone() => new() { mechanicType = mechanicType, mechanicData = new(mechanicData) };
}
