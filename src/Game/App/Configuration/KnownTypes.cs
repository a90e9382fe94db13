using System.Text.Json.Serialization;

namespace Game;

/// <summary>Describes ahead of time what is read as JSON at every start. Other types are read too, but looking at them first takes a while.</summary>
[JsonSourceGenerationOptions(IncludeFields = true, GenerationMode = JsonSourceGenerationMode.Metadata)]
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
[JsonSerializable(typeof(Dictionary<SubscriptionType, HeldTicket>))]
[JsonSerializable(typeof(List<RequestEvent>))]
[JsonSerializable(typeof(List<Reminder>))]
[JsonSerializable(typeof(Dictionary<string, int>))]
[JsonSerializable(typeof(Dictionary<string, Dictionary<string, int>>))]
[JsonSerializable(typeof(List<string>))]
sealed partial class KnownTypes : JsonSerializerContext;
