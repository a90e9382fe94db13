namespace Game;

/// <summary>Now and then asks players whose e-mail address isn't known for it, in exchange for coins.</summary>
public sealed class EmailCollectManager : Feature
{
    const string LastRequested = "wg_last_email_request";

    static GameEcon Econ => App.getGameEcon;

    public override bool IsOn => App.Meta.supportsEmailCollectPopup;

    public static int Reward => Econ.emailCollectReward;

    public static DateTime LastRequestedTime
    {
        get => KeptTime.Last(SecretPreferences.GetTime(LastRequested));
        internal set
        {
            SecretPreferences.SetTime(LastRequested, value);
            SecretPreferences.Save();
        }
    }

    static bool IsAvailable => GameEcon.IsEnabledAndLevelMet(App.Meta.PlayerLevel, Econ.emailCollectPopupLevel)
        && string.IsNullOrWhiteSpace(App.Player.Email) && DateTimeCheat.UtcNow > LastRequestedTime.AddDays(Econ.emailCollectTimeoutDays) && NetworkConnectivityPinger.Connected;

    public override IEnumerable<StartPopup> StartPopups => [new(StartStep.EmailCollection, StartKind.Request, static _ =>
    {
        if (IsAvailable && !Popups.IsOpen<EmailCollectPopup>())
            Popups.Open(new EmailCollectPopup());
    })];

    /// <summary>The player has answered, or has closed the question.</summary>
    internal static void HandleResponded() => LastRequestedTime = DateTimeCheat.UtcNow;

    /// <summary>Keeps the address and pays for it.</summary>
    internal static void Take(string address)
    {
        App.Player.Email = address;
        App.Player.SaveState();
        Currency.Coins.Pay(Reward, Events.WG_EMAIL_COLLECTION_PROMPT);
        ServerHandler.Instance?.RequestDataFlush(immediate: false, reset: false);
    }
}
