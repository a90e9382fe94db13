/*
 * Compares how single titles answer the same questions through their behavior objects: scene
 * names, leaving the lobby, store prices and the size of the letter wheel. Run selects the title
 * in App.Game and hands back its meta behavior. It must come before anything else that depends on
 * the title, because App.getBehavior follows that shared setting.
 */
using Engine;

namespace Game.Tests;

/// <summary>Where titles of the crossword family agree, and where they don't.</summary>
public sealed class TitleBehaviorTests : TitleWorld
{
    static MetaGameBehavior Run(GameNames title)
    {
        App.Game = title;
        return App.getBehavior.metaGameBehavior;
    }

    /// <summary>
    /// Endings such as _Neon and _Flat must not keep a scene from being recognised.
    /// </summary>
    [Theory]
    [InlineData("Bootstrap", SceneType.Bootstrap)]
    [InlineData("LaunchScene_Neon", SceneType.Lobby)]
    [InlineData("Game_Neon", SceneType.Game)]
    [InlineData("GameStoreScene_Flat", SceneType.Store)]
    [InlineData("minigame_framework", SceneType.Minigame)]
    [InlineData("TheLibraryScene_Flat", SceneType.Library)]
    public void Scenes_are_told_by_their_names(string scene, SceneType type) =>
        Assert.Equal(type, Run(GameNames.Tandrel).GetSceneTypeFromSceneName(scene));

    [Theory]
    [InlineData(GameNames.Tandrel, true)]
    [InlineData(GameNames.Caskel, false)]
    public void Going_home_from_the_lobby_may_end_the_program(GameNames title, bool ends)
    {
        // The title is chosen before the lobby loads, so that scene and behavior belong to the
        // same game.
        var behavior = Run(title);
        Scenes.Load("LaunchScene");
        Frame();
        behavior.OnClickHome();
        Assert.Equal(ends, Loop.QuitRequested);
    }

    [Fact]
    public void The_store_leaves_out_three_prices()
    {
        float[] prices = [0.99f, 1.99f, 29.98f, 29.99f, 74.99f];
        // Exact prices count, not ranges: 29.98 stays although 29.99 goes, and the order of the
        // rest is kept.
        Assert.Equal([0.99f, 29.98f], Run(GameNames.Tandrel).FilterStoreCoinPacksPerGame([.. prices.Select(price => new PurchaseModel { SalePrice = price })]).Select(pack => pack.SalePrice));
    }

    [Theory]
    [InlineData(GameNames.Tandrel, 9, 250)]
    [InlineData(GameNames.Caskel, 3, 250)]
    [InlineData(GameNames.Caskel, 4, 257)]
    [InlineData(GameNames.Caskel, 9, 280)]
    public void The_wheel_grows_with_its_letters_in_one_title(GameNames title, int letters, int radius)
    {
        // Called for its effect on App.Game alone; the radius comes from the gameplay behavior,
        // not from the one that Run returns.
        Run(title);
        Assert.Equal(radius, App.getBehavior.gameplayBehavior.GetWordPanRadius(letters));
    }
}
