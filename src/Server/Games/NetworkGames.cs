namespace Server;

/// <summary>The family's games, so that who plays one finds the others.</summary>
public sealed class NetworkGames : Subject
{
    sealed record Configs(App AppConfig);
    sealed record App(string GameName, Product? Free_Android);
    sealed record Product(string PackageName);

    const string Folder = "titles/", WithSettings = "/knobs";

    /// <summary>Only titles that can be played have settings, and only those with a product can be had.</summary>
    readonly Dictionary<string, string>[] games = [.. from file in Rules.In(Folder)
        where file.EndsWith(WithSettings)
        let title = file[..^WithSettings.Length]
        orderby title
        let app = Rules.Read<Configs>($"{Folder}{title}/configs.json").AppConfig
        where app.Free_Android != null
        select new Dictionary<string, string> { ["name"] = app.GameName, ["package_name"] = app.Free_Android!.PackageName, ["asset"] = title }];

    public override void Map(Routes routes) =>
        routes.Open("GET", "/api/network_games", call => new() { ["network_games"] = games.Where(game => game["asset"] != call.Title).ToArray() });
}
