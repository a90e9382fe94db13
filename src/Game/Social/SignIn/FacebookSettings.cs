using static Game.Look;

namespace Game;

/// <summary>The ways to sign in at the social network and to share, among the settings. The first sign-in earns coins.</summary>
public sealed class FacebookSettings : Feature
{
    /// <summary>A sign-in is under way that earns the bonus.</summary>
    bool isFbCherry;

    public override bool IsOn => App.Meta.supportsFBConnect;

    static decimal Bonus => App.getGameEcon.fbConnectBonus;

    public override void OnAppStarted() => NotificationCenter.DefaultCenter.AddObserver(this, nameof(OnFacebookPluginUpdate));

    public override void AddTo(SettingsMiniPopup popup)
    {
        if (FacebookPlugin.TaskAvailable(FacebookPlugin.FBTasks.TASK_LOGIN))
            popup.Rows.Add(SettingsRow.View("FbConnect", "people", Localization.Localize("connect_friends", "Connect with friends"), Reward(), popup.IfConnected(SignIn)));
        if (FacebookPlugin.IsLoggedIn)
            popup.Rows.Add(SettingsRow.View("FbShare", "megaphone", Localization.Localize("share_game", "Share the game"), Box("none", 0, 0), popup.IfConnected(Screenshotter.ShareDefault)));
    }

    static SceneObject Reward()
    {
        if (App.Player.Properties.online_fb_id.Length > 0)
            return Box("none", 0, 0);
        var reward = Pill("+" + Bonus.ToString(App.getGameEcon.numberFormatInt), 38, name: "reward");
        reward.Object.Size = new(150, 64);
        return reward.Object;
    }

    void SignIn()
    {
        isFbCherry = App.Player.Properties.online_fb_id.Length == 0;
        TrackingComponent.CurrentIntent = AppPauseIntent.Facebook;
        FacebookPlugin.PerformTask(FacebookPlugin.FBTasks.TASK_LOGIN);
    }

    void OnFacebookPluginUpdate()
    {
        var settings = Popups.Find<SettingsMiniPopup>();
        if (isFbCherry && FacebookPlugin.IsLoggedIn)
        {
            isFbCherry = false;
            Currency.Coins.Pay(Bonus, "FB Connect Bonus");
            if (settings is { IsActive: true })
                Currency.Coins.Fly(settings.Rows, Bonus);
        }
        if (settings is { IsActive: true })
            settings.Fill();
    }
}
