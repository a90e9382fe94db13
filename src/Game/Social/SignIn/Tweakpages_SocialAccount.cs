namespace Game;

public sealed class Tweakpages_SocialAccount : FeaturePage<Tweakpages_SocialAccount, FacebookSettings>
{
    const string Account = nameof(FacebookPlugin), TestName = "Tester";

    static PlayerProperties Player => App.Player.Properties;

    /// <summary>Off: as if the player had never signed in, so that the next time earns the bonus again.</summary>
    [Option("Signed in", Group = "Social account")]
    public bool SocialAccount
    {
        get => FacebookPlugin.IsLoggedIn;
        set
        {
            if (value == SocialAccount)
                return;
            if (value)
                NativePlugins.Tell(Account, "signIn", TestName);
            else
            {
                NativePlugins.Tell(Account, "signOut");
                (Player.online_fb_id, Player.offline_fb_id) = ("", "");
                Player.Save(true);
            }
            RenewScene();
        }
    }

    public string AccountId => FacebookPlugin.userFbid ?? "";
}
