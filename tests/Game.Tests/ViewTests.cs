/*
 * Builds each playable title's app and expects ViewCheck to find no faults in the templates and
 * scenes which that title uses.
 */
using Engine;

namespace Game.Tests;

public sealed class ViewTests : GameWorld
{
    [Theory, PlayableTitles]
    public void Every_template_and_scene_sets_what_its_components_need(GameNames title)
    {
        App.Game = title;
        Scenes.Active!.Add(Title.Running.CreateApp());
        var own = $"game/{title}/";
        // Paths of other titles are left out, and so are shared ones that this title replaces with
        // a scene of its own.
        Assert.Empty(ViewCheck.Faults(path => path.StartsWith("game/") ? path.StartsWith(own) : Templates.FindScene(own + path) == null));
    }
}
