/*
 * Feeds the game a real answer in 100,000 damaged versions and checks after each that the player
 * is still usable. The answer is made rich first, with awards, a notice and a progress that the
 * server knows better. The same player takes all the damage without a reset in between, so a
 * failure can depend on earlier mutations.
 */
using System.Collections;

namespace Server.Tests;

/// <summary>Answers that a broken server or line could bring.</summary>
public sealed class MutationTests : ServerWorld
{
    const int Count = 100_000;

    [Fact]
    public void No_mutation_of_a_real_answer_breaks_the_game()
    {
        foreach (var kind in new[] { "credits", "level", "no_ads", "pets_food", "total_purchase", "name_change" })
            Help(desk => desk.Award(App.Player.support, kind, "12"));
        Help(desk => desk.Notice(App.Player.support, "Hello"));
        var answer = Json.Write(Answer(taken => App.ApiRequester!.DoPut("/api/users/" + App.Player.id, Request(), taken)));
        var url = App.ApiRequester!.ServerURL + "/api/users/1";
        var mutation = new Mutation(seed: 7);
        for (var i = 0; i < Count; i++)
        {
            var text = mutation.Of(answer);
            // Text that yields no dictionary arrives as null, which the handler has to bear as
            // well.
            ServerHandler.Instance!.OnRequestResponse(url, Json.Read(text) as IDictionary, []);
            App.getGameEcon.ReadFromKnobs();
            if (App.Player.level < 1 || Currency.All.Any(currency => currency.Balance < 0) || App.Player.id.Length == 0)
                Assert.Fail($"Mutation {i} left a broken player: {text}");
            if (i % 100 == 0)
                Frame();
        }
        // After all the damage, ordinary exchanges must bring the game and the server back into
        // agreement.
        Sync();
        Sync();
        AssertAgreement(Data);
    }

    /// <summary>To which the server answers with all that it knows.</summary>
    static Hashtable Request()
    {
        // The server learns of level 50 first; the request then claims level 1, as a fresh
        // installation would.
        App.Player.level = 50;
        Sync();
        return new() { ["user"] = new Hashtable { ["level"] = 1, ["total_purchase"] = 0 } };
    }
}
