/*
 * Starts the live events for a level 130 player, once in English and once in Spanish, and steps
 * through the lobby's strip with the NextEvent button. Text faults are gathered at the stops and
 * asserted at the end, so one failing run names them all.
 */
using Engine;

namespace Game.Tests;

/// <summary>The lobby shows the live events one after the other, whatever they have to tell.</summary>
public sealed class EventStripTests : BoardWorld
{
    [Theory]
    [InlineData("en")]
    [InlineData("es")]
    public void Each_event_can_be_read(string language)
    {
        OpenLobby(playerLevel: 130);
        Localization.instance!.currentLanguage = language;
        Tweakpages_Events.Instance.StartAllEvents();
        Tweakpages_CrownClash.Instance.Add50kCrowns();
        Scenes.Load("LaunchScene");
        Frame(120);
        CloseOffers();
        var unreadable = new List<string>();
        // Runs once more than there are events, with the count read anew each round: three events
        // give four pictures and four taps.
        for (var i = 0; i <= GameEventsManager.Current.Count; i++)
        {
            Frame(30);
            Picture($"strip-{i}-{language}");
            unreadable.AddRange(TextFaults.Find().Select(fault => $"{fault}"));
            Tap("NextEvent");
        }
        Assert.Empty(unreadable);
    }
}
