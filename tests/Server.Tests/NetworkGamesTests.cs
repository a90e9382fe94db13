/*
 * Asks the server for its list of other games and checks that the running one is left out.
 */
using System.Collections;
using varnholt.plugins;

namespace Server.Tests;

public sealed class NetworkGamesTests : ServerWorld
{
    [Fact]
    public void The_server_names_every_other_title()
    {
        var answer = Answer(done => App.ApiRequester!.DoGet("/api/network_games", done));
        var names = ((IEnumerable)answer!["network_games"]!).Cast<IDictionary>().Select(game => $"{game["name"]} {game["package_name"]}").ToArray();
        Assert.Contains("Caskel com.brightmoor.caskel", names);
        // The space after the name spares titles that merely begin with the same letters.
        Assert.DoesNotContain(names, name => name.StartsWith($"{App.Game} "));
    }
}
