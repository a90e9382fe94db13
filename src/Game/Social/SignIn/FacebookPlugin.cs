using System.Collections;

namespace Game;

/// <summary>
/// The player's account at the social network: signing in, the name there, and which friends play too. The end of each request is announced as
/// <see cref="OnFacebookPluginUpdate"/>, with "success" and "request".
/// </summary>
public static class FacebookPlugin
{
    public enum FBTasks { TASK_NONE = 0, TASK_LOGIN = 1, TASK_INVITE = 2, TASK_LIKE = 3, PUBLISH = 4 }

    public enum FBRequest { LOGIN = 0, USER_INFO = 1, GET_FRIENDS = 2, LIKES = 3, PUBLISH = 4 }

    public const string OnFacebookPluginUpdate = nameof(OnFacebookPluginUpdate);

    const string Plugin = nameof(FacebookPlugin), Friends = "/me/friends", Myself = "/me?fields=first_name,last_name,picture";

    public static bool IsLoggedIn => NativePlugins.Ask(Plugin, "isLoggedIn", false);

    /// <summary>Also of an earlier sign-in, when the account has a picture; null for nobody.</summary>
    public static string? userFbid =>
        new[] { IsLoggedIn ? NativePlugins.Ask(Plugin, "userId", "") : "", Properties.offline_fb_id }.FirstOrDefault(id => id.Length > 0);

    /// <summary>The player's picture there; null without one.</summary>
    public static Sprite? MyPicture => IsLoggedIn ? PictureOf(Properties.offline_fb_id) : null;

    /// <summary>Null until the network has told.</summary>
    public static string[]? userFriendsIds { get; private set; }

    static PlayerProperties Properties => App.Player.Properties;

    /// <param name="gameObjectName">The receiver of the network's answers.</param>
    public static void init(string gameObjectName)
    {
        if (!NativePlugins.Has(Plugin))
            return;
        NativeMessages.Accept(gameObjectName, "OnFacebookLogin", _ => LoginComplete());
        NativeMessages.Accept(gameObjectName, "OnFacebookAnswer", TakeAnswer);
        NativePlugins.Tell(Plugin, "init", gameObjectName);
        if (IsLoggedIn)
            OnLoginActions();
        App.Tracker.track("FB" + Events.APP_LAUNCHED);
    }

    public static bool TaskAvailable(FBTasks task) => task == FBTasks.TASK_LOGIN && NativePlugins.Has(Plugin) && !IsLoggedIn;

    public static void PerformTask(FBTasks task)
    {
        if (task == FBTasks.TASK_LOGIN)
            NativePlugins.Tell(Plugin, "logIn", App.Configuration.appConfig.facebook_permissions);
    }

    /// <summary>Of anybody's account; null without one.</summary>
    public static Sprite? PictureOf(string id) => id.Length > 0 ? NativePlugins.Ask<Sprite?>(Plugin, "picture", null, id) : null;

    static void LoginComplete()
    {
        if (IsLoggedIn)
            OnLoginActions();
        Announce(FBRequest.LOGIN, IsLoggedIn);
    }

    static void OnLoginActions()
    {
        Properties.online_fb_id = userFbid ?? "";
        Properties.Save(true);
        NativePlugins.Tell(Plugin, "request", Friends);
        NativePlugins.Tell(Plugin, "request", Myself);
        App.Tracker.track(Events.FB_LOGIN);
    }

    static void TakeAnswer(string message)
    {
        var content = Json.Read(message) as IDictionary;
        var answer = content?["answer"] as IDictionary;
        if (content?["query"] is Friends)
        {
            var friends = answer?["data"] as IList;
            userFriendsIds = friends?.OfType<IDictionary>().Select(friend => LooseValue.TextOf(friend["id"])).ToArray() ?? userFriendsIds;
            Announce(FBRequest.GET_FRIENDS, friends != null);
        }
        else
        {
            if (answer != null)
                TakeProfile(answer);
            Announce(FBRequest.USER_INFO, answer != null);
        }
    }

    /// <summary>Anna Smith is shown as Anna S.</summary>
    static void TakeProfile(IDictionary answer)
    {
        var picture = (answer["picture"] as IDictionary)?["data"] as IDictionary;
        if (picture?["is_silhouette"] is not true)
            Properties.offline_fb_id = userFbid ?? "";
        Properties.Save(true);
        var lastName = LooseValue.TextOf(answer["last_name"]);
        MyProfile.TakeName($"{answer["first_name"]} {(lastName.Length > 0 ? lastName[..1] + "." : "")}");
        LeaguesManager.DAO?.UpdateMyProfileInfo(false);
    }

    static void Announce(FBRequest request, bool success) =>
        NotificationCenter.DefaultCenter.PostNotification(null, OnFacebookPluginUpdate, new() { ["success"] = success, ["request"] = request });
}
