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
        using var records = JsonDocument.Parse(json);
        foreach (var record in records.RootElement.EnumerateObject())
        {
            var field = GetType().GetField(record.Name) ?? throw new JsonException($"There is no configuration record '{record.Name}'");
            field.SetValue(this, Json.Read(record.Value, field.GetValue(this)?.GetType() ?? field.FieldType, isStrict: true));
        }
    }
}
