using System.Text.Json;
using System.Text.Json.Serialization;

namespace Game;

/// <summary>Describes ahead of time what is read at every start. <see cref="BuiltInData"/> reads other types too, after it has looked at them.</summary>
[JsonSourceGenerationOptions(IncludeFields = true, GenerationMode = JsonSourceGenerationMode.Metadata)]
[JsonSerializable(typeof(Dictionary<string, JsonElement>))]
[JsonSerializable(typeof(ApplicationConfig))]
[JsonSerializable(typeof(GameConfig))]
[JsonSerializable(typeof(EconConfig))]
[JsonSerializable(typeof(DLCConfig))]
[JsonSerializable(typeof(StoreConfig))]
[JsonSerializable(typeof(TicketConfig))]
[JsonSerializable(typeof(MinigamesConfig))]
[JsonSerializable(typeof(CompanyDevices))]
[JsonSerializable(typeof(PluginsConfig))]
[JsonSerializable(typeof(Dictionary<GameNames, List<string>>))]
[JsonSerializable(typeof(LandscapeTones))]
sealed partial class BuiltInTypes : JsonSerializerContext;
