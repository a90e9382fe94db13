namespace Game;

/// <summary>The web pages to which the game leads players and their friends.</summary>
static class PublicPage
{
    public static string Terms => Address(App.Configuration.gameConfig.termsOfServiceURL, "/terms_of_service");
    public static string Privacy => Address(App.Configuration.gameConfig.privacyPolicyUrl, "/privacy_policy");

    /// <summary>Any other server than the title's own has these pages itself: it alone knows its players, and what it keeps of them.</summary>
    /// <param name="own">The title's page.</param>
    /// <param name="path">Of the same page on a game server.</param>
    public static string Address(string own, string path) =>
        App.ApiRequester?.ServerURL is { Length: > 0 } server && server != App.Configuration.appConfig.GetServerURL() ? server + path : own;
}
