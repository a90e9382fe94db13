/*
 * Checks who gets the back key: the popup in front, the scene's own action, or the controller that
 * leaves the scene or the game. The constructor registers an action that counts in scene, so a
 * press taken by a popup leaves the count as it was.
 */
using Engine;

namespace Game.Tests;

public sealed class BackKeyTests : PopupWorld
{
    int scene;

    public BackKeyTests()
    {
        Scenes.Active!.Add(new DeviceKeypressManager());
        DeviceKeypressManager.AddBackAction(() => scene++);
    }

    [Fact]
    public void Back_closes_the_popup_in_front_before_it_reaches_the_scene()
    {
        Popups.Open(new A());
        // B waits behind A, so the first press brings it up and the second closes it.
        Popups.Open(new B());
        PressBack();
        Assert.Equal("B", Shown);
        PressBack();
        Assert.Equal(("", 0), (Shown, scene));
        PressBack();
        // The action is used up by the press before, so this one adds nothing and scene stays 1.
        PressBack();
        Assert.Equal(1, scene);
    }

    [Fact]
    public void A_popup_may_ignore_the_back_key()
    {
        Popups.Open(new C());
        PressBack();
        // C doesn't hear the key, so the press passes it and reaches the scene's action while C
        // stays open.
        Assert.Equal(("C", 1), (Shown, scene));
    }

    [Fact]
    public void A_popup_closed_otherwise_leaves_no_action_behind()
    {
        Popups.Open(new A());
        Windows.CloseCurrentWindow();
        PressBack();
        Assert.Equal(1, scene);
    }

    [Fact]
    public void The_game_is_left_only_when_no_popup_shows()
    {
        App.Game = GameNames.Tandrel;
        Scenes.Source = _ => scene =>
        {
            scene.Add(new DeviceKeypressManager());
            scene.Add(new BackButtonSceneController());
            scene.Add(WindowManager.View());
        };
        Scenes.Load("Game");
        Frame();
        Popups.Open(new C());
        // C doesn't hear these presses, but the controller must not leave the scene behind it
        // either. Once C is closed, one press leads to LaunchScene.
        PressBack();
        PressBack();
        Assert.Equal("C", Shown);
        Windows.CloseCurrentWindow();
        PressBack();
        Frame();
        Assert.StartsWith("LaunchScene", Scenes.Active!.Name);
    }

    [Fact]
    public void A_key_pressed_as_the_scene_changes_quits_nothing_and_the_next_one_counts()
    {
        App.Game = GameNames.Tandrel;
        Scenes.Source = _ => scene => scene.Add(new BackButtonSceneController());
        Scenes.Load("LaunchScene");
        Frame();
        Scenes.Active!.Add(new DeviceKeypressManager());
        Scenes.Active.Add(ScreenFaderV2.View());
        Frame(20);
        ScreenFaderV2.Instance!.GotoScene("missing");
        // The scene that is asked for can't be made, so LaunchScene remains and the errors of the
        // failed change are cleared below. The press during the fade must neither quit nor use up
        // the action, as the next press has to quit.
        Scenes.Source = _ => null;
        PressBack();
        Assert.False(Loop.QuitRequested);
        Frame(60);
        Errors.Clear();
        PressBack();
        Assert.True(Loop.QuitRequested);
    }
}
