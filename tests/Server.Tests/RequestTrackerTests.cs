/*
 * Checks what the game reports about its calls: an event must hide secret values, and the tracker
 * must send events in fives and keep the remainder over a pause.
 */
using System.Collections;
using varnholt.net;

namespace Server.Tests;

public sealed class RequestTrackerTests : ServerWorld
{
    [Theory]
    [InlineData("GET", "http://x/api/y?a=1&b=2", null, "http://x/api/y", """{"a":"1","b":"2"}""")]
    [InlineData("PUT", "http://x/api/y", """{"email":"a\"b@x.org","level":"3","code":"12345"}""", "http://x/api/y", """{"email":"-","level":"3","code":"-"}""")]
    public void A_call_is_reported_without_the_players_secrets(string method, string url, string? body, string reportedUrl, string parameters)
    {
        // The query of a GET and the body of a PUT both end up in the parameters, and 12.5 ms
        // become a whole 12.
        var made = RequestEvent.Of(new(method, url, 12.5, 200, body), new Hashtable { ["success"] = true });
        Assert.Equal((reportedUrl, parameters, 12, true), (made.url, made.jsonParams, made.duration_ms, made.success));
    }

    [Fact]
    public void The_sixth_call_sends_the_first_five_and_the_rest_outlives_a_pause()
    {
        var tracker = new ServerRequestTracker();
        Scenes.Create("tracker", tracker);
        Frame();
        for (var i = 0; i < 6; i++)
            Sync();
        Until(() => Ask(Data, command =>
        {
            // The table has no matching row until the batch arrives, and null isn't 5L, so the
            // wait goes on. SQLite's integers come back as long.
            command.CommandText = "select count from requests where call = '/api/users/*' and failed = 0";
            return command.ExecuteScalar() is 5L;
        }));
        Loop.SetPaused(true);
        Assert.Single((IList)Json.Read(Preferences.GetText("request_events_key"))!);
    }
}
