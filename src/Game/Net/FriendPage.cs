namespace Game;

/// <summary>The web pages to which players send their friends.</summary>
static class FriendPage
{
    /// <summary>Any other server than the title's own has these pages itself: it alone knows the player who sends the friend.</summary>
    /// <param name="own">The title's page.</param>
    /// <param name="path">Of the same page on a game server.</param>
    public static string Address(string own, string path) =>
        App.ApiRequester?.ServerURL is { Length: > 0 } server && server != App.Configuration.appConfig.GetServerURL() ? server + path : own;
}
