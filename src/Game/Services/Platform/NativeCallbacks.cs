namespace Game;

/// <summary>Hears what the device's features tell of themselves, such as how the player came to the game, where no other receiver is named.</summary>
public sealed class NativeCallbacks : Component
{
    const string ReferralKey = "adxReferral", SocialIdKey = "facebook_app_user_id", NoReferral = "none";

    bool hasWarned;

    protected override void OnCreated()
    {
        Accept("OnAdxReferral", KeepReferral);
        Accept("OnFacebookRequestAppUserId", id => Preferences.SetText(SocialIdKey, id == "fail" ? "sent" : id));
        Accept("ReceivedLowMemWarning", WarnOfMemory);
        Accept("IOSDidRegisterForNotifications", _ => NotificationCenter.DefaultCenter.PostNotification(this, "OnPushNotificationsChangedV22"));
        Accept("OnAppRated", _ => { });
        Accept("OnLowMemory", _ => { });
    }

    static void Accept(string message, Action<string> handler) => NativeMessages.Accept(WordApp.NATIVE_CALLBACKS, message, handler);

    /// <summary>Only the first one brought the player here.</summary>
    static void KeepReferral(string referral)
    {
        if (Preferences.GetText(ReferralKey, NoReferral) is NoReferral or "")
            Preferences.SetText(ReferralKey, referral);
    }

    void WarnOfMemory(string text)
    {
        if (!hasWarned)
            Log.Error("NativeCallbacks. Low Memory Warning on iOS. " + text);
        hasWarned = true;
    }
}
