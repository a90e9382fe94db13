namespace Game;

/// <summary>Sits in the first scene: decides which title the app runs as and creates it.</summary>
public sealed class AppLoader : Component
{
    /// <summary>Takes the place of the built-in choice.</summary>
    public static string? RequestedTitle { get; set; }

    protected override void OnCreated()
    {
        App.Game = WordApp.GetGameEnum(RequestedTitle ?? Resources.Text("perGameConfigs/currentGame") ?? "");
        var name = App.Game.ToString();
        if (Templates.Find($"game/{name}/WordApp_{name}") is { } template)
            Scenes.Active!.Add(template.Create());
        else
            Log.Error($"App.LoadNameAndConfig(): Could not load WordApp_{name}.prefab");
        Object.Destroy();
    }
}
