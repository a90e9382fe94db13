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
        Open<A>();
        Open<B>();
        PressBack();
        Assert.Equal("B", Shown);
        PressBack();
        Assert.Equal(("", 0), (Shown, scene));
        PressBack();
        PressBack();
        Assert.Equal(1, scene);
    }

    [Fact]
    public void A_popup_may_ignore_the_back_key()
    {
        Open<C>();
        PressBack();
        Assert.Equal(("C", 1), (Shown, scene));
    }

    [Fact]
    public void A_popup_closed_otherwise_leaves_no_action_behind()
    {
        Open<A>();
        Windows.CloseCurrentWindow();
        PressBack();
        Assert.Equal(1, scene);
    }
}
