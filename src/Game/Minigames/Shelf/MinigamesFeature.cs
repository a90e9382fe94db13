using System.Collections;
using Game;

namespace QMB.Minigames;

/// <summary>The shelf of small games, from every title's lobby. Who comes back from one finds it open.</summary>
public sealed class MinigamesFeature : Feature
{
    bool isBack;

    static MinigamesConfig Catalogue => App.Configuration.minigamesConfig;

    static int FirstLevel => Catalogue.minigames.Where(game => game.enabled).Select(game => game.UnlockLevel).DefaultIfEmpty(-1).Min();

    public override IEnumerable<LobbyButton> LobbyButtons => [new("Minigames", "joystick", "minigames_upper", "MINIGAMES", () => Popups.Open(new MinigamesPopup()))
    {
        Place = LobbyPlace.Left,
        Row = MenuRow.Minigames,
        UnlockLevel = FirstLevel,
        IsLocked = () => Bootstrapper.DeeplinkedWhichMinigame < 0 && App.Meta.PlayerLevel < FirstLevel,
    }];

    public override void OnSceneLoaded(SceneType scene)
    {
        // Sixteen pictures at once would make the shelf's first frame late.
        if (scene == SceneType.Lobby && App.Meta.PlayerLevel >= FirstLevel)
            Resources.Preload(Catalogue.minigames.Select(game => MinigameButton.EmblemOf(game)));
        if (scene == SceneType.Lobby && isBack)
            StartRoutine(OpenShelf());
        isBack = scene == SceneType.Minigame;
    }

    /// <summary>When the game's own windows are gone.</summary>
    static IEnumerator OpenShelf()
    {
        yield return Wait.For(() => MinigamesWindowManager.Instance == null && WindowManager.Instance != null && !Popups.AreShown);
        if (SceneDictator.GetActiveSceneType() == SceneType.Lobby)
            Popups.Open(new MinigamesPopup());
    }

    /// <summary>What is spent in a small game isn't spent in the level.</summary>
    public override void DescribeSpending(string source, Dictionary<string, object> tracked)
    {
        if (MinigameManager.Instance is { } manager)
            (tracked["Current Lvl Name"], tracked["Current Lvl"]) = (MinigameManager.CurrentMinigameName, $"{manager.GetCurrentRank.rankName}-{manager.GetCurrentRank.rankLevel}");
    }
}
