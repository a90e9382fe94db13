using System.Text.Json;
using System.Text.Json.Serialization;

namespace Game;

/// <summary>The running title's configuration records. Each subsystem adds its own in its folder.</summary>
public partial class AppConfigs : Component
{
    static readonly JsonSerializerOptions format = new()
    {
        IncludeFields = true,
        UnmappedMemberHandling = JsonUnmappedMemberHandling.Disallow,
        Converters = { new JsonStringEnumConverter() },
    };

    public ApplicationConfig appConfig = new();
    public GameConfig gameConfig = new();
    public EconConfig econConfig = new();

    /// <summary>Fills the records from a JSON object that holds each under its field's name. What is left out keeps its default.</summary>
    public void Fill(string json)
    {
        foreach (var (name, record) in JsonSerializer.Deserialize<Dictionary<string, JsonElement>>(json)!)
        {
            var field = GetType().GetField(name) ?? throw new JsonException($"There is no configuration record '{name}'");
            field.SetValue(this, record.Deserialize(field.GetValue(this)?.GetType() ?? field.FieldType, format));
        }
    }
}
