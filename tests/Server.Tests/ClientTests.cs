/*
 * Drives the game's client frame by frame against a running server and checks what its callers
 * see: how queries are written, when answers arrive or stay away, and which commands from the
 * server are run. Calls are objects in the scene while they last, so several tests look for them
 * by name there. Tests that provoke errors clear the list at their end.
 */
using System.Collections;
using varnholt.net;

namespace Server.Tests;

/// <summary>What callers of the game's client can rely on.</summary>
public sealed class ClientTests : ServerWorld
{
    const string MeaningsPath = "data/wordgame/definitions.json";
    /// <summary>
    /// An entry is either a meaning or the name of another entry, so CATS is looked up by way of
    /// CAT.
    /// </summary>
    const string Meanings = """{"CAT":["noun","a small animal"],"CATS":"CAT"}""";

    [Theory]
    [InlineData("x y", "b=x%20y")]
    [InlineData("1&level=9", "b=1%26level%3D9")]
    public void A_value_in_a_query_stays_one_value(string value, string query) => Assert.Equal(query, JsonApiRequester.ToGetParams(new Hashtable { ["b"] = value }));

    /// <summary>
    /// Only a call that is tied to its scene and sees another one loaded goes unanswered.
    /// </summary>
    [Theory]
    [InlineData(true, "other", 0)]
    [InlineData(true, "test", 1)]
    [InlineData(false, "other", 1)]
    public void An_answer_that_belongs_to_a_scene_goes_with_it(bool destroy, string scene, int answers)
    {
        var received = 0;
        App.ApiRequester!.DoGet("/api/nothing", (_, _) => received++, destroy);
        Frame();
        Scenes.Load(scene);
        Frame();
        // Waits for the call's object to go, not for an answer, because in the first case none
        // comes.
        Until(() => !Scenes.AllObjects().Any(call => call.Name == "/api/nothing"));
        Assert.Equal(answers, received);
        Errors.Clear();
    }

    [Fact]
    public void What_a_game_that_ended_had_asked_for_is_no_fault_of_the_next()
    {
        App.ApiRequester!.DoGet("/api/nothing", null);
        Frame(5);
        Loop.Reset();
        // Leaves time for a late answer to the call that Reset cut off.
        Thread.Sleep(500);
        Assert.Empty(Errors);
    }

    [Fact]
    public void A_server_that_wants_no_data_gets_none()
    {
        ServerHandler.Instance!.OnRequestResponse("", new Hashtable { ["no_server_data"] = true }, []);
        App.ApiRequester!.DoGet("/", (_, _) => Assert.Fail("It was asked"));
        Assert.DoesNotContain(Scenes.AllObjects(), call => call.Name == "/");
    }

    [Theory]
    [InlineData("cats", "a small animal")]
    [InlineData("../users/1", null)]
    public void Words_are_explained_with_and_without_a_server(string word, string? meaning)
    {
        // The same meanings lie in the game's own content and in the server's folder, so both
        // rounds of the loop below must tell the same.
        using var builtIn = new ContentFolder();
        builtIn.Write(MeaningsPath, Meanings);
        Directory.CreateDirectory(Path.GetDirectoryName(Path.Combine(Content, MeaningsPath))!);
        File.WriteAllText(Path.Combine(Content, MeaningsPath), Meanings);
        Scenes.Create("words", new ServerController());
        // An empty address stands for playing without a server.
        foreach (var server in new[] { Server.Url, "" })
        {
            App.ApiRequester!.ServerURL = server;
            var told = "";
            ServerController.Instance!.GetWordDefinition(word,
                answer => told = (string)((IDictionary)answer["definition"]!)["lookup"]! + ": " + ((IDictionary)answer["definition"]!)["definition"], _ => told = "unknown");
            Until(() => told.Length > 0);
            Assert.Equal(meaning == null ? "unknown" : "CATS: " + meaning, told);
        }
        Errors.Clear();
    }

    /// <summary>
    /// Here nobody has written the meanings into the server's folder, so even "cat" is unknown.
    /// </summary>
    [Fact]
    public void A_server_without_resources_knows_no_words() =>
        Assert.Equal("Unknown word", ((IList)Answer(taken => App.ApiRequester!.DoGet("/api/word/definitions/cat", taken))!["errors"]!)[0]);

    [Fact]
    public void Only_commands_that_the_app_allows_are_run()
    {
        var given = 0;
        // The key is cmd and mtd joined by a dot. App.Quit has no entry, so it isn't run and
        // leaves one error.
        ServerHandler.Commands["Store.Refresh"] = parameters => given = parameters.Count;
        ServerHandler.Instance!.ProcessCommand("""{"cmd":"Store","mtd":"Refresh","prms":[1,2]}""");
        ServerHandler.Instance.ProcessCommand("""{"cmd":"App","mtd":"Quit"}""");
        Assert.Equal((2, false), (given, Loop.QuitRequested));
        Assert.Single(Errors);
        Errors.Clear();
    }
}
