using System.Text.Json;
using System.Text.Json.Nodes;

namespace Content;

/// <summary>
/// Each title's records and knobs. What all titles share stands in common.json; a title's own values replace it.
/// </summary>
public sealed class TitleMaker : Maker
{
    const string Folder = "titles";
    static readonly JsonDocumentOptions format = new() { CommentHandling = JsonCommentHandling.Skip, AllowTrailingCommas = true };

    public override IEnumerable<string> Inputs => [Folder];

    public override void Make(Workspace workspace)
    {
        workspace.Write("perGameConfigs/currentGame.txt", File.ReadAllText(workspace.Authored($"{Folder}/current.txt")).Trim());
        workspace.Write("data/Company_Devices.json", Read(workspace.Authored($"{Folder}/devices.json")).ToJsonString());
        workspace.Write("prefabs/PluginsConfig.json", Read(workspace.Authored($"{Folder}/plugins.json")).ToJsonString());
        foreach (var folder in Directory.EnumerateDirectories(workspace.Authored(Folder)))
            MakeTitle(workspace, folder);
    }

    static void MakeTitle(Workspace workspace, string folder)
    {
        var title = Path.GetFileName(folder);
        var records = Read(workspace.Authored($"{Folder}/common.json"));
        Merge(records, Read(Path.Combine(folder, "configs.json")));
        var app = records["appConfig"]!.AsObject();
        app.TryAdd("gamePathName", title);
        workspace.Write($"game/{title}/configs.json", records.ToJsonString());

        var knobs = Path.Combine(folder, "knobs.json");
        if (File.Exists(knobs))
            workspace.Write($"data/{app["ResourcesDataPath"]}/{app["gamePathName"]}/knobs.json", Read(knobs).ToJsonString());
    }

    static JsonObject Read(string file)
    {
        try
        {
            return JsonNode.Parse(File.ReadAllText(file), documentOptions: format)!.AsObject();
        }
        catch (Exception exception) when (exception is JsonException or InvalidOperationException or FileNotFoundException)
        {
            throw new ContentException($"{file}: {exception.Message}");
        }
    }

    static void Merge(JsonObject into, JsonObject own)
    {
        foreach (var (name, value) in own)
            if (into[name] is JsonObject shared && value is JsonObject inner)
                Merge(shared, inner);
            else
                into[name] = value?.DeepClone();
    }
}
