/*
 * Counts the runs of a FixedIntervalUpdater: three in 2.5 seconds, two more over the hidden frames
 * and the 1.25 seconds after them together, and none once it is disabled.
 */
using Engine;

namespace Game.Tests;

public sealed class UpdaterTests : GameWorld
{
    [Fact]
    public void An_interval_goes_on_when_its_object_is_shown_again()
    {
        var runs = 0;
        var updater = new FixedIntervalUpdater { updateLogic = () => runs++ };
        Scenes.Create("countdown", updater);
        Frame(10, seconds: .25);
        Assert.Equal(3, runs);
        updater.Object.Active = false;
        Frame(10, seconds: .25);
        updater.Object.Active = true;
        Frame(5, seconds: .25);
        Assert.Equal(5, runs);
        updater.Enabled = false;
        Frame(10, seconds: .25);
        Assert.Equal(5, runs);
    }
}
