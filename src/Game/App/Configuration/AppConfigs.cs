using System.Text.Json;

namespace Game;

/// <summary>The running title's configuration records. Each subsystem adds its own in its folder.</summary>
public partial class AppConfigs : Component
{
    public ApplicationConfig appConfig = new();
    public GameConfig gameConfig = new();
    public EconConfig econConfig = new();

    static (GameNames Title, Task<AppConfigs> Reading)? ahead;

    /// <summary>Reads those of the title that is about to start on another thread.</summary>
    public static void Preload(GameNames title) => ahead = (title, Task.Run(() => Read(title)));

    /// <summary>The built-in records of a title.</summary>
    public static AppConfigs Of(GameNames title)
    {
        var read = ahead?.Title == title ? ahead.Value.Reading.GetAwaiter().GetResult() : Read(title);
        ahead = null;
        return read;
    }

    static AppConfigs Read(GameNames title)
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
            field.SetValue(this, record.Value.Deserialize(field.GetValue(this)?.GetType() ?? field.FieldType, BuiltInData.Format));
        }
    }
}
