/*
 * Sends 8000 requests to one running server and expects a well-formed answer to each. The table
 * gives a method, a path and valid values for every call; the test fills in the caller's own ids,
 * damages the values with a seeded Mutation and sends them as body or query. All requests come
 * from one player and work on the same data, so a failure may depend on those before it.
 */
using System.Net.Http.Headers;

namespace Server.Tests;

/// <summary>Requests that a broken or malicious game could send: to every call of the server, with what it takes damaged.</summary>
public sealed class RequestMutationTests : ServerWorld
{
    /// <summary>
    /// With 41 entries in the table this makes about 195 rounds, the first of which is undamaged.
    /// </summary>
    const int Count = 8000;

    /// <summary>{0} is the caller, {1} their membership, {2} their club, {3} their forest, {4} their challenge.</summary>
    static readonly (string Method, string Path, string Values)[] requests =
    [
        ("PUT", "/api/users/{0}", """{"received":[1,2],"user":{"level":"3","total_purchase":"0.5","credits":"500","name":"Zoë 🦊","ab_next_lvl":"4"}}"""),
        ("POST", "/api/imports", """{"link_code":"ABCDEFGH","support_id":"ABC"}"""),
        ("POST", "/api/imports/{0}/login", """{"email":"anna@example.org"}"""),
        ("PUT", "/api/imports/{0}/verification", """{"code":"12345","email":"anna@example.org"}"""),
        ("PUT", "/api/imports/{0}/login", """{"import":0}"""),
        ("POST", "/api/requests", """{"game":"Tandrel","events":[{"method":"GET","url":"http://x/api/y","params":"{}","duration_ms":12,"response_code":200,"success":true}]}"""),
        ("POST", "/api/errors", """{"game":"Tandrel","message":"x","stack":"y"}"""),
        ("GET", "/api/league/clubs", """{"membership_id":1}"""),
        ("PUT", "/api/league/memberships/{1}", """{"name":"Anna","avatar":2,"level":150,"golden_currency":10}"""),
        ("PUT", "/api/league/clubs/{2}", """{"guild":{"name":"Owls","motto":"Hoot","avatar":1,"private":false,"vip_req":0}}"""),
        ("GET", "/api/league/clubs/{2}", "{}"),
        ("GET", "/api/league/clubs/search", """{"q":"Owls"}"""),
        ("POST", "/api/league/invites", """{"guild_id":3}"""),
        ("POST", "/api/league/clubs/{2}/co_leaders", """{"co_leader_membership_id":2}"""),
        ("GET", "/api/league/clubs/{2}/chat", """{"count":0}"""),
        ("POST", "/api/league/clubs/{2}/chat", """{"message":"Hello","delivery":"a","language":"en"}"""),
        ("POST", "/api/league/clubs/{2}/points", """{"points":30,"delivery":"b"}"""),
        ("POST", "/api/league/clubs/{2}/coins", """{"coins":250,"delivery":"c"}"""),
        ("POST", "/api/league/clubs/{2}/points_multiplier", """{"multiplier":0.5,"delivery":"d"}"""),
        ("GET", "/api/game_events", "{}"),
        ("PUT", "/api/game_events/3", """{"apples":7,"crowns":7,"counted":0,"completed":"cat","isVIP":true}"""),
        ("GET", "/api/word/daily_challenges/1", """{"month":"2027-01"}"""),
        ("PUT", "/api/word/daily_challenges/1", """{"day":3,"period":"m","stars":2,"month":"2027-01","current_month_tile":"owl"}"""),
        ("POST", "/api/word/libraries/{0}/skus", """{"source":"purchased","skus":["a","b"],"delivery":"e"}"""),
        ("POST", "/api/word/libraries/{0}/current", """{"sku":"c"}"""),
        ("POST", "/api/test_store/purchases", """{"sku":"coins"}"""),
        ("DELETE", "/api/test_store/purchases", """{"sku":"coins"}"""),
        ("GET", "/api/recruits", """{"id":{0}}"""),
        ("POST", "/api/recruits", """{"id":{0},"amb_code":77}"""),
        ("POST", "/api/challenges", """{"level_data":"{}","score":2.5}"""),
        ("GET", "/api/challenges", "{}"),
        ("PUT", "/api/challenges/{4}", """{"score":2.5,"rewarded":false}"""),
        ("POST", "/api/words/forests/", """{"map":{"area":[[{"type":"tree","id":0,"status":1},{"type":"tree","id":1,"status":0}]]}}"""),
        ("PUT", "/api/words/forests/{3}", """{"level":3,"acorns":50,"shields":1,"fbid":"7","map":{"area":[[{"type":"tree","id":0,"status":1}]]}}"""),
        ("GET", "/api/words/forests/raid/pool", """{"forest_id":{3},"base_level":3,"acorns":10}"""),
        ("GET", "/api/words/forests/attack/pool", """{"forest_id":{3},"base_level":3}"""),
        ("GET", "/api/words/forests/attack/friends/", """{"fbids":["7","8"]}"""),
        ("POST", "/api/words/forests/raid/", """{"receiver_forest_id":2}"""),
        ("PUT", "/api/words/forests/raid/1", """{"selected_option_indexes":"0|1|2","delivery":"f"}"""),
        ("POST", "/api/words/forests/attack/2", """{"tree_id":0,"auto_success":true,"delivery":"g"}"""),
        ("GET", "/api/mini/knobs", "{}"),
    ];

    [Fact]
    public async Task The_server_answers_whatever_it_is_asked()
    {
        // The player needs a membership, club, forest and challenge before the loop, or the paths
        // with placeholders would lead nowhere.
        using var player = await new Installation(Server.Url).Enter();
        var member = (await player.Must("GET", "/api/league/clubs")).GetProperty("myself").GetProperty("id");
        var club = (await player.Must("POST", "/api/league/clubs", new { guild = new { name = "Owls", vip_req = 0 } })).GetProperty("guild").GetProperty("id");
        var forest = (await player.Must("POST", "/api/words/forests/")).GetProperty("myself").GetProperty("id");
        var challenge = (await player.Must("POST", "/api/challenges", new { level_data = "{}", score = 2.5 })).GetProperty("unique_id");
        // The position in this array is the number of the placeholder, so the order must match the
        // one described at the table.
        string[] own = [player.Id, $"{member}", $"{club}", $"{forest}", $"{challenge}"];

        // A bare client sends the text exactly as it is, even when it is no longer JSON.
        using var client = new HttpClient { BaseAddress = new(Server.Url) };
        client.DefaultRequestHeaders.Authorization = new("Bearer", player.Secret);
        var mutation = new Mutation(seed: 3);
        for (var i = 0; i < Count; i++)
        {
            var (method, path, values) = requests[i % requests.Length];
            // Tripled braces give a literal brace around the number, so for 0 the text {0} is
            // replaced. Both texts are carried from one id to the next. This comes before the
            // mutation, so the damage can hit an id among the values, but the path stays right.
            foreach (var (number, id) in own.Index())
                (path, values) = (path.Replace($"{{{number}}}", id), values.Replace($"{{{number}}}", id));
            // The first time as it should be.
            var sent = i < requests.Length ? values : mutation.Of(values);
            // GET and DELETE carry their values in the address and have no body.
            var isInQuery = method is "GET" or "DELETE";
            using var request = new HttpRequestMessage(new(method), isInQuery ? $"{path}?{InQuery(sent)}" : path)
            {
                Content = isInQuery ? null : new StringContent(sent, new MediaTypeHeaderValue("application/json")),
            };
            using var answer = await client.SendAsync(request);
            // A refusal is fine, since success may be true or false; what counts is a good status
            // and a body that begins as the game expects. The message holds the damaged text, so
            // that the request can be repeated by hand.
            Assert.True(answer.IsSuccessStatusCode && (await answer.Content.ReadAsStringAsync()).StartsWith("{\"success\":"), $"{(int)answer.StatusCode} for {method} {path} {sent}");
        }
    }

    /// <summary>
    /// Turns {"forest_id":5,"base_level":3} into forest_id=5&amp;base_level=3: the outer braces go,
    /// each comma before a quote separates pairs, and the first colon parts name and value. It must
    /// not throw on damaged text, so a piece without a colon serves as both name and value, and {}
    /// becomes a lone equals sign.
    /// </summary>
    static string InQuery(string values) =>
        string.Join('&', values.Trim('{', '}').Split(",\"").Select(value => value.Split(':', 2)).Select(parts => $"{Uri.EscapeDataString(parts[0].Trim('"'))}={Uri.EscapeDataString(parts[^1].Trim('"'))}"));
}
