/*
 * Drives `Bootstrapper` through its routes and compares the open scenes and the living managers
 * after each. The scene source is replaced so that scenes are empty except for "LaunchScene",
 * whose `ManagerLoader` creates one manager of each kind. Loading takes several frames, so each
 * step is followed by a run of frames before anything is checked.
 */
using Engine;

namespace Game.Tests;

/// <summary>The ways between lobby, game and minigames, and what comes along.</summary>
public sealed class SceneRoutingTests : TitleWorld
{
    sealed class Manager : Component;

    static readonly string[] kinds = ["plain", ManagerLoader.PreserveInMinigames];
    readonly Bootstrapper routes = new();

    public SceneRoutingTests()
    {
        App.Game = GameNames.Tandrel;
        Scenes.Source = name => scene =>
        {
            // The kind serves as both name and tag: the tag decides who survives a minigame, and
            // the name shows up in `Managers`.
            if (name == "LaunchScene")
                scene.Add(new ManagerLoader { managers = [.. kinds.Select(kind => new Template(kind, () => new() { Tag = kind, Content = { new Manager() } }))] });
        };
        Scenes.Create("routes", routes);
    }

    static string Open => string.Join(" ", Scenes.Open.Select(scene => scene.Name));
    static string Managers => string.Join(" ", Scenes.FindAll<Manager>().Select(manager => manager.Name));

    /// <summary>
    /// A route holds its scene back until this notification arrives.
    /// </summary>
    static void Unlock()
    {
        NotificationCenter.DefaultCenter.PostNotification(null, "UnlockSceneLoading");
        Frame(60);
    }

    [Fact]
    public void Managers_outlive_their_lobby_but_few_of_them_a_minigame()
    {
        routes.HandleNoDeeplinkMinigame();
        Frame(60);
        // Sixty frames have passed and the first scene is still open, because nothing was unlocked
        // yet.
        Assert.Equal("test", Open);
        Unlock();
        Assert.Equal(("LaunchScene", "plain PreserveInMinigames"), (Open, Managers));

        Scenes.Load("Game");
        Frame(2);
        Scenes.Load("LaunchScene");
        Frame(2);
        // The lobby was opened a second time, but its loader must not add a second pair to the
        // managers that outlived it.
        Assert.Equal(2, Scenes.FindAll<Manager>().Count());

        routes.HandlePlayMinigame(3);
        Frame(60);
        Assert.Equal(("minigame_framework", "PreserveInMinigames"), (Open, Managers));

        routes.HandleLeaveMinigame(redirectToGameplay: false, "blocks");
        Frame(120);
        Assert.Equal("LaunchScene", Open);
        // The plain manager was dropped on entering the minigame, so the lobby has made it anew.
        Assert.Contains("plain", Managers);
    }

    [Fact]
    public void Who_came_for_a_minigame_begins_there_until_the_lobby_was_seen()
    {
        // With a minigame chosen beforehand, both calls below still lead into it rather than to
        // the lobby.
        routes.CurrentMinigame = 2;
        routes.HandleDeeplinkMainGame();
        routes.HandleNoDeeplinkMinigame();
        Unlock();
        Assert.Equal("minigame_framework", Open);
        routes.HandleLeaveMinigame(redirectToGameplay: false, "");
        Frame(120);
        // Leaving the minigame leads to the main game, which sets this flag.
        Assert.True(Bootstrapper.HasEnteredMainGame);
    }
}
