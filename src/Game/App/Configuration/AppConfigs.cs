using System.Text.Json;

namespace Game;

/// <summary>The running title's configuration records. Each subsystem adds its own in its folder.</summary>
public partial class AppConfigs : Component
{
    public ApplicationConfig appConfig = new();
    public GameConfig gameConfig = new();
    public EconConfig econConfig = new();

    /// <summary>The built-in records of a title.</summary>
    public static AppConfigs Of(GameNames title)
    {
        var configs = new AppConfigs();
        if (Resources.Text($"game/{title}/configs") is { } json)
            configs.Fill(json);
        else
            Log.Error($"{title} has no configuration records");
        return configs;
    }

    /// <summary>Fills the records from a JSON object that holds each under its field's name. What is left out keeps its default.</summary>
    public void Fill(string json)
    {
        foreach (var (name, record) in JsonSerializer.Deserialize<Dictionary<string, JsonElement>>(json, BuiltInData.Format)!)
        {
            var field = GetType().GetField(name) ?? throw new JsonException($"There is no configuration record '{name}'");
            field.SetValue(this, record.Deserialize(field.GetValue(this)?.GetType() ?? field.FieldType, BuiltInData.Format));
        }
    }
}
