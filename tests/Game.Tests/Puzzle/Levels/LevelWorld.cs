using Engine;

namespace Game.Tests;

/// <summary>A title with its own levels and words, without its screens.</summary>
public abstract class LevelWorld : GameWorld
{
    protected static LevelLibrary Parser => LevelLibrary.Instance;

    protected static void Start(GameNames title, int playerLevel = 1, string bucket = "A")
    {
        App.Game = title;
        var configs = AppConfigs.Of(title);
        Scenes.Create("app", configs, new WordApp { appConfigs = configs });
        (App.Player.level, App.Player.playerBucket) = (playerLevel, bucket);
        Parser.Random = new(1);
    }
}
