using static Game.Look;

namespace Game;

/// <summary>The ways to sign in at the social network and to share, among the settings and on the player's own card. The first sign-in earns coins.</summary>
public sealed class FacebookSettings : Feature
{
    /// <summary>A sign-in is under way that earns the bonus.</summary>
    bool isFbCherry;

    /// <summary>The row that was shown last, where the coins come from.</summary>
    SceneObject? row;

    public override bool IsOn => App.Meta.supportsFBConnect;

    static decimal Bonus => App.getGameEcon.fbConnectBonus;

    public override void OnAppStarted() => NotificationCenter.DefaultCenter.AddObserver(this, nameof(OnFacebookPluginUpdate));

    public override void AddTo(Profile_Window popup) => AddSignIn(popup.Rows, popup.IfConnected(SignIn));

    public override void AddTo(SettingsMiniPopup popup)
    {
        AddSignIn(popup.Rows, popup.IfConnected(SignIn));
        if (FacebookPlugin.IsLoggedIn)
            popup.Rows.Add(SettingsRow.View("FbShare", "megaphone", Localization.Localize("share_game", "Share the game"), Box("none", 0, 0), popup.IfConnected(Screenshotter.ShareDefault)));
    }

    void AddSignIn(SceneObject rows, Action clicked)
    {
        if (FacebookPlugin.TaskAvailable(FacebookPlugin.FBTasks.TASK_LOGIN))
            rows.Add(row = SettingsRow.View("FbConnect", "people", Localization.Localize("connect_friends", "Connect with friends"), Reward(), clicked));
    }

    static SceneObject Reward()
    {
        if (App.Player.Properties.online_fb_id.Length > 0)
            return Box("none", 0, 0);
        var reward = Pill("+" + LocalNumbers.Show(Bonus), 38, name: "reward");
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
        if (!FacebookPlugin.IsLoggedIn)
            return;
        var isShown = row.Exists() && row.IsActive;
        if (isFbCherry)
        {
            isFbCherry = false;
            Currency.Coins.Pay(Bonus, Events.WG_FB_CONNECT);
            if (isShown)
                Currency.Coins.Fly(row!, Bonus);
        }
        if (isShown)
            row!.Destroy();
        if (Popups.Find<SettingsMiniPopup>() is { IsActive: true } settings)
            settings.Fill();
    }
}
