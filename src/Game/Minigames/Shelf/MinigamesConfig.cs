using System.Text.Json.Serialization;

namespace Game;

/// <summary>The catalogue of small games, in the order of the shelf. A new one is a row here and a folder of its own.</summary>
public sealed class MinigamesConfig
{
    public List<MiniGame> minigames = [];

    public string[] MiniGamesScenes => [.. minigames.Where(game => game.enabled).Select(game => game.scene)];
    public string[] MiniGamesIds => [.. minigames.Where(game => game.enabled).Select(game => game.id)];

    public MiniGame? GetMiniGameById(string id) => minigames.Find(game => game.id == id);
    public MiniGame? GetMiniGameByIndex(int index) => minigames.Find(game => game.deeplinkIndex == index);
}

public sealed class MiniGame
{
    /// <summary>Its saved progress and its settings bear this name.</summary>
    public string id = "";

    /// <summary>What players and analytics call it.</summary>
    public string name = "";

    /// <summary>Mustn't contain what the names of the main scenes are told by: "mg_" and lower case is safe.</summary>
    public string scene = "";

    /// <summary>Of its ground.</summary>
    public string color = "#5C6188";

    /// <summary>From which level of the main game on it is open, unless the server says otherwise.</summary>
    public int unlockLevel;

    /// <summary>What it has to fetch before the first round; the server's settings for it stand under the same name.</summary>
    public string dlcPack = "";

    /// <summary>By which links and the saved choice know it.</summary>
    public int deeplinkIndex;

    /// <summary>Off: neither listed nor counted, but for test devices.</summary>
    public bool enabled = true;

    [JsonIgnore]
    public int UnlockLevel =>
        App.getGameEcon.GetMinigamesUnlockKnobs()?[id] is { } given && int.TryParse($"{given}", out var level) && level >= 0 ? level : unlockLevel;
}

public partial class AppConfigs
{
    public MinigamesConfig minigamesConfig = new();
}
