/*
 * Resizes an open lobby to wide windows and back, and expects the same entrances each time, all of
 * them within reach while it is wide.
 */
using System.Numerics;
using Engine;

namespace Game.Tests;

public sealed class WideLobbyTests : BoardWorld
{
    [Theory]
    [InlineData(1296, 1080)]
    [InlineData(1920, 1080)]
    [InlineData(3440, 1440)]
    public void All_ways_in_can_be_reached_in_every_window_also_after_it_has_changed(int width, int height)
    {
        OpenLobby(playerLevel: 60);
        var entrances = Entrances();
        Screen.Resize(width, height);
        Frame(120);
        Assert.Equal(entrances, Entrances());
        // WhyOutOfReach gives null for an element that can be tapped, and otherwise a reason,
        // which the failure then shows.
        foreach (var name in entrances.Append("Play").Append("Menu"))
            Assert.Null(Elements.WhyOutOfReach(name, out _));
        Screen.Resize(1080, 1920);
        Frame(120);
        Assert.Equal(entrances, Entrances());
    }

    /// <summary>
    /// Sorted by name, so entrances may change places between layouts but none may be lost or
    /// doubled.
    /// </summary>
    static string[] Entrances() => [.. Scenes.FindAll<UnlockableUIElement>().Where(element => element.IsActive).Select(element => element.Entrance.Name).Order()];
}
