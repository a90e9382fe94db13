/*
 * Checks the game's clock, DateTimeCheat, together with the test device list and the date reader.
 * The constructor swaps in a movable device clock and a fixed server time, and the facts compare
 * results with utc and server. Dispose makes DateTimeCheat forget its state before the base world
 * goes.
 */
using Engine;

namespace Game.Tests;

public class ClockTests : GameWorld
{
    sealed class Screen : Component
    {
        public int Refreshes;
        void OnDeferredReady() => Refreshes++;
    }

    /// <summary>
    /// Ten hours apart, so a result shows which of the two sources it came from.
    /// </summary>
    readonly DateTime utc = new(2030, 5, 6, 22, 0, 0), server = new(2030, 5, 6, 12, 0, 0);

    public ClockTests()
    {
        DateTimeCheat.Device = new MovableClock();
        DateTimeCheat.Server = () => server;
    }

    [Fact]
    public void The_offset_moves_the_whole_clock_of_a_test_device_and_is_kept()
    {
        CompanyDevicesHelper.cachedValue = true;
        var screen = new Screen();
        Scenes.Create("screen", screen);
        NotificationCenter.DefaultCenter.AddObserver(screen, "OnDeferredReady");

        // Both calls add to the offset, but only this one posts, so Refreshes ends at 1.
        DateTimeCheat.AddDaysStatic(1, postNotification: true);
        DateTimeCheat.AddSecondsStatic(60, postNotification: false);
        Assert.Equal(1, screen.Refreshes);
        DateTimeCheat.Forget();

        // That is 7 May 22:01 in UTC. Local time is 4.5 hours ahead, 8 May 02:31, so Today is
        // already the 8th. ServerNow follows the moved device clock here instead of the server's.
        var moved = utc.AddDays(1).AddMinutes(1);
        Assert.Equal((moved, moved, moved.AddHours(4.5), moved.AddHours(4.5).Date), (DateTimeCheat.UtcNow, DateTimeCheat.ServerNow, DateTimeCheat.Now, DateTimeCheat.Today));
        DateTimeCheat.ResetDateStatic();
        Assert.Equal((utc, false), (DateTimeCheat.UtcNow, Preferences.Has("DebugTimeDateCheat")));
    }

    [Fact]
    public void Other_devices_ignore_a_stored_offset()
    {
        Preferences.SetInt("DebugTimeDateCheat", 3600);
        // The stored hour has no effect, and ServerNow is the server's own time again.
        Assert.Equal((utc, server, utc.AddHours(4.5)), (DateTimeCheat.UtcNow, DateTimeCheat.ServerNow, DateTimeCheat.Now));
        Assert.Equal(4, DeviceIdPlugin.GetTimeZone());
    }

    [Fact]
    public void Test_devices_are_known_by_id_or_hardware_address_alone()
    {
        // The id uia-B stands only among the IDFAs and emails, which must not let it in. Ids are
        // compared with their case, addresses without.
        var list = new CompanyDevices { deviceIds = [new("uia-A", "")], allowedAddresses = [new("AB:CD", "")], allowedIDFAs = [new("uia-B", "")], allowedEmails = ["uia-B"] };
        Assert.True(list.Allows("uia-A", ""));
        Assert.True(list.Allows("", "ab:cd"));
        Assert.False(list.Allows("uia-B", "EF"));
        Assert.False(list.Allows("uia-a", ""));
    }

    [Fact]
    public void Dates_that_cant_be_read_fall_back()
    {
        // Month comes first here, and the offset below is taken off to give 22:00 UTC. The
        // fallback differs from utc, so falling back would fail.
        Assert.Equal(utc, DateReader.Parse("05/06/2030 22:00:00", server));
        Assert.Equal(utc, DateReader.Parse("2030-05-07T00:00:00+02:00", server));
        Assert.Equal(DateTime.MinValue, DateReader.Parse("soon", DateTime.MinValue));
        Assert.Equal(DateTime.MinValue, DateReader.Parse("9999-12-31", DateTime.MinValue));
    }

    public override void Dispose()
    {
        DateTimeCheat.Forget();
        base.Dispose();
    }
}
