namespace Game;

/// <summary>The root of the running title.</summary>
public partial class App : Component
{
    static AppConfigs? config;

    /// <summary>Set by the title's template.</summary>
    public AppConfigs? appConfigs;

    /// <summary>The running title.</summary>
    public static GameNames Game { get; set; }

    /// <summary>The title's configuration records; there as soon as the title's template is.</summary>
    public static AppConfigs Configuration
    {
        get
        {
            if (!config.Exists())
                config = Scenes.Find<App>()?.appConfigs;
            if (!config.Exists())
                Log.Error("Dashit?");
            return config!;
        }
    }

    /// <summary>Set when the program is ending: singletons no longer create themselves.</summary>
    public static bool IsQuitting { get; internal set; }
}
