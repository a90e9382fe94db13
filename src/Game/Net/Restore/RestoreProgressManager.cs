using System.Collections;

namespace Game;

public enum ServerResponse
{
    WaitingVerification = 0,
    LoginComplete = 1,
    ImportSuccess = 2,
    LogoutComplete = 3,
    PreviousProgression = 4,
}

/// <summary>
/// Ties the player's progress to an e-mail address, which a mailed code confirms, so that it outlives this device. Progress that the server already
/// has there is offered, and stays on offer until the player takes it, declines it or signs out.
/// </summary>
public sealed class RestoreProgressManager : Feature
{
    const string PREVIOUS_PROGRESSION = "rpm_previous_progression", ONSERVERIMPORTRESPONDED = "OnServerImportResponded";
    const int REQUEST_TIMEOUT = 20, LogoutTimeOut = 10, ReminderLevel = 85;

    [SoftSaved("rpm_sign_in_reminder_shown")] int reminderShown;

    /// <summary>Another device plays on with the account, or with other progress, and the player hasn't been told yet.</summary>
    [SoftSaved("rpm_signed_out")] internal bool IsSignedOutElsewhere;

    /// <summary>The player has signed out, and the server hasn't answered to it.</summary>
    [SoftSaved("rpm_owes_sign_out")] bool owesSignOut;

    public static RestoreProgressManager? Instance => Features.Get<RestoreProgressManager>();

    /// <summary>A request failed. True when it was lost on its way, rather than refused.</summary>
    public event Action<bool>? OnServerError;

    public event Action<ServerResponse>? OnImportResponded;

    public override bool IsOn => App.Meta.supportsRestoreProgression;

    public bool IsLoggedIn { get; private set; }

    public Progression? previousProgression { get; private set; }

    public static bool HasPreviousProgression => Preferences.Has(PREVIOUS_PROGRESSION);

    static Player Player => App.Player;

    static string Path(string call) => $"/api/imports/{Player.id}/{call}";

    public override IEnumerable<StartPopup> StartPopups =>
    [
        new(StartStep.RestoreProgress, StartKind.Due, visit =>
        {
            if (!visit.IsInLevel && (HasPreviousProgression || IsSignedOutElsewhere))
                Popups.Open(new RestoreProgressionPopup());
        }),
        new(StartStep.RestoreProgress, StartKind.Request, visit =>
        {
            if (visit.IsInLevel || HasPreviousProgression || IsLoggedIn || reminderShown > 0 || App.Meta.PlayerLevel < ReminderLevel)
                return;
            reminderShown = 1;
            Save();
            Popups.Open(new RestoreProgressionPopup { IsReminder = true });
        }),
    ];

    public override void OnAppStarted()
    {
        if (HasPreviousProgression)
            previousProgression = Progression.Deserialize(Preferences.GetText(PREVIOUS_PROGRESSION));
        NotificationCenter.DefaultCenter.AddObserver(this, nameof(OnServerImportResponded));
        UpdateLoginStatus();
    }

    public override void OnServerSync()
    {
        if (owesSignOut)
            SignOut(_ => { });
        UpdateLoginStatus();
    }

    /// <summary>Asks for a code, to the address that stands in the player's record.</summary>
    public void OnEmailLogin(string email)
    {
        HaveSignedOut();
        Send(requester => requester.DoPost(Path("login"), new Hashtable { ["email"] = email }, OnServerResponse, REQUEST_TIMEOUT));
    }

    public void ConfirmVerificationCode(string code) =>
        Send(requester => requester.DoPut(Path("verification"), new Hashtable { ["code"] = code, ["email"] = Player.Email }, OnServerResponse, REQUEST_TIMEOUT));

    /// <param name="importProgression">The progress on offer replaces the device's; otherwise the device's stays and becomes the account's.</param>
    public void ConfirmImport(bool importProgression) =>
        Send(requester => requester.DoPut(Path("login"), new Hashtable { ["import"] = importProgression ? 1 : 0 }, OnServerResponse, REQUEST_TIMEOUT));

    public void LogoutRequest()
    {
        Player.Email = "";
        Player.Properties.verifiedEmail = false;
        ForgetOffer();
        Player.SaveState();
        owesSignOut = true;
        Save();
        SignOut(answer => OnServerResponse("", answer));
    }

    void SignOut(Action<IDictionary?> answered) => Send(requester => requester.DoDelete(Path("login"), (_, answer) =>
    {
        if (!JsonRequest.IsLost(answer))
            HaveSignedOut();
        answered(answer);
    }, LogoutTimeOut));

    void HaveSignedOut()
    {
        owesSignOut = false;
        Save();
    }

    internal void HaveToldSignedOut()
    {
        IsSignedOutElsewhere = false;
        Save();
    }

    /// <summary>Every caller waits for the answer: a call that would be dropped fails at once.</summary>
    void Send(Action<JsonApiRequester> request)
    {
        if (App.ApiRequester is { } requester && ServerHandler.Instance is { AllowServerConnection: true } && Player.id != Player.NoId)
            request(requester);
        else
            After(0.1f, () => OnServerError?.Invoke(true));
    }

    void OnServerResponse(string path, IDictionary? answer)
    {
        // An earlier answer was lost; the server handler takes it now.
        if (answer?["moved"] is true)
            return;
        if (answer?["success"] is not true)
        {
            OnServerError?.Invoke(JsonRequest.IsLost(answer));
            return;
        }
        if (answer["verified"] is true)
        {
            Player.Properties.verifiedEmail = true;
            Player.Properties.Save(writePrefs: true);
        }
        switch (answer["status"])
        {
            case "imported" when answer["user"] is IDictionary:
                ServerHandler.Instance?.TakePlayer(answer);
                break;
            case "progression" when Progression.ParseDic(answer["progression"] as IDictionary) is { } offered:
                Offer(offered);
                Tell(ServerResponse.PreviousProgression);
                break;
            case "email_confirmation":
                Tell(ServerResponse.WaitingVerification);
                break;
            case "new_user":
                ForgetOffer();
                Tell(ServerResponse.LoginComplete);
                break;
            case "logout":
                Tell(ServerResponse.LogoutComplete);
                break;
        }
    }

    void Tell(ServerResponse response)
    {
        UpdateLoginStatus();
        OnImportResponded?.Invoke(response);
    }

    /// <summary>Comes with an answer when the player goes on as another one here, however that came about.</summary>
    void OnServerImportResponded(Notification notification)
    {
        if (notification.data == null)
            return;
        ForgetOffer();
        Tell(ServerResponse.ImportSuccess);
        // Everything on the screen belongs to the player of before.
        if (App.Meta.getActiveSceneType() is SceneType.Lobby or SceneType.Game && !Popups.IsOpen<RestoreProgressionPopup>())
            App.Meta.LoadScene(SceneType.Lobby, immediate: false);
    }

    internal void Offer(Progression offered)
    {
        previousProgression = offered;
        Preferences.SetText(PREVIOUS_PROGRESSION, offered.Serialize());
        PreferenceSaver.SavePlayerPrefs();
    }

    internal void ForgetOffer()
    {
        previousProgression = null;
        Preferences.Delete(PREVIOUS_PROGRESSION);
        PreferenceSaver.SavePlayerPrefs();
    }

    internal void UpdateLoginStatus()
    {
        var wasLoggedIn = IsLoggedIn;
        IsLoggedIn = Player.Properties.verifiedEmail && Player.Email.Length > 0;
        if (IsLoggedIn == wasLoggedIn)
            return;
        // Who signs out here leaves no address.
        IsSignedOutElsewhere = wasLoggedIn && Player.Email.Length > 0;
        Save();
        // The clubs of the account are no longer the player's.
        if (wasLoggedIn)
            NotificationCenter.DefaultCenter.PostNotification(this, ONSERVERIMPORTRESPONDED);
        if (IsSignedOutElsewhere && WindowFamilies.InFront != null)
            Popups.Open(new RestoreProgressionPopup());
    }
}
