namespace Game.Tests;

public sealed class ViewTests : GameWorld
{
    [Fact]
    public void Every_template_and_scene_sets_what_its_components_need() => Assert.Empty(ViewCheck.Faults());
}
