/*
 * Lets a tester change what the game believes about its device, network, start and awards. The
 * page keeps no state itself: its properties read and write the components that own the values,
 * and the award buttons meet in one helper. Where a component may be absent, the call is skipped
 * without a message.
 */
using varnholt.net;

namespace Game;

/// <summary>Switches of the device, and what comes from outside.</summary>
public sealed class Tweakpages_General : BrightmoorTweakpagesParent<Tweakpages_General>
{
    /// <summary>
    /// The award buttons have this number written into their labels, so change both together.
    /// </summary>
    const decimal FakeAmount = 200;

    [Option("Track As WhiteListed", Group = "Device")]
    public bool Tracking
    {
        get => CompanyDevices.TrackingAllowed;
        set
        {
            // SwitchDevice takes no target value, so it may run only on a real change: setting
            // true while tracking is already allowed would turn it off.
            if (value != Tracking)
                CompanyDevices.SwitchDevice();
        }
    }

    [Option("Slow Internet")]
    public bool SlowInternet { get => NetworkThreadingHandler.HackThrottle; set => NetworkThreadingHandler.HackThrottle = value; }

    /// <summary>Off: as if the cable were pulled. On without a server: until the game looks again, within a minute.</summary>
    public bool Connected
    {
        get => NetworkConnectivityPinger.Connected;
        // False makes HackOffline true and Connected false. Both are set because the getter reads
        // only the pinger, which would otherwise show the old state.
        set => (NetworkThreadingHandler.HackOffline, NetworkConnectivityPinger.Connected) = (!value, value);
    }

    [Option("Memory Bloat: !CRASH!")]
    public void BloatMemory()
    {
        Toast("BLOATING...");
        Tweakdeck_Instantiator.Instance?.StartBloatTheMemory();
    }

    [Option("Set Level Word", Group = "Next start")]
    public string LevelWord
    {
        get => global::Game.Title.Running is CrosswordTitle ? LevelLibrary.Instance.QAHACK_SetDesiredLevelGenWord : "";
        set
        {
            // In other titles the word is dropped without a toast, and the getter shows an empty
            // text.
            if (global::Game.Title.Running is not CrosswordTitle)
                return;
            LevelLibrary.Instance.QAHACK_SetDesiredLevelGenWord = value;
            Toast("Set level gen to " + value);
        }
    }

    [Option("Set Deeplink")]
    public string Deeplink { get => DeeplinkComponent.HACK_actionString; set => DeeplinkComponent.HACK_actionString = value; }

    [Option("Fake Credits Award (200)", Group = "Awards")] public void FakeCreditsAward() => Award(AwardType.CREDITS);
    [Option("Fake Gems Award (200)")] public void FakeGemsAward() => Award(AwardType.GEMS);
    [Option("Fake Level Award (200)")] public void FakeLevelAward() => Award(AwardType.LEVEL);
    [Option("Fake No Ads Award (200)")] public void FakeNoAdsAward() => Award(AwardType.NO_ADS);

    static void Award(string kind) => ServerHandler.Instance?.HackAGoddamnAward(new(kind, FakeAmount));
}
