/*
 * Opens the lobby and a level with the device's clock at either end of the calendar, then restarts
 * at an ordinary time and expects no errors.
 */
namespace Game.Tests;

/// <summary>The device's clock was far wrong for one visit.</summary>
public sealed class WrongClockTests : BoardWorld
{
    [Theory]
    [PlayableTitles("9999-12-31")]
    [InlineData(GameNames.Tandrel, "0001-01-01")]
    public void The_game_goes_on_then_and_later(GameNames title, string wrong)
    {
        var clock = new MovableClock { Time = DateTimeOffset.Parse(wrong + "T12:00:00Z") };
        DateTimeCheat.Device = clock;
        OpenLobby(title, playerLevel: 60);
        Open(title, playerLevel: 60);

        // The restart meets what the wrong visit stored, with times far ahead or behind.
        clock.Time = new(2030, 5, 6, 22, 0, 0, TimeSpan.Zero);
        Restart();
        OpenLobby(title, playerLevel: 60);
        Assert.Empty(Errors);
    }
}
