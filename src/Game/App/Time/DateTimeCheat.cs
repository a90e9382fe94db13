namespace Game;

/// <summary>The app's clock: every read of the time of day goes through it. On test devices a kept offset moves the whole app through time.</summary>
public sealed class DateTimeCheat : FrameSkipper
{
    const string SavedOffset = "DebugTimeDateCheat";
    const int SecondsPerDay = 86_400;

    static readonly DateTime earliest = DateTime.UnixEpoch, latest = new(9000, 1, 1, 0, 0, 0, DateTimeKind.Utc);

    static bool initialized;
    static int _mSeconds;

    /// <summary>The device's own clock. Tests and runs without a window put one in its place that they can move.</summary>
    public static TimeProvider Device { get; set; } = TimeProvider.System;

    /// <summary>The game server's time; the device's until the server has answered.</summary>
    public static Func<DateTime> Server { get; set; } = DeviceTime;

    public static DateTime Now => LocalTime.AddSeconds(Seconds);
    public static DateTime UtcNow => DeviceTime().AddSeconds(Seconds);
    public static DateTime ServerNow => CompanyDevices.CompanyDevice() ? UtcNow : Server();
    public static DateTime Today => Now.Date;

    /// <summary>By which the player's own time is ahead of UTC.</summary>
    public static TimeSpan LocalOffset => Now - UtcNow;

    /// <summary>A time by the server's clock, by that of the app in UTC.</summary>
    public static DateTime FromServer(DateTime time) => time + (UtcNow - ServerNow);

    /// <summary>The offset as it applies to this device.</summary>
    public static int Seconds
    {
        get
        {
            if (!CompanyDevices.CompanyDevice())
                return 0;
            if (!initialized)
                LoadSeconds();
            return _mSeconds;
        }
    }

    public static int AdjustedSeconds => _mSeconds;

    public static int mSeconds
    {
        get => _mSeconds;
        set
        {
            _mSeconds = value;
            Tweakpages_DateTime.NotifyPropertyChanged("SimulatedDate");
        }
    }

    public static void LoadSeconds()
    {
        initialized = true;
        _mSeconds = Preferences.GetInt(SavedOffset);
    }

    public void AddSeconds(int secondsCount, bool postNotification) => Move(secondsCount, postNotification, this);
    public void AddDays(int daysCount, bool postNotification) => Move(daysCount * SecondsPerDay, postNotification, this);
    public void ResetDate(Component? sender) => Reset(sender);
    public static void AddSecondsStatic(int secondsCount, bool postNotification) => Move(secondsCount, postNotification, null);
    public static void AddDaysStatic(int daysCount, bool postNotification) => Move(daysCount * SecondsPerDay, postNotification, null);
    public static void ResetDateStatic() => Reset(null);

    public static DateTime GetSimulatedDateTime() => LocalTime.AddSeconds(_mSeconds);
    public static DateTime GetSimulatedUTCDateTime() => DeviceTime().AddSeconds(_mSeconds);
    public static string GetSimulatedDate() => GetSimulatedDateTime().ToString("d") + " " + GetSimulatedDateTime().ToString("t");

    protected override void OnStarted()
    {
        if (!initialized)
            LoadSeconds();
    }

    static void Move(int seconds, bool postNotification, Component? sender)
    {
        mSeconds += seconds;
        Preferences.SetInt(SavedOffset, mSeconds);
        PreferenceSaver.SavePlayerPrefs();
        if (postNotification)
            TellScreens(sender);
    }

    static void Reset(Component? sender)
    {
        mSeconds = 0;
        Preferences.Delete(SavedOffset);
        PreferenceSaver.SavePlayerPrefs();
        TellScreens(sender);
    }

    /// <summary>The screens that wait for this notification set their timers anew.</summary>
    static void TellScreens(Component? sender) => NotificationCenter.DefaultCenter.PostNotification(sender, "OnDeferredReady");

    internal static DateTime DeviceTime() => Countable(Device.GetUtcNow().UtcDateTime);
    static DateTime LocalTime => Countable(Device.GetLocalNow().DateTime);

    /// <summary>A clock may be wrong by thousands of years; days must still be counted from there, either way.</summary>
    static DateTime Countable(DateTime time) => time < earliest ? earliest : time > latest ? latest : time;

    /// <summary>Forgets what was read from the store, for another store, and what the server said.</summary>
    internal static void Forget() => (initialized, _mSeconds, Server) = (false, 0, DeviceTime);
}
