namespace Game;

/// <summary>
/// The scene in which a title's levels are played, from back to front. The title brings what one looks at and what one touches; features add theirs.
/// </summary>
public static class LevelScene
{
    public const float TopBarHeight = 186;

    /// <param name="controller">Leads the title's level.</param>
    public static LevelScreen Fill(Scene scene, Component controller, Halves halves)
    {
        var play = halves.View(below: TopBarHeight);
        return Fill(scene, controller, play, (bar, overlay) => new LevelScreen(bar, overlay, play, halves.Upper));
    }

    /// <summary>For titles that place what they bring by themselves, below the bar.</summary>
    /// <param name="screen">Made from the bar and the layer above all.</param>
    /// <param name="isBare">Nothing else is to be seen: the player is taken by the hand.</param>
    /// <param name="ground">In place of the landscape.</param>
    public static TScreen Fill<TScreen>(Scene scene, Component controller, SceneObject play, Func<TopBar, SceneObject, TScreen> screen, bool isBare = false, SceneObject? ground = null) where TScreen : LevelScreen
    {
        scene.Add(new SceneObject("Controllers") { new LevelFlow(), controller, new BackButtonSceneController() });
        var (bar, overlay) = (TopBar.View(), new SceneObject("Features").Fill());
        play.Add(bar.Object);
        scene.Add(ground ?? new SceneObject("Background") { new Background { isCalm = true } }.Fill());
        scene.Add(Stage.View("Scene", play, overlay, CounterView.AtTopRight(Currency.Coins)));
        var places = screen(bar, overlay);
        if (!isBare)
        {
            Features.Tell(feature => feature.AddTo(places));
            if (places is BoardScreen board)
                Features.Tell(feature => feature.AddTo(board));
            bar.MakeRoom();
        }
        scene.Add(WindowManager.View());
        scene.Add(FlyoutManager.View());
        return places;
    }
}
