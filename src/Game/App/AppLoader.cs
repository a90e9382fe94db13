namespace Game;

/// <summary>Sits in the first scene: decides which title the app runs as and creates it.</summary>
public sealed class AppLoader : Component
{
    /// <summary>Takes the place of the built-in choice.</summary>
    public static string? RequestedTitle { get; set; }

    protected override void OnCreated()
    {
        App.Game = WordApp.GetGameEnum(RequestedTitle ?? Resources.Text("perGameConfigs/currentGame") ?? "");
        if (Title.Running.IsPlayable)
            Scenes.Active!.Add(Title.Running.CreateApp());
        else
            Log.Error($"App.LoadNameAndConfig(): Could not load WordApp_{App.Game}.prefab");
        Object.Destroy();
    }
}
