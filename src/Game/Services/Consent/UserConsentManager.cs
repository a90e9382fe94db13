namespace Game;

/// <summary>Keeps the app in its first scene until the player has agreed to the terms, in countries where that is due.</summary>
public sealed class UserConsentManager : Component
{
    public const string UnlockSceneLoading = "UnlockSceneLoading";

    protected override void OnStarted()
    {
        if (!App.Player.Properties.ShouldShowGdprConsent())
        {
            GDPRConsented();
            return;
        }
        NotificationCenter.DefaultCenter.AddObserver(this, UserConsentPopup.GDPRConsented);
        Popups.Open(new UserConsentPopup());
    }

    void GDPRConsented() => NotificationCenter.DefaultCenter.PostNotification(this, UnlockSceneLoading);
}
