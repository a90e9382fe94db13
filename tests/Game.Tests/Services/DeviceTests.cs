/*
 * Checks what DeviceIdPlugin answers when the native side gives an id, an empty text or nothing at
 * all, and how messages from the native side arrive. RecordingPlugin stands in for the platform,
 * with answers set by method name and a record of its calls.
 */
namespace Game.Tests;

public sealed class DeviceTests : GameWorld
{
    /// <summary>
    /// A usable id gets the prefix "an-". An empty one, and one particular value, count as none;
    /// then the stored text is used with "uia-".
    /// </summary>
    [Theory]
    [InlineData("6fe1c2b0a9d4", "an-6fe1c2b0a9d4")]
    [InlineData("9774d56d682e549c", "uia-KEPT")]
    [InlineData("", "uia-KEPT")]
    public void A_device_without_an_id_of_its_own_gets_one_that_stays(string own, string expected)
    {
        Preferences.SetText("player_cached_uia", "KEPT");
        NativePlugins.Add("DeviceIdPlugin", new RecordingPlugin(new() { ["getDeviceId"] = own }));
        Assert.Equal(expected, DeviceIdPlugin.GetDeviceId());
    }

    [Fact]
    public void An_installation_makes_its_id_once()
    {
        var id = DeviceIdPlugin.GetDeviceId();
        Assert.Matches("^uia-[A-Z]{12}$", id);
        Assert.Equal(id, DeviceIdPlugin.GetDeviceId());
    }

    /// <summary>
    /// The platform changes the client version alone; the other answers are the same on both.
    /// </summary>
    [Theory]
    [InlineData(DevicePlatform.Android, "1.0 1 False")]
    [InlineData(DevicePlatform.Other, "0.0 1 False")]
    public void A_missing_feature_has_its_own_answers(DevicePlatform platform, string expected)
    {
        NativePlugins.Remove("DeviceIdPlugin");
        NativePlugins.Platform = platform;
        Assert.Equal(expected, $"{DeviceIdPlugin.GetClientVersion()} {DeviceIdPlugin.GetAndroidVersion()} {DeviceIdPlugin.IsEmulator()}");
        Assert.Equal(("NA", ""), (DeviceIdPlugin.GetGoogleAdId(), DeviceIdPlugin.GetMacAddress()));
    }

    [Fact]
    public void An_empty_country_is_asked_for_once()
    {
        var device = new RecordingPlugin();
        NativePlugins.Add("DeviceIdPlugin", device);
        // An empty answer is kept like any other, so the second request doesn't reach the plugin.
        Assert.Equal(("", ""), (DeviceIdPlugin.GetCountry(), DeviceIdPlugin.GetCountry()));
        Assert.Equal(["getCountry()"], device.Calls);
    }

    [Fact]
    public void Answers_come_in_a_later_frame_and_only_to_those_who_accept_them()
    {
        var answers = new List<string>();
        NativeMessages.Accept("NativeCallbacks", "OnShared", answers.Add);
        NativeMessages.Send("NativeCallbacks", "OnShared", "done");
        NativeMessages.Send("NativeCallbacks", "Destroy", "all");
        // Sending merely queues. "Destroy" has no receiver and is dropped when the frames run.
        Assert.Empty(answers);
        Frame(2);
        Assert.Equal(["done"], answers);
    }
}
