namespace Game;

/// <summary>Asks the player to agree to the terms. There is no way past it but Continue.</summary>
public sealed partial class UserConsentPopup : Component
{
    public const string GDPRConsented = "GDPRConsented";

    public Button Button_Continue = null!, Button_TermsOfService = null!, Button_PrivacyPolicy = null!;

    static string url_tos => App.Configuration.gameConfig.termsOfServiceURL;
    static string url_privacy => App.Configuration.gameConfig.privacyPolicyUrl;

    protected override void OnCreated()
    {
        Button_Continue.Clicked += OnClick_Continue;
        Button_TermsOfService.Clicked += () => SharePlugin.OpenURL(url_tos);
        Button_PrivacyPolicy.Clicked += () => SharePlugin.OpenURL(url_privacy);
    }

    void OnClick_Continue()
    {
        var properties = App.Player.Properties;
        properties.gdprConsent = true;
        properties.Save(writePrefs: true);
        ServerHandler.Instance?.RequestDataFlush(immediate: true, hardReset: false);
        Hide();
        NotificationCenter.DefaultCenter.PostNotification(this, GDPRConsented);
    }

    /// <summary>In the first scene it stands alone, later it is a window among others.</summary>
    void Hide()
    {
        if (Get<Window>() is { } window)
            window.CloseWindow();
        else
            Get<WindowTransitionTween>()!.TweenOffScreenAndDisable();
    }
}
