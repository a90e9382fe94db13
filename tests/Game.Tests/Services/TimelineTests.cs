/*
 * Plays a short level against a local web server and checks the steps that arrive there. The
 * server listens in a background task while the test swipes the words and keeps running frames
 * until four steps have come in.
 */
using System.Collections;
using Engine;

namespace Game.Tests;

/// <summary>The steps of a level, as the service that studies levels gets them.</summary>
public sealed class TimelineTests : BoardWorld
{
    [Fact]
    public void Each_step_is_sent_when_the_title_wants_it()
    {
        using var service = LocalServer.Start(out var url);
        var steps = new List<string>();
        var listening = Task.Run(async () =>
        {
            // Stops after the four expected steps. Each call is answered by closing its response,
            // so that the sender is not left waiting.
            while (steps.Count < 4)
            {
                var call = await service.GetContextAsync();
                using var reader = new StreamReader(call.Request.InputStream);
                steps.Add(await reader.ReadToEndAsync());
                call.Response.Close();
            }
        });
        OpenLobby();
        (App.Configuration.appConfig.uploadLevelGenerationStatistics, App.Configuration.appConfig.levelGenerationUrl) = (true, url);
        Open(Level("C|A|T", "ACT|CAT", "AT"), playerLevel: 20);
        Swipe("ACT");
        Swipe("CAT");
        // Frames and short sleeps take turns, because both the game and the server's task need
        // time to run. After 500 turns, at least 2.5 seconds, it gives up and the comparison
        // fails.
        for (var i = 0; i < 500 && !listening.IsCompleted; i++)
        {
            Frame();
            Thread.Sleep(5);
        }
        // Sorted, so that the order of arrival does not matter. Steps without a word end in a
        // space.
        Assert.Equal(["LevelComplete 20 ", "LevelStart 20 ", "SpellWord 20 ACT", "SpellWord 20 CAT"], steps.Select(Describe).Order());

        static string Describe(string step)
        {
            var sent = (IDictionary)Json.Read(step)!;
            var data = (IDictionary)sent["event_data"]!;
            return $"{sent["type"]} {data["l_index"]} {data["word"]}";
        }
    }
}
