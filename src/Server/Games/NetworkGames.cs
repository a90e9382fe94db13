namespace Server;

/// <summary>The family's games, so that who plays one finds the others.</summary>
public sealed class NetworkGames : Subject
{
    sealed record Configs(App AppConfig);
    sealed record App(string GameName, Product Free_Android);
    sealed record Product(string PackageName);

    const string Folder = "titles/", WithSettings = "/knobs";

    /// <summary>Only titles that can be played have settings.</summary>
    readonly Dictionary<string, App> games = Rules.In(Folder).Where(file => file.EndsWith(WithSettings)).Select(file => file[..^WithSettings.Length]).Order()
        .ToDictionary(title => title, title => Rules.Read<Configs>($"{Folder}{title}/configs.json").AppConfig);

    public override void Map(Routes routes) => routes.Open("GET", "/api/network_games", call => new()
    {
        ["network_games"] = games.Where(game => game.Key != call.Title)
            .Select(game => new Dictionary<string, string> { ["name"] = game.Value.GameName, ["package_name"] = game.Value.Free_Android.PackageName, ["asset"] = game.Key }).ToArray(),
    });
}
