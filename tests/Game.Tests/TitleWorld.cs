using Engine;

namespace Game.Tests;

/// <summary>A world in which a title runs, with all its records at their defaults.</summary>
public abstract class TitleWorld : GameWorld
{
    sealed class TitleApp : App;

    protected AppConfigs Configs { get; } = new();

    protected virtual WordGames.GameNames Title => WordGames.GameNames.Tandrel;

    protected TitleWorld()
    {
        App.Game = Title;
        Scenes.Create("app", Configs, new TitleApp { appConfigs = Configs });
    }

    /// <summary>In place of the title's own, which would take part as well.</summary>
    protected static void PlayWith(params Feature[] features)
    {
        foreach (var own in Features.All<Feature>().ToArray())
            own.Object.Destroy();
        Features.Forget();
        Frame();
        Features.Create(features);
    }
}
